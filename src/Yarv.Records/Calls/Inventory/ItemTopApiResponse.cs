using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ItemTopApiResponse
{
    [Key(1)] public User User { get; set; }

    /// <summary>The tabs with something new, as <see cref="InventoryType"/> values.</summary>
    [Key(2)] public List<int> UnreadInventoryType { get; set; }

    [Key(3)] public SwapRarityRate SwapRarityRate { get; set; }
    [Key(4)] public int ActiveSpecificBonusEventId { get; set; }
}
