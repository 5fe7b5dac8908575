/*
 * Checks what EquipmentGrowth sums up from master tables and levels: in one test for the enchant
 * slots of a piece, in the other for the equipment skills of its wearer. The constructor fills the
 * table of effects, which both tests use; Grow or the test itself then adds the rows that name an
 * effect and its amount. These rows have to be in the tables before EquipmentGrowth is asked, as
 * its parameters carry levels but no amounts.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.Network;
using Yarv.WebAPI.Model;

/// <summary>A sword of attack 57 that grows in four frames.</summary>
public sealed class EquipmentGrowthTests : EngineTest
{
    const int Attack = 1, AttackRatio = 2, Fire = 3, Wood = 4;

    static readonly MasterEquipment Sword = new() { Id = 7, BaseParams = new BaseParam { Atk = 57 } };

    readonly MasterDataManager tables = MasterDataManager.CreateObject();

    /// <summary>
    /// The two attack rows differ only in Id and Param4. Without Param4 an amount counts in
    /// hundredths of a point (250 gives 2.5), with it in hundredths of a percent of the attack (500
    /// gives 5 % of 80, which is 4).
    /// </summary>
    public EquipmentGrowthTests() => tables.MasterEnchantEffects.Set(
    [
        new() { Id = Attack, ExternalIndex = 5, Param3 = 3 },
        new() { Id = AttackRatio, ExternalIndex = 5, Param3 = 3, Param4 = 1 },
        new() { Id = Fire, Param2 = 1, Param3 = 1 },
        new() { Id = Wood, Param2 = 1, Param3 = 3 },
    ]);

    [Theory]
    [InlineData(2, 0, 0, 3f, ElementType.None, 0f)]
    [InlineData(0, 9, 0, 12f, ElementType.None, 0f)]     // a ratio gives at least 1 a level
    [InlineData(0, 0, 1, 0f, ElementType.Wood, 5f)]
    [InlineData(null, 0, 0, 18f, ElementType.Wood, 15f)]     // fully grown
    public void A_piece_gives_what_its_levels_sum_up_to(int? first, int second, int third, float attack, ElementType element, float value)
    {
        // Slot 1 at level 2 has 100 and 250, which give 3, as fractions are dropped. Slot 2 at
        // level 9 ends with its two steps: 1 % of 57 counts as 1 and 20 % as 11, together 12.
        // Without an owned piece all steps count: 6 + 12 = 18, and Wood with 15 is named rather
        // than Fire with 9.
        Grow((Attack, [100, 250, 300]), (AttackRatio, [100, 2000]), (Wood, [500, 1000]), (Fire, [900]));
        var owned = first is { } level ? new UserEquipment { EnchantSlotLevel1 = level, EnchantSlotLevel2 = second, EnchantSlotLevel3 = third } : null;
        EquipmentGrowth.GetEquipmentSlotParams(
            Sword, owned, out var hp, out _, out var atk, out _, out var atkElement, out var atkValue, out var resElement, out _);
        Assert.Equal((0f, attack, element, value, ElementType.None), (hp, atk, atkElement, atkValue, resElement));
    }

    [Fact]
    public void Skills_add_amounts_and_shares_of_what_the_wearer_has()
    {
        tables.MasterEquipmentSkillGroups.Set(
        [
            new() { Id = 1, GroupId = 1, Level = 1, EnchantEffectId = Attack, EnchantEffectArg = 250 },
            new() { Id = 2, GroupId = 2, Level = 3, EnchantEffectId = AttackRatio, EnchantEffectArg = 500 },
        ]);
        var status = new Status(false);
        status.BaseParams.SetValue(BaseParamType.Atk, 80);
        // Group 3 has no row in the table and must add nothing.
        var levels = new Dictionary<int, int> { [1] = 1, [2] = 3, [3] = 1 };
        EquipmentGrowth.GetDisplayBaseParamsEquipmentSkill(levels, status, out _, out _, out var atk, out _);
        Assert.Equal(2.5f + 4, atk);
    }

    void Grow(params (int Effect, int[] Steps)[] frames)
    {
        tables.MasterGrowEquipmentTrees.Set([.. frames.Select((frame, i) => new MasterGrowEquipmentTree
        {
            Id = i + 1, EquipmentId = Sword.Id, EnchantFrameNum = i + 1, EnchantGroupId = i + 1, MaxLevel = frame.Steps.Length,
        })]);
        tables.MasterGrowEquipmentEnchantGroups.Set([.. frames.SelectMany((frame, i) => frame.Steps.Select((step, k) => new MasterGrowEquipmentEnchantGroup
        {
            Id = 10 * i + k + 1, EnchantGroupId = i + 1, EnchantEffectId = frame.Effect, EnchantEffectArg = step, Level = k + 1,
        }))]);
    }
}
