using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Raises a frame of a piece of equipment.</summary>
[Model]
public partial class CraftGrowTreeApiParam
{
    [Key(1)] public long GrowUserEquipmentId { get; set; }

    /// <summary>From 1.</summary>
    [Key(2)] public int GrowFrameNum { get; set; }

    /// <summary>All levels up to this one are raised at once.</summary>
    [Key(3)] public int GrowFrameLevel { get; set; }

    /// <summary>Stacks of items, and copies of the piece.</summary>
    [Key(4)] public List<UserGeneralItem> MaterialItems { get; set; }
}
