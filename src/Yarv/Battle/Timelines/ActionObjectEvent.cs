using Engine;

namespace Yarv;

/// <summary>Something that happens at a moment of an action.</summary>
public abstract class ActionObjectEvent
{
    /// <summary>Seconds from the start of the action.</summary>
    [Stored] public float Time;

    /// <summary>Seconds until it is taken back, at the end of its action at the latest. 0 for what isn't.</summary>
    public virtual float Length => 0;

    public abstract void OnReach(ActionEventParam param);

    public virtual void OnEnd(ActionEventParam param)
    {
    }
}
