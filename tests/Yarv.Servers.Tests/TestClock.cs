using System;

namespace Yarv.Servers.Tests;

/// <summary>Stands still until a test moves it.</summary>
sealed class TestClock : TimeProvider
{
    TimeSpan setBack;

    public DateTimeOffset Now { get; set; } = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => Now;

    public override long GetTimestamp() => (Now + setBack).UtcTicks;

    /// <summary>Somebody changes the clock. No time passes.</summary>
    public void SetBack(TimeSpan time)
    {
        Now -= time;
        setBack += time;
    }
}
