/*
 * Checks BattleUtility.CalculateDamage against numbers worked out by hand, for hits in both
 * directions between a player and an enemy. The constructor creates the managers and builds both
 * fighters with Fighter; a test then changes the few values it is about and strikes with Hit,
 * which gathers the out values into one tuple. The two statuses count separately: the plain
 * formula follows CurrentStatus, the odds between the sides follow BaseStatus. One test leaves the
 * formula and compares the weak elements known here with those a room's enemy knows.
 */
using System;
using System.Linq;
using System.Numerics;
using Yarv;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;

/// <summary>Whole hits, reckoned by hand: attack and defence are 100, so a plain hit does (100 − 50) / 2 = 25 times its factor.</summary>
public sealed class DamageFormulaTests : EngineTest
{
    readonly TestCharacter player;
    readonly TestCharacter enemy;

    /// <summary>
    /// xUnit makes a new instance for each case, so a test may change its fighters without putting
    /// anything back.
    /// </summary>
    public DamageFormulaTests()
    {
        MasterDataManager.CreateObject();
        GlobalDataManager.CreateObject();
        CharacterManager.CreateObject();
        player = Fighter<PlayerSide>();
        enemy = Fighter<EnemySide>();
    }

    /// <summary>
    /// Before rounding: 25 × 1.5 = 37.5 and 25 × 1.46 = 36.5. An attack of 10 would give (10 − 50)
    /// / 2, below zero, and ends at 1. A weapon resistance of 50 or 150 turns 37.5 into 18.75 or
    /// 56.25. FixAtk puts the factor into the subtraction, (200 − 50) / 2 = 75, and Value takes it
    /// as the damage itself.
    /// </summary>
    [Theory]
    [InlineData(DamageType.Rate, 150, 100, 100, 38, HitEfficacy.Normal)]          // 37.5 rounds to even
    [InlineData(DamageType.Rate, 146, 100, 100, 36, HitEfficacy.Normal)]          // and so does 36.5
    [InlineData(DamageType.Rate, 150, 10, 100, 1, HitEfficacy.Normal)]            // never less than 1
    [InlineData(DamageType.Rate, 150, 100, 50, 19, HitEfficacy.ResistWeapon)]
    [InlineData(DamageType.Rate, 150, 100, 150, 56, HitEfficacy.EffectiveWeapon)]
    [InlineData(DamageType.FixAtk, 200, 100, 100, 75, HitEfficacy.Normal)]
    [InlineData(DamageType.Value, 250, 100, 50, 250, HitEfficacy.Normal)]         // whatever the weapon
    public void A_player_hits_an_enemy(DamageType type, int factor, int atk, int weaponResistance, int damage, HitEfficacy efficacy)
    {
        player.CurrentStatus.BaseParams.SetValue(BaseParamType.Atk, atk);
        enemy.CurrentStatus.ResWeapons.SetValue(WeaponType.Sword, weaponResistance);
        Assert.Equal((damage, 0, efficacy), Hit(player, enemy, new MasterHit { DamageType = type, AtkFactor = factor }));
    }

    /// <summary>
    /// Resistance counts in percent on top of 37.5: 37.5 × 0.8 = 30 and 37.5 × 1.2 = 45.
    /// </summary>
    [Theory]
    [InlineData(0, 38, HitEfficacy.Normal)]
    [InlineData(20, 30, HitEfficacy.EffectiveElement)]
    [InlineData(-20, 45, HitEfficacy.ResistElement)]
    public void Resistance_cuts_what_an_enemy_does(int resistance, int damage, HitEfficacy efficacy)
    {
        player.CurrentStatus.ResElements.SetValue(ElementType.Fire, resistance);
        Assert.Equal((damage, 0, efficacy), Hit(enemy, player, Rate(150), ElementType.Fire));
    }

    [Theory]
    [InlineData(ElementType.Wood, 25 + 15, 15, HitEfficacy.EffectiveElement)]
    [InlineData(ElementType.Light, 25 + 10, 10, HitEfficacy.Normal)]
    [InlineData(ElementType.Water, 25, 0, HitEfficacy.ResistElement)]
    public void Fire_adds_its_own_part_unless_the_enemy_bears_it(ElementType target, int damage, int element, HitEfficacy efficacy)
    {
        // An elemental attack of 10 becomes 15 against a weak target, stays 10 against a neutral
        // one and falls to 0 against one that resists. The part is already contained in the
        // damage, so the two out values must not be added up.
        player.CurrentStatus.AtkElements.SetValue(ElementType.Fire, 10);
        enemy.SetEnemySpawnModel(new Enemy { ElementType = (int)target, AtkSkillIds = [], Scale = 100 }, Vector3.Zero, false);
        Assert.Equal((damage, element, efficacy), Hit(player, enemy, Rate(100), ElementType.Fire));
    }

