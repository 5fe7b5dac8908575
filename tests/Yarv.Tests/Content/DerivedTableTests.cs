/*
 * Checks the lookups that master tables derive from their rows, such as the nearest level, a rank
 * by strength or the length of a combo. Each case gets its own manager, fills the tables it needs
 * through Set and compares the answer, so no server takes part. Lookups that cross tables, like
 * the combo count, need all of those tables filled first.
 */
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What the tables answer beyond their rows.</summary>
public sealed class DerivedTableTests : NetworkTest
{
    readonly MasterDataManager tables = MasterDataManager.CreateObject();

    /// <summary>
    /// Group 1 has levels 1, 2 and 5, so level 4 falls back to 2 and level 9 to 5. Nothing lies
    /// below level 1, or below 3 in group 2, hence null. Group 0 finds nothing even though a row
    /// with that group and level exists.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 12)]
    [InlineData(1, 4, 12)]
    [InlineData(1, 9, 15)]
    [InlineData(1, 0, null)]
    [InlineData(2, 1, null)]
    [InlineData(0, 1, null)]
    public void An_enchant_of_a_missing_level_is_that_of_the_next_lower_one(int group, int level, int? id)
    {
        // Rows are not in order of level, and two share level 2; the one that comes first, 12,
        // wins over 13.
        tables.MasterDataEnchant.Set(
        [
            new() { Id = 11, Group = 1, Level = 1 },
            new() { Id = 15, Group = 1, Level = 5 },
            new() { Id = 12, Group = 1, Level = 2 },
            new() { Id = 13, Group = 1, Level = 2 },
            new() { Id = 21, Group = 2, Level = 3 },
            new() { Id = 1, Level = 1 },
        ]);
        Assert.Equal(id, tables.MasterDataEnchant.Get(group, level)?.Id);
    }

    /// <summary>
    /// Param2 picks the kind (0 base status, 1 attack, 2 resistance), Param3 which status or
    /// element, and Param4 of 1 makes it a ratio. A value outside these, like base status 5 or kind
    /// 3, raises nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 4, 1, "Def %")]
    [InlineData(0, 5, 0, "")]
    [InlineData(1, 1, 0, "attack Fire")]
    [InlineData(2, 5, 1, "resistance Dark %")]
    [InlineData(3, 1, 0, "")]
    public void Effects_tell_what_they_raise(int param2, int param3, int param4, string raised)
    {
        tables.MasterEnchantEffects.Set([new() { Id = 7, ExternalIndex = 5, Param2 = param2, Param3 = param3, Param4 = param4 }]);
        var effects = tables.MasterEnchantEffects;
        // The three questions add to one text, so an effect claimed by more than one kind would
        // fail the comparison too.
        var text = "";
        if (effects.IsBaseStatusEffect(7, out var type, out var isRatio))
            text += $"{(BaseParamType)type}{(isRatio ? " %" : "")}";
        if (effects.IsAtkElementEffect(7, out type, out isRatio))
            text += $"attack {(ElementType)type}{(isRatio ? " %" : "")}";
        if (effects.IsResElementEffect(7, out type, out isRatio))
            text += $"resistance {(ElementType)type}{(isRatio ? " %" : "")}";
        Assert.Equal(raised, text);
    }

    /// <summary>
    /// Next is the width of a rank, not its upper end: rank 1 ends at 100, rank 2 at 100 + 200 =
    /// 300. So 299 is still rank 2 and 300 is rank 3, which also keeps everything beyond its own
    /// end.
    /// </summary>
    [Theory]
    [InlineData(99.9f, 1)]
    [InlineData(100, 2)]
    [InlineData(299, 2)]
    [InlineData(300, 3)]
    [InlineData(9999, 3)]
    public void A_rank_ends_where_the_next_begins(float attack, int rank)
    {
        Assert.Null(tables.MasterCharacterRanks.FindByStrength(attack));
        tables.MasterCharacterRanks.Set([new() { Id = 1, Next = 100 }, new() { Id = 2, Next = 200 }, new() { Id = 3, Next = 300 }]);
        Assert.Equal(rank, tables.MasterCharacterRanks.FindByStrength(attack)?.Id);
    }

