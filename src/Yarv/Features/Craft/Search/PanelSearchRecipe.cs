using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Looks for recipes by where they are worked on and by what they make. Until the player has chosen a workshop, nothing is found.</summary>
[Template("CraftRoom/PanelSearchRecipe")]
public sealed class PanelSearchRecipe : PanelBase
{
    const float HiddenY = -950;
    const double SlideTime = 0.2;
    const float MaskAlpha = 0.5f;

    [Stored] public Image BgImage;
    [Stored] public RectTransform Sheet;

    /// <summary>Each stands for a <see cref="CraftType"/>.</summary>
    [Stored] public ItemSortToggleButton[] WorkshopButtons = [];

    /// <summary>Each stands for a kind of equipment, or for a kind of recipe.</summary>
    [Stored] public ItemSortToggleButton[] ProductButtons = [];

    [Stored] public Label RecipeNum;
    [Stored] public YarvButton EnterButton;

    readonly HashSet<ItemSortToggleButton> chosen = [];
    IReadOnlyList<MasterRecipe> recipes = [];
    IReadOnlyList<MasterRecipe> found = [];
    Action<IReadOnlyList<MasterRecipe>>? onFound;

    /// <param name="all">To look among.</param>
    /// <param name="enter">Gets what the player wants to see.</param>
    public void Setup(IReadOnlyList<MasterRecipe> all, Action<IReadOnlyList<MasterRecipe>> enter)
    {
        (recipes, onFound) = (all, enter);
        OnTouchReset();
    }

    public void OnTouchFilter(ItemSortToggleButton button)
    {
        if (!chosen.Remove(button))
            chosen.Add(button);
        SearchRecipe();
    }

    public void OnTouchReset()
    {
        chosen.Clear();
        chosen.UnionWith(ProductButtons);
        SearchRecipe();
    }

    public void OnTouchEnter()
    {
        if (!IsOpened)
            return;
        Close();
        onFound?.Invoke(found);
    }

    public void OnTouchClose() => Close();

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        BgImage.Colour = BgImage.Colour.Faded(0);
        Sheet.AnchoredPosition = Sheet.AnchoredPosition with { Y = HiddenY };
    }

    protected override Tween CreateOpenTween() => Move(0, MaskAlpha);

    protected override Tween CreateCloseTween() => Move(HiddenY, 0);

    Tween Move(float y, float alpha) => new TweenSequence().Append(Sheet.AnchorTo(Axis.Y, y, SlideTime).Ease(Ease.OutQuad)).Join(BgImage.FadeTo(alpha, SlideTime));

    void SearchRecipe()
    {
        foreach (var button in WorkshopButtons.Concat(ProductButtons))
            button.SetEnabled(chosen.Contains(button));
        found = [.. recipes.Where(recipe => IsChosen(WorkshopButtons, (int)recipe.CraftType)
            && (IsChosen(ProductButtons, (int)recipe.CraftItemType) || IsChosen(ProductButtons, (int)recipe.Type)))];
        RecipeNum.Text = $"{found.Count}";
        EnterButton.SetEnable(found.Count > 0);
    }

    bool IsChosen(ItemSortToggleButton[] buttons, int value) => Array.Exists(buttons, button => button.Value == value && chosen.Contains(button));
}
