using Engine;

namespace Yarv;

/// <summary>
/// Time for what moves in fixed cycles: the servers' clock, so that all players see the same, but as even as the frames and ticks of this
/// program.
/// </summary>
static class SharedClock
{
    /// <summary>Milliseconds by which the two clocks may drift apart before they are set anew.</summary>
    const double Tolerance = 50;

    const double LongestSeconds = 1e6;

    static double ahead;

    /// <summary>Whole milliseconds, rounded up. What records say in tenths stays exact.</summary>
    public static long ToMilliseconds(float seconds)
    {
        var milliseconds = System.Math.Clamp(float.IsNaN(seconds) ? 0 : seconds, -LongestSeconds, LongestSeconds) * 1000;
        return (long)System.Math.Ceiling(System.Math.Round(milliseconds, 2));
    }

    /// <summary>Where in its cycle something is. False when it has none, or while there is no clock.</summary>
    /// <param name="phase">Milliseconds from the cycle's start.</param>
    public static bool TryGetPhase(long offset, long cycle, out double phase)
    {
        phase = 0;
        if (cycle <= 0 || !TimeManager.IsValid)
            return false;
        var measured = TimeManager.I.GetNowTimeMilliSec() - Clock.FrameTime * 1000;
        if (System.Math.Abs(measured - ahead) > Tolerance)
            ahead = measured;
        phase = (Clock.Time * 1000 + ahead + offset) % cycle;
        return true;
    }
}
