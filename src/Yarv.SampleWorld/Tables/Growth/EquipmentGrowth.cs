/*
 * Builds the three tables by which equipment grows. Frames gives two frames for each piece; Trees
 * turns each frame into a row, and Levels writes the steps of each distinct group once, however
 * many pieces share it. A tree row finds its steps through the group number and its materials
 * through the first material id, so Group and FirstMaterial must serve both sides alike.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// Weapons and handmade clothes grow in two frames: first attack or defence, then their element or, without one, their skills. The masters'
/// pieces and the finest clothes take better materials and give twice as much.
/// </summary>
static class EquipmentGrowth
{
    /// <summary>The other half of a pair of scissors: nothing else makes them grow.</summary>
    static readonly int Scissors = Weapons.Plain(WeaponType.LargeSword);

    /// <summary>
    /// The position sets both id and amount: these become ids 101 to 105.
    /// </summary>
    static readonly int[] PlainMaterials =
        [Materials.EraserCrumbs, Materials.Shavings, Materials.BrushHair, Materials.TapeCore, Materials.CrayonStone];

    /// <summary>
    /// Same positions as the plain list, with ids 201 to 205.
    /// </summary>
    static readonly int[] FineMaterials =
        [Materials.Glue, Materials.InkPad, Materials.Origami, Materials.Paint, Materials.GoldOrigami];

    /// <summary>
    /// Ids follow the position in Frames: the first piece gets 1 and 2, the second 3 and 4.
    /// Inserting a piece renumbers all behind it.
    /// </summary>
    public static IEnumerable<MasterGrowEquipmentTree> Trees => Frames.Select(static (frame, index) => new MasterGrowEquipmentTree
    {
        Id = index + 1,
        EquipmentId = frame.Piece.Id,
        EnchantFrameNum = frame.Number,
        EnchantGroupId = frame.Group,
        MaxLevel = frame.Levels,
        DischargeFlg = frame.Piece.Id == Scissors,
        GrowEnergyMaterialFirstId = frame.Piece.Id == Scissors ? 0 : FirstMaterial(frame.IsFine),
        GrowEnergyMaterialStepVal = frame.Piece.Id == Scissors ? 0 : 1,
    });

    /// <summary>The client takes the levels of a group in this order.</summary>
    public static IEnumerable<MasterGrowEquipmentEnchantGroup> Levels =>
        from frame in Frames.DistinctBy(static frame => frame.Group)
        from level in Enumerable.Range(1, frame.Levels)
        select new MasterGrowEquipmentEnchantGroup
        {
            // Two digits are left for the level: skill release is effect 71, so its plain group is
            // 711 and level 2 gets 71102. From level 100 on, ids would run into the next group.
            Id = frame.Group * 100 + level,
            EnchantGroupId = frame.Group,
            EnchantEffectId = frame.Effect,
            EnchantEffectArg = (frame.Number == 1 ? 400 : 200) * (frame.IsFine ? 2 : 1),
            Level = level,
            Money = 50 * level * (frame.IsFine ? 4 : 1),
            EquipMaterialReqNum = 1,
        };

    /// <summary>
    /// Amounts are 2, 3, 4 and 5 for the first four materials, and a single one of the fifth.
    /// </summary>
    public static IEnumerable<MasterGrowEquipmentEnergyMaterial> MaterialsOfLevels =>
        new[] { false, true }.SelectMany(static isFine => (isFine ? FineMaterials : PlainMaterials).Select((item, step) =>
            new MasterGrowEquipmentEnergyMaterial { Id = FirstMaterial(isFine) + step, ItemId = item, Num = step == 4 ? 1 : step + 2 }));

    /// <summary>
    /// Clothes without a FashionEquipLevel are left out and so never grow. The order, weapons
    /// before clothes, decides the ids of the trees.
    /// </summary>
    static IEnumerable<Frame> Frames => Weapons.Rows.Concat(Clothes.Rows.Where(static piece => piece.FashionEquipLevel > 0)).SelectMany(static piece =>
    {
        // Both kinds share one row type; only the weapon type tells them apart.
        var isWeapon = piece.WeaponType > 0;
        return new Frame[]
        {
            new(piece, 1, EnchantEffects.Flat(isWeapon ? BaseParamType.Atk : BaseParamType.Def), Weapons.FullGrowth),
            piece.ElementType == ElementType.None ? new(piece, 2, EnchantEffects.SkillRelease, EquipmentSkills.Released)
                : new(piece, 2, isWeapon ? EnchantEffects.Strike(piece.ElementType) : EnchantEffects.Against(BattleUtility.GetArmorResistElement(piece.ElementType)), Weapons.FullGrowth),
        };
    });

    /// <summary>
    /// Start of a run of consecutive ids, which trees walk in steps of 1.
    /// </summary>
    static int FirstMaterial(bool isFine) => isFine ? 201 : 101;

    readonly record struct Frame(MasterEquipment Piece, int Number, int Effect, int Levels)
    {
        public bool IsFine => Piece.Rarity > 2;

        /// <summary>
        /// Plain and fine pieces need separate groups, as their amounts and prices differ: effect
        /// 71 gives 711 and 712.
        /// </summary>
        public int Group => Effect * 10 + (IsFine ? 2 : 1);
    }
}
