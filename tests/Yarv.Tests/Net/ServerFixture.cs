/*
 * Runs real servers in a temporary folder that lives as long as the fixture. Restart must be
 * called before Running is used, and subclasses write the world into ContentFolder before that.
 * Every restart reuses the same data folder.
 */
using System;
using System.IO;
using System.Threading.Tasks;
using Yarv.Servers;

namespace Yarv.Tests;

/// <summary>Real servers, whose world a subclass writes. Their players outlive a restart.</summary>
public abstract class ServerFixture : IAsyncDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("servers").FullName;
    LocalServers? running;

    public LocalServers Running => running!;

    public NextReplies NextReplies { get; private set; } = new();

    /// <summary>Empty as long as nobody has called.</summary>
    public string Log => Path.Combine(folder, "data", "servers.log") is var log && File.Exists(log) ? File.ReadAllText(log) : "";

    protected string ContentFolder => Path.Combine(folder, "content");

    public async Task Restart()
    {
        // The old servers must let go of the data folder before new ones open it.
        await Stop();
        var options = new LocalServersOptions { DataFolder = Path.Combine(folder, "data"), ContentFolder = ContentFolder };
        // Replies are bound to one start, so fetch NextReplies again after each Restart.
        NextReplies = options.NextReplies;
        running = await LocalServers.Start(options);
    }

    public async Task Stop()
    {
        if (running is not null)
            await running.DisposeAsync();
        // Makes a second Stop do nothing.
        running = null;
    }

    public async ValueTask DisposeAsync()
    {
        await Stop();
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }
}
