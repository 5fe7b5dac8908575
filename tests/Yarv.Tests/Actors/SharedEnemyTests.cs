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

    readonly SmallMonster enemy;
    readonly BattleAIController mind;

    public SharedEnemyTests()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        UserManager.CreateObject();
        CharacterManager.CreateObject();

        var graph = new StateMachine();
        graph.Nodes.Add(new State { Name = "rest", IsStartNode = true });
        ShippedBundles.Add(AssetPath.AI.Of(Mind), new VistrelAsset { Name = "mind", Root = graph });

        enemy = Meet<SmallMonster>(out mind);
        Give("Dead", 4);
    }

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
        Assert.False(VistrelDataManager.IsValid);
        var coming = CharacterManager.I.RunTask(CharacterManager.I.AttachBattleAIController(enemy));
        Until(() => coming.Ended);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Reports_count_in_the_order_in_which_they_came()
    {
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
        enemy.Transform.Position = new(10, 0, 0);
        mind.SetUp(new HpNpc.Parameter { Values = [-100], ElementValues = [0] });       // from 0, as its attacker isn't here
        enemy.SyncDeath();
        Frames(3);
        Assert.True(enemy.MoveController.Velocity.X > 0);
    }

    [Fact]
    public void One_that_flies_stays_where_it_was_told_to_be()
    {
        var flyer = Meet<FlyInsectMonster>(out var itsMind);
        var status = Told(100);
        status.Pos = [3, 2];
        itsMind.EnqueueReceiveModels(status);
        Frames(120);
        Assert.InRange(Vector2.Distance(new(3, 2), flyer.GetPosition2D()), 0, 0.75f);
        Assert.Empty(Logged);
    }

    [Fact]
    public void An_attack_that_nobody_told_of_shows_at_least_where_the_enemy_is()
    {
        var status = Told(100);
        (status.Pos, status.State) = ([4, 0], (int)CharacterStateType.SkillAttack);
        mind.EnqueueReceiveModels(status);
        Frame();
        Assert.Equal((4, CharacterStateType.Idle), (enemy.GetPosition2D().X, enemy.CurrentStateType));
    }

    T Meet<T>(out BattleAIController mind) where T : Monster, new()
    {
        var body = new SceneObject("enemy");
        _ = new SceneObject("Root", body.Transform);
        body.Add<SkinnedRenderer>();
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

    static StatusNpc.Parameter Told(int hp)
    {
        var status = new StatusNpc.Parameter { OwnerId = 5, Hp = hp, State = (int)CharacterStateType.Idle, Node = "rest", Pos = [0, 0] };
        ((StatusNpcApiParam)status).Velocity = [0, 0];
        return status;
    }

    int After(StatusNpc.Parameter status)
    {
        mind.EnqueueReceiveModels(status);
        Frame();
        return enemy.Hp;
    }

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
