using System;

namespace Yarv.Tests;

/// <summary>Where it is morning now. The game's days begin in the afternoon, and their greetings would lie over what a test does.</summary>
static class QuietZone
{
    const int Morning = 6;

    /// <summary>Hours before the world's time, from -11 to 12.</summary>
    static readonly int Offset = (Morning - DateTime.UtcNow.Hour + 35) % 24 - 11;

    /// <summary>What programs find in TZ. These names count the other way round.</summary>
    public static string Name => $"Etc/GMT{-Offset:+0;-0;+0}";

    public static TimeZoneInfo Value { get; } = TimeZoneInfo.CreateCustomTimeZone(Name, TimeSpan.FromHours(Offset), Name, Name);
}
