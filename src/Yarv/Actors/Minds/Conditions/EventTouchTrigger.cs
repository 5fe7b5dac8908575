namespace Vistrel.Conditions;

/// <summary>The player has tapped, and nothing is left to be written. Once so, it stays so.</summary>
public sealed class EventTouchTrigger : Condition
{
    /// <summary>The event manager tells.</summary>
    public bool ClickTrigger { get; set; }

    public override bool Validate() => ClickTrigger;
}
