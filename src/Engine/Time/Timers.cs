/*
 * Keeps a list of pending calls, each with its due time on the scaled or the real clock. Run fires
 * what is due and afterwards drops timers that are over or whose owner is destroyed.
 */
using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Calls that components have asked for at a later time.</summary>
static class Timers
{
    static readonly List<Timer> Running = [];

    /// <summary>An interval that is no number means a single call.</summary>
    public static void Add(Component owner, Action action, double delay, double interval, bool realTime) =>
        Running.Add(new Timer(owner, action, interval, realTime) { Due = Now(realTime) + delay });

    public static void Run()
    {
        // The count is fixed first, so a timer added by an action waits for the next run, even
        // with no delay.
        for (int i = 0, count = Running.Count; i < count; i++)
            Running[i].Run();
        Running.RemoveAll(static t => t.Over || t.Owner.Destroyed);
    }

    public static void Clear() => Running.Clear();

    static double Now(bool realTime) => realTime ? Clock.RealTime : Clock.Time;

    sealed class Timer(Component owner, Action action, double interval, bool realTime)
    {
        public Component Owner => owner;

        public double Due { get; set; }

        public bool Over { get; private set; }

        public void Run()
        {
            // Catches up after a long frame: with an interval of 0.03 and 0.1 seconds gone, it
            // calls three times.
            while (!Over && !owner.Destroyed && Now(realTime) >= Due - 1e-9)
            {
                // NaN fails this test as zero does, which ends the timer instead of looping
                // forever.
                if (interval > 0)
                    Due += interval;
                else
                    Over = true;
                owner.Guard(action);
            }
        }
    }
}
