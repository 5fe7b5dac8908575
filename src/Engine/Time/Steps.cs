using System;
using System.Collections;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// Steps, with others nested in them, that run to whatever has to be waited for. Routines are made of them; a scheduler may run them too.
/// </summary>
public sealed class Steps
{
    readonly Stack<IEnumerator> open = new(2);
    bool unseen;
    bool running;
    bool stopped;
    double deadline;
    int frame;
    int tick;

    public Steps(IEnumerator first) => open.Push(first);

    /// <summary>What they wait for; null stands for the next frame.</summary>
    public object? Awaited { get; private set; }

    /// <summary>All have run to their own end.</summary>
    public bool Finished { get; private set; }

    /// <summary>Whether the awaited has come. To be asked once a frame.</summary>
    public bool Due => Awaited switch
    {
        Wait.Span span => frame != Clock.Frame && (span.Real ? Clock.RealTime : Clock.Time) >= deadline - 1e-9,
        IWaitable other => !other.Waiting,
        Wait moment when moment == Wait.Tick => tick != Clock.Ticks,
        _ => frame != Clock.Frame,
    };

    /// <summary>Takes a single step and leaves what it yields to <see cref="Advance"/>. False at the end of the innermost steps.</summary>
    public bool Begin()
    {
        running = true;
        try
        {
            unseen = open.Peek().MoveNext();
        }
        finally
        {
            running = false;
        }

        if (unseen)
            return true;
        Dispose(open.Pop());
        Finished = open.Count == 0;
        return false;
    }

    /// <summary>Runs until something has to be waited for. False when nothing is left to run.</summary>
    public bool Advance()
    {
        while (open.Count > 0 && !stopped)
        {
            if (!unseen && !Begin() || stopped)
                continue;
            unseen = false;
            if (MustWait(open.Peek().Current))
                return true;
        }

        Close();
        return false;
    }

    /// <summary>Ends them all; their finally blocks run inside the call. Steps that stop themselves run on to their next wait.</summary>
    public void Stop()
    {
        stopped = true;
        if (!running)
            Close();
    }

    bool MustWait(object? yielded)
    {
        if (yielded is IEnumerator inner)
        {
            open.Push(inner);
            return false;
        }

        if (yielded is IWaitable { Waiting: false })
            return false;
        Awaited = yielded;
        frame = Clock.Frame;
        tick = Clock.Ticks;
        if (yielded is Wait.Span span)
            deadline = (span.Real ? Clock.RealTime : Clock.Time) + span.Length;
        return true;
    }

    void Close()
    {
        while (open.TryPop(out var inner))
            Dispose(inner);
    }

    static void Dispose(IEnumerator ended)
    {
        try
        {
            (ended as IDisposable)?.Dispose();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }
}
