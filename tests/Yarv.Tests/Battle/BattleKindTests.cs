/*
 * Checks small lookups on battle enums and the healing formula, which need no engine, so the class
 * has no base.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class BattleKindTests
{
    [Theory]
    [InlineData(EnemyType.MidBoss, true, true, true)]
    [InlineData(EnemyType.Boss, true, false, true)]
    [InlineData(EnemyType.FieldBoss, false, true, true)]
    [InlineData(EnemyType.PartsBlow, false, false, false)]
    public void Each_place_has_bosses_of_its_own(EnemyType type, bool isBoss, bool isRushBoss, bool isAnyBoss) =>
        Assert.Equal((isBoss, isRushBoss, isAnyBoss), (type.IsBoss(), type.IsRushBoss(), type.IsBossType()));

    [Theory]
    [InlineData(BattleType.Almighty, "万能")]
    [InlineData((BattleType)7, "")]
    [InlineData((BattleType)(-1), "")]
    public void Only_known_styles_of_fighting_have_a_name(BattleType type, string name) =>
        Assert.Equal(name, BattleTypeName.GetBattleTypeName(type));

    /// <summary>
    /// Value takes the factor itself: 50 × (1 + 0.5 + 0.2) + 5 = 90. Rate takes 50% of the healer's
    /// 200, so 100 × 1.7 + 5 = 175. FixAtk takes the 200 without the bonuses: 200 + 5 = 205.
    /// </summary>
    [Theory]
    [InlineData(DamageType.Value, 90)]
    [InlineData(DamageType.Rate, 175)]
    [InlineData(DamageType.FixAtk, 205)]
    public void A_skill_heals_by_its_own_strength_or_by_the_healers(DamageType type, int points) =>
        Assert.Equal(points, HealData.CalculateHealValue(200, new MasterHit { AtkFactor = 50, DamageType = type }, 0.5f, 0.2f, 5));
}
