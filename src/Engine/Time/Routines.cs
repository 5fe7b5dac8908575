/*
 * Keeps the unfinished routines and passes each moment of the frame on to them, which they take or
 * ignore by what they await.
 */
using System.Collections.Generic;

namespace Engine;

/// <summary>Runs all routines in order of their start.</summary>
static class Routines
{
    static readonly List<Routine> Running = [];

    public static void Start(Routine routine)
    {
        routine.Step();
        if (!routine.Ended)
            Running.Add(routine);
    }

    public static void Run() => Continue(null);

    public static void AfterTick() => Continue(Wait.Tick);

    public static void EndOfFrame()
    {
        Continue(Wait.EndOfFrame);
        Running.RemoveAll(static r => r.Ended);
    }

    public static void Clear() => Running.Clear();

    static void Continue(Wait? moment)
    {
        // Routines added during the pass wait for the next one; ended ones stay until EndOfFrame,
        // so no index shifts.
        for (int i = 0, count = Running.Count; i < count; i++)
            Running[i].Continue(moment);
    }
}
