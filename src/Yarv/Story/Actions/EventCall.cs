using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Hands something over to the game, and has finished when that reports its end.</summary>
public abstract class EventCall : EventStateAction
{
    /// <summary>Set at the end, for conditions of the graph.</summary>
    [Stored] public FsmBool EndBool = new();

    int run;

    /// <summary>A player who skips the event doesn't wait for the end.</summary>
    protected virtual bool CanBeSkipped => true;

    public sealed override void OnSkip()
    {
        if (CanBeSkipped)
            Finish();
    }

    /// <summary>A report that comes after the state was left, or twice, counts for nothing.</summary>
    protected sealed override void OnEnter()
    {
        var entry = ++run;
        EndBool.Value = false;
        Begin(() =>
        {
            if (entry != run || !IsEntered || IsFinished)
                return;
            EndBool.Value = true;
            Finish();
        });
    }

    protected abstract void Begin(Action onEnd);
}
