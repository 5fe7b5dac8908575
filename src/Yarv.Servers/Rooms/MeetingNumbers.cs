using System.Collections.Generic;
using System.Security.Cryptography;

namespace Yarv.Servers;

/// <summary>Five digits that players tell each other, to travel to the same stop. They hold until the servers end.</summary>
sealed class MeetingNumbers
{
    const int First = 10_000;
    const int End = 100_000;

    readonly Dictionary<int, int> stops = [];

    /// <summary>The number of a stop. Friends who choose the same one get the same number.</summary>
    public int Of(int stopId)
    {
        foreach (var (known, stop) in stops)
            if (stop == stopId)
                return known;
        int number;
        do
            number = RandomNumberGenerator.GetInt32(First, End);
        while (!stops.TryAdd(number, stopId));
        return number;
    }

    /// <summary>Null for a number that nobody has got.</summary>
    public int? Find(int number) => stops.TryGetValue(number, out var stop) ? stop : null;
}
