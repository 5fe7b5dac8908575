namespace Vistrel.Actions;

/// <summary>Clocks that a graph can read; the numbers are those of stored graphs.</summary>
public enum TimeInfo
{
    DeltaTime,
    FixedDeltaTime,
    FixedTime,
    RealtimeSinceStartup,
    SmoothDeltaTime,
    TimeScale,
    TimeSinceLevelLoaded,
    UnscaledDeltaTime,
    Time,
    UnscaledTime,
}
