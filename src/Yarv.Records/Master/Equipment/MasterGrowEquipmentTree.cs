namespace Yarv.WebAPI.Model;

/// <summary>One of the frames in which a piece of equipment grows.</summary>
[Model]
public partial class MasterGrowEquipmentTree
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int EquipmentId { get; set; }

    /// <summary>From 1.</summary>
    [Key(3)] public int EnchantFrameNum { get; set; }

    [Key(4)] public int EnchantGroupId { get; set; }
    [Key(5)] public int MaxLevel { get; set; }

    /// <summary>Every level takes further copies of the piece, and nothing else.</summary>
    [Key(6)] public bool DischargeFlg { get; set; }

    /// <summary>The material of level 1; the next levels follow in steps. 0 for none.</summary>
    [Key(7)] public int GrowEnergyMaterialFirstId { get; set; }

    [Key(8)] public int GrowEnergyMaterialStepVal { get; set; }
}
