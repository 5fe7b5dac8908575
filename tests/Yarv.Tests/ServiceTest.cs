using System;
using System.IO;

namespace Yarv.Tests;

/// <summary>A game with files and settings of its own, on a clock that the test turns.</summary>
public abstract class ServiceTest : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory("game").FullName;
    readonly string filesBefore = Files.Folder;
    readonly string[] settings;

    /// <param name="settings">Keys that begin and end empty.</param>
    protected ServiceTest(params string[] settings)
    {
        Files.Folder = folder;
        this.settings = settings;
        Array.ForEach(settings, Settings.Delete);
        TimeManager.Machine = Time;
    }

    internal TestTime Time { get; } = new();

    public override void Dispose()
    {
        base.Dispose();
        Array.ForEach(settings, Settings.Delete);
        TimeManager.Machine = TimeProvider.System;
        Files.Folder = filesBefore;
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Time passes for the game and for the machine.</summary>
    protected void Pass(double seconds)
    {
        Time.Pass(seconds);
        for (; seconds > 0; seconds -= 0.1)
            Frame(Math.Min(seconds, 0.1));
    }
}
