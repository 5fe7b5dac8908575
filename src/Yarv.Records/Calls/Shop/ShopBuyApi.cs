/*
 * Declares the call that buys a number of one shop item; the reply brings the player, shop data
 * and lists of items, equipment and food, so the caller can refresh its state from it.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/buy")]
public partial class ShopBuyApi : ProtoGenApi<ShopBuyApiResponse>;

[Model]
public partial class ShopBuyApiParam
{
    [Key(1)] public int ShopItemId { get; set; }
    [Key(2)] public int Num { get; set; }
}

[Model]
public partial class ShopBuyApiResponse
{
    [Key(1)] public User User { get; set; }
    [Key(2)] public List<ShopData> BuyShopData { get; set; }
    [Key(3)] public List<UserItem> UserItems { get; set; }
    [Key(4)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(5)] public List<UserFood> UserFoods { get; set; }
}
