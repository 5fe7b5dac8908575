using System;
using System.Diagnostics;

namespace Engine;

/// <summary>Notices that the machine has slept: the wall clock has run ahead of the program's own.</summary>
sealed class SleepWatch
{
    static readonly TimeSpan Least = TimeSpan.FromSeconds(5);

    DateTime wall = DateTime.UtcNow;
    long own = Stopwatch.GetTimestamp();

    public bool HasSlept()
    {
        var (wallNow, ownNow) = (DateTime.UtcNow, Stopwatch.GetTimestamp());
        var slept = wallNow - wall - Stopwatch.GetElapsedTime(own, ownNow) > Least;
        (wall, own) = (wallNow, ownNow);
        return slept;
    }
}
