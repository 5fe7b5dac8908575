using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The event is over, and the player has seen it.</summary>
public sealed class EndEvent : EventStep
{
    protected override void Do() => EventManager.I.EndEvent(true);
}
