namespace Yarv;

/// <summary>
/// What the UI manager keeps for one topic, such as dialogs or logos. It is made when it is first asked for, and ends with the manager.
/// The topic's calls stand beside it, as members of the manager.
/// </summary>
public abstract class UIPart
{
    public UIManager UI { get; internal set; } = null!;

    /// <summary>Once a frame, after the cameras.</summary>
    protected internal virtual void OnLateFrame()
    {
    }

    /// <summary>Gives back what was loaded. Panels go with their canvas.</summary>
    protected internal virtual void Release()
    {
    }
}
