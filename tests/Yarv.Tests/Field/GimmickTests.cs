/*
 * Puts a human on panels, belts, a scaffold, a pitfall and a flap, and checks where they leave
 * him. The constructor creates the managers and a human with physics, a little above height 0.
 * Each test builds its floor with Make and the helpers around it, hands over the placement data
 * and lets time run by Pass or Frames. Parts such as the body and the surface are put in place
 * before SetupSaveData. Dispose fails a test that has logged an exception.
 */
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>Floors that carry, push and vanish, and somebody who stands there.</summary>
public sealed class GimmickTests : ServiceTest
{
    readonly Human human;

    public GimmickTests()
    {
        Network.MasterDataManager.CreateObject();
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        TimeManager.CreateObject();
        human = new SceneObject("human").Add<Human>();
        human.SetupCollision(isEnemy: false);
        human.AddController<StillController>();
        human.PartsCompleteSetup();
        human.MoveController.IsEnablePhysics = true;
        human.Transform.Position = new Vector3(0, 0.1f, 0);
        CharacterManager.I.AddAliveCharaList(TeamID.NPC, human);
    }

    Vector2 Place => human.GetPosition2D();

    /// <summary>One second of rest at each end, and two units at a speed of one.</summary>
    [Theory]
    [InlineData(MovingPanel.MoveType.PingPong, "0 1 2 2 2 1 0 0")]
    [InlineData(MovingPanel.MoveType.Round, "0 1 2 2 1 0 0 1")]
    public void A_panel_keeps_to_its_timetable(MovingPanel.MoveType type, string expected)
    {
        var panel = Float(Make<MovingPanel>());
        panel.Type = type;
        panel.SetupSaveData(new PlacementSaveData
        {
            IntParams = [0, 2], FloatParams = [1, 0, 1, 1], Vector2Params = [Vector2.Zero, new(2, 0)],
        });

        // PingPong rests a second on arrival and another before it leaves, which makes 2 * (1 + 2
        // + 1) = 8 seconds. Round rests once at each end: 2 * (1 + 2) = 6.
        var cycle = type == MovingPanel.MoveType.PingPong ? 8000 : 6000;
        // The panel goes by the clock and not by the moment of its setup, so time first runs on to
        // the start of a cycle. At 10500 ms, for example, a cycle of 8000 has 5500 left.
        Pass((cycle - TimeManager.I.GetNowTimeMilliSec() % cycle) / 1000.0);
        // The query is lazy: time passes only while string.Join reads it, and reading it a second
        // time would move the panel on.
        var places = Enumerable.Range(0, 8).Select(_ =>
        {
            Pass(1);
            return System.MathF.Round(panel.GetPosition2D().X);
        });
        Assert.Equal(expected, string.Join(' ', places));
    }

    [Theory]
    [InlineData(4, 0)]
    [InlineData(-4, 0)]
    [InlineData(2, 3)]
    [InlineData(-2, -3)]
    public void Who_stands_on_a_panel_goes_along(float x, float y)
    {
        var panel = Float(Make<MovePanel>());
        panel.SetupSaveData(new PlacementSaveData { IntParams = [1, 2, 0, (int)FloorMoveType.Line], FloatParams = [0, 0, x, y, 9, 0.05f] });
        Frames(100);
        Assert.Equal(panel.GetPosition2D().X, Place.X, 0.1f);
        Assert.Equal(panel.GetPosition2D().Y, Place.Y, 0.1f);
        // By the end the panel has reached its goal, and the human must have come all the way
        // without losing the ground.
        Frames(150);
        Assert.Equal(x, panel.GetPosition2D().X, 0.001f);
        Assert.Equal((true, x, y), (human.IsGround, System.MathF.Round(Place.X, 1), System.MathF.Round(Place.Y, 1)));
    }

    [Fact]
    public void Belts_add_up_and_leave_nothing_behind()
    {
        Ground();
        // Direction is the sign of the velocity: 1 to the right and 3 to the left add up to -2.
        var (slow, fast) = (Belt(1, false), Belt(3, true));
        Frames(10);
        Assert.Equal(-2, human.CharacterGimmickValue.GimmickVelocity.X);

        // The sum is wiped while the human stands on both belts, and the slow one goes. Two frames
        // later exactly the share of the fast one must be there, -3, with no trace of the other.
        human.CharacterGimmickValue.ClearParameter();
        slow.Object.Active = false;
        Frames(2);
        Assert.Equal(-3, human.CharacterGimmickValue.GimmickVelocity.X);
        // The ground reaches to 90, so he still stands, but the belts end at 2.
        human.Transform.Position = new Vector3(50, 0, 0);
        Frames(2);
        Assert.Equal(Vector2.Zero, human.CharacterGimmickValue.GimmickVelocity);
        Assert.Empty(fast.TaskCharas!.TaskCharacters);
    }

