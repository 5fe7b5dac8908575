using System;
using System.Collections;

namespace Engine;

/// <summary>Steps that run over several frames. They belong to a component and end with it.</summary>
public sealed class Routine : IWaitable
{
    readonly Component host;
    readonly Steps steps;
    bool stepping;

    internal Routine(Component host, IEnumerator steps)
    {
        this.host = host;
        this.steps = new Steps(steps);
    }

    public Outcome Outcome { get; private set; }

    public bool Ended => Outcome != Outcome.Running;

    public bool Waiting => !Ended;

    /// <summary>Ends the steps; their finally blocks run inside the call. A routine that stops itself runs on to its next wait.</summary>
    public void Stop()
    {
        if (stepping)
            steps.Stop();
        else
            End(Outcome.Cancelled);
    }

    /// <summary>Goes on if the awaited has come. A moment of the frame is there only for those who wait for it.</summary>
    internal void Continue(Wait? moment)
    {
        if (Ended || stepping || host.Destroyed)
            return;
        if (steps.Awaited is Wait.Moment ? ReferenceEquals(steps.Awaited, moment) : moment is null && IsDue())
            Step();
    }

    /// <summary>Runs until something has to be waited for.</summary>
    internal void Step()
    {
        stepping = true;
        var outcome = Outcome.Running;
        try
        {
            if (!steps.Advance())
                outcome = steps.Finished ? Outcome.Done : Outcome.Cancelled;
        }
        catch (Exception e)
        {
            Log.Exception(e, host.ToString());
            outcome = Outcome.Failed;
        }

        stepping = false;
        if (outcome != Outcome.Running)
            End(outcome);
    }

    bool IsDue()
    {
        try
        {
            return steps.Due;
        }
        catch (Exception e)
        {
            Log.Exception(e, host.ToString());
            End(Outcome.Failed);
            return false;
        }
    }

    void End(Outcome outcome)
    {
        if (Ended)
            return;
        Outcome = outcome;
        steps.Stop();
        host.Forget(this);
    }
}
