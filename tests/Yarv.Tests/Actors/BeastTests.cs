/*
 * Builds monsters and their surroundings in code and checks what is peculiar to their kinds:
 * barriers, floating, holes in walls and warps. The constructor creates the managers and a ground.
 * Make instantiates a monster from a template and gives it a state machine with a shared number,
 * which NumberOf returns. By setting the owner and that number, a test plays either the one who
 * steers the monster or one who only follows. Holes and warp points are placed before the monster
 * that uses them is made.
 */
using System;
using System.Numerics;
using Dravik;
using Vistrel;
using Vistrel.Actions.YarvCharacter;
using Yarv.Network;
using Yarv.Networking;
using Yarv.WebAPI.Model;
using Enemy = Yarv.Proto.Game2room.Enemy;

namespace Yarv.Tests;

/// <summary>What only one kind of great or floating monster does, in this life and the next.</summary>
public sealed class BeastTests : MonsterTest
{
    public BeastTests()
    {
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
        TimeManager.CreateObject();
        PlacementObjectManager.CreateObject();
        MMO.MmoManager.CreateObject();
        var ground = new SceneObject("ground") { Layer = LayerID.Stage };
        ground.Add<PolylineCollider2D>().Points = [new(-50, 0), new(50, 0)];
    }

    /// <summary>
    /// The barrier gives way to poison, its WeakEnchant, and then the blow of 50 counts in full.
    /// Sleep is no weakness of this monster and leaves 0.
    /// </summary>
    [Theory]
    [InlineData(GimmickType.Poison, 50)]
    [InlineData(GimmickType.Sleep, 0)]
    public void A_barrier_lets_nothing_through_until_its_weakness_is_there(GimmickType suffersFrom, int counts)
    {
        var lantern = Make<ElementMonster>(style: 1, static lantern =>
            lantern.WeakEffectList = [new() { ElementType = ElementType.Fire, WeakEnchant = GimmickType.Poison }]);
        lantern.SpawnModel = new Enemy { ElementType = (int)ElementType.Fire };
        lantern.Setup();
        MasterDataManager.I.MasterDataEnchant.Set([new() { Id = 7, Group = (int)suffersFrom, RemoveType = (int)EnchantRemoveType.Duration, EffectiveTime = 9, MaxEffectiveTime = 9, EnchantEffectOverrideInfos = [] }]);
        lantern.EnchantController.AddForce(7);

        var blow = new DamageData(50, null, false, false, ElementType.None, 0);
        lantern.Damage(blow);
        Assert.Equal(counts, blow.Value);
    }

    [Fact]
    public void A_magician_sinks_to_its_height_rises_and_comes_back()
    {
        var wizard = Make<Magician>();
        // It starts at 6 and settles at its own height of 5. A float range of 2 then lifts it to
        // about 7, until the reset brings it back.
        wizard.RespawnPosition = new Vector2(0, 5);
        wizard.Transform.Position = new Vector3(0, 6, 0);
        wizard.Setup();
        Assert.Equal(5, Settle(), 0.01f);

        wizard.MyAIController!.NowOwnerType = OwnerType.Others;
        wizard.SetFloatGroundRange(2, 0.5f);
        Assert.InRange(Settle(), 6.9f, 7.1f);

        wizard.MovingSpeedReset();          // a blow breaks its flight off
        Assert.Equal(5, Settle(), 0.01f);

        float Settle()
        {
            Frames(150);
            return wizard.Transform.Position.Y;
        }
    }

    [Fact]
    public void A_wall_bird_sits_where_its_owner_has_it_and_forgets_its_wall()
    {
        // Hole 3 at 90 lies outside the bird's territory, so when it has to leave hole 2 for a
        // different one, only hole 1 is left.
        var (left, right, _) = (MakeHole(1, -3), MakeHole(2, 3), MakeHole(3, 90));
        var bird = MakeBird();
        bird.OnUpdate();
        Assert.Null(bird.HoleObject);       // whoever steers it chooses

        var number = NumberOf(bird);
        number.Value = 2;
        bird.OnUpdate();
        Assert.Equal((right, 3), (bird.HoleObject, bird.Transform.Position.X));

        bird.MyAIController!.NowOwnerType = OwnerType.Myself;
        bird.ChangePositionHole(isDifferent: true);
        Assert.Equal((left, 1), (bird.HoleObject, number.Value));

        bird.FinalForCache();
        Assert.Null(bird.HoleObject);
    }

    /// <summary>The way back to its hole, which is at 3.</summary>
    [Theory]
    [InlineData(2.8f, false, 3)]
    [InlineData(2.8f, true, 2.8f)]
    [InlineData(0, true, 0)]            // a wall is in its way
    public void A_wall_bird_slips_into_its_hole_only_from_right_before_it(float from, bool isStopped, float to)
    {
        MakeHole(2, 3);
        var bird = MakeBird();
        bird.MyAIController!.NowOwnerType = OwnerType.Myself;
        NumberOf(bird).Value = 2;
        bird.OnUpdate();
        bird.Transform.Position = new Vector3(from, 0, 0);
        // Once stopped, it stays where it is, at 2.8 or 0; otherwise it is put from 2.8 exactly
        // onto 3. The action sets its variable in all three cases, so the mind isn't left waiting.
        if (isStopped)
            bird.StageHitCheck.OnTouchOneWayArea();
        var isBack = new FsmBool { Name = "back" };
        var way = new State { Name = "way", IsStartNode = true, Actions = [new BackNeckAction { AttackCheck = isBack }] };
        var mind = FsmUtility.AddBehaviour(bird.Object, new StateMachine { Nodes = [way], Variables = [isBack] });
        mind.Step();
        Assert.Equal((to, true), (bird.Transform.Position.X, mind.StateMachine.GetVariable("back")!.GetValue()));
    }

