/*
 * Passes the stored character ids to the event manager in one call, with onEnd as the completion
 * callback.
 */
using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Presents new members of the party.</summary>
public sealed class OpenPanelStartEntryCharacterFromCapsule : EventCall
{
    [Stored] public int[] CharacterIds = [];

    protected override void Begin(Action onEnd) => EventManager.I.OpenPanelStartEntryCharacterFromCapsule(CharacterIds, onEnd);
}
