/*
 * Runs the world by hand: Frame first advances the clock and then runs one world frame, so time
 * passes only when a test says so. Log and world are static and shared, hence no parallel tests,
 * and Dispose unsubscribes before it clears.
 */
using System;
using System.Collections.Generic;
using Engine;

[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

/// <summary>Gives each test the log that it wrote, and leaves an empty world behind.</summary>
public abstract class EngineTest : IDisposable
{
    protected EngineTest() => Log.Written += Write;

    protected List<string> Logged { get; } = [];

    public virtual void Dispose()
    {
        Log.Written -= Write;
        World.Clear();
        GC.SuppressFinalize(this);
    }

    protected static void Frame(double seconds = 0.02)
    {
        Clock.Advance(seconds);
        World.Frame();
    }

    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Frame();
    }

    void Write(string message, string trace, LogKind kind) => Logged.Add($"{kind}: {message}");
}
