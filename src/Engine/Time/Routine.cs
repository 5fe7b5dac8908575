using System;
using System.Collections;
using System.Collections.Generic;

namespace Engine;

/// <summary>Steps that run over several frames. They belong to a component and end with it.</summary>
public sealed class Routine : IWaitable
{
    readonly Component host;
    readonly Stack<IEnumerator> steps = new();
    object? wait;
    double deadline;
    int sleepsIn = -1;
    bool stepping;
    bool stopping;

    internal Routine(Component host, IEnumerator steps)
    {
        this.host = host;
        this.steps.Push(steps);
    }

    public Outcome Outcome { get; private set; }

    public bool Ended => Outcome != Outcome.Running;

    public bool Waiting => !Ended;

    /// <summary>Ends the steps; their finally blocks run inside the call. A routine that stops itself runs on to its next wait.</summary>
    public void Stop()
    {
        if (Ended)
            return;
        if (stepping)
            stopping = true;
        else
            End(Outcome.Cancelled);
    }

    /// <summary>Goes on if the awaited has come.</summary>
    internal void Continue(Wait? moment)
    {
        if (!Ended && !stepping && IsDue(moment))
            Step();
    }

    /// <summary>Runs until something has to be waited for.</summary>
    internal void Step()
    {
        stepping = true;
        wait = null;
        while (!Ended && wait is null && !stopping)
        {
            try
            {
                if (!steps.Peek().MoveNext())
                    Finish();
                else if (!Take(steps.Peek().Current))
                    break;
            }
            catch (Exception e)
            {
                Log.Exception(e, host.ToString());
                stepping = false;
                End(Outcome.Failed);
            }
        }

        stepping = false;
        if (stopping && !Ended)
            End(Outcome.Cancelled);
    }

    bool IsDue(Wait? moment) => wait switch
    {
        Wait.Moment => ReferenceEquals(wait, moment),
        _ when moment is not null => false,
        Wait.Span span => sleepsIn != Clock.Frame && (span.Real ? Clock.RealTime : Clock.Time) >= deadline - 1e-9,
        IWaitable other => !other.Waiting,
        _ => sleepsIn != Clock.Frame,
    };

    /// <summary>Looks at what was yielded; false when it has to be waited for.</summary>
    bool Take(object? yielded)
    {
        switch (yielded)
        {
            case IEnumerator inner:
                steps.Push(inner);
                return true;
            case IWaitable { Waiting: false }:
                return true;
            case null or Wait or IWaitable:
                wait = yielded;
                sleepsIn = Clock.Frame;
                if (yielded is Wait.Span span)
                    deadline = (span.Real ? Clock.RealTime : Clock.Time) + span.Length;
                return false;
            default:
                throw new InvalidOperationException($"A routine yielded a {yielded.GetType().Name}, which nothing can wait for.");
        }
    }

    void Finish()
    {
        Dispose(steps.Pop());
        if (steps.Count == 0)
            End(Outcome.Done);
    }

    void End(Outcome outcome)
    {
        Outcome = outcome;
        while (steps.TryPop(out var inner))
            Dispose(inner);
        host.Forget(this);
    }

    void Dispose(IEnumerator ended)
    {
        try
        {
            (ended as IDisposable)?.Dispose();
        }
        catch (Exception e)
        {
            Log.Exception(e, host.ToString());
        }
    }
}
