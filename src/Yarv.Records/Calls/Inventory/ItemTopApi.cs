/*
 * Declares the call to /item/top, which sends no fields and returns the data for opening the
 * inventory: the player, the unread tabs, the swap rates and a bonus event id.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/top")]
public partial class ItemTopApi : ProtoGenApi<ItemTopApiResponse>;

[Model]
public partial class ItemTopApiParam;

[Model]
public partial class ItemTopApiResponse
{
    [Key(1)] public User User { get; set; }

    /// <summary>The tabs with something new, as <see cref="InventoryType"/> values.</summary>
    [Key(2)] public List<int> UnreadInventoryType { get; set; }

    [Key(3)] public SwapRarityRate SwapRarityRate { get; set; }
    [Key(4)] public int ActiveSpecificBonusEventId { get; set; }
}
