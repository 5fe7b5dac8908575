using System;

namespace Yarv.WebAPI.Model;

/// <summary>An offer of a shop.</summary>
[Model]
public partial class MasterShopItem
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int ShopId { get; set; }
    [Key(3)] public ItemCategory Category { get; set; }
    [Key(4)] public ItemSubCategory Type { get; set; }
    [Key(5)] public int ItemId { get; set; }
    [Key(6)] public int Gold { get; set; }

    /// <summary>In the currency of the shop.</summary>
    [Key(7)] public int Price { get; set; }

    /// <summary>At most so many at a time.</summary>
    [Key(8)] public int PurchaseLimitOne { get; set; }

    /// <summary>0 for no limit.</summary>
    [Key(9)] public int PurchaseLimitDay { get; set; }

    /// <summary>0 for no limit.</summary>
    [Key(10)] public int UserPurchaseLimit { get; set; }

    [Key(11)] public UnlockTargetType CondType { get; set; }
    [Key(12)] public int CondValue { get; set; }
    [Key(13)] public int SortNum { get; set; }
    [Key(14)] public DateTime StartAt { get; set; }
    [Key(15)] public DateTime EndAt { get; set; }

    /// <summary>The tab that lists the offer.</summary>
    [Key(16)] public ShopItemCategory ShopItemCategory { get; set; }
}
