/*
 * Feeds an enemy's AI controller the reports and attacks that would come from the client that
 * leads it, and checks what the enemy makes of them. The constructor ships a mind with a single
 * state, builds the enemy around it, then gives it a death clip and a skill. Tests queue messages
 * through EnqueueReceiveModels, let frames pass and read the enemy's hit points, state, place and
 * facing. Told and Strike make the two kinds of message, and After returns the hit points one
 * frame after a report.
 */
using System.Numerics;
using Dravik;
using Vistrel;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>An enemy that another player's client steers.</summary>
public sealed class SharedEnemyTests : PanelTest
{
    const int Mind = 1;
    const int Skill = 7;

    readonly SmallMonster enemy;
    readonly BattleAIController mind;

    public SharedEnemyTests()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        UserManager.CreateObject();
        TimeManager.CreateObject();
        CharacterManager.CreateObject();

        var graph = new StateMachine();
        // Told names this node in its reports, so the two names have to agree.
        graph.Nodes.Add(new State { Name = "rest", IsStartNode = true });
        ShippedBundles.Add(AssetPath.AI.Of(Mind), new VistrelAsset { Name = "mind", Root = graph });

        // The mind must have been shipped by now, because Meet waits until it is set up. Give and
        // Learn follow, as both work on this enemy.
        enemy = Meet<SmallMonster>(out mind);
        Give("Dead", 4);
        Learn();
    }

    /// <summary>
    /// The blow struck here takes 70 to 50. A report of 70 right after it doesn't raise the hit
    /// points again, while a lower one of 40 is taken at once. After 130 frames a higher report
    /// counts again, and 40 becomes 60.
    /// </summary>
    [Fact]
    public void Hit_points_agree_again_when_a_hit_was_lost()
    {
        Assert.Equal(70, After(Told(70)));
        mind.SetUp(new HpNpc.Parameter { Values = [-20], ElementValues = [0] });
        Frame();
        Assert.Equal(50, After(Told(70)));          // the owner doesn't know of it yet
        Assert.Equal(40, After(Told(40)));
        Frames(130);
        Assert.Equal(60, After(Told(60)));          // and never will
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_mind_that_comes_when_the_field_has_gone_stops_nobody()
    {
        enemy.SpawnModel = new Enemy { Ai = Mind };
        // Makes sure of the case under test: the manager of the minds isn't there when the
        // controller is attached. The task still has to end, and without a word in the log.
        Assert.False(VistrelDataManager.IsValid);
        var coming = CharacterManager.I.RunTask(CharacterManager.I.AttachBattleAIController(enemy));
        Until(() => coming.Ended);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Reports_count_in_the_order_in_which_they_came()
    {
        // The first report gets a frame, the second is still queued when the third comes. The last
        // one must settle both place and facing; if the order were lost, the enemy could end at
        // 0.2 and look left.
        Tell(0, isLeft: false);
        Tell(0.2f, isLeft: true);
        Frame();
        Tell(0.4f, isLeft: false);      // the one before it still waits
        Frames(5);
        Assert.Equal((0.4f, false), (mind.TargetPos.X, enemy.IsLeft));

        void Tell(float x, bool isLeft)
        {
            var status = Told(100);
            (status.Pos, status.Flags) = ([x, 0], isLeft ? 1 : 0);
            mind.EnqueueReceiveModels(status);
        }
    }

    [Fact]
    public void The_dead_lie_still_whatever_has_hit_them_last()
    {
        enemy.SyncDeath();
        Frame();
        // A damage motion would normally bring another state, but here it comes after death and
        // must leave Dying in place.
        enemy.ApplyDamageMotion();
        Frames(2);
        Assert.Equal((0, CharacterStateType.Dying), (enemy.Hp, enemy.CurrentStateType));
        Assert.Empty(Logged);
    }

    /// <summary>So it flies the same way for everybody, wherever it has looked.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_blow_flings_it_away_from_where_it_came(bool wasLeft)
    {
        enemy.IsLeft = wasLeft;
        // The blow comes from 0 and the enemy stands at 10, so away means a positive speed in x,
        // whichever way it looks.
        enemy.Transform.Position = new(10, 0, 0);
        mind.SetUp(new HpNpc.Parameter { Values = [-100], ElementValues = [0] });       // from 0, as its attacker isn't here
        enemy.SyncDeath();
        Frames(3);
        Assert.True(enemy.MoveController.Velocity.X > 0);
    }

    [Fact]
    public void One_that_flies_stays_where_it_was_told_to_be()
    {
        var flyer = Meet<FlyInsectMonster>(out var itsMind, isMoving: true);
        var status = Told(100);
        status.Pos = [3, 2];
        itsMind.EnqueueReceiveModels(status);
        // Long enough for its own flight to carry it off if nothing drew it back to 3, 2.
        Frames(120);
        Assert.InRange(Vector2.Distance(new(3, 2), flyer.GetPosition2D()), 0, 0.75f);
        Assert.Empty(Logged);
    }

    /// <summary>An attack leaps, and the one that leads looks back at whom it has leapt over. This one is behind, and would leap to the other side.</summary>
    [Theory]
    [InlineData(0, -8, true)]
    [InlineData(0, 1, false)]       // it has only turned to somebody else
    [InlineData(13, -8, true)]      // in the air
    [InlineData(13, 1, true)]
    public void An_attack_leads_to_where_the_enemy_is(float speed, float x, bool isLeft)
    {
        // The report sets no flags, which means facing right. On the ground the enemy obeys when
        // the leader is at 1, but goes on looking left when it is at −8, ahead of it on that side.
        // At a speed of 13 it keeps looking left in both cases.
        Strike(0);
        Frames(20);
        (enemy.IsLeft, enemy.MoveSpeed) = (true, speed);
        mind.EnqueueReceiveModels(Told(100, CharacterStateType.SkillAttack, x));
        Frame();
        Assert.Equal((CharacterStateType.SkillAttack, isLeft), (enemy.CurrentStateType, enemy.IsLeft));
    }

    [Fact]
    public void An_attack_that_was_broken_off_before_the_blow_is_not_struck_here()
    {
        // These two wait in the queue ahead of the attack. They say Idle as well, so the test
        // fails if they are applied to the attack that comes after them.
        mind.EnqueueReceiveModels(Told(100));
        mind.EnqueueReceiveModels(Told(100, x: 1));      // older than the attack: it doesn't break it off
        Strike(0);
        Frames(5);
        Assert.Equal(CharacterStateType.SkillAttack, enemy.CurrentStateType);
        // This report is newer than the attack and comes while the enemy still prepares, so it
        // goes back to Idle.
        mind.EnqueueReceiveModels(Told(100));
        Frames(2);
        Assert.Equal(CharacterStateType.Idle, enemy.CurrentStateType);

        Strike(0);
        // After 20 frames the same report comes too late, and the attack goes on.
        Frames(20);
        mind.EnqueueReceiveModels(Told(100));
        Frames(2);
        Assert.Equal(CharacterStateType.SkillAttack, enemy.CurrentStateType);
    }

    [Theory]
    [InlineData(false, 8)]
    [InlineData(true, 0)]       // it gets there by itself
    public void An_attack_begins_where_the_enemy_is(bool isHeavy, float x)
    {
        mind.NoSyncPointFlg = isHeavy;
        // No frame passes between the strike and the check: the enemy is put in its place while
        // the message is being queued. With the flag set it stays at 0.
        Strike(8);
        Assert.Equal(x, enemy.Transform.Position.X);
    }

    [Fact]
    public void An_enemy_that_only_a_blow_has_stopped_here_goes_along_with_its_attack()
    {
        // Only a report is sent and no attack, so the enemy has to take its place from the
        // report's state and position.
        mind.EnqueueReceiveModels(Told(100, CharacterStateType.SkillAttack, 8));
        enemy.IsOverlapOperableRect = true;
        Frames(3);
        Assert.Equal(8, enemy.Transform.Position.X);
    }

    /// <summary>
    /// Builds a monster with its mind set up and puts it among the enemies. It returns only when
    /// the setup task has ended, so a test can queue messages at once. The mind must have been
    /// shipped before.
    /// </summary>
    T Meet<T>(out BattleAIController mind, bool isMoving = false) where T : Monster, new()
    {
        var body = new SceneObject("enemy");
        // The new object hangs on the body through its parent's transform, so nothing here needs
        // to hold it.
        _ = new SceneObject("Root", body.Transform);
        body.Add<SkinnedRenderer>();
        if (isMoving)
            body.Add<Body2D>();
        var met = body.Add<T>();
        (met.MaxHp, met.Hp, met.IsOverlapDetectionRect) = (100, 100, true);
        mind = met.AddController<BattleAIController>();
        var setup = CharacterManager.I.RunTask(mind.SetupAI(new Enemy { Ai = Mind }));
        Until(() => setup.Ended);
        met.PartsCompleteSetup();
        CharacterManager.I.SetTeamId(TeamID.Enemy, met);
        return met;
    }

    /// <summary>An attack for which it prepares a fifth of a second.</summary>
    void Learn()
    {
        // The skill's action has the same number, which is also the key of the table shipped below
        // and of the entry in the enemy's ActionObjectInfos.
        MasterDataManager.I.MasterDataSkills.Set([new() { Id = Skill, ActionId = Skill, CastTime = 200 }]);
        var writer = new BundleWriter();
        writer.Add(AssetPath.ActionObjectTable.GetAssetName(Skill), new ActionObjectTable { ActionObjects = [new() { Time = 5 }] });
        ShippedBundles.Add(AssetPath.ActionObjectTable.GetAssetBundleName(Skill), writer);
        var attack = new ActionObjectInfo();
        attack.Load(enemy, Skill);
        // The table is loaded over several frames; entered earlier, the skill would have no
        // actions yet.
        Until(() => attack.Table != null);
        enemy.ActionObjectInfos.Add(Skill, attack);
    }

    /// <summary>
    /// Queues an attack with the learnt skill at x, without a frame. What the controller does while
    /// queueing shows at once, the rest from the next frame on.
    /// </summary>
    void Strike(float x)
    {
        var attack = new AttackNpc.Parameter { SkillId = Skill, Pos = [x, 0] };
        ((AttackNpcApiParam)attack).MovePos = [0, 0];
        mind.EnqueueReceiveModels(attack);
    }

    /// <summary>
    /// A report of an enemy that rests at 0 unless told otherwise. Hit points must be named,
    /// because a report also sets them.
    /// </summary>
    static StatusNpc.Parameter Told(int hp, CharacterStateType state = CharacterStateType.Idle, float x = 0)
    {
        var status = new StatusNpc.Parameter { OwnerId = 5, Hp = hp, State = (int)state, Node = "rest", Pos = [x, 0] };
        ((StatusNpcApiParam)status).Velocity = [0, 0];
        return status;
    }

    /// <summary>
    /// One frame is what the controller needs to take the report from its queue.
    /// </summary>
    int After(StatusNpc.Parameter status)
    {
        mind.EnqueueReceiveModels(status);
        Frame();
        return enemy.Hp;
    }

    /// <summary>
    /// Gives the enemy a clip of the given length in seconds for one state. State, clip and graph
    /// entry share one name, by which they find each other. OverrideCommon comes last, when the
    /// clip is attached.
    /// </summary>
    void Give(string state, float length)
    {
        var graph = new StateGraph("enemies");
        graph.State(state, state);
        var animator = enemy.AnimationController.MyCharacterAnimator!;
        animator.SetBaseControllerAsset(new ClipTable(graph));
        animator.Attach(state, new Clip(state, length), isCommon: true);
        animator.OverrideCommon();
    }
}
