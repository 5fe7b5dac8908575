using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Waits that all routines share, so that waiting allocates nothing.</summary>
public static class Yielders
{
    static readonly Dictionary<float, Wait> TimeInterval = [];

    public static Wait EndOfFrame => Wait.EndOfFrame;

    /// <summary>A wait of so many game seconds.</summary>
    public static Wait Get(float seconds)
    {
        if (!TimeInterval.TryGetValue(seconds, out var wait))
            TimeInterval[seconds] = wait = Wait.Seconds(seconds);
        return wait;
    }
}
