namespace Yarv.WebAPI.Model;

/// <summary>A hint where to get an item.</summary>
[Model]
public partial class MasterItemRoute
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int ItemId { get; set; }
    [Key(3)] public ItemCategory Category { get; set; }
    [Key(4)] public ItemSubCategory Type { get; set; }
    [Key(5)] public CraftMaterialHintType TargetType { get; set; }

    /// <summary>The zone; for a quest the scenario, for a capsule its kind.</summary>
    [Key(6)] public int TargetArg1 { get; set; }

    /// <summary>The enemy or the thing to collect.</summary>
    [Key(7)] public int TargetArg2 { get; set; }

    /// <summary>The quest that it drops for; 0 for any.</summary>
    [Key(8)] public int TargetArg3 { get; set; }

    /// <summary>The reward group of the thing to collect.</summary>
    [Key(9)] public int TargetArg4 { get; set; }
}
