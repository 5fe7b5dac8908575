using System;
using System.IO;
using System.Threading.Tasks;
using Yarv.Servers;
using Yarv.Servers.Tests;

namespace Yarv.Tests;

/// <summary>Real servers with a tiny world. Its players outlive a restart.</summary>
public sealed class ServerFixture : IAsyncDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("servers").FullName;
    LocalServers? running;

    public ServerFixture() => new TestWorld(Path.Combine(folder, "content")).Write();

    public LocalServers Running => running!;

    public NextReplies NextReplies { get; private set; } = new();

    public string Log => File.ReadAllText(Path.Combine(folder, "data", "servers.log"));

    public async Task Restart()
    {
        await Stop();
        var options = new LocalServersOptions
        {
            DataFolder = Path.Combine(folder, "data"),
            ContentFolder = Path.Combine(folder, "content"),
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
        Directory.Delete(folder, true);
    }
}
