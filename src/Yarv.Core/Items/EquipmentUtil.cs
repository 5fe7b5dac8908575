using Yarv.WebAPI.Model;

namespace Yarv;

public static class EquipmentUtil
{
    public static bool IsWeapon(ItemSubCategory type) => type is >= ItemSubCategory.Sword and <= ItemSubCategory.Rod;

    /// <summary>What a piece of that rarity is worth in the item that swapping gives; 0 for a rarity without a rate.</summary>
    public static int GetSwapItemCount(SwapRarityRate rate, int rarity) => rarity switch
    {
        1 => rate.RarityNum1,
        2 => rate.RarityNum2,
        3 => rate.RarityNum3,
        4 => rate.RarityNum4,
        5 => rate.RarityNum5,
        _ => 0,
    };
}
