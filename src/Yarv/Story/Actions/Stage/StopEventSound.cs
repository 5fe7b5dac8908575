using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Ends a sound of the event.</summary>
public sealed class StopEventSound : EventStep
{
    [Stored] public FsmString SoundName = new();

    protected override void Do() => EventManager.I.StopSound(SoundName.Value!);
}
