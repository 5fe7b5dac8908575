namespace Vistrel.Actions.YarvEvent;

/// <summary>Something that is done in a moment.</summary>
public abstract class EventStep : EventStateAction
{
    protected sealed override void OnEnter()
    {
        Do();
        Finish();
    }

    protected abstract void Do();
}
