using System;
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>An action of an event graph: it finishes once its work is done, and at once when the player skips the event.</summary>
public abstract class EventStateAction : StateAction
{
    /// <summary>Told to the runner's listener, with the action.</summary>
    public const string FinishedAction = "FINISHED_ACTION";

    /// <summary>Begins a group in a state that runs its actions one after another.</summary>
    [Stored] public bool IsSequence;

    /// <summary>Called once, by the next <see cref="Finish"/>.</summary>
    public Action? OnFinished { get; set; }

    /// <summary>Stays set when the state is entered again.</summary>
    public bool IsFinishedOnceAtLeast { get; private set; }

    public override void Finish()
    {
        base.Finish();
        IsFinishedOnceAtLeast = true;
        Runner.SendEvent(FinishedAction, this);
        var told = OnFinished;
        OnFinished = null;
        told?.Invoke();
    }

    /// <summary>Each frame in which the player skips the event.</summary>
    public virtual void OnSkip() => Finish();

    internal void SkipIfAsked()
    {
        if (EventManager.I.IsSkip)
            OnSkip();
    }
}
