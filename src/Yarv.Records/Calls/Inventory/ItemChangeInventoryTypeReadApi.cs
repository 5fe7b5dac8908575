using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/change-inventory-type-read")]
public partial class ItemChangeInventoryTypeReadApi : ProtoGenApi<ItemChangeInventoryTypeReadApiResponse>;

[Model]
public partial class ItemChangeInventoryTypeReadApiParam
{
    /// <summary>The tabs that the player has opened, as <see cref="Model.InventoryType"/> values.</summary>
    [Key(1)] public List<int> ReadInventoryType { get; set; }
}

[Model]
public partial class ItemChangeInventoryTypeReadApiResponse;
