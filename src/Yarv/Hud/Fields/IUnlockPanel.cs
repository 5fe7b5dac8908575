using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>Presents what the player has unlocked, and closes itself at the end.</summary>
public interface IUnlockPanel
{
    /// <param name="onComplete">Gets whether there is anything to present.</param>
    void SetupCharacter(IReadOnlyList<int> baseCharaIds, Action<bool> onComplete);

    /// <inheritdoc cref="SetupCharacter"/>
    void SetupRecipe(IReadOnlyList<int> recipeIds, Action<bool> onComplete);
}
