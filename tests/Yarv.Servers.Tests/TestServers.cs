/*
 * Runs real servers on a temporary folder for the tests. Start writes the tiny world and the
 * shared keys, then calls Restart, which stops what runs and builds new servers from the same
 * folders and settings. Players therefore outlive a restart. Disposing stops the servers and
 * deletes the folder.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;

namespace Yarv.Servers.Tests;

/// <summary>Real servers with a tiny world, in folders of their own.</summary>
sealed class TestServers : IAsyncDisposable
{
    /// <summary>Making keys takes most of a first start, so all servers of the tests share them.</summary>
    static readonly Lazy<Dictionary<string, byte[]>> Keys = new(MakeKeys);

    readonly string folder = Directory.CreateTempSubdirectory("servers").FullName;
    /// <summary>
    /// Null before the first start and after Stop, so Running may be used only in between.
    /// </summary>
    LocalServers? running;

    /// <summary>
    /// Kept from Start, so that a restart uses the same line and the same beginning for new
    /// players.
    /// </summary>
    Relay? line;
    int startZone;
    int startStatus;

    TestServers() { }

    public LocalServers Running => running!;
    /// <summary>
    /// Replaced at each restart, so a reference taken before one no longer reaches the running
    /// servers.
    /// </summary>
    public NextReplies NextReplies { get; private set; } = new();
    public TestClock Clock { get; } = new();
    public string DataFolder => Path.Combine(folder, "data");
    public string ContentFolder => Path.Combine(folder, "content");
    public string PlayerFile => Path.Combine(DataFolder, "players", "1001.player");
    /// <summary>
    /// Goes on collecting across restarts, as only the test itself empties it.
    /// </summary>
    public ConcurrentQueue<string> Faults { get; } = [];
    public string Log => File.ReadAllText(Path.Combine(DataFolder, "servers.log"));

    /// <param name="line">Leads from the players to the rooms, if there shall be something between them.</param>
    /// <param name="startZone">Where new players begin; 0 for the usual place.</param>
    /// <param name="startStatus">How far new players are in the lessons.</param>
    public static async Task<TestServers> Start(Relay? line = null, int startZone = 0, int startStatus = LocalServersOptions.AfterLessons)
    {
        var servers = new TestServers { line = line, startZone = startZone, startStatus = startStatus };
        new TestWorld(servers.ContentFolder).Write();
        Directory.CreateDirectory(servers.DataFolder);
        // The keys must lie in the data folder before the servers first open it, or they would
        // make their own.
        foreach (var (name, bytes) in Keys.Value)
            SafeFile.Write(Path.Combine(servers.DataFolder, name), bytes);
        await servers.Restart();
        return servers;
    }

    public async Task Restart()
    {
        // The old servers must be gone before new ones open the same folders.
        await Stop();
        var options = new LocalServersOptions
        {
            DataFolder = DataFolder,
            ContentFolder = ContentFolder,
            Clock = Clock,
            TimeZone = TimeZoneInfo.Utc,
            Seed = 1,
            OfferField = true,
            StartPlace = startZone == 0 ? null : (startZone, 10, 5),
            StartStatus = startStatus,
            OnFault = Faults.Enqueue,
            RoomPort = line?.RoomPort ?? 0,
            ToldRoomPort = line?.Port ?? 0,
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
        // Servers first, then the folder, since they may still be writing into it.
        await Stop();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Runs once, at the first use of Keys. It makes the files in a folder of its own and keeps
    /// only their names and bytes, so the folder can go at once.
    /// </summary>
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
