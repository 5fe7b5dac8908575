using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class StatusViewTests : ServiceTest
{
    const int Sword = 601, Hat = 620, Strength = 7;

    public StatusViewTests()
    {
        GlobalDataManager.CreateObject();
        var tables = MasterDataManager.CreateObject();
        tables.MasterDataEquipments.Set(
        [
            Piece(Sword, level: 2), Piece(Hat, level: 3),
        ]);
        tables.MasterEquipmentSkillGroups.Set([.. new[] { 2, 3 }.Select(static level => new MasterEquipmentSkillGroup
        {
            Id = level, GroupId = 1, Level = level, EnchantEffectId = Strength,
        })]);
    }

    [Fact]
    public void Skills_of_one_effect_count_together_and_name_all_their_pieces()
    {
        var skill = Assert.Single(new CharacterStatusViewModel(new UserCharacter { Weapon = Worn(Sword), Head = Worn(Hat) }).EquipmentEnchantEffectInfoList);
        Assert.Equal(("Lv 5", Strength), (skill.ValueText, skill.EnchantEffectId));
        Assert.Equal([Sword, Hat], skill.EquipmentIds);
    }

    static MasterEquipment Piece(int id, int level) => new()
    {
        Id = id, DefaultEquipmentSkillGroup = 1, EquipmentSkillGroupId1 = 1, EquipmentSkillLevel1 = level,
    };

    static UserEquipment Worn(int id) => new() { Id = id, EquipmentId = id, BaseParams = new BaseParam() };
}
