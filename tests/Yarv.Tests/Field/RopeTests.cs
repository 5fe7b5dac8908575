/*
 * Lets the player climb, catch and leave a rope, and compares the sequence of states with the
 * expected one. The constructor lays the ground and the upper floor, hangs the rope and gives the
 * player 20 frames to settle. Play then does the work: before each frame it calls the test's own
 * input, and it notes each change of state. Input flags are set on the shared Player and stay as
 * they are until somebody resets them, so tests clear them between two phases.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The player's character on bare ground, and a rope from a floor 7 above it down to 1.</summary>
public sealed class RopeTests : PlayerTest
{
    const float FloorHeight = 7;

    readonly Rope rope;

    public RopeTests()
    {
        Ground(LayerID.Stage, 0, 90);
        // This layer can be passed: the player gets up through the floor and down through it
        // again, unlike the ground.
        Ground(LayerID.StagePassGround, FloorHeight, 3);
        rope = Hang();

        Player.MoveController.IsEnablePhysics = true;
        CharacterManager.I.AddAliveCharaList(TeamID.Character, Player);
        Frames(20);
    }

    CharacterStateParams.InputParams Input => Player.StateParam.Input;

    Vector2 Place => Player.GetPosition2D();

    /// <summary>
    /// The player starts beside the rope, on either side, and must end exactly at its X of 0. The
    /// two frame lengths show that the sequence does not hang on the frame rate.
    /// </summary>
    [Theory]
    [InlineData(-0.3f, 0.016)]
    [InlineData(0.3f, 0.05)]
    public void Up_leads_from_the_ground_onto_the_floor_and_down_leads_back(float x, double frame)
    {
        Player.Transform.Position = new Vector3(x, 0, 0);
        // Up is held only below the floor, so that he comes to rest once he has arrived.
        Assert.Equal("Jump Rope Jump Fall Idle", Play(4, frame, () => Input.IsUp = Place.Y < FloorHeight));
        Assert.Equal(new Vector2(0, FloorHeight), Place);

        Input.IsUp = false;
        Assert.Equal("Fall Rope Idle Fall Idle", Play(4, frame, () => Input.IsDown = true));
        Assert.Equal(Vector2.Zero, Place);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(-5)]
    public void Who_flies_past_is_caught_and_lets_go_with_a_flick_for_good(float speed)
    {
        // One unit before the rope, on the side he comes from: a speed of 5 puts him at -1, facing
        // right. Only the sign of the speed matters here.
        Player.Transform.Position = new Vector3(-speed / 5, 3, 0);
        Player.IsLeft = speed < 0;
        Player.StateParam.MoveType = CharacterMoveType.Run;
        Assert.Equal("Fall Rope", Play(0.3, 0.02, () => { }));
        Assert.Equal(0, Place.X, 0.001f);

        Player.StateParam.MoveType = CharacterMoveType.Stop;
        Input.IsDownFlick = true;
        // No second Rope may appear, although he falls along the rest of the rope.
        Assert.Equal("Fall Idle", Play(1, 0.02, () => { }));
    }

    [Fact]
    public void A_rope_that_goes_lets_go()
    {
        Play(0.5, 0.02, () => Input.IsUp = true);
        Input.IsUp = false;
        Assert.Equal(CharacterStateType.Rope, Player.CurrentStateType);
        // Switched off while he hangs on it: he must fall, and the rope must strike him from its
        // list.
        rope.Object.Active = false;
        Assert.Equal("Fall Idle", Play(1, 0.02, () => { }));
        Assert.Empty(rope.TaskCharas!.TaskCharacters);
    }

    public override void Dispose()
    {
        base.Dispose();
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
    }

    static void Ground(int layer, float height, float reach) =>
        new SceneObject("ground") { Layer = layer }.Add<PolylineCollider2D>().Points = [new(-reach, height), new(reach, height)];

    static Rope Hang()
    {
        var picture = new Texture("strand", 10, 100);
        // The pivot is at the middle of the upper edge, so the strand hangs down from its place.
        var strand = new Sprite("strand", picture, new Rect(0, 0, 10, 100), new Vector2(0.5f, 1));
        var rope = new SceneObject("rope").Add<Rope>();
        rope.Area = rope.Add<BoxCollider2D>();
        (rope.Area.Size, rope.Area.Trigger) = (new Vector2(0.4f, 1), true);
        rope.TaskCharas = rope.Add<GimmickTaskCharacterListManager>();
        rope.Sprites = [null, strand];
        rope.CenterObject = new SceneObject("strands", rope.Transform).Add<MeshRenderer>();
        rope.TopSprite = new SceneObject("top", rope.Transform).Add<SpriteRenderer>();
        rope.BottomSprite = new SceneObject("end", rope.Transform).Add<SpriteRenderer>();
        // The parts above are assigned before the setup, and LatedSetupData follows it. The end
        // lies 6 below the floor, at 1.
        rope.SetupSaveData(new PlacementSaveData { Position = new Vector3(0, FloorHeight, 0), FloatParams = [-1, FloorHeight - 1] });
        rope.LatedSetupData();
        return rope;
    }

    /// <returns>The states that were entered.</returns>
    string Play(double seconds, double frame, Action lead)
    {
        // The state at the start is only there to compare with and is cut off at the end. Idle,
        // Idle, Jump, Rope gives "Jump Rope".
        List<CharacterStateType> states = [Player.CurrentStateType];
        for (var time = 0.0; time < seconds; time += frame)
        {
            lead();
            Frame(frame);
            // Looks once per frame, so a state that is entered and left within one frame goes
            // unnoticed.
            if (states[^1] != Player.CurrentStateType)
                states.Add(Player.CurrentStateType);
        }

        return string.Join(' ', states[1..]);
    }
}
