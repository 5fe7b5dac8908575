/*
 * Lists the player's items to sell in one call.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ShopOtherSellApiParam
{
    [Key(1)] public List<UserGeneralItem> Items { get; set; }
}
