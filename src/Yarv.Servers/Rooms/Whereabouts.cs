using System;
using System.Collections.Generic;
using System.Numerics;

namespace Yarv.Servers;

/// <summary>
/// The place from which a player can act. It begins where the rooms have put him, and follows what his client tells, but no faster than
/// anybody gets about: whoever tells of a new place each moment is nowhere near all of them.
/// </summary>
sealed class Whereabouts(List<float> start, DateTime now)
{
    /// <summary>Twice as far as anybody sees: what the player does farther off can't be true.</summary>
    const float Reach = 60;

    /// <summary>Units a second. Nobody runs, falls or is carried faster.</summary>
    const float FastestWay = 20;

    /// <summary>Riders tell nothing, and a line may stall. So much of his time a player can also make up for at once.</summary>
    static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(5);

    Vector2 place = ToVector(start);
    DateTime heardAt = now;

    /// <summary>All ways until then are accounted for.</summary>
    DateTime walkedUntil = now - LongestSilence;

    /// <summary>The rooms have sent him there.</summary>
    public void Put(List<float> there) => place = ToVector(there);

    /// <summary>The player tells where he is.</summary>
    public void Follow(List<float> told, DateTime now)
    {
        if (walkedUntil > now)
            walkedUntil = now - LongestSilence;         // the clock was set back
        var way = ToVector(told) - place;
        var needed = way.Length() / FastestWay;
        var time = Math.Min(needed, (now - walkedUntil).TotalSeconds);
        if (time > 0)
        {
            place += way * (float)(time / needed);
            walkedUntil += TimeSpan.FromSeconds(time);
        }

        if (walkedUntil < now - LongestSilence)
            walkedUntil = now - LongestSilence;
        heardAt = now;
    }

    /// <summary>Whether the player can have to do with something there. He may have gone on since he was heard.</summary>
    public bool IsNear(List<float> there, DateTime now)
    {
        var silence = Math.Clamp((now - heardAt).TotalSeconds, 0, LongestSilence.TotalSeconds);
        var way = Vector2.Abs(ToVector(there) - place);
        return MathF.Max(way.X, way.Y) <= Reach + FastestWay * (float)silence;
    }

    static Vector2 ToVector(List<float> place) => new(place[0], place[1]);
}
