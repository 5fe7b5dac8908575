/*
 * Joins one offer of a shop to the player's purchase record for it, with flags and a rarity.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class ShopItemData
{
    [Key(1)] public int ShopItemId { get; set; }
    [Key(2)] public UserShopItem UserShopItem { get; set; }

    /// <summary>How many the player owns.</summary>
    [Key(3)] public int UserCount { get; set; }

    [Key(4)] public bool IsNew { get; set; }
    [Key(5)] public bool IsLimitedTime { get; set; }
    /// <summary>
    /// The explicit Name has an irregular capital P, so keep its spelling even if the property is
    /// renamed.
    /// </summary>
    [Key(6, Name = "has_Purchase_limit")] public bool HasPurchaseLimit { get; set; }
    [Key(7)] public CoreRare CoreRarity { get; set; }
}
