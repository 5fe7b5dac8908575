using System;

namespace Engine;

/// <summary>A load that is under way. It ends exactly once, never inside the call that started it.</summary>
public abstract class AssetLoad : IWaitable
{
    readonly int startedIn = Clock.Frame;
    Action? ended;
    Exception? fault;
    volatile bool prepared;

    private protected AssetLoad()
    {
    }

    /// <summary>Calls a listener that comes too late at once.</summary>
    public event Action OnEnded
    {
        add
        {
            if (Waiting)
                ended += value;
            else
                value();
        }
        remove => ended -= value;
    }

    public Outcome Outcome { get; private set; }

    public bool Waiting => Outcome == Outcome.Running;

    /// <summary>From 0 to 1.</summary>
    public abstract float Progress { get; }

    /// <summary>The bundle that the load reads from, if it is open already.</summary>
    internal virtual Bundle? Source => null;

    /// <summary>The workers' part is over, and it is a later frame.</summary>
    internal bool IsReady => prepared && startedIn != Clock.Frame;

    /// <summary>Ends the load inside the call, without a result.</summary>
    public void Cancel() => End(Outcome.Cancelled);

    internal void RunPreparation()
    {
        try
        {
            if (Waiting)
                Prepare();
        }
        catch (Exception e)
        {
            fault = e;
        }

        prepared = true;
    }

    /// <summary>Takes over one piece of the result.</summary>
    internal void Continue()
    {
        try
        {
            if (fault is not null)
                throw fault;
            if (TakeOver() is { } outcome)
                End(outcome);
        }
        catch (Exception e)
        {
            Log.Warning($"Loading {this} failed: {e.Message}");
            End(Outcome.Failed);
        }
    }

    /// <summary>Reads, unpacks and decodes on a worker.</summary>
    private protected abstract void Prepare();

    /// <summary>Gives the outcome with the last piece.</summary>
    private protected abstract Outcome? TakeOver();

    void End(Outcome outcome)
    {
        if (!Waiting)
            return;
        Outcome = outcome;
        var listeners = ended;
        ended = null;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            World.Guard(listener);
    }
}
