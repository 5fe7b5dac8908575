/*
 * Declares the call that lists the shops: its request has no fields, and the reply gives the
 * player and the shop data.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/list")]
public partial class ShopListApi : ProtoGenApi<ShopListApiResponse>;

[Model]
public partial class ShopListApiParam;

[Model]
public partial class ShopListApiResponse
{
    [Key(1)] public User User { get; set; }
    [Key(2)] public List<ShopData> BuyShopData { get; set; }
}
