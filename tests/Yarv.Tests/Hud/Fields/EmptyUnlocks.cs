/*
 * Answers both requests with false before the call returns, so a caller never has to wait for a
 * panel.
 */
using System;
using System.Collections.Generic;

namespace Yarv.Tests;

/// <summary>Finds nothing to present.</summary>
public sealed class EmptyUnlocks : PanelBase, IUnlockPanel
{
    public void SetupCharacter(IReadOnlyList<int> baseCharaIds, Action<bool> onComplete) => onComplete(false);

    public void SetupRecipe(IReadOnlyList<int> recipeIds, Action<bool> onComplete) => onComplete(false);
}
