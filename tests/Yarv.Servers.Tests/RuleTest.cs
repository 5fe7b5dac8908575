using System;
using System.IO;

namespace Yarv.Servers.Tests;

/// <summary>Rules of the game without servers around them, in a tiny world of its own.</summary>
public abstract class RuleTest : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("rules").FullName;

    protected RuleTest()
    {
        World = new TestWorld(folder);
        World.Write();
    }

    /// <summary>Takes more rows until a game begins.</summary>
    private protected TestWorld World { get; }

    private protected TestClock Clock { get; } = new();

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    private protected Game Begin() => new(new WorldData(folder), new GameClock(Clock, TimeZoneInfo.Utc), new Random(1), Path.Combine(folder, "players"));

    /// <summary>A new player, in a game of his own if there is none yet.</summary>
    private protected Player Register(Game? game = null, string token = "token") =>
        new Registration(game ?? Begin(), new LocalServersOptions { DataFolder = folder, ContentFolder = folder }).Register("ひなた", token);
}
