/*
 * Copies the clock that TimeInfo picks into a float variable whenever the base's update calls
 * Write.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Reads a clock.</summary>
public sealed class GetTimeInfo : ValueAction
{
    [Stored] public TimeInfo TimeInfo;
    [Stored] public FsmFloat Store = new();

    /// <summary>
    /// RealtimeSinceStartup and UnscaledTime read the same clock. A number outside the enum writes
    /// Store's own value back, so nothing changes.
    /// </summary>
    protected override void Write() => Store.Value = (float)(TimeInfo switch
    {
        TimeInfo.DeltaTime => Clock.Delta,
        TimeInfo.FixedDeltaTime => Clock.TickLength,
        TimeInfo.FixedTime => Clock.TickTime,
        TimeInfo.RealtimeSinceStartup or TimeInfo.UnscaledTime => Clock.RealTime,
        TimeInfo.SmoothDeltaTime => Clock.SmoothDelta,
        TimeInfo.TimeScale => Clock.Scale,
        TimeInfo.TimeSinceLevelLoaded => Clock.Time - SceneManager.I.SceneStartTime,
        TimeInfo.UnscaledDeltaTime => Clock.RealDelta,
        TimeInfo.Time => Clock.Time,
        _ => Store.Value,
    });
}
