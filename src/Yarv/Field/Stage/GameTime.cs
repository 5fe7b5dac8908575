using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The time of day in the fields, the same for all players. A day lasts half an hour and begins with every 1800th second of the servers' time.
/// </summary>
/// <param name="Day">Since 1970.</param>
/// <param name="Minute">From 0 to below 60.</param>
public readonly record struct GameTime(long Day, int Hour, float Minute)
{
    public const int SecondsPerDay = 1800;
    public const float SecondsPerHour = 75;

    const float SecondsPerMinute = SecondsPerHour / 60;
    const int Sunrise = 2;
    const int DayBegins = 6;
    const int EveningBegins = 19;
    const int Sunset = 21;

    /// <summary>The sun's way over the sky, from 0 at its rise to 1 at its setting.</summary>
    public float SunlightRate => System.Math.Clamp((Hour + Minute / 60 - Sunrise) / (Sunset - Sunrise), 0, 1);

    public static GameTime At(double unixTime)
    {
        var day = (long)(unixTime / SecondsPerDay);
        var seconds = unixTime - day * SecondsPerDay;
        var hour = (int)(seconds / SecondsPerHour);
        return new GameTime(day, hour, (float)((seconds - hour * SecondsPerHour) / SecondsPerMinute));
    }

    /// <summary>Where no place has times of its own.</summary>
    public static Timezone GetTimeZone(int hour) => hour switch
    {
        >= Sunset or < Sunrise => Timezone.Night,
        < DayBegins => Timezone.Morning,
        < EveningBegins => Timezone.Day,
        _ => Timezone.Evening,
    };

    public static int FirstHourOf(Timezone timeZone) => timeZone switch
    {
        Timezone.Morning => Sunrise,
        Timezone.Day => DayBegins,
        Timezone.Evening => EveningBegins,
        _ => Sunset,
    };

    /// <summary>When an hour of a day begins.</summary>
    public static DateTime BeginOf(long day, int hour) =>
        TimeManager.CreateUtcDateTimeByUnixTimeStamp(day * SecondsPerDay + (long)MathF.Ceiling(hour * SecondsPerHour));
}
