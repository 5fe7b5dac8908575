namespace Vistrel.Actions;

/// <summary>Something that a state does: <c>OnEnter</c> runs at the state's first update, <c>OnExit</c> when the state is left.</summary>
public abstract class StateAction : ExecutableNode
{
    /// <summary>Nothing is left to do until the state is entered again.</summary>
    public bool IsFinished { get; private set; }

    public virtual void Finish() => IsFinished = true;

    /// <summary>Each frame, until it has finished.</summary>
    public virtual void OnUpdate()
    {
    }

    /// <summary>Whether a state without a way on may be left.</summary>
    public virtual bool OnSetReturn() => true;

    internal void Reset()
    {
        Leave();
        IsFinished = false;
    }
}
