/*
 * Passes the stored item ids to the event manager in one call, with onEnd as the callback.
 */
using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Presents new recipes.</summary>
public sealed class OpenUnlockRecipeAnimation : EventCall
{
    [Stored] public int[] ItemIds = [];

    protected override void Begin(Action onEnd) => EventManager.I.OpenUnlockRecipeAnimation(ItemIds, onEnd);
}
