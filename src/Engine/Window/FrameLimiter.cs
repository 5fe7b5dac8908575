using System.Diagnostics;
using System.Threading;

namespace Engine;

/// <summary>Holds the loop to <see cref="Clock.FrameRate"/>, whatever the monitor does, unless the game hurries.</summary>
sealed class FrameLimiter
{
    /// <summary>Frames a second that still leave the processor to whoever loads.</summary>
    const int HurriedRate = 1000;

    long due = Stopwatch.GetTimestamp();

    public void Wait()
    {
        due += Stopwatch.Frequency / (Clock.Hurries ? HurriedRate : Clock.FrameRate);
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
