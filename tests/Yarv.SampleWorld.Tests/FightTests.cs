/*
 * Measures the balance of fights by letting the game's own damage calculation run many times.
 * Player and Monster build a Human with a controller for its side and fill in its values; Blows
 * then counts the hits until the target's hit points are gone and gives the average. Combos turns
 * that number into rounds of a pupil's three-step combo. The tests compare both with the ranges
 * meant for each field, so the constructor must first create the managers and fill the skill
 * table.
 */
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Networking;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld.Tests;

/// <summary>Lets new players fight whoever lives along their road, by the rules of the game and with its luck.</summary>
public sealed class FightTests : EngineTest
{
    /// <summary>
    /// Damage varies by luck, so a result is the average of this many fights.
    /// </summary>
    const int Fights = 30;

    public FightTests()
    {
        var tables = MasterDataManager.CreateObject();
        GlobalDataManager.CreateObject();
        TimeManager.CreateObject();
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
        EffectManager.CreateObject();
        MmoManager.CreateObject();
        UserManager.CreateObject();
        // Skills of both sides go in with one Set, because players and monsters both strike in
        // these tests.
        tables.MasterDataSkills.Set([.. PupilSkills.Rows, .. MonsterSkills.Rows]);
    }

    /// <param name="blows">So many the player stands at least.</param>
    [Theory]
    [InlineData(Fields.EastHill, 2, 4, 10)]
    [InlineData(Fields.Pond, 2, 5, 8)]
    [InlineData(Fields.PencilForest, 2, 5, 6)]
    [InlineData(Fields.RuledPass, 3, 5, 4)]
    [InlineData(Fields.RulerBridge, 3, 12, 3)]         // strong ones, for whoever comes with better things
    public void Monsters_fall_after_a_few_combos_and_leave_time_to_learn(int field, int least, int most, int blows)
    {
        // Distinct keeps an enemy that several letters share, at the same level, from being fought
        // twice.
        foreach (var (id, level) in FieldPlans.Find(field)!.Enemies.Values.Distinct())
            foreach (var pupil in Pupils.All.Take(3))
            {
                var (player, monster) = (Player(pupil), Monster(id, level));
                var needed = Combos(pupil, player, monster);
                // Monsters whose number leaves the same remainder as PinChick's are the easy ones:
                // they may fall at once and must fall within "least". At the pond that is 0 to 2
                // combos instead of 2 to 5, with half a combo of tolerance at either end.
                var (fewest, highest) = id % Monsters.Strong == PinChick.Number % Monsters.Strong ? (0, least) : (least, most);
                Assert.True(
                    needed >= fewest - 0.5 && needed <= highest + 0.5,
                    $"{pupil.Name} needs {needed:0.0} combos for {id} of level {level}.");

                // Turns the fight round: the monster strikes with the first skill of its model
                // only, and the count says how many such hits the pupil takes before falling.
                var stood = Blows([.. MonsterSkills.Hits.Where(hit => hit.SkillId == MonsterSkills.Of(Model(id))[0])], monster, player);
                Assert.True(stood >= blows, $"{pupil.Name} stands only {stood:0.0} blows of {id} of level {level}.");
            }
    }

    /// <summary>Without the time that he spends behind his tape.</summary>
    [Fact]
    public void The_last_of_the_storehouse_stands_a_minute_of_tapping()
    {
        // At 1.4 seconds a combo, 40 to 80 seconds are about 29 to 57 combos.
        const double secondsForCombo = 1.4;
        var (id, level, _) = FieldPlans.Find(Fields.LostStore)!.Crowds['3'];
        foreach (var pupil in Pupils.All.Take(3))
            Assert.InRange(Combos(pupil, Player(pupil), Monster(id, level)) * secondsForCombo, 40, 80);
    }

    static double Combos(Pupils.Pupil pupil, Human player, Human monster)
    {
        // A SkillId holds the weapon in its hundreds and the step in the rest: 102 is step 2 of
        // weapon 1. A hit is repeated for as many shots as its step fires, so that the array is
        // one full combo in order.
        var combo = PupilSkills.Hits.Where(hit => hit.SkillId / 100 == (int)pupil.Weapon && hit.SkillId % 100 <= 3)
            .SelectMany(hit => Enumerable.Repeat(hit, PupilSkills.Shots(pupil.Weapon, hit.SkillId % 100))).ToArray();
        // Blows counts single hits: 12 hits with a combo of 4 are 3 combos.
        return Blows(combo, player, monster, WeaponOf(pupil).ElementType, pupil.Weapon) / combo.Length;
    }

