using System;

namespace Dravik;

/// <summary>Whole seconds since 1970 in UTC.</summary>
public static class UnixTime
{
    public static long Now => FromDateTime(DateTime.UtcNow);

    /// <summary>The player's time zone.</summary>
    public static TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    /// <summary>Fractions are cut off. A time of no kind counts as the player's.</summary>
    public static long FromDateTime(DateTime time)
    {
        if (time.Kind != DateTimeKind.Utc)
            time = TimeZoneInfo.ConvertTimeToUtc(DateTime.SpecifyKind(time, DateTimeKind.Unspecified), Zone);
        return (time - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;
    }

    /// <summary>In the player's time.</summary>
    public static DateTime FromUnixTime(long seconds) => TimeZoneInfo.ConvertTimeFromUtc(DateTime.UnixEpoch.AddSeconds(seconds), Zone);
}
