/*
 * Declares the call that sells a list of the player's items; the reply brings the player and lists
 * of items, equipment and food, beside a success flag and tickets.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/other-sell")]
public partial class ShopOtherSellApi : ProtoGenApi<ShopOtherSellApiResponse>;

[Model]
public partial class ShopOtherSellApiParam
{
    [Key(1)] public List<UserGeneralItem> Items { get; set; }
}

[Model(Contained = true)]
public partial class ShopOtherSellApiResponse
{
    [Key(1)] public User User { get; set; }
    [Key(2)] public List<UserItem> UserItems { get; set; }
    [Key(3)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(4)] public List<UserFood> UserFoods { get; set; }
    [Key(5)] public bool Success { get; set; }
    /// <summary>
    /// Raw byte arrays, which this model carries without interpreting them.
    /// </summary>
    [Key(6)] public List<byte[]> Tickets { get; set; }
}
