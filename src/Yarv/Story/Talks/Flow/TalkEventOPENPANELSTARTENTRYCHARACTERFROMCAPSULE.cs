/*
 * Enters each id in the global data before the panel shows them; the panel's closing lets the
 * waiting talk go on.
 */
using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>Presents new members of the party.</summary>
public sealed class TalkEventOPENPANELSTARTENTRYCHARACTERFROMCAPSULE : TalkUnlock
{
    protected override void Open(IReadOnlyList<int> won, Action onClose)
    {
        foreach (var id in won)
            GlobalDataManager.I.EntryUnlockCharaId(id);
        UIManager.I.OpenPanelUnlockCharacter(won, onClose: onClose);
    }
}
