using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Every weapon grows in two frames: attack, then HP. The masters' pieces take better materials and give twice as much.</summary>
static class EquipmentGrowth
{
    static readonly int[] PlainMaterials =
        [Materials.EraserCrumbs, Materials.Shavings, Materials.BrushHair, Materials.TapeCore, Materials.CrayonStone];

    static readonly int[] MasterMaterials =
        [Materials.Glue, Materials.InkPad, Materials.Origami, Materials.Paint, Materials.GoldOrigami];

    public static IEnumerable<MasterGrowEquipmentTree> Trees =>
        from weapon in Weapons.Ids.Select((id, index) => (Id: id, Index: index))
        let isMaster = weapon.Id / 100 % 10 == 2
        from frame in new[] { 1, 2 }
        select new MasterGrowEquipmentTree
        {
            Id = weapon.Index * 10 + frame,
            EquipmentId = weapon.Id,
            EnchantFrameNum = frame,
            EnchantGroupId = Group(isMaster, frame),
            MaxLevel = Weapons.FullGrowth,
            GrowEnergyMaterialFirstId = FirstMaterial(isMaster),
            GrowEnergyMaterialStepVal = 1,
        };

    /// <summary>The client takes the levels of a group in this order.</summary>
    public static IEnumerable<MasterGrowEquipmentEnchantGroup> Levels =>
        from isMaster in new[] { false, true }
        from frame in new[] { 1, 2 }
        from level in Enumerable.Range(1, Weapons.FullGrowth)
        select new MasterGrowEquipmentEnchantGroup
        {
            Id = Group(isMaster, frame) * 100 + level,
            EnchantGroupId = Group(isMaster, frame),
            EnchantEffectId = EnchantEffects.Flat(frame == 1 ? BaseParamType.Atk : BaseParamType.Hp),
            EnchantEffectArg = (frame == 1 ? 400 : 1500) * (isMaster ? 2 : 1),
            Level = level,
            Money = 50 * level * (isMaster ? 4 : 1),
        };

    public static IEnumerable<MasterGrowEquipmentEnergyMaterial> MaterialsOfLevels =>
        new[] { false, true }.SelectMany(isMaster => (isMaster ? MasterMaterials : PlainMaterials).Select((item, step) =>
            new MasterGrowEquipmentEnergyMaterial { Id = FirstMaterial(isMaster) + step, ItemId = item, Num = step == 4 ? 1 : step + 2 }));

    static int Group(bool isMaster, int frame) => (isMaster ? 20 : 10) + frame;

    static int FirstMaterial(bool isMaster) => isMaster ? 201 : 101;
}
