using System;
using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the growth of a piece and the skills in it are worth to its wearer.</summary>
public static class EquipmentGrowth
{
    const int Frames = 3;
    const int Stats = 4;
    const int Elements = 5;

    /// <summary>Of several elements the first counts.</summary>
    /// <param name="userEquipment">Null for the piece as it is when it has grown fully.</param>
    public static void GetEquipmentSlotParams(
        MasterEquipment masterEquipment, UserEquipment? userEquipment, out float addHp, out float addSp, out float addAtk, out float addDef,
        out ElementType atkElementType, out float atkElement, out ElementType resElementType, out float resElement)
    {
        // The four stats, then attack and resistance of each element.
        Span<float> sums = stackalloc float[Stats + 2 * Elements];
        foreach (var tree in MasterDataManager.I.MasterGrowEquipmentTrees.GetListFromEquipmentId(masterEquipment.Id))
        {
            if (tree.EnchantFrameNum > Frames)
                break;
            AddFrame(sums, masterEquipment, tree, userEquipment is null ? tree.MaxLevel : EnchantUtils.GetEnchantSlotLevel(userEquipment, tree.EnchantFrameNum - 1));
        }

        (addHp, addSp, addAtk, addDef) = (sums[0], sums[1], sums[2], sums[3]);
        (atkElementType, atkElement) = FirstElement(sums.Slice(Stats, Elements));
        (resElementType, resElement) = FirstElement(sums[(Stats + Elements)..]);
    }

    /// <param name="skillGroupIdLevels">Level of each group of skills.</param>
    /// <param name="baseStatus">What ratios refer to.</param>
    public static void GetDisplayBaseParamsEquipmentSkill(
        IReadOnlyDictionary<int, int> skillGroupIdLevels, Status baseStatus, out float addHp, out float addSp, out float addAtk, out float addDef)
    {
        Span<float> sums = stackalloc float[Stats];
        foreach (var (group, level) in skillGroupIdLevels)
        {
            if (MasterDataManager.I.MasterEquipmentSkillGroups.GetReached(group, level) is not { } skill
                || !MasterDataManager.I.MasterEnchantEffects.IsBaseStatusEffect(skill.EnchantEffectId, out var type, out var isRatio))
                continue;
            var amount = skill.EnchantEffectArg / 100f;
            sums[type - 1] += isRatio ? baseStatus.BaseParams.GetValue((BaseParamType)type) * amount / 100 : amount;
        }

        (addHp, addSp, addAtk, addDef) = (sums[0], sums[1], sums[2], sums[3]);
    }

    /// <summary>What each level of a frame gives.</summary>
    /// <param name="args">The levels' values in the tables.</param>
    public static void CalcGrowEquipmentValue(MasterEquipment masterEquipment, int enchantEffectId, IReadOnlyList<int> args, List<int> values)
    {
        values.Clear();
        if (MasterDataManager.I.MasterEnchantEffects.Get(enchantEffectId) is not { } effect)
            return;
        var own = Target(effect, masterEquipment)?.Own ?? 0;
        foreach (var arg in args)
            values.Add(GainOf(effect, arg, own));
    }

    /// <param name="own">What the piece itself has, for effects that raise it by a share.</param>
    static int GainOf(MasterEnchantEffect effect, int arg, int own) =>
        effect.Param4 < 1 ? arg / 100 : (int)System.Math.Max(1, (long)arg * own / 10000);

    static void AddFrame(Span<float> sums, MasterEquipment equipment, MasterGrowEquipmentTree tree, int level)
    {
        ReadOnlySpan<MasterGrowEquipmentEnchantGroup> rows =
            MasterDataManager.I.MasterGrowEquipmentEnchantGroups.GetListFromGroupId(tree.EnchantGroupId);
        if (rows.IsEmpty
            || MasterDataManager.I.MasterEnchantEffects.Get(rows[0].EnchantEffectId) is not { } effect
            || effect.Type == (int)EnchantEffectType.EquipmentSkillRelease
            || Target(effect, equipment) is not var (place, own))
            return;

        foreach (var row in rows[..System.Math.Clamp(level, 0, rows.Length)])
        {
            if (row.Level > tree.MaxLevel)
                break;
            sums[place] += GainOf(effect, row.EnchantEffectArg, own);
        }
    }

    /// <summary>Where the effect adds, and what the piece itself has of it. Null for what a status doesn't show.</summary>
    static (int Place, int Own)? Target(MasterEnchantEffect effect, MasterEquipment equipment) => (effect.Param2, effect.Param3) switch
    {
        (0, 1) => (0, equipment.BaseParams?.Hp ?? 0),
        (0, 2) => (1, equipment.BaseParams?.Sp ?? 0),
        (0, 3) => (2, equipment.BaseParams?.Atk ?? 0),
        (0, 4) => (3, equipment.BaseParams?.Def ?? 0),
        (1, >= 1 and <= Elements and var element) => (Stats + element - 1, equipment.ElementValue),
        (2, >= 1 and <= Elements and var element) => (Stats + Elements + element - 1, equipment.ResValue),
        _ => null,
    };

    static (ElementType Type, float Value) FirstElement(ReadOnlySpan<float> values)
    {
        for (var i = 0; i < values.Length; i++)
            if (values[i] > 0)
                return ((ElementType)(i + 1), values[i]);
        return (ElementType.None, 0);
    }
}
