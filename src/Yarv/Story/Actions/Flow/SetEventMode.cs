using System;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Takes the player's hands off the game, in an event that began beside it.</summary>
public sealed class SetEventMode : EventCall
{
    protected override void Begin(Action onEnd) => EventManager.I.SetEventMode(true, onEnd);
}