    [Fact]
    public void Rooms_know_the_same_weak_points()
    {
        var elements = Enum.GetValues<ElementType>();
        // Goes through every pair of elements, so a change to one of the two tables without the
        // other fails here.
        foreach (var (attack, target) in elements.SelectMany(attack => elements.Select(target => (attack, target))))
            Assert.Equal(
                BattleUtility.IsEffectiveElementType(attack, target), new WorldEnemy { Enemy = new() { ElementType = (int)target } }.IsWeakTo(attack));
    }

    [Fact]
    public void Guard_halves_for_enemies_and_only_shows_for_players()
    {
        enemy.DefenseStateController.SetStateForce(DefenseState.Guard);
        player.DefenseStateController.SetStateForce(DefenseState.Guard);
        // 37.5 is halved to 18.75 for the enemy; the player still takes the full 38 and only the
        // reported efficacy changes.
        Assert.Equal((19, 0, HitEfficacy.Guard), Hit(player, enemy, Rate(150)));
        Assert.Equal((38, 0, HitEfficacy.Guard), Hit(enemy, player, Rate(150)));
    }

    [Fact]
    public void Against_the_odds_one_does_less_and_suffers_more()
    {
        // Only the base values change. The current ones stay at 100, so the plain formula still
        // starts from 25 and what differs is the factor for the odds: 37.5 × 0.2 = 7.5, rounded to
        // 8, and 25 × 2 = 50.
        player.BaseStatus.BaseParams.SetValue(BaseParamType.Atk, 50);
        player.BaseStatus.BaseParams.SetValue(BaseParamType.Def, 40);
        Assert.Equal(8, Hit(player, enemy, Rate(150)).Damage);           // 37.5 × (1 − (0.9 − 0.5) × 2)
        Assert.Equal(50, Hit(enemy, player, Rate(100)).Damage);          // 25 × (1 + (0.9 − 0.4) × 2)

        player.BaseStatus.BaseParams.SetValue(BaseParamType.Atk, 0);
        enemy.BaseStatus.BaseParams.SetValue(BaseParamType.Def, 0);
        Assert.Equal(38, Hit(player, enemy, Rate(150)).Damage);          // nothing against nothing is even
    }

    [Fact]
    public void The_room_gets_every_factor()
    {
        enemy.CurrentStatus.ResWeapons.SetValue(WeaponType.Sword, 150);
        // Handing in this object asks for the single factors as well. Here the random spread
        // applies too: 25 × 2 × 1.5 = 75, and 95 to 105 percent of that is 71.25 to 78.75.
        var args = new DamageArguments();
        BattleUtility.CalculateDamage(Rate(200), player, enemy, ElementType.None, WeaponType.Sword, out _, out var damage, out _, args);
        Assert.InRange(args.Random, 95, 105);
        Assert.InRange(damage, 71, 79);
        // Factors are percentages with 100 as neutral, and the base of 25 is held as 2500.
        Assert.Equal(
            (2500, 200, 150, 100, 100, 100, 100, 0, 100, 100),
            (args.DamageBase, args.Factor, args.Weapon, args.Killer, args.Element, args.Handicap, args.Enchant, args.Super, args.Atk, args.Def));
    }

    static MasterHit Rate(int factor) => new() { DamageType = DamageType.Rate, AtkFactor = factor };

    /// <summary>
    /// Hands in no DamageArguments. The exact numbers in the tests hold only as long as such a call
    /// has no random spread.
    /// </summary>
    static (int Damage, int Element, HitEfficacy Efficacy) Hit(
        BaseObject attacker, BaseObject target, MasterHit hit, ElementType element = ElementType.None)
    {
        BattleUtility.CalculateDamage(hit, attacker, target, element, WeaponType.Sword, out var efficacy, out var damage, out var part);
        return (damage, part, efficacy);
    }

    static TestCharacter Fighter<T>() where T : ControllerBase, new()
    {
        var fighter = TestCharacter.Create();
        fighter.AddController<T>();
        // Both statuses are filled with the same values, so that the odds are even and resistance
        // is neutral until a test says otherwise.
        foreach (var status in new[] { fighter.BaseStatus, fighter.CurrentStatus })
        {
            status.BaseParams.SetValue(BaseParamType.Atk, 100);
            status.BaseParams.SetValue(BaseParamType.Def, 100);
            status.ResWeapons.SetValue(WeaponType.Sword, 100);
        }

        return fighter;
    }

    sealed class PlayerSide : ControllerBase
    {
        public override CharacterControlType CharacterType => CharacterControlType.User;

        public override float GetPositionZ() => 0;
    }

    sealed class EnemySide : ControllerBase
    {
        public override CharacterControlType CharacterType => CharacterControlType.Enemy;

        public override float GetPositionZ() => 0;
    }
}
