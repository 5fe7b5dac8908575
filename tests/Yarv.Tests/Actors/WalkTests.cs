/*
 * Lets a person walk, run, jump, be struck and reach a ledge, and checks that the outcome is the
 * same at different frame rates. The constructor builds managers, floor and person and lets a
 * second pass, so that each test starts with the person standing at 0. Tests then steer through
 * StateParam or SetState, advance time with Run and read Place and the current state. Dispose adds
 * a check to all of them.
 */
using System.Numerics;
using Yarv;
using Yarv.Network;
using Yarv.WebAPI.Model;

/// <summary>A person on a bare floor from −20 to 20 that ends in mid-air.</summary>
public sealed class WalkTests : EngineTest
{
    readonly Human human;

    public WalkTests()
    {
        MasterDataManager.CreateObject();
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        var floor = new SceneObject("floor") { Layer = LayerID.Stage };
        floor.Add<PolylineCollider2D>().Points = [new Vector2(-20, 0), new Vector2(20, 0)];

        human = new SceneObject("human").Add<Human>();
        human.SetupCollision(isEnemy: false);
        human.AddController<StillController>();
        human.PartsCompleteSetup();
        human.MoveController.IsEnablePhysics = true;
        CharacterManager.I.AddAliveCharaList(TeamID.NPC, human);
        // Time to settle on the floor. The tests rely on Idle at a height of 0.
        Run(1, 0.02);
    }

    Vector2 Place => human.GetPosition2D();

    [Theory]
    [InlineData(CharacterMoveType.Run, false, 0.02, 5)]
    [InlineData(CharacterMoveType.Run, true, 0.05, -5)]      // the same way at 20 frames a second
    [InlineData(CharacterMoveType.Walk, false, 0.016, 2.8)]
    public void Pace_does_not_depend_on_frames_or_direction(CharacterMoveType moveType, bool left, double frame, double reached)
    {
        Assert.Equal((CharacterStateType.Idle, 0f), (human.CurrentStateType, Place.Y));
        human.IsLeft = left;
        human.StateParam.MoveType = moveType;
        // The first two frames, in which the person changes from standing to moving, are left out
        // of the measured way.
        Run(2 * frame, frame);
        var start = Place.X;
        Run(1, frame);
        Assert.Equal(reached, Place.X - start, 0.3);
        human.StateParam.MoveType = CharacterMoveType.Stop;
        // A tenth of a second is allowed for stopping; after that the place must not change at
        // all.
        Run(0.1, frame);
        var stopped = Place;
        Run(0.2, frame);
        Assert.Equal((CharacterStateType.Idle, stopped), (human.CurrentStateType, Place));
    }

    /// <summary>
    /// The throw goes against the way the person looks: facing right it ends at −1.2, facing left
    /// at 1.2.
    /// </summary>
    [Theory]
    [InlineData(false, 0.016, -1.2)]
    [InlineData(true, 0.1, 1.2)]
    public void A_blow_throws_back_as_far_in_a_slow_frame(bool left, double frame, double reached)
    {
        human.IsLeft = left;
        human.SetState(CharacterStateType.HitBack);
        Run(0.5, frame);
        Assert.Equal((reached, 0f), (System.Math.Round(Place.X, 2), Place.Y));
    }

    [Theory]
    [InlineData(0.016)]
    [InlineData(0.05)]
    public void A_jump_rises_and_lands_where_it_began(double frame)
    {
        // Held for two frames so that it is noticed, then let go so that the person doesn't jump
        // again on landing.
        human.StateParam.Trigger.Jump = true;
        Run(2 * frame, frame);
        human.StateParam.Trigger.Jump = false;
        var top = 0f;
        var states = "";
        for (var time = 0.0; time < 1.2; time += frame)
        {
            Frame(frame);
            top = System.MathF.Max(top, Place.Y);
            // Adds a state only when it differs from the last one, so the text shows the order and
            // not the number of frames.
            if (!states.EndsWith(human.CurrentStateType.ToString()))
                states += " " + human.CurrentStateType;
        }

        Assert.Equal(" Jump Fall Idle", states);
        // The height of a throw is v² / 2g: 19² / 98.1 ≈ 3.68. The wide tolerance is for the steps
        // of long frames.
        Assert.Equal(19 * 19 / (2 * 49.05f), top, 0.5f);
        Assert.Equal(Vector2.Zero, Place);
    }

    [Theory]
    [InlineData(false, 0.016)]
    [InlineData(true, 0.05)]
    public void Who_walks_sways_at_the_ledge_and_who_runs_falls(bool left, double frame)
    {
        human.Transform.Position = new Vector3(left ? -18 : 18, 0, 0);
        human.IsLeft = left;
        human.StateParam.MoveType = CharacterMoveType.Walk;
        // The limit ends the loop if the person never sways. At 0.016 seconds a frame, 200 frames
        // are 3.2 seconds, and a walk of 2.8 a second needs less than one for the 2 units to the
        // end.
        for (var i = 0; i < 200 && human.CurrentStateType != CharacterStateType.Unbalance; i++)
            Frame(frame);
        Assert.Equal(CharacterStateType.Unbalance, human.CurrentStateType);
        Run(0.1, frame);
        // Swaying must hold the person on the last unit of the floor.
        Assert.InRange(System.MathF.Abs(Place.X), 19, 20);

        human.StateParam.MoveType = CharacterMoveType.Run;
        Run(1, frame);
        Assert.Equal(CharacterStateType.Fall, human.CurrentStateType);
    }

    [Theory]
    [InlineData(CharacterMoveType.Stop)]
    [InlineData(CharacterMoveType.Run)]
    public void Steady_play_allocates_nothing(CharacterMoveType moveType)
    {
        human.StateParam.MoveType = moveType;
        // What is allocated once, on starting to move, falls into these frames and isn't counted.
        Frames(20);
        Assert.Equal(0, AllocatedBy(50));
    }

    /// <summary>
    /// Runs after each test, so an exception that was caught and logged during a frame makes the
    /// test fail as well.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
    }

    static void Run(double seconds, double frame)
    {
        // The margin keeps rounding from adding a frame: ten times 0.1 adds up to slightly less
        // than 1, which would otherwise let an eleventh frame run.
        for (var time = 0.0; time < seconds - 1e-6; time += frame)
            Frame(frame);
    }

    /// <summary>
    /// Gives no orders of its own, so the person does only what a test sets.
    /// </summary>
    sealed class StillController : ControllerBase
    {
        public override CharacterControlType CharacterType => CharacterControlType.NPC;

        public override float GetPositionZ() => 0;
    }
}
