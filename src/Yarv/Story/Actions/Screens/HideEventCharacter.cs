using System;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whoever stands before the player goes.</summary>
public sealed class HideEventCharacter : EventCall
{
    protected override void Begin(Action onEnd) => EventManager.I.HideEventCharacter(onEnd);
}