    /// <summary>
    /// Without a weapon type the group comes from the character's job, here 6. It has skill 1 twice
    /// and skill 2 once, giving 2 and 1; type 3 gives 0 although skill 3 is there, and skill 99 has
    /// no row and is passed over. Weapon type 4 selects group 4 with its single skill.
    /// </summary>
    [Theory]
    [InlineData(1, null, 2)]
    [InlineData(2, null, 1)]
    [InlineData(3, null, 0)]
    [InlineData(1, 4, 1)]
    public void Combos_are_as_long_as_the_group_has_normal_attacks(int skillType, int? weaponType, int count)
    {
        tables.MasterEnchantEffects.Set([new() { Id = 1, Type = (int)EnchantEffectType.ComboCount, Param2 = skillType }, new() { Id = 2 }]);
        tables.MasterDataSkills.Set([new() { Id = 1, Type = 1 }, new() { Id = 2, Type = 2 }, new() { Id = 3, Type = 3 }]);
        tables.MasterPlayerCharacterJobs.Set([new() { Id = 8, AtkGroup1 = 6 }]);
        tables.MasterDataLearnSkills.Set([.. new[] { (6, 1), (6, 1), (6, 2), (6, 3), (4, 1), (6, 99) }
            .Select((row, i) => new MasterLearnSkill { Id = i, GroupId = row.Item1, SkillId = row.Item2 })]);

        var character = new UserCharacter { Jobs = [new() { PlayerCharacterJobId = 8, IsEnabled = 1 }] };
        var ability = new MasterAbility { EnchantEffectId1 = 1, EnchantEffectId2 = 2 };
        var learned = tables.MasterDataLearnSkills;
        Assert.Equal(count, learned.GetMaxComboCount(ability, 0, weaponType, weaponType is null ? character : null, 0));
        Assert.Equal(0, learned.GetMaxComboCount(ability, 1, weaponType, character, 0));
    }

    [Fact]
    public void Rules_that_the_server_leaves_out_have_their_usual_value()
    {
        var rules = tables.MasterGeneralParamLists;
        rules.Set(
        [
            new() { Id = 1, GroupId = (int)GeneralParamsGroupId.NeedTimeDecreaseHunger, Val = 1000 },
            new() { Id = 2, GroupId = (int)GeneralParamsGroupId.GradeDifferenceTolerance, Val = 7 },
            new() { Id = 3, GroupId = (int)GeneralParamsGroupId.NoOtherUserField, Val = 20 },
        ]);
        // 1000 is read as 1, the ether value has no row and falls back to 9, and the tolerance
        // takes the 7 from its row. GetFirst knows no such fallback and returns null.
        Assert.Equal((1, 9, 7), (rules.HungerTimePer1Percent, rules.GainedEtherCorrectionValue, rules.GradeDifferenceTolerance));
        Assert.True(rules.IsNoOtherUserField(20) && !rules.IsNoOtherUserField(1));
        Assert.Null(rules.GetFirst(GeneralParamsGroupId.MaxHp));
    }

    [Fact]
    public void Rows_that_cannot_be_used_change_nothing()
    {
        var items = tables.MasterDataItems;
        items.Set([new() { Id = 9 }, new() { Id = 3 }]);
        // An empty set is ignored, and the duplicate ids below throw before anything is replaced:
        // the old rows stay in the order given, and 7 cannot be found.
        items.Set([]);
        Assert.ThrowsAny<System.ArgumentException>(() => items.Set([new() { Id = 7 }, new() { Id = 7 }]));
        Assert.Equal([9, 3], items.Values.Select(item => item.Id));
        Assert.False(items.TryGetValue(7, out _));
    }
}
