using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;

namespace Yarv.Servers.Tests;

/// <summary>Real servers with a tiny world, in folders of their own.</summary>
sealed class TestServers : IAsyncDisposable
{
    /// <summary>Making keys takes most of a first start, so all servers of the tests share them.</summary>
    static readonly Lazy<Dictionary<string, byte[]>> keys = new(MakeKeys);

    readonly string folder = Directory.CreateTempSubdirectory("servers").FullName;
    LocalServers? running;

    TestServers() { }

    public LocalServers Running => running!;
    public NextReplies NextReplies { get; private set; } = new();
    public TestClock Clock { get; } = new();
    public string DataFolder => Path.Combine(folder, "data");
    public string ContentFolder => Path.Combine(folder, "content");
    public string PlayerFile => Path.Combine(DataFolder, "players", "1001.player");
    public string Log => File.ReadAllText(Path.Combine(DataFolder, "servers.log"));

    public static async Task<TestServers> Start()
    {
        var servers = new TestServers();
        new TestWorld(servers.ContentFolder).Write();
        Directory.CreateDirectory(servers.DataFolder);
        foreach (var (name, bytes) in keys.Value)
            SafeFile.Write(Path.Combine(servers.DataFolder, name), bytes);
        await servers.Restart();
        return servers;
    }

    public async Task Restart()
    {
        await Stop();
        var options = new LocalServersOptions
        {
            DataFolder = DataFolder,
            ContentFolder = ContentFolder,
            Clock = Clock,
            TimeZone = TimeZoneInfo.Utc,
            Seed = 1,
            OfferField = true,
        };
        NextReplies = options.NextReplies;
        running = await LocalServers.Start(options);
    }

    public async Task Stop()
    {
        if (running is not null)
            await running.DisposeAsync();
        running = null;
    }

    public async ValueTask DisposeAsync()
    {
        await Stop();
        Directory.Delete(folder, recursive: true);
    }

    static Dictionary<string, byte[]> MakeKeys()
    {
        var folder = Directory.CreateTempSubdirectory("keys").FullName;
        ServerCertificates.Open(Path.Combine(folder, "certificates.p12"), DateTimeOffset.UtcNow);
        TableKeys.Open(Path.Combine(folder, "table-keys"));
        var made = Directory.GetFiles(folder).ToDictionary(path => Path.GetFileName(path), File.ReadAllBytes);
        Directory.Delete(folder, recursive: true);
        return made;
    }
}
