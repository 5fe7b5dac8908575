/*
 * Fills one cell of a result list and lets it slide in. Setup resets the cell, sets what depends
 * on rarity, has Fill choose the kind of prize and load its picture, and loads the capsule's
 * picture last. It is a coroutine that waits for each load and leaves the cell transparent and 100
 * below its place, so Show has to follow before anything is seen.
 */
using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What one of many capsules held.</summary>
public sealed class DevelopingOpenResultItem : BehaviourBase
{
    /// <summary>
    /// A name of 7 characters stays whole; one of 8 keeps its first 6 and gets the dots.
    /// </summary>
    const int LongestName = 7;
    const double ShowTime = 0.25;

    [Stored] public AlphaGroup MyCanvasGroup;
    [Stored] public RectTransform RootTransform;
    [Stored] public Image CapsuleImage;
    [Stored] public Image NewImage;
    [Stored] public Image RarityImage;

    /// <summary>By <see cref="CoreResultRare"/>.</summary>
    [Stored] public Sprite[] RaritySprites = [];

    /// <summary>The paper by rarity.</summary>
    [Stored] public Image Paper;

    [Stored] public Sprite[] PaperSprites = [];

    /// <summary>Whatever it is.</summary>
    [Stored] public Image Icon;

    /// <summary>Shown for money, which has no picture of its own.</summary>
    [Stored] public Sprite MoneySprite;

    [Stored] public Label Title;

    /// <summary>How much of it, or who has learnt it, or that it has yet to be made.</summary>
    [Stored] public Label Note;

    // Of weapons.
    [Stored] public Image RecipeWeaponType;
    [Stored] public Image RecipeElementType;

    public event Action? OnClick;

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>Long names end in dots.</summary>
    public static string OverflowString(string text, int limitLength) => text.Length <= limitLength ? text : text[..(limitLength - 1)] + "•••";

    /// <summary>
    /// The new mark and both weapon icons are switched off first, because only some branches of
    /// Fill switch them on again.
    /// </summary>
    public IEnumerator Setup(CoreResult result, DevelopingResourceLoader resources)
    {
        (MyCanvasGroup.Alpha, RootTransform.AnchoredPosition) = (0, new Vector2(0, -100));
        (NewImage.Object.Active, RecipeWeaponType.Object.Active, RecipeElementType.Object.Active) = (false, false, false);
        (Title.Text, Note.Text) = ("", "");
        // Serves as index into both sprite arrays, so each needs an entry for every rarity that
        // can occur. Rarity 0 has paper but no rarity image.
        var rarity = (int)result.CoreResultRare;
        Paper.Sprite = PaperSprites[rarity];
        RarityImage.Object.Active = rarity > 0;
        RarityImage.Sprite = RaritySprites[rarity];
        // The prize's picture is waited for before the capsule's is requested. A result without a
        // master core leaves the capsule image as it is.
        yield return Fill(result, resources);
        if (result.MasterCore() is { } core)
            yield return resources.LoadItemSprite(IconManager.GetCapsuleIconId(core, result.CoreRare), sprite => CapsuleImage.Sprite = sprite);
    }

    public void Show()
    {
        // Both tweens start together from the transparency and offset that Setup has written.
        MyCanvasGroup.FadeTo(1, ShowTime);
        RootTransform.AnchorTo(Axis.Y, 0, ShowTime).Ease(Ease.OutBack);
    }

    public void OnButtonClick() => OnClick?.Invoke();

    /// <summary>
    /// Only the title is shortened; the note is shown in full. A null title is treated as an empty
    /// one.
    /// </summary>
    void Tell(string? title, string note) => (Title.Text, Note.Text) = (OverflowString(title ?? "", LongestName), note);

    void ShowIcon(Sprite sprite) => Icon.Sprite = sprite;

    /// <summary>
    /// The first match wins, in the order money, item, recipe, ability, character. If none matches,
    /// or a master row is missing for the last three, the texts stay as Setup cleared them and the
    /// icon is not touched.
    /// </summary>
    IEnumerator Fill(CoreResult result, DevelopingResourceLoader resources)
    {
        if (result.Money > 0)
        {
            Tell(MessageManager.I.Get(MessageKey.MONEY), $"x{result.Money}");
            ShowIcon(MoneySprite);
        }
        else if (result.Item is { } item)
        {
            Tell(MessageManager.GetPlainName(item.ItemId), $"x{item.Amount}");
            yield return resources.LoadItemSprite(IconOf(item.ItemId), ShowIcon);
        }
        else if (Tables.GetMasterRecipe(result.RecipeId) is { } recipe)
            yield return FillRecipe(recipe, resources);
        else if (result.AbilityNotifyData is { Levelup: { } gain } notice && Tables.MasterAbilities.Get(gain.Id) is { } ability)
        {
            Tell(ability.Name, Tables.MasterDataBaseCharas.Get(notice.Character.BaseCharaId)?.Name ?? "");
            // A level of 0 before the gain means that the ability has just been learnt; a rise
            // from 1 to 2 gets no mark.
            NewImage.Object.Active = gain.BeforeLv == 0;
            yield return resources.LoadAbilitySprite(ability.IconId, ShowIcon);
        }
        else if ((result.Character ?? result.EvolutionInfo?.Character) is { } character && Tables.MasterDataBaseCharas.Get(character.BaseCharaId) is { } body)
        {
            Tell(body.Name, "");
            // A character taken from EvolutionInfo is not marked as new, only one that the result
            // gives directly.
            NewImage.Object.Active = result.Character is not null;
            yield return resources.LoadCharacterFaceSprite(body, ShowIcon);
        }
    }

    /// <summary>Equipment has no item's icon; its capsule row shows none either.</summary>
    static int IconOf(int itemId) => ItemRules.GetItemCategory(itemId) switch
    {
        ItemCategory.Food => Tables.GetMasterFood(itemId)?.IconId ?? 0,
        ItemCategory.Equipment => Tables.GetMasterDataEquipment(itemId)?.IconId ?? 0,
        _ => Tables.GetMasterDataItem(itemId)?.IconId ?? 0,
    };

    IEnumerator FillRecipe(MasterRecipe recipe, DevelopingResourceLoader resources)
    {
        Tell(recipe.Name, recipe.RecipeCategory == ItemRules.PaperRecipe ? "レシピ" : "石板");
        yield return resources.LoadRecipeSprite(recipe.Id, ShowIcon);
        // Goes on for weapons only: the recipe must make equipment that is found in its table and
        // is neither for body nor head. Others end here with both extra icons still off.
        if (recipe.CraftItemCategory != ItemCategory.Equipment
            || Tables.GetMasterDataEquipment(recipe.CraftItemId) is not { Type: not (ItemSubCategory.Body or ItemSubCategory.Head) } weapon)
            yield break;
        RecipeWeaponType.Object.Active = true;
        yield return resources.LoadWeaponTypeIcon((WeaponType)weapon.WeaponType, sprite => RecipeWeaponType.Sprite = sprite);
        // A weapon without an element keeps this icon hidden.
        RecipeElementType.Object.Active = weapon.ElementType != ElementType.None;
        yield return resources.LoadElementTypeIcon(weapon.ElementType, sprite => RecipeElementType.Sprite = sprite);
    }
}