    [Fact]
    public void A_scaffold_carries_only_while_it_is_fully_there()
    {
        var scaffold = Make<VanishScaffold>();
        scaffold.Picture = scaffold.Add<SpriteRenderer>();
        scaffold.Floor = Surface(scaffold);
        // Setup happens 2.2 seconds into a cycle of 3. The waits then lead to 0.2, 0.8 and 2.1
        // seconds of a cycle, and only at 0.8 does the floor carry.
        Pass((3000 - TimeManager.I.GetNowTimeMilliSec() % 3000) / 1000.0 + 2.2);
        scaffold.SetupSaveData(new PlacementSaveData { FloatParams = [2, 1] });
        Assert.Equal((false, 0f), (scaffold.Floor.Enabled, scaffold.Picture.Colour.A));
        Wait(10);
        Assert.False(scaffold.Floor.Enabled);
        Wait(6);
        Assert.True(scaffold.Floor.Enabled);
        Wait(13);
        Assert.False(scaffold.Floor.Enabled);
    }

    [Fact]
    public void A_pitfall_gives_way_only_under_who_stays()
    {
        var trap = Make<Pitfall>();
        Surface(trap);
        trap.SetupSaveData(new PlacementSaveData { FloatParams = [0.5f] });
        Frames(20);
        // Twenty frames are 0.4 seconds, short of the 0.5 the trap allows. Lifting him out has to
        // interrupt the count, or the trap would be gone after the next twenty.
        human.Transform.Position = new Vector3(0, 2, 0);
        Frames(20);
        Assert.True(trap.Object.Active);
        Frames(60);
        Assert.False(trap.Object.Active);
        Assert.True(Place.Y < -1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_flap_gives_way_to_one_side_only(bool toLeft)
    {
        Ground();
        // Multiplying a place by this sign lets both directions share the same expected numbers.
        var side = toLeft ? -1 : 1;
        var flap = Make<OneWayArea>();
        flap.ImageObject = new SceneObject("image", flap.Transform);
        var wall = new SceneObject("wall", flap.Transform) { Layer = LayerID.GimmickHitCharaOnly }.Add<BoxCollider2D>();
        (wall.Size, wall.Offset, flap.ColliderObject) = (new Vector2(0.1f, 4), new Vector2(0, 2), wall);
        flap.SetupSaveData(new PlacementSaveData
        {
            Position = new Vector3(2 * side, 0, 0), IntParams = [(int)PlacementObjectState.Active], BooleanParams = [false, toLeft],
        });
        flap.LatedSetupData();

        Run(toLeft);
        Assert.True(Place.X * side > 4);
        // He made more than 4 units in the first second, so the way back would take him past the
        // flap at 2 again. Ending at about 2.55 shows that the wall holds him on the far side.
        Run(!toLeft);
        Assert.Equal(2 + 0.55f, Place.X * side, 0.1f);
    }

    public override void Dispose()
    {
        // The clean-up comes first, so that exceptions logged during it count as well.
        base.Dispose();
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
    }

    /// <summary>For a second.</summary>
    void Run(bool toLeft)
    {
        human.IsLeft = toLeft;
        human.StateParam.MoveType = CharacterMoveType.Run;
        Frames(50);
    }

    void Wait(int tenths)
    {
        for (; tenths > 0; tenths--)
            Pass(0.1);
    }

    static void Ground() =>
        new SceneObject("ground") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points = [new(-90, 0), new(90, 0)];

    /// <summary>Notices who is on it.</summary>
    static T Make<T>() where T : PlacementObject, new()
    {
        var thing = new SceneObject("thing").Add<T>();
        // The area reaches from the thing's own height to 0.4 above it, so whoever stands on its
        // surface is inside.
        var area = thing.Add<BoxCollider2D>();
        (area.Size, area.Offset, area.Trigger) = (new Vector2(4, 0.4f), new Vector2(0, 0.2f), true);
        thing.TaskCharas = thing.Add<GimmickTaskCharacterListManager>();
        return thing;
    }

    static PolylineCollider2D Surface(PlacementObject thing)
    {
        // As wide as the area in Make, from -2 to 2, and a child of the thing, so that it moves
        // along.
        var floor = new SceneObject("floor", thing.Transform) { Layer = LayerID.StagePassGround }.Add<PolylineCollider2D>();
        floor.Points = [new(-2, 0), new(2, 0)];
        return floor;
    }

    static T Float<T>(T panel) where T : MovingFloor
    {
        panel.Body = panel.Add<Body2D>();
        panel.Body.Solid = false;
        panel.Floor = Surface(panel);
        return panel;
    }

    static BeltConveyor Belt(float force, bool isLeft)
    {
        var belt = Make<BeltConveyor>();
        belt.SetupSaveData(new PlacementSaveData { FloatParams = [force], BooleanParams = [false, isLeft] });
        return belt;
    }

    /// <summary>
    /// Brings no movement of its own, so the human moves only by physics, by the floors and by what
    /// Run sets.
    /// </summary>
    sealed class StillController : ControllerBase
    {
        public override CharacterControlType CharacterType => CharacterControlType.NPC;

        public override float GetPositionZ() => 0;
    }
}
