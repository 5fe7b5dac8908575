using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whether the HUD takes touches. It does so again after the event.</summary>
public sealed class LockInputBattleUi : EventStep
{
    [Stored] public bool DoLock;

    protected override void Do() => EventManager.I.LockHud(DoLock);
}
