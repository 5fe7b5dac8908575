using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

public static class MasterDataExtensions
{
    /// <summary>The present that stands for a day; null when there is none.</summary>
    public static GeneralItem? GetDisplayItem(this MasterLoginBonusPresent? masterLoginBonusPresent) =>
        masterLoginBonusPresent?.Presents?.FirstOrDefault();

    public static bool IsCoopDungeon(this MasterDungeon? masterDungeon) => masterDungeon is { MaxMember: > 1 };

    /// <summary>Whether the taxi goes there.</summary>
    public static bool IsDisplayableTaxi(this MasterProvince? masterProvince) => masterProvince is { Type: 1 };

    /// <summary>The piece of equipment that the recipe makes, if it makes one.</summary>
    public static MasterEquipment? GetCraftedEquipment(this MasterRecipe recipe) =>
        recipe.CraftItemCategory == ItemCategory.Equipment ? MasterDataManager.I.GetMasterDataEquipment(recipe.CraftItemId) : null;
}
