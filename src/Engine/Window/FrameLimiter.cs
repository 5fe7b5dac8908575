using System.Diagnostics;
using System.Threading;

namespace Engine;

/// <summary>Holds the loop to <see cref="Clock.FrameRate"/>, whatever the monitor does.</summary>
sealed class FrameLimiter
{
    long due = Stopwatch.GetTimestamp();

    public void Wait()
    {
        due += Stopwatch.Frequency / Clock.FrameRate;
        var now = Stopwatch.GetTimestamp();
        if (now > due)
        {
            due = now;
            return;
        }

        var milliseconds = (int)((due - now) * 1000 / Stopwatch.Frequency);
        if (milliseconds > 0)
            Thread.Sleep(milliseconds);
        while (Stopwatch.GetTimestamp() < due)
            Thread.SpinWait(50);
    }
}
