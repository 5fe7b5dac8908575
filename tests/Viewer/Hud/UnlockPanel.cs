/*
 * Announces a new character or a new recipe on a card with fixed sample text. Both setup methods
 * ignore the ids they get and go through SetUp, which shows one of the two pictures and hides the
 * other. None of them opens the card, so the caller has to do that.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Yarv;

namespace Viewer;

/// <summary>A card with what is new. A tap ends it.</summary>
sealed class UnlockPanel : PanelBase, IUnlockPanel
{
    [Stored] public RectTransform Card = null!;
    [Stored] public Label News = null!;
    [Stored] public SceneObject Character = null!;
    [Stored] public SceneObject Recipe = null!;

    public void SetupCharacter(IReadOnlyList<int> baseCharaIds, Action<bool> onComplete) => SetUp("ひなた が なかまになった！", true, onComplete);

    public void SetupRecipe(IReadOnlyList<int> recipeIds, Action<bool> onComplete) => SetUp("剣のレシピ をおぼえた！", false, onComplete);

    public void Leave() => Close();

    protected override Tween CreateOpenTween() => Card.ScaleTo(1, 0.3).From(Vector3.Zero).Ease(Ease.OutBack);

    protected override Tween CreateCloseTween() => Card.ScaleTo(0, 0.2).Ease(Ease.InBack);

    void SetUp(string text, bool isCharacter, Action<bool> onComplete)
    {
        News.Text = text;
        (Character.Active, Recipe.Active) = (isCharacter, !isCharacter);
        // Runs before the setup method returns, so the callback must not count on the card being
        // open or closed.
        onComplete(true);
    }
}
