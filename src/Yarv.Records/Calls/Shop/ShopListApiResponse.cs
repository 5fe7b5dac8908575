/*
 * Answers the shop list call with the player and the shop data.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ShopListApiResponse
{
    [Key(1)] public User User { get; set; }
    [Key(2)] public List<ShopData> BuyShopData { get; set; }
}
