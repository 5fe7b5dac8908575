using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whoever has asked for the talk before this event goes on, although the event isn't over.</summary>
public sealed class InvokeTalkOnComplete : EventStep
{
    protected override void Do() => EventManager.I.ReleaseWaiting();
}
