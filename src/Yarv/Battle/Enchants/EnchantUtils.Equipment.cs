using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The growth of a piece of equipment, and the skills in it.
public static partial class EnchantUtils
{
    const int EquipmentSkillMaxNum = 3;

    /// <param name="index">The frame, from 0 to 2.</param>
    public static int GetEnchantSlotLevel(UserEquipment userEquipment, int index) => index switch
    {
        0 => userEquipment.EnchantSlotLevel1,
        1 => userEquipment.EnchantSlotLevel2,
        2 => userEquipment.EnchantSlotLevel3,
        _ => 0,
    };

    /// <summary>The piece can grow.</summary>
    public static bool IsEquipCanUpgrade(MasterEquipment masterEquipment) =>
        MasterDataManager.I.MasterGrowEquipmentTrees.GetListFromEquipmentId(masterEquipment.Id).Length > 0;

    public static int GetTotalEnchantSlotLevel(UserEquipment userEquipment) =>
        userEquipment.EnchantSlotLevel1 + userEquipment.EnchantSlotLevel2 + userEquipment.EnchantSlotLevel3;

    /// <param name="index">From 0 to 2.</param>
    /// <returns>False for an empty place.</returns>
    public static bool TryGetEquipmentSkill(MasterEquipment? masterEquipment, int index, out int groupId, out int level)
    {
        (groupId, level) = index switch
        {
            0 => (masterEquipment?.EquipmentSkillGroupId1 ?? 0, masterEquipment?.EquipmentSkillLevel1 ?? 0),
            1 => (masterEquipment?.EquipmentSkillGroupId2 ?? 0, masterEquipment?.EquipmentSkillLevel2 ?? 0),
            2 => (masterEquipment?.EquipmentSkillGroupId3 ?? 0, masterEquipment?.EquipmentSkillLevel3 ?? 0),
            _ => default,
        };
        return groupId > 0 && level > 0;
    }

    /// <summary>What a piece does more during its event; null for pieces of none.</summary>
    public static (string Text, int IconId)? FindEventBonus(MasterEquipment piece)
    {
        foreach (var bonus in MasterDataManager.I.MasterBonusGroups.Values)
            if (bonus.GroupId == piece.EquipmentBonusGroupId)
                return TryGetInfo(bonus.EnchantEffectId, bonus.EnchantEffectArg, out _, out _, out _, out var icon) ? (bonus.Desc, icon) : null;
        return null;
    }

    /// <summary>How many of its skills a piece has released: some from the start, the others as it grows.</summary>
    public static int GetSkillCount(UserEquipment? userEquipment)
    {
        var tables = MasterDataManager.I;
        if (userEquipment is null || tables.MasterDataEquipments.Get(userEquipment.EquipmentId) is not { } master)
            return 0;
        var count = master.DefaultEquipmentSkillGroup;
        foreach (var tree in tables.MasterGrowEquipmentTrees.GetListFromEquipmentId(master.Id))
            if (tables.MasterGrowEquipmentEnchantGroups.GetListFromGroupId(tree.EnchantGroupId) is [var first, ..]
                && tables.MasterEnchantEffects.Get(first.EnchantEffectId) is { } effect && IsEqualType(effect, EnchantEffectType.EquipmentSkillRelease))
                count += GetEnchantSlotLevel(userEquipment, tree.EnchantFrameNum - 1);
        return count;
    }

    /// <summary>What a character wears, as effects with the sums of their levels.</summary>
    public static class EquipmentSkill
    {
        /// <param name="pieces">Weapon, head and body, each as it is owned and in the tables.</param>
        public static void GetEnchantEffectIdLevels(
            IReadOnlyList<(UserEquipment? Owned, MasterEquipment? Master)> pieces, List<int> enchantEffectIds, List<int> levels)
        {
            enchantEffectIds.Clear();
            levels.Clear();
            foreach (var (owned, master) in pieces)
                Add(master, owned is null ? master?.DefaultEquipmentSkillGroup ?? 0 : GetSkillCount(owned), enchantEffectIds, levels);
        }

        static void Add(MasterEquipment? master, int count, List<int> enchantEffectIds, List<int> levels)
        {
            for (var i = 0; i < System.Math.Min(count, EquipmentSkillMaxNum); i++)
            {
                if (!TryGetEquipmentSkill(master, i, out var groupId, out var level)
                    || MasterDataManager.I.MasterEquipmentSkillGroups.Get(groupId, level) is not { } skill)
                    continue;
                var index = enchantEffectIds.IndexOf(skill.EnchantEffectId);
                if (index >= 0)
                    levels[index] += skill.Level;
                else
                {
                    enchantEffectIds.Add(skill.EnchantEffectId);
                    levels.Add(skill.Level);
                }
            }
        }
    }
}
