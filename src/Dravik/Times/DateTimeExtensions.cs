using System;

namespace Dravik;

/// <summary>Times as the servers send them: seconds since 1970, with fractions and without a zone.</summary>
public static class DateTimeExtensions
{
    public static readonly DateTime Epoch = new(1970, 1, 1);

    /// <summary>Stands for a time that was never set.</summary>
    public static readonly DateTime NotStarted = Epoch;

    public static DateTime FromUnixTimeStamp(this double seconds) => Epoch.AddTicks((long)(seconds * TimeSpan.TicksPerSecond));

    public static double ToUnixTimeStamp(this DateTime time) => (time - Epoch).TotalSeconds;

    public static bool IsValid(this DateTime time) => time != NotStarted && time != DateTime.MinValue;

    public static DateTime Max(this DateTime a, DateTime b) => a > b ? a : b;
}
