/*
 * Tests the stoppers in a boss's life, the seating of parts on a boss, and how both react to
 * blows. The constructor sets a master entry for the one enemy id in use, and parts find their
 * boss because their ParentId equals its EnemyId. Make and MakePart enlist the monsters, and a
 * part takes its place when Setup is called. TestBoss opens the protected stopper methods to the
 * tests.
 */
using System;
using System.Linq;
using Yarv.Network;
using Enemy = Yarv.Proto.Game2room.Enemy;

namespace Yarv.Tests;

/// <summary>What a boss makes of blows, and who sits on it.</summary>
public sealed class BossTests : MonsterTest
{
    const int Boss = 1;

    public BossTests() => MasterDataManager.I.MasterEnemys.Set([new() { Id = Boss }]);

    [Theory]
    [InlineData(600, 300, 100, new[] { 50, 25 })]      // 50 % is the next stop
    [InlineData(500, 300, 0, new[] { 50, 25 })]
    [InlineData(300, 40, 40, new int[0])]
    [InlineData(160, 50, 10, new[] { 15 })]            // a share that no real number holds
    public void No_blow_goes_past_the_next_stopper(int hp, int blow, int counts, int[] stoppers)
    {
        // A blow is cut to what is left above the next stopper: with 600 of 1000 and a stop at 50
        // %, 600 - 500 = 100 of the 300 count. Standing right on the stop, at 500, nothing counts.
        var boss = Make(hp, stoppers);
        Assert.Equal(counts, boss.Cut(blow));
    }

    [Theory]
    [InlineData(200, 1, new[] { 25, 50 })]
    [InlineData(200, 1, new[] { 50, 25 })]
    [InlineData(150, 0, new[] { 15 })]
    [InlineData(510, -1, new[] { 50 })]
    public void All_that_were_passed_happen_at_once_and_once(int hp, int last, int[] stoppers)
    {
        var boss = Make(hp, stoppers);
        var happened = 0;
        foreach (var stopper in boss.LifeStopper)
            stopper.AfterAction.Add(() => happened++);
        // The result is the index of the last stopper passed, not its share: at 200 both 25 % and
        // 50 % lie behind, so it is 1 in either order. With none newly passed it is -1.
        Assert.Equal(last, boss.Pass());
        // MaxHp is 1000, so a share of 50 stands for 500 points; 510 has not reached it and no
        // action runs.
        Assert.Equal(stoppers.Count(share => hp <= share * 10), happened);
        Assert.Equal(-1, boss.Pass());
    }

    [Fact]
    public void A_part_sits_on_one_living_boss()
    {
        // Both bosses have the same enemy id, so either would match; the part goes to the one made
        // first.
        var (first, second) = (Make(1000), Make(1000));
        var part = MakePart();
        part.Setup();
        Assert.Equal((first, first.PartsBreakList[0].ParentObject!.Transform), (part.ParentBossMonster, part.Transform.Parent));

        // The part is already seated, so offering it to the second boss must leave that place
        // empty.
        second.SetPartsEnemyData(part);
        Assert.Null(second.PartsBreakList[0].PartsObject);

        // Death has to clear both ends of the link, the boss's place and the part's parent.
        part.SyncDeath();
        Assert.Null(first.PartsBreakList[0].PartsObject);
        Assert.Null(part.ParentBossMonster);
    }

    [Fact]
    public void A_part_that_the_room_takes_away_leaves_its_place_to_the_next()
    {
        var boss = Make(1000);
        var first = MakePart();
        first.Setup();
        CharacterManager.I.InvalidateCharacter(first);
        Frame();

        var second = MakePart();
        second.Setup();
        // The place can be filled again only if the removal of the first part has emptied it.
        Assert.Equal(second, boss.PartsBreakList[0].PartsObject);
    }

    [Fact]
    public void A_dying_boss_takes_nobody_and_gives_its_parts_back()
    {
        var boss = Make(1000);
        var part = MakePart();
        part.Setup();
        // Life must be 0 before the part detaches, or the boss could take it back. The part then
        // hangs under the manager's transform.
        boss.Hp = 0;
        part.Detach();
        Frame();
        Assert.Null(part.ParentBossMonster);
        Assert.Equal(CharacterManager.I.Transform, part.Transform.Parent);
    }

    /// <summary>Attacks end with a call for no defence, and put back what they have changed.</summary>
    [Fact]
    public void A_part_never_staggers_also_after_its_attacks()
    {
        var part = MakePart();
        part.Setup();
        part.DefenseStateController.SetStateTimer(DefenseState.Guard, 1);
        part.MovingSpeedReset();
        Assert.True(part.DefenseStateController.IsGurad);

        // For a part, None still means no reaction: the guard ends, but IsNoReaction stays true.
        part.DefenseStateController.SetStateForce(DefenseState.None);
        Assert.True(part.DefenseStateController is { IsGurad: false, IsNoReaction: true });
    }

    /// <summary>Its mind looks once a frame, and blows on its body come with them.</summary>
    [Fact]
    public void A_blow_on_the_horned_head_counts_until_the_mind_has_answered()
    {
        var boss = Make<BossMonster>();
        boss.MyAIController!.NowOwnerType = OwnerType.Myself;
        boss.CheckReaction(new DamageData(1, null, false, false, default, 0) { Stagger = -1 });
        // The second blow has no stagger of its own and must not wipe out the success of the first
        // before the mind has looked.
        boss.CheckReaction(new DamageData(1, null, false, false, default, 0));
        Assert.True(boss.DamageReactionController.StaggerLottery.IsSucceed);

        // Resetting the stagger stands for the mind's answer; after it a plain blow no longer
        // succeeds.
        boss.DamageReactionController.Reset(stagger: true, hitBack: false);
        boss.CheckReaction(new DamageData(1, null, false, false, default, 0));
        Assert.False(boss.DamageReactionController.StaggerLottery.IsSucceed);
    }

    /// <summary>
    /// MaxHp is fixed at 1000, so one percent is ten points, and the stoppers keep the order in
    /// which they are given, which the expected indexes rely on.
    /// </summary>
    static TestBoss Make(int hp, params int[] stoppers)
    {
        var boss = Make<TestBoss>();
        (boss.MaxHp, boss.Hp) = (1000, hp);
        boss.LifeStopper = Array.ConvertAll(stoppers, static share => new MonsterlifeStopper { LifePer = share });
        boss.PartsBreakList = [new MonsterPartsData { ParentObject = new SceneObject("place", boss.Transform) }];
        boss.SpawnModel = new Enemy { EnemyId = Boss };
        return boss;
    }

    static MonsterParts MakePart()
    {
        var part = Make<MonsterParts>();
        part.SpawnModel = new Enemy { ParentId = Boss };
        return part;
    }

    static T Make<T>() where T : Monster, new() => Enlist(new SceneObject(typeof(T).Name).Add<T>(), new());

    sealed class TestBoss : BossMonsterBase
    {
        readonly MonsterStateContext context = new(MonsterKind.BigFace);

        protected override ICharacterStateContext StateContext => context;

        public int Cut(int damage) => GetStopperDamageNum(damage);

        public int Pass()
        {
            // Set before each call, so that a second result of -1 comes from the stoppers already
            // passed and not from a missing flag.
            CheckDamage = true;
            return GetStopperEvent();
        }
    }
}
