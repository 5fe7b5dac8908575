using System;

namespace Yarv.WebAPI.Model;

/// <summary>How often the player has bought one offer of a shop.</summary>
[Model]
public partial class UserShopItem
{
    [Key(1)] public int ShopItemId { get; set; }

    /// <summary>Counts against the daily limit.</summary>
    [Key(2)] public short NumDay { get; set; }

    /// <summary>Counts against the limit for each player.</summary>
    [Key(3)] public short TotalNum { get; set; }

    [Key(4)] public short TotalCount { get; set; }
    [Key(5)] public DateTime ResetPurchaseAt { get; set; }
    [Key(6)] public DateTime LastPurchasedAt { get; set; }
}
