/*
 * Puts the player on the ground with 200 hit points and lets a taxi, a pair of pipes or a panel of
 * spikes act on him. Each test builds its object from bare components, gives it a trigger area
 * where it needs one, and lets time pass with Play. The checks then look at what the player is
 * left with: state, physics, place, input lock and hit points. Pipe and Area share the geometry,
 * so the positions in the pipe test depend on the offset given there.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The player's character on bare ground, beside what carries or hurts it.</summary>
public sealed class TravelTests : PlayerTest
{
    public TravelTests()
    {
        TimeManager.CreateObject();
        MMO.MmoManager.CreateObject();

        // The spike test counts down from these 200. The base value goes in first, then the status
        // is calculated, and only then is Hp filled up.
        Player.BaseStatus.BaseParams.SetValue(BaseParamType.Hp, 200);
        Player.CalcStatus();
        (Player.Hp, Player.IsInvisibleDamageEffect) = (200, true);
        Land();
        Frames(20);
    }

    /// <summary>Whenever a ride ends, the rider is his own master again, where he stood before.</summary>
    [Theory]
    [InlineData(true, 0.1)]
    [InlineData(true, 1.6)]
    [InlineData(true, 2.5)]
    [InlineData(true, 5)]
    [InlineData(false, 1)]
    [InlineData(false, 7)]
    public void A_taxi_gives_its_rider_back_however_its_ride_ends(bool isMove, double seconds)
    {
        // Remembered before the ride, since the rider has to be back here at the end.
        var place = Player.Transform.Position;
        var taxi = new SceneObject("taxi").Add<DolphinTaxi>();
        taxi.Front = taxi.Add<SpriteRenderer>();
        taxi.DoorTransform = [new SceneObject("right", taxi.Transform).Transform, new SceneObject("left", taxi.Transform).Transform];
        taxi.Setup();
        // The ride is kept so that it can be stopped at any moment; the different times cut it off
        // at different points, while the rider is still in the Ride state.
        var ride = Player.Run(isMove ? taxi.MoveAction(Player, null) : taxi.GetOffAction(Player, null));
        Play(seconds);
        Assert.Equal(CharacterStateType.Ride, Player.CurrentStateType);

        // Stopping the ride leaves the rest of its steps undone, so TaxiEndAction alone has to
        // give the rider back. The taxi is destroyed only after that.
        ride.Stop();
        taxi.TaxiEndAction();
        EngineObject.Destroy(taxi.Object);
        Play(1);
        Assert.Equal((CharacterStateType.Idle, true, Vector2.One, true), (
            Player.CurrentStateType, Player.MoveController.IsEnablePhysics, Player.DispScale, Player.EnchantController.Enabled));
        Assert.Equal(place.X, Player.Transform.Position.X, 0.01f);
        Assert.Equal(place.Y, Player.Transform.Position.Y, 0.05f);
        Assert.False(Player.DefenseStateController.IsNoHit);
        Assert.Equal(CharacterManager.I.Transform, Player.Transform.Parent);
    }

    /// <summary>From the mouth at 3 into the pipe, and out of the other one at 20.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void A_pipe_takes_who_walks_into_it_after_a_stop(bool isLeft, bool isParked)
    {
        // The trigger is 2 wide and centred 1.6 to the left of the pipe, so for the pipe at 3 it
        // reaches from 0.4 to 2.4.
        var entry = Pipe(3, WarpPipe.DirectionType.Left);
        var exit = Pipe(20, isLeft ? WarpPipe.DirectionType.Left : WarpPipe.DirectionType.Right);
        // This is the middle of the trigger. As long as the pipe has no target, the player stays
        // where he is.
        Player.Transform.Position = new Vector3(1.4f, 0, 0);
        Play(0.5);
        Assert.Equal(1.4f, Player.Transform.Position.X, 0.05f);

        entry.WarpTarget = exit;
        Player.StateParam.MoveType = CharacterMoveType.Run;
        Play(0.5);
        Assert.False(Player.MoveController.IsEnablePhysics);
        Assert.True(InputManager.I.IsLocked);
        // Once the passage has begun, it has to reach its end even if both pipes are switched off.
        if (isParked)
            entry.Object.Active = exit.Object.Active = false;
        Player.StateParam.MoveType = CharacterMoveType.Stop;
        Play(6);
        // He comes out 2 units from the pipe at 20, on the side it opens to: 20 - 2 = 18 or 20 + 2
        // = 22.
        Assert.Equal(isLeft ? 18 : 22, Player.Transform.Position.X, 0.1f);
        Assert.Equal((true, false), (Player.MoveController.IsEnablePhysics, InputManager.I.IsLocked));
    }

    /// <summary>The first blow comes at once, the next ones a second apart.</summary>
    [Theory]
    [InlineData(true, 140)]         // a tenth of 200, three times
    [InlineData(false, 170)]
    public void Spikes_hurt_who_stays_in_them(bool isPercent, int left)
    {
        var spikes = new SceneObject("spikes").Add<DamagePanel>();
        spikes.BasePanel = new SceneObject("cell", spikes.Transform);
        Area(spikes, 0);
        spikes.SetupSaveData(new PlacementSaveData { IntParams = [1, 10, 3, 4], FloatParams = [1], BooleanParams = [false, isPercent] });
        // In 2.5 seconds there is time for blows at about 0, 1 and 2 seconds. Without the percent
        // flag that is 200 - 3 * 10 = 170.
        Play(2.5);
        Assert.Equal((left, true), (Player.Hp, Player.DamageMotion));
        // In the Wait state the spikes must do nothing, though the player still stands in them.
        spikes.ChangeState(PlacementObjectState.Wait, false);
        Play(2);
        Assert.Equal(left, Player.Hp);
    }

    static WarpPipe Pipe(float x, WarpPipe.DirectionType side)
    {
        var pipe = new SceneObject("pipe").Add<WarpPipe>();
        Area(pipe, -1.6f);
        pipe.SetupSaveData(new PlacementSaveData { Position = new Vector3(x, 0, 0), IntParams = [0, -1, (int)side] });
        pipe.LatedSetupData();
        return pipe;
    }

    /// <summary>
    /// The area is 1 high and centred at 0.5, so it rises from the ground to height 1. The mask
    /// lets only the player's layer touch it.
    /// </summary>
    static void Area(PlacementObject thing, float x)
    {
        var area = thing.Add<BoxCollider2D>();
        (area.Size, area.Offset, area.Trigger) = (new Vector2(2, 1), new Vector2(x, 0.5f), true);
        thing.TaskCharas = thing.Add<GimmickTaskCharacterListManager>();
        thing.TouchEventMask = 1 << LayerID.PlayerCharacter;
    }

    void Play(double seconds)
    {
        // Runs on the clock and not on a count of steps, so it ends at the first step that reaches
        // the wanted time.
        for (var end = Clock.Time + seconds; Clock.Time < end;)
            Pass(0.02);
    }
}
