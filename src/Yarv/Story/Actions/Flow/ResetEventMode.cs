using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Lets the player go on, though the event isn't over.</summary>
public sealed class ResetEventMode : EventStep
{
    protected override void Do() => EventManager.I.ResetEventMode();
}