    [Fact]
    public void A_summoner_warps_between_the_points_of_this_field_by_their_numbers()
    {
        var points = PlacementObjectManager.I.GetAllEvents().PlacementObjects;
        // The points are added out of order. Sorted by EventId they are 3, 5 and 7, so index 0
        // leads to x = 2, index 1 to 3 and index 2 to 1.
        foreach (var (id, x) in new[] { (7, 1), (3, 2), (5, 3) })
        {
            var point = new SceneObject("point").Add<EnemyWarpPoint>();
            (point.EventId, point.Transform.Position) = (id, new Vector3(x, 0, 0));
            points.Add(point);
        }

        var witch = Make<Hyades>();
        // The graph from Make declares no warpMaxNum; it is added while the summoner is made and
        // counts the points that are there by then.
        Assert.Equal(3, witch.MyVistrel!.StateMachine.GetVariable("warpMaxNum")!.GetValue());
        foreach (var (index, x) in new[] { (0, 2), (2, 1), (3, 1), (-1, 1) })       // the last two lead nowhere
        {
            NumberOf(witch).Value = index;
            witch.HyadesWarpAction();
            Assert.Equal(x, witch.Transform.Position.X);
        }

        Assert.Equal(2, witch.WarpPosition);
        // Only the owner draws; for others the stored -1 stays as it was.
        Assert.Equal(-1, Draw(OwnerType.Others));
        // With three points and the witch at index 2, only 0 and 1 are left. The draw is random,
        // hence the twenty tries.
        for (var i = 0; i < 20; i++)
            Assert.InRange(Draw(OwnerType.Myself), 0, 1);       // never where it is

        // Runs RangeHyades once in a state machine of its own; a result of -1 means that nothing
        // was drawn.
        int Draw(OwnerType owner)
        {
            witch.MyAIController!.NowOwnerType = owner;
            var (drawn, count) = (new FsmInt { Name = "drawn", Value = -1 }, new FsmInt { Value = 3 });
            var state = new State { Name = "warp", IsStartNode = true, Actions = [new RangeHyades { Max = count, Store = drawn }] };
            var mind = FsmUtility.AddBehaviour(witch.Object, new StateMachine { Nodes = [state], Variables = [drawn] });
            mind.Step();
            return (int)mind.StateMachine.GetVariable("drawn")!.GetValue()!;
        }
    }

    /// <summary>What the room shares of its mind.</summary>
    static FsmInt NumberOf(Monster monster) => (FsmInt)monster.MyVistrel!.StateMachine.GetVariable(VistrelDataManager.ActionInt)!;

    /// <summary>
    /// The hole takes its number from the third of the IntParams, and the bird finds it through the
    /// list of placement objects.
    /// </summary>
    static WallBirdHole MakeHole(int id, float x)
    {
        var body = new SceneObject("hole");
        _ = new SceneObject("ShotPoint", body.Transform);
        body.Transform.Position = new Vector3(x, 0, 0);
        var hole = body.Add<WallBirdHole>();
        hole.SetupSaveData(new PlacementSaveData { IntParams = [0, 0, id], Position = body.Transform.Position });
        PlacementObjectManager.I.GetAllEvents().PlacementObjects.Add(hole);
        return hole;
    }

    /// <summary>
    /// The chain, the line and the bone go onto the template, so that the instantiated bird has
    /// them from the start.
    /// </summary>
    static WallBirdMonster MakeBird()
    {
        var bird = Make<WallBirdMonster>(fill: static bird =>
        {
            bird.Add<ChainSolver>();
            bird.Add<LineRenderer>();
            _ = new SceneObject("bone", new SceneObject("bone_parent", bird.Transform).Transform);
        });
        bird.SetTerritory(Vector2.Zero, new Vector2(20, 20));
        bird.Setup();
        return bird;
    }

    /// <summary>
    /// Builds a template, lets fill complete it and instantiates it, so that what fill sets is
    /// carried over to the monster. Setup is left to the caller, who may first set a spawn model, a
    /// respawn position or a territory. ActionInt has to be in the graph, or NumberOf finds
    /// nothing.
    /// </summary>
    static T Make<T>(int style = 0, Action<T>? fill = null) where T : Monster, new()
    {
        var template = SceneObject.Template(typeof(T).Name);
        _ = new SceneObject("Root", template.Transform);
        template.Add<Body2D>();
        template.Add<CapsuleCollider2D>().Size = new Vector2(0.6f, 0.8f);
        var kind = template.Add<T>();
        fill?.Invoke(kind);
        var monster = Enlist(EngineObject.Instantiate(template).Get<T>()!, new() { Style = style });
        monster.PartsCompleteSetup();
        var graph = new StateMachine { Variables = [new FsmInt { Name = VistrelDataManager.ActionInt }], Nodes = [new State { Name = "rest", IsStartNode = true }] };
        monster.SetVistrelData(FsmUtility.AddBehaviour(monster.Object, graph));
        return monster;
    }
}
