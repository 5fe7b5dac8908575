namespace Yarv;

/// <summary>A place to which the player is led.</summary>
public sealed class NaviTargetObject : BaseEvent
{
    /// <summary>Who or what stands there; none before it was found.</summary>
    public BaseObject? Original { get; set; }
}
