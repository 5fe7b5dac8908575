/*
 * Checks that the status view of a character arrives at the same total as Status.GetDisplayStatus
 * and that it gathers equal equipment skills. The constructor ties both ways of gaining attack,
 * worn pieces and an ability, to one enchant effect, Strength. The tables are filled there because
 * the characters in the tests carry only ids.
 */
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class StatusViewTests : ServiceTest
{
    const int Sword = 601, Hat = 620, Strength = 7, Talent = 8;

    public StatusViewTests()
    {
        GlobalDataManager.CreateObject();
        var tables = MasterDataManager.CreateObject();
        tables.MasterDataEquipments.Set(
        [
            Piece(Sword, level: 2), Piece(Hat, level: 3),
        ]);
        // Both rows belong to group 1: the sword leads to the one of level 2, the hat to that of
        // level 3.
        tables.MasterEquipmentSkillGroups.Set([.. new[] { 2, 3 }.Select(static level => new MasterEquipmentSkillGroup
        {
            Id = level, GroupId = 1, Level = level, EnchantEffectId = Strength, EnchantEffectArg = 300,
        })]);
        tables.MasterEnchantEffects.Set(
            [new() { Id = Strength, Type = (int)EnchantEffectType.Status, ExternalIndex = 5, Param1 = 1, Param3 = (int)BaseParamType.Atk, Param4 = 1 }]);
        tables.MasterAbilities.Set([new() { Id = Talent, EnchantEffectId1 = Strength, EnchantEffectArg1 = 200 }]);
    }

    /// <summary>3.9 by his equipment and 2.6 by his ability.</summary>
    [Fact]
    public void The_parts_of_a_value_make_what_other_screens_show()
    {
        var character = new UserCharacter
        {
            BaseParams = new() { Atk = 130 }, Weapon = Worn(Sword), Head = Worn(Hat), Abilities = [new() { AbilityId = Talent, AbilityLevel = 1 }],
        };
        Status.GetDisplayStatus(character, out var status);
        var attack = new CharacterStatusViewModel(character).BaseParams[2];
        // 130 + 3.9 + 2.6 is 136.5 and shows as 136. Dropping the fraction of each part before
        // adding would give 135.
        Assert.Equal((136, 136), (status.BaseParams.GetValue(BaseParamType.Atk), attack.Total));
        Assert.Equal(130, attack.Character);
    }

    [Fact]
    public void Skills_of_one_effect_count_together_and_name_all_their_pieces()
    {
        // Both skills end in Strength, so levels 2 and 3 make a single entry of level 5.
        var skill = Assert.Single(new CharacterStatusViewModel(new UserCharacter { Weapon = Worn(Sword), Head = Worn(Hat) }).EquipmentEnchantEffectInfoList);
        Assert.Equal(("Lv 5", Strength), (skill.ValueText, skill.EnchantEffectId));
        Assert.Equal([Sword, Hat], skill.EquipmentIds);
    }

    static MasterEquipment Piece(int id, int level) => new()
    {
        Id = id, DefaultEquipmentSkillGroup = 1, EquipmentSkillGroupId1 = 1, EquipmentSkillLevel1 = level,
    };

    /// <summary>
    /// Empty BaseParams let a piece add nothing but its skill.
    /// </summary>
    static UserEquipment Worn(int id) => new() { Id = id, EquipmentId = id, BaseParams = new BaseParam() };
}
