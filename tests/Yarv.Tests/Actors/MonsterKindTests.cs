/*
 * Tests traits of single kinds of monster: the direction of the rabbit, the guard of the snail and
 * the mushroom that comes out of the ground. Make assembles a monster with a graph that has one
 * resting node and the variables a test hands in. The tests change these variables through the
 * monster's graph and read what the monster does with them after a frame.
 */
using System.Numerics;
using Vistrel;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What only one kind of monster does, on a floor between two walls, 10 apart.</summary>
public sealed class MonsterKindTests : MonsterTest
{
    public MonsterKindTests()
    {
        var room = new SceneObject("room") { Layer = LayerID.Stage };
        // One line drawn down, across and up again: walls at x = -5 and x = 5, a floor at y = 0,
        // open at the top.
        room.Add<PolylineCollider2D>().Points = [new(-5, 20), new(-5, 0), new(5, 0), new(5, 20)];
    }

    /// <summary>
    /// The side starts as the one it looks to, 1 for right, and one bounce turns it round. The
    /// upward part stays 1.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 1)]
    [InlineData(true, 0, -1)]
    [InlineData(false, 1, -1)]           // the wall throws it back
    public void The_rabbit_flies_up_and_is_thrown_back_by_walls(bool isLeft, int bounces, float side)
    {
        var rabbit = Make<RabbitMonster>();
        rabbit.SetDirection(isLeft, bounces);
        Assert.Equal(new Vector2(side, 1), rabbit.Direction);
    }

    [Fact]
    public void Blows_wear_the_snails_guard_down()
    {
        var strength = new FsmInt { Name = Heavytle.GuardHp, Value = 2 };
        var guard = new FsmBool { Name = VistrelDataManager.ActionFlg, Value = true };
        var snail = Make<Heavytle>(strength, guard, new FsmInt { Name = Heavytle.GuardTime, Value = 3 });
        Frame();
        Assert.True(snail.IsGuardFlg);

        // With the guard up, the blow takes one point from GuardHp: 2 becomes 1. Some of the 3
        // seconds has passed by then, so 2 whole ones are left.
        snail.CheckDamageReaction(Blow());
        var graph = snail.MyVistrel!.StateMachine;
        Assert.Equal(1, graph.GetVariable(Heavytle.GuardHp)!.GetValue());
        Assert.Equal(2, graph.GetVariable(Heavytle.GuardTime)!.GetValue());     // whole seconds that are left

        // The guard follows the flag with the next frame. A blow without guard leaves GuardHp at
        // 1.
        graph.SetVariable(VistrelDataManager.ActionFlg, false);
        Frame();
        snail.CheckDamageReaction(Blow());
        Assert.Equal((false, 1), (snail.IsGuardFlg, graph.GetVariable(Heavytle.GuardHp)!.GetValue()));
    }

    [Fact]
    public void The_mushroom_comes_out_when_its_graph_says_so()
    {
        var mushroom = Make<MushroomMonster>(new FsmBool { Name = VistrelDataManager.ActionFlg });
        // The flag starts out false, so the mushroom must stay hidden however many frames pass
        // before it is set.
        Frames(2);
        Assert.False(mushroom.IsOutGround);
        mushroom.MyVistrel!.StateMachine.SetVariable(VistrelDataManager.ActionFlg, true);
        Frame();
        Assert.True(mushroom.IsOutGround && mushroom.StateParam.IsOutGround);
    }

    static DamageData Blow() => new(10, null, false, false, ElementType.None, 0);

    /// <summary>
    /// The renderer and collider are added before the monster, and the variables are in the graph
    /// before its behaviour is made. Tests read them through MyVistrel, since the behaviour works
    /// with variables of its own.
    /// </summary>
    static T Make<T>(params FsmVariable[] variables) where T : Monster, new()
    {
        var body = new SceneObject("monster");
        // Starts 2 above the floor and midway between the walls, touching neither.
        body.Transform.Position = new Vector3(0, 2, 0);
        body.Add<SkinnedRenderer>();
        body.Add<CapsuleCollider2D>().Size = new Vector2(0.6f, 0.8f);
        var monster = Enlist(body.Add<T>(), new());
        monster.PartsCompleteSetup();
        var graph = new StateMachine { Variables = [.. variables], Nodes = [new State { Name = "rest", IsStartNode = true }] };
        monster.SetVistrelData(FsmUtility.AddBehaviour(body, graph));
        return monster;
    }
}
