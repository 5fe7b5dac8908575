using System;
using System.Collections.Generic;
using System.IO;
using System.Threading;
using Engine;

namespace Support;

/// <summary>Gives each test the warnings and faults that it logged, and leaves an empty world behind.</summary>
public abstract class EngineTest : IDisposable
{
    /// <summary>Goes along with all work that a test begins, so what is left of it afterwards disturbs no other one.</summary>
    static readonly AsyncLocal<EngineTest?> Beginner = new();

    readonly List<string> logged = [];

    /// <summary>Settings and files of tests stay beside the tests.</summary>
    static EngineTest() => Files.Folder = Path.Combine(AppContext.BaseDirectory, "data");

    /// <summary>Every test begins on a tick, whatever ran before it.</summary>
    protected EngineTest()
    {
        Beginner.Value = this;
        Log.Written += Write;
        Frame(Clock.TickTime + 2 * Clock.TickLength - Clock.FrameTime);
    }

    /// <summary>What has been logged so far, also by other threads.</summary>
    protected List<string> Logged
    {
        get
        {
            lock (logged)
                return [.. logged];
        }
    }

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

    /// <summary>
    /// Turns frames until others have done their part: threads, servers, files. It gives up by their number and not by the clock, since a busy
    /// machine needs more time for everything.
    /// </summary>
    /// <param name="complaint">Says what hasn't come.</param>
    protected static void Until(Func<bool> condition, Func<string>? complaint = null)
    {
        const int most = 20_000;
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < most, frame < most ? "" : complaint?.Invoke() ?? "It never happens.");
            Frame();
            Thread.Sleep(1);
        }
    }

    protected static void Until(IWaitable awaited) => Until(() => !awaited.Waiting);

    protected static long AllocatedBy(int frames) => AllocatedBy(() => Frames(frames));

    /// <summary>Bytes: the least of three tries, since the runtime allocates now and then itself.</summary>
    protected static long AllocatedBy(Action step)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 3; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            step();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }

    void Write(string message, string trace, LogKind kind)
    {
        if (kind != LogKind.Info && (Beginner.Value ?? this) == this)
            lock (logged)
                logged.Add($"{kind}: {message}");
        if (kind == LogKind.Exception)
            Console.Error.WriteLine($"{message}\n{trace}");
    }
}
