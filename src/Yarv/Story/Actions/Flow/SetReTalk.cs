using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whoever was talked to is asked again after the event.</summary>
public sealed class SetReTalk : EventStep
{
    protected override void Do() => EventManager.I.ReTalk = true;
}
