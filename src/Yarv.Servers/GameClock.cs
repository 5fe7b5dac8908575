using System;
using System.Threading;

namespace Yarv.Servers;

/// <summary>The time of the game, which goes on when somebody sets the computer's clock back. Its days begin at 16:00 on the player's clock.</summary>
sealed class GameClock(TimeProvider time, TimeZoneInfo zone)
{
    static readonly TimeSpan DayBegins = TimeSpan.FromHours(16);

    readonly Lock gate = new();
    readonly long start = time.GetTimestamp();

    /// <summary>The moment of the start, by the computer's clock where it has been furthest on.</summary>
    DateTime startedAt;

    public DateTime Now
    {
        get
        {
            lock (gate)
            {
                var clock = time.GetUtcNow().UtcDateTime;
                var passed = time.GetElapsedTime(start);
                if (clock - passed > startedAt)
                    startedAt = clock - passed;
                return startedAt + passed;
            }
        }
    }

    public DateTime NextDay => BeginOf(DayOf(Now).AddDays(1));

    /// <summary>As the player's clock shows it.</summary>
    public string TextOf(DateTime moment) => TimeZoneInfo.ConvertTimeFromUtc(moment, zone).ToString("M月d日 H:mm");

    /// <summary>The date on which the game's day of that moment began.</summary>
    public DateOnly DayOf(DateTime moment) =>
        DateOnly.FromDateTime(TimeZoneInfo.ConvertTimeFromUtc(moment, zone) - DayBegins);

    /// <summary>The Monday of the game's week of that moment.</summary>
    public DateOnly WeekOf(DateTime moment)
    {
        const int week = 7;
        var day = DayOf(moment);
        return day.AddDays(-((int)day.DayOfWeek + week - (int)DayOfWeek.Monday) % week);
    }

    /// <summary>The first day of the game's month of that moment.</summary>
    public DateOnly MonthOf(DateTime moment)
    {
        var day = DayOf(moment);
        return day.AddDays(1 - day.Day);
    }

    /// <summary>The moment at which the game's day of that date begins.</summary>
    public DateTime BeginOf(DateOnly day) =>
        TimeZoneInfo.ConvertTimeToUtc(day.ToDateTime(TimeOnly.FromTimeSpan(DayBegins)), zone);
}
