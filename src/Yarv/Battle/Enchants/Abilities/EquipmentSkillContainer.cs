/*
 * Turns the weapon, body and head that a character wears into behaviors. AddBehaviors first goes
 * through all pieces, summing skill levels by group and gathering event bonuses, and only then
 * creates behaviors, because a group's skill depends on its total level. The results are appended
 * to the caller's list, which isn't cleared here.
 */
using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The skills that equipment brings along, and what pieces of a running event add.</summary>
public static class EquipmentSkillContainer
{
    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>Adds the levels of a piece's skills, by group.</summary>
    public static void AddLevel(MasterEquipment master, Dictionary<int, int> groupIdLevels, UserEquipment equipment)
    {
        var count = EnchantUtils.GetSkillCount(equipment);
        // Adds to what the dictionary holds already: 2 from the weapon and 3 from the head make
        // level 5 for their group.
        for (var i = 0; i < count; i++)
            if (EnchantUtils.TryGetEquipmentSkill(master, i, out var group, out var level))
                groupIdLevels[group] = groupIdLevels.GetValueOrDefault(group) + level;
    }

    internal static void AddBehaviors(UserCharacter character, List<EnchantBehavior> behaviors)
    {
        var levels = new Dictionary<int, int>();
        var bonuses = new List<MasterBonusGroup>();
        var eventId = GlobalDataManager.I.GetBonusDurationEventId();
        UserEquipment?[] worn = [character.Weapon, character.Body, character.Head];
        foreach (var piece in worn)
        {
            if (piece is null || Tables.MasterDataEquipments.Get(piece.EquipmentId) is not { } master)
                continue;
            AddLevel(master, levels, piece);
            // Without the test for a running event, an id of 0 would match pieces whose own
            // EventId is 0.
            if (eventId > 0 && master.EventId == eventId)
                AddBonuses(master.EquipmentBonusGroupId, bonuses);
        }

        // A group whose total reaches no row brings nothing.
        foreach (var (group, level) in levels)
            if (Tables.MasterEquipmentSkillGroups.GetReached(group, level) is { } skill)
                Add(behaviors, skill.EnchantEffectId, skill.EnchantEffectArg, skill.CondId, skill.CondArg);
        foreach (var bonus in bonuses)
            Add(behaviors, bonus.EnchantEffectId, bonus.EnchantEffectArg, bonus.CondId, bonus.CondArg);
    }

    /// <summary>Of several bonuses on the same the highest counts.</summary>
    static void AddBonuses(int groupId, List<MasterBonusGroup> bonuses)
    {
        // The list is shared by all pieces, so the highest counts across the whole outfit: 5, then
        // 8, then 8 for one effect leave the first row with 8.
        foreach (var row in Tables.MasterBonusGroups.Values)
        {
            if (row.GroupId != groupId)
                continue;
            var index = bonuses.FindIndex(bonus => bonus.EnchantEffectId == row.EnchantEffectId);
            if (index < 0)
                bonuses.Add(row);
            else if (bonuses[index].EnchantEffectArg < row.EnchantEffectArg)
                bonuses[index] = row;
        }
    }

    /// <summary>
    /// The condition comes from the skill's or bonus's row and replaces the one in the data read;
    /// an effect that can't be read is skipped.
    /// </summary>
    static void Add(List<EnchantBehavior> behaviors, int effectId, int value, int condition, int argument)
    {
        if (EnchantEffectData.Read(effectId, value) is { } data)
            behaviors.Add(EnchantBehavior.Create(data with { Condition = (EffectiveCondType)condition, ConditionArgument = argument }));
    }
}
