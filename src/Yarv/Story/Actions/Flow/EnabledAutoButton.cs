using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whether the player may let the event go on by itself.</summary>
public sealed class EnabledAutoButton : EventStep
{
    [Stored] public bool EnabledAuto;

    protected override void Do() => EventManager.I.EnabledAutoButton(EnabledAuto);
}
