/*
 * Declares the call to /item/swap-item, which sends a single piece of equipment and returns items,
 * equipment and a success flag.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/swap-item")]
public partial class ItemSwapItemApi : ProtoGenApi<ItemSwapItemApiResponse>;

/// <summary>Gives a piece of equipment in exchange for items.</summary>
[Model]
public partial class ItemSwapItemApiParam
{
    [Key(1)] public UserGeneralItem Item { get; set; }
}

[Model]
public partial class ItemSwapItemApiResponse
{
    [Key(1)] public List<UserItem> UserItems { get; set; }
    /// <summary>
    /// Can be null, unlike UserItems, so check it before walking the list.
    /// </summary>
    [Key(2)] public List<UserEquipment>? UserEquipments { get; set; }
    [Key(3)] public bool Success { get; set; }
}
