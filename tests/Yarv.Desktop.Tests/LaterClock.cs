using System;

namespace Yarv.Tests;

/// <summary>Goes ahead of the real time by as much as a test wants.</summary>
public sealed class LaterClock : TimeProvider
{
    public TimeSpan Later { get; set; }

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Later;

    /// <summary>The next such day of the dungeons.</summary>
    public void GoTo(DayOfWeek day)
    {
        const int evening = 20;         // in UTC, when it is that day at school, too
        var now = GetUtcNow().UtcDateTime;
        var next = now.Date.AddDays(((int)day - (int)now.DayOfWeek + 7) % 7).AddHours(evening);
        Later += next - now;
    }
}
