/*
 * Gives tests a time source with two separate values, a steady counter and a wall clock; Pass
 * moves both together, while setting Clock leaves the counter where it was.
 */
using System;

namespace Yarv.Tests;

/// <summary>A machine whose clock can be wrong.</summary>
sealed class TestTime : TimeProvider
{
    long passed;

    public DateTime Clock { get; set; } = new(2025, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => passed;

    public override DateTimeOffset GetUtcNow() => Clock;

    public void Pass(double seconds)
    {
        passed += (long)(seconds * TimeSpan.TicksPerSecond);
        Clock = Clock.AddSeconds(seconds);
    }
}
