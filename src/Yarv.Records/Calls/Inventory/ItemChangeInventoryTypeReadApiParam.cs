using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ItemChangeInventoryTypeReadApiParam
{
    /// <summary>The tabs that the player has opened, as <see cref="Model.InventoryType"/> values.</summary>
    [Key(1)] public List<int> ReadInventoryType { get; set; }
}
