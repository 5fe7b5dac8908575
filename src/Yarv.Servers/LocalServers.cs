using System;
using System.IO;
using System.Linq;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Yarv.Servers;

/// <summary>The web API, the content server and the rooms of a game that runs on this machine alone.</summary>
public sealed class LocalServers : IAsyncDisposable
{
    readonly FileStream folderLock;
    readonly ServerLog log;
    readonly ServerCertificates certificates;
    readonly TableKeys keys;
    readonly Game game;
    readonly Downloads downloads;
    readonly WebApi api;
    readonly LocalServersOptions options;
    WebApplication? web;
    RoomServer? rooms;

    LocalServers(LocalServersOptions options)
    {
        this.options = options;
        SafeFile.CreateFolder(options.DataFolder);
        folderLock = new FileStream(InData("in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        log = new ServerLog(InData("servers.log"), options.OnFault);
        var openingKeys = Task.Run(() => TableKeys.Open(InData("table-keys")));     // new keys take a while, all of them
        certificates = ServerCertificates.Open(InData("certificates.p12"), DateTimeOffset.UtcNow);
        keys = openingKeys.GetAwaiter().GetResult();

        var world = new WorldData(options.ContentFolder);
        var random = options.Seed is { } seed ? new Random(seed) : new Random();
        game = new Game(world, new GameClock(options.Clock, options.TimeZone), random, InData("players"))
        {
            EnemyHp = options.EnemyHp, EnemyAttack = options.EnemyAttack,
        };
        downloads = new Downloads(world);

        var tableVersion = TableVersion.Open(InData("table-version"), world, keys);
        var calls = new CallTable();
        calls.AddFound();
        AccountCalls.Add(calls, new Registration(game, options), options.OfferField, certificates, () => Host);
        AccountMoveCalls.Add(calls, game);
        ContentCalls.Add(calls, world, new MasterTables(world, keys, tableVersion), () => Host);
        api = new WebApi(game, calls, options.NextReplies, tableVersion, log);

        string InData(string name) => Path.Combine(options.DataFolder, name);
    }

    /// <summary>The origin of the web API, the tables and the downloads alike.</summary>
    public string Host => web!.Urls.Single().Replace("127.0.0.1", "localhost");

    /// <summary>Clients that check certificates in the usual way have to trust this one.</summary>
    public X509Certificate2 RootCertificate => certificates.Root;

    /// <summary>What a client must know.</summary>
    public ServerAddress Address => new()
    {
        Host = Host,
        CertificatePins = [certificates.Pin],
        RootCertificate = certificates.Root.RawData,
        TablePublicKey = keys.PublicKey,
        TableCipherKey = keys.CipherKey,
    };

    /// <summary>Says the same to other programs.</summary>
    public string AddressFile => Path.Combine(options.DataFolder, "address.json");

    /// <summary>Fails when another game uses the data folder.</summary>
    public static async Task<LocalServers> Start(LocalServersOptions options)
    {
        var servers = new LocalServers(options);
        try
        {
            await servers.Listen();
            return servers;
        }
        catch
        {
            await servers.DisposeAsync();
            throw;
        }
    }

    /// <summary>Notes what happens to connections, too. For a world that runs alone: a game in the same program has a log of its own for them.</summary>
    public void LogConnections() => Sunderbow.Tqx.Logger.Register(new LinkLog(log));

    /// <summary>Ends all connections and saves every player.</summary>
    public async ValueTask DisposeAsync()
    {
        if (web is not null)
        {
            await web.StopAsync();
            await web.DisposeAsync();
        }

        api.Dispose();
        rooms?.Dispose();
        game.Rooms.Close();
        game.Players.SaveAll();
        folderLock.Dispose();
    }

    async Task Listen()
    {
        var ports = new LastPorts(Path.Combine(options.DataFolder, "ports"));
        rooms = await LastPorts.Take(options.RoomPort, ports.Rooms, port => Task.FromResult(new RoomServer(game, certificates, log, port)));
        game.Rooms.Address = $"127.0.0.1:{(options.ToldRoomPort > 0 ? options.ToldRoomPort : rooms.Port)}";
        web = await LastPorts.Take(options.Port, ports.Web, port => WebHost.Start(port, certificates, Answer));
        ports.Keep(new Uri(Host).Port, rooms.Port);
        Address.Write(AddressFile);
    }

    Task Answer(HttpContext http)
    {
        var path = http.Request.Path;
        if (path.StartsWithSegments("/ajax", out var call))
            return api.Handle(http, call.ToUriComponent());
        if (path.StartsWithSegments("/assetbundles/Android", out var bundle))
            return downloads.SendBundle(http.Response, bundle.Value!.TrimStart('/'), http.Request.Query["hash"]);
        if (path.StartsWithSegments("/pages", out var page))
            return downloads.SendPage(http.Response, page.Value!.TrimStart('/'));
        return Downloads.NotFound(http.Response);
    }
}
