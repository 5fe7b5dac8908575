namespace Yarv.WebAPI.Model;

/// <summary>The item that a level takes.</summary>
[Model]
public partial class MasterGrowEquipmentEnergyMaterial
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int ItemId { get; set; }
    [Key(3)] public int Num { get; set; }

    /// <summary>The level also takes copies of the piece.</summary>
    [Key(4)] public bool MatEquipFlg { get; set; }
}
