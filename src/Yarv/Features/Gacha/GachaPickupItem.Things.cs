/*
 * Fills the card for food and for the prizes that Setup gives no other routine. SetupFood and
 * SetupItem switch to their own status block, wait for the picture, size it and write the texts.
 * They share isStarVisible with Setup, which reads it once they have ended and lowers the picture
 * if it is false, so it must be final by then. LoadPicture and Describe both choose by category,
 * one for the picture and one for the words.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Food, and all else that lies in a bag.
public sealed partial class GachaPickupItem
{
    /// <summary>
    /// A backslash and the letter n, two characters, not a line feed. Divide cuts at the first one
    /// only: A\nB\nC gives A as the usage, and B and C on two lines as the description.
    /// </summary>
    const string Break = "\\n";

    [Stored] public SceneObject FoodStatusRoot;
    [Stored] public Label FoodStatusName;

    /// <summary>HP or SP that it gives back.</summary>
    [Stored] public ItemDetailParameter FoodStatusHpSp;

    [Stored] public Sprite FoodStatusHpIcon;
    [Stored] public Sprite FoodStatusSpIcon;
    [Stored] public ItemDetailParameter FoodStatusSatiety;
    [Stored] public Label FoodStatusDesc;

    [Stored] public SceneObject ItemStatusRoot;
    [Stored] public Label ItemStatusName;
    [Stored] public Label ItemStatusUsage;
    [Stored] public Label ItemStatusDesc;

    static string WithAmount(string name, GeneralItem item) => item.Amount > 1 ? $"{name} x {item.Amount}" : name;

    /// <summary>The first line tells the use. If there is only one, it tells both.</summary>
    static (string Usage, string Desc) Divide(string text) =>
        text.Split(Break, 2) is [var usage, var desc] ? (usage, desc.Replace(Break, "\n")) : (text, text);

    IEnumerator SetupFood(ModelGachaItem prize)
    {
        // In medal mode no stars are shown, so SetRarity gets 0 and Setup later moves the picture
        // down by 20.
        isStarVisible = !prize.IsMedalMode;
        ShowStatus(FoodStatusRoot);
        Stars.SetRarity(isStarVisible ? prize.Rarity : 0);
        SetupParticleType(ElementType.None);
        var item = prize.Item!;
        if (Tables.GetMasterFood(item.Id) is not { } food)
            yield break;
        yield return pictures.LoadItemTexture(food.IconId, ShowPicture);
        // Must follow the load, because the image is made active only if a texture has arrived by
        // now.
        ShowPicture(DefaultIconSize);
        (FoodStatusName.Text, FoodStatusDesc.Text) = (WithAmount(food.Name, item), food.Desc.Replace(Break, "\n"));
        // Only one of the two is shown, and SP just when HP is exactly 0. SP 30 with HP 0 shows SP
        // 30; SP 30 with HP 50 shows HP 50.
        var isForSp = food is { RecoverSpVal: > 0, RecoverHpVal: 0 };
        FoodStatusHpSp.SetIcon(isForSp ? FoodStatusSpIcon : FoodStatusHpIcon);
        FoodStatusHpSp.SetLabel(isForSp ? "SP回復" : "HP回復");
        FoodStatusHpSp.SetValue($"{(isForSp ? food.RecoverSpVal : food.RecoverHpVal)}{(food.IsRecoveryRate ? "％" : "")}");
        FoodStatusSatiety.SetValue($"＋{food.HungryPoint}％");
    }

    IEnumerator SetupItem(ModelGachaItem prize)
    {
        isStarVisible = !prize.IsMedalMode;
        ShowStatus(ItemStatusRoot);
        SetupParticleType(ElementType.None);
        var item = prize.Item!;
        yield return LoadPicture(item);
        ShowPicture(item.Category switch
        {
            ItemCategory.Value => ValueIconSize,
            ItemCategory.Stamp => StampIconSize,
            ItemCategory.StarCore => StarCoreIconSize,
            ItemCategory.Recipe => RecipeIconSize,
            _ => DefaultIconSize,
        });
        // Comes after ShowStatus and SetupParticleType, which would undo the background and the
        // light, and before the stars, since ShowRecipe may turn isStarVisible on again.
        if (item.Category == ItemCategory.Recipe && Tables.GetMasterRecipe(item.Id) is { } recipe)
            ShowRecipe(recipe);
        Stars.SetRarity(isStarVisible ? prize.Rarity : 0);
        (ItemStatusName.Text, ItemStatusUsage.Text, ItemStatusDesc.Text) = Describe(item);
    }

    /// <summary>
    /// Null when the category isn't listed, or when its row or icon is missing; the texture then
    /// stays null, as Setup left it, and ShowPicture hides the image.
    /// </summary>
    IWaitable? LoadPicture(GeneralItem item) => item.Category switch
    {
        ItemCategory.Value => pictures.LoadItemTexture(ItemRules.GetValueItemIconId(item.Type), ShowPicture),
        ItemCategory.Item when Tables.GetMasterDataItem(item.Id) is { } row => pictures.LoadItemTexture(row.IconId, ShowPicture),
        ItemCategory.Stamp => pictures.LoadStampTexture(item.Id, ShowPicture),
        ItemCategory.StarCore when Tables.MasterCores.Get(item.Id) is { } core && IconManager.GetCapsuleIconId(core, (CoreRare)item.Rarity) is > 0 and var icon =>
            pictures.LoadItemTexture(icon, ShowPicture),
        ItemCategory.Recipe => pictures.LoadRecipeTexture(item.Id, ShowPicture),
        _ => null,
    };

    /// <summary>For equipment it shines and has stars like the piece itself.</summary>
    void ShowRecipe(MasterRecipe recipe)
    {
        (RecipeBg.Sprite, RecipeBg.Object.Active) = (RecipeBgCollection.Get(recipe), true);
        if (recipe.CraftItemCategory != ItemCategory.Equipment)
            return;
        // Overrides medal mode: at rarity 4 a recipe for equipment shows 4 stars there, while one
        // for anything else shows none.
        isStarVisible = true;
        SetupParticleType(Tables.GetMasterDataEquipment(recipe.CraftItemId)?.ElementType ?? ElementType.None);
    }

    static (string Name, string Usage, string Desc) Describe(GeneralItem item)
    {
        switch (item.Category)
        {
            case ItemCategory.Value:
                var desc = ItemRules.GetValueItemDesc(item.Type);
                var isTicket = item.Type is ItemSubCategory.CoreTicket or ItemSubCategory.GachaTicket;
                return (WithAmount(ItemRules.GetValueItemName(item.Type), item), ItemRules.GetValueItemUsage(item.Type), isTicket ? desc.Replace("\n", "") : desc);
            case ItemCategory.Item when Tables.GetMasterDataItem(item.Id) is { } row:
                return Tell(row.Name, row.Desc);
            case ItemCategory.Stamp when Tables.MasterDataStamp.Get(item.Id) is { } stamp:
                return (stamp.Name, Text(MessageKey.STAMP_USAGE), Text(MessageKey.STAMP_DESC).Replace("\n", ""));
            case ItemCategory.StarCore when Tables.MasterCores.Get(item.Id) is { } core:
                return Tell(core.Name, core.Description);
            case ItemCategory.Recipe when Tables.GetMasterRecipe(item.Id) is { } recipe:
                return (WithAmount(ItemRules.GetRecipeName(recipe), item), "クラフト", recipe.Desc.Replace(Break, ""));
            default:
                // Also reached when a row is missing, since the condition of its case then fails;
                // the empty words wipe those of the prize before.
                return ("", "", "");
        }

        (string, string, string) Tell(string name, string text)
        {
            var (usage, rest) = Divide(text);
            return (WithAmount(name, item), usage, rest);
        }
    }
}
