using System;

namespace Yarv.Servers;

/// <summary>Keeps count of how often a player does something, so that nobody does it faster than a player can.</summary>
/// <param name="least">Nobody needs less time for it.</param>
sealed class Pace(GameClock clock, TimeSpan least)
{
    /// <summary>A line may stall for so long, and then brings all at once what was done meanwhile.</summary>
    static readonly TimeSpan LongestStall = TimeSpan.FromSeconds(10);

    /// <summary>What he has done has filled his time until then.</summary>
    DateTime busyUntil;

    /// <summary>Counts it, unless he hasn't had the time for it.</summary>
    public bool Allows()
    {
        var now = clock.Now;
        var begin = busyUntil > now - LongestStall ? busyUntil : now - LongestStall;
        if (begin + least > now)
            return false;
        busyUntil = begin + least;
        return true;
    }
}
