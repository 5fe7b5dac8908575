using Engine;

namespace Dravik;

/// <summary>Measures game time against an alarm. A copy measures by itself.</summary>
public record struct Timer
{
    double startSec;
    double stopSec;
    float alarmSec;

    public Timer(float alarm)
    {
        Start(alarm);
        Stop();
    }

    public readonly float ElapsedSec => (float)(Clock.Time - startSec);

    /// <summary>True once more time than the alarm's has passed.</summary>
    public readonly bool Alarm => ElapsedSec > alarmSec;

    public void Start(float alarm)
    {
        startSec = Clock.Time;
        alarmSec = alarm;
    }

    /// <summary>Marks the begin of a pause. The time goes on until <see cref="Restart"/> takes the pause out of it.</summary>
    public void Stop() => stopSec = Clock.Time;

    public void Restart() => startSec += Clock.Time - stopSec;
}