    static int Model(int monster) => Monsters.All.Single(kind => kind.Id == monster).Model;

    /// <summary>How many blows it takes on an average.</summary>
    static double Blows(IReadOnlyList<MasterHit> hits, Human attacker, Human target, ElementType element = ElementType.None, WeaponType weapon = WeaponType.None)
    {
        // The count runs on through all fights, so a new fight begins with the hit after the one
        // that ended the last. Thus 315 hits in 30 fights give 10.5. There must be at least one
        // hit, as the index is taken modulo their number.
        var count = 0;
        for (var fight = 0; fight < Fights; fight++)
            for (var hp = target.MaxHp; hp > 0; count++)
            {
                var hit = hits[count % hits.Count];
                BattleUtility.CalculateDamage(
                    hit, attacker, target, element, weapon, out _, out var damage, out _, new DamageArguments());
                hp -= damage;
            }

        // The cast comes before the division and keeps the fraction.
        return (double)count / Fights;
    }

    /// <summary>
    /// Single makes the test fail if the pupil's first weapon has no row or more than one.
    /// </summary>
    static MasterEquipment WeaponOf(Pupils.Pupil pupil) => Weapons.Rows.Single(piece => piece.Id == Weapons.First(pupil.Weapon));

    static Human Player(Pupils.Pupil pupil)
    {
        var player = Fighter<PlayerSide>();
        var weapon = WeaponOf(pupil);
        var things = Clothes.Rows.Where(piece => piece.Id == pupil.Body).Append(weapon);
        // Attack and defence are the pupil's own plus those of the clothes and the weapon; hit
        // points are the pupil's alone.
        var (atk, def) = things.Aggregate(
            (pupil.Atk, pupil.Def), (sum, piece) => (sum.Atk + piece.BaseParams!.Atk, sum.Def + piece.BaseParams.Def));
        player.BaseStatus.BaseParams.SetValue(BaseParamType.Hp, pupil.Hp);
        player.BaseStatus.BaseParams.SetValue(BaseParamType.Atk, atk);
        player.BaseStatus.BaseParams.SetValue(BaseParamType.Def, def);
        player.BaseStatus.AtkElements.SetValue(weapon.ElementType, weapon.ElementValue);
        // Comes after the base values and the element are set, since the status is worked out from
        // them.
        player.CalcStatus();
        return player;
    }

    static Human Monster(int id, int level)
    {
        var monster = Fighter<MonsterSide>();
        var kind = Monsters.Strengths.Single(row => row.Enemy.EnemyId == id);
        // Goes in as both Hp and MaxHp, so the monster starts unhurt. The other strengths grow
        // with the level in the same way.
        var hp = WorldEnemy.Grown(kind.Hp, level);
        monster.SetEnemySpawnModel(kind.Enemy, default, false);
        monster.CalcStatus(kind.Enemy, new InfoNpcApiResponse
        {
            Level = level, MaxHp = hp, Hp = hp, Atk = WorldEnemy.Grown(kind.Atk, level), Def = WorldEnemy.Grown(kind.Def, level),
        });
        return monster;
    }

    /// <summary>
    /// The type argument decides the side. The controller must be there before PartsCompleteSetup,
    /// and the callers fill in the status only afterwards.
    /// </summary>
    static Human Fighter<T>() where T : ControllerBase, new()
    {
        var fighter = new SceneObject("fighter").Add<Human>();
        fighter.AddController<T>();
        fighter.PartsCompleteSetup();
        return fighter;
    }

    /// <summary>
    /// Marks its fighter as a user's character and otherwise only gives a fixed depth, since nobody
    /// moves here.
    /// </summary>
    sealed class PlayerSide : ControllerBase
    {
        public override CharacterControlType CharacterType => CharacterControlType.User;

        public override float GetPositionZ() => 0;
    }

    /// <summary>
    /// The counterpart for monsters, which differs from PlayerSide in its control type alone.
    /// </summary>
    sealed class MonsterSide : ControllerBase
    {
        public override CharacterControlType CharacterType => CharacterControlType.Enemy;

        public override float GetPositionZ() => 0;
    }
}
