using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ShopData
{
    [Key(1)] public int ShopId { get; set; }
    [Key(2)] public List<ShopItemData> ShopItemData { get; set; }

    /// <summary>What pays here, with the amount that the player holds; none for money.</summary>
    [Key(3)] public GeneralItem? ExchangeItem { get; set; }

    [Key(4)] public bool IsNew { get; set; }
}
