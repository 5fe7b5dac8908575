namespace Yarv.WebAPI.Model;

/// <summary>What one level of a frame gives and takes.</summary>
[Model]
public partial class MasterGrowEquipmentEnchantGroup
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int EnchantGroupId { get; set; }
    [Key(3)] public int EnchantEffectId { get; set; }
    [Key(4)] public int EnchantEffectArg { get; set; }
    [Key(5)] public int Level { get; set; }
    [Key(6)] public int UnlockType { get; set; }
    [Key(7)] public int UnlockId { get; set; }
    [Key(8)] public int Money { get; set; }

    /// <summary>How many further copies of the piece it takes, where copies are asked for.</summary>
    [Key(9, Name = "equipMaterialReqNum")] public int EquipMaterialReqNum { get; set; }
}
