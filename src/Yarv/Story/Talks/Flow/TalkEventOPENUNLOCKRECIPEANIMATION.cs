/*
 * Hands the ids that TalkUnlock has gathered to the recipe panel, whose closing ends the wait.
 */
using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>Presents new recipes.</summary>
public sealed class TalkEventOPENUNLOCKRECIPEANIMATION : TalkUnlock
{
    protected override void Open(IReadOnlyList<int> won, Action onClose) => UIManager.I.OpenPanelUnlockRecipe(won, onClose: onClose);
}
