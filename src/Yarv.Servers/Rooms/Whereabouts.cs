using System;
using System.Collections.Generic;
using System.Numerics;

namespace Yarv.Servers;

/// <summary>
/// The place from which a player can act. It begins where the rooms have put him, and follows what his client tells, but no faster than
/// anybody gets about: whoever tells of a new place each moment is nowhere near all of them.
/// </summary>
/// <param name="walkedUntil">His ways in other rooms, or before he came in anew: they have taken his time, too.</param>
sealed class Whereabouts(List<float> start, DateTime now, DateTime walkedUntil = default)
{
    /// <summary>Twice as far as anybody sees: what the player does farther off can't be true.</summary>
    const float Reach = 60;

    /// <summary>Units a second. Nobody runs, falls or is carried faster.</summary>
    const float FastestWay = 20;

    /// <summary>A line may stall, and then tells all at once. So much of his time a player can also make up for.</summary>
    static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(5);

    Vector2 place = ToVector(start);

    /// <summary>All ways until then are accounted for.</summary>
    public DateTime WalkedUntil { get; private set; } = Later(walkedUntil, now - LongestSilence);

    /// <summary>The rooms have sent him there.</summary>
    public void Put(List<float> there) => place = ToVector(there);

    /// <summary>The player tells where he is.</summary>
    /// <returns>False as long as he can't have got there.</returns>
    public bool Follow(List<float> told, DateTime now)
    {
        var way = ToVector(told) - place;
        var needed = way.Length() / FastestWay;
        var time = Math.Min(needed, (now - WalkedUntil).TotalSeconds);
        if (time > 0)
        {
            place += way * (float)(time / needed);
            WalkedUntil += TimeSpan.FromSeconds(time);
        }

        WalkedUntil = Later(WalkedUntil, now - LongestSilence);
        return time >= needed;
    }

    /// <summary>Whether the player can have to do with something there. The reach has room for the way of which nothing has been heard yet.</summary>
    public bool IsNear(List<float> there)
    {
        var way = Vector2.Abs(ToVector(there) - place);
        return MathF.Max(way.X, way.Y) <= Reach;
    }

    static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;

    static Vector2 ToVector(List<float> place) => new(place[0], place[1]);
}
