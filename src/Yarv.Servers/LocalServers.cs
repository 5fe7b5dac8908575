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
        log = new ServerLog(InData("servers.log"));
        certificates = ServerCertificates.Open(InData("certificates.p12"), DateTimeOffset.UtcNow);
        keys = TableKeys.Open(InData("table-keys"));

        var world = new WorldData(options.ContentFolder);
        var random = options.Seed is { } seed ? new Random(seed) : new Random();
        game = new Game(world, new GameClock(options.Clock, options.TimeZone), random, InData("players"));
        downloads = new Downloads(world);

        var tableVersion = TableVersion.Open(InData("table-version"), world, keys);
        var calls = new CallTable();
        AccountCalls.Add(calls, new Registration(game, options.StartStatus), options.OfferField, certificates);
        ContentCalls.Add(calls, world, new MasterTables(world, keys, tableVersion), () => Host);
        DeckCalls.Add(calls);
        RoomCalls.Add(calls);
        ShopCalls.Add(calls);
        TravelCalls.Add(calls);
        api = new WebApi(game, calls, options.NextReplies, options.Clock, tableVersion, log);

        string InData(string name) => Path.Combine(options.DataFolder, name);
    }

    /// <summary>The origin of the web API, the tables and the downloads alike.</summary>
    public string Host => web!.Urls.Single().Replace("127.0.0.1", "localhost");

    /// <summary>The SHA-256 of the server certificate's signature.</summary>
    public byte[] CertificatePin => certificates.Pin;

    /// <summary>Clients that check certificates in the usual way have to trust this one.</summary>
    public X509Certificate2 RootCertificate => certificates.Root;

    /// <summary>Checks the signature of table files: a DER-encoded SubjectPublicKeyInfo.</summary>
    public byte[] TablePublicKey => keys.PublicKey;

    /// <summary>Deciphers table files: 32 bytes.</summary>
    public byte[] TableCipherKey => keys.CipherKey;

    /// <summary>Fails when another game uses the data folder.</summary>
    public static async Task<LocalServers> Start(LocalServersOptions options)
    {
        var servers = new LocalServers(options);
        try
        {
            servers.OpenRooms();
            servers.web = await WebHost.Start(options.Port, servers.certificates, servers.Answer);
            return servers;
        }
        catch
        {
            await servers.DisposeAsync();
            throw;
        }
    }

    /// <summary>Ends all connections and saves every player.</summary>
    public async ValueTask DisposeAsync()
    {
        if (web is not null)
        {
            await web.StopAsync();
            await web.DisposeAsync();
        }

        rooms?.Dispose();
        game.Players.SaveAll();
        log.Dispose();
        folderLock.Dispose();
    }

    void OpenRooms()
    {
        rooms = new RoomServer(game, certificates, log, options.RoomPort);
        game.Rooms.Address = $"127.0.0.1:{(options.ToldRoomPort > 0 ? options.ToldRoomPort : rooms.Port)}";
    }

    Task Answer(HttpContext http)
    {
        var path = http.Request.Path;
        if (path.StartsWithSegments("/ajax", out var call))
            return api.Handle(http, call.ToUriComponent());
        if (path.StartsWithSegments("/assetbundles/Android", out var bundle))
            return downloads.SendBundle(http.Response, bundle.Value!.TrimStart('/'));
        if (path.StartsWithSegments("/pages", out var page))
            return downloads.SendPage(http.Response, page.Value!.TrimStart('/'));
        return Downloads.NotFound(http.Response);
    }
}
