/*
 * Checks patrol routes and the things on a field that react to the player: camera areas, pots and
 * dungeon events. Make builds such a thing from a PlacementSaveData, much as a field would give
 * it, with a trigger box for the player's layer. The camera test then moves the shared Player and
 * lets frames pass, so that areas are entered and left. The other tests call the made object
 * directly or read what it has stored.
 */
using System.Linq;
using System.Numerics;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The player's character, and areas that it walks into.</summary>
public sealed class AreaTests : PlayerTest
{
    public AreaTests()
    {
        CameraManager.CreateObject();
        UserManager.I.MyUser.MainChara = Player;
        // Far from the areas, which the tests place at 0 and 10, so that none is entered before a
        // test moves the player there.
        Player.Transform.Position = new Vector3(-50, 0, 0);
        Frames(2);
    }

    [Theory]
    [InlineData(true, "0 2 2 2 0 2 2 2")]        // along two sides of a square, and back
    [InlineData(false, "0 2 2 0 0 2 2 0")]       // round all four
    public void A_guard_goes_along_his_way_and_back_or_round(bool isToAndFro, string expected)
    {
        Vector2[] square = [Vector2.Zero, new(2, 0), new(2, 2), new(0, 2)];
        var route = new PatrolRoute(isToAndFro ? square[..3] : square, isToAndFro);
        // At takes the way gone so far. To and fro, 6 is two units back from the end at (2, 2), so
        // x is 2; round, it is the fourth corner, where x is 0. Both routes begin again at 8.
        Assert.Equal(expected, string.Join(' ', Enumerable.Range(0, 8).Select(i => System.MathF.Round(route.At(2 * i).X))));
        // A route of one point has no length, and a guard on it stays where he is.
        Assert.Equal(new Vector2(3, 1), new PatrolRoute([new(3, 1)], isToAndFro).At(5));
    }

    [Fact]
    public void The_view_belongs_to_the_area_that_was_entered_last()
    {
        var lens = new SceneObject("camera").Add<Camera>();
        (lens.Orthographic, lens.Size) = (true, 10);
        var camera = lens.Add<CharacterCamera>();
        CameraManager.I.SetMainCamera(camera);
        (camera.FieldBoundaries.FieldLeftBoundary, camera.FieldBoundaries.FieldRightBoundary) = (-100, 100);
        // The two areas are told apart by their edges: each reaches 5 to both sides of its place,
        // so they give -5..5 and 5..15.
        var (first, second) = (View(0), View(10));

        Player.Transform.Position = Vector3.Zero;
        Frames(3);
        Assert.Equal(first, camera.CurrentLockCameraArea);
        Pass(1);
        Assert.Equal((-5f, 5f), Edges());
        camera.DefaultScreenSize(0, Ease.Linear);       // as after a talk
        // Inside the area the default size is the 8 from its parameters and not the 10 that the
        // lens began with. With a duration of 0 it holds at once.
        Assert.Equal(8, lens.Size);

        Player.Transform.Position = new Vector3(10, 0, 0);
        Frames(3);
        Assert.Equal(second, camera.CurrentLockCameraArea);
        Pass(2);
        // Asked again after a while, because leaving the first area must not take the view from
        // the second.
        Assert.Equal((second, (5f, 15f)), (camera.CurrentLockCameraArea, Edges()));

        Player.Transform.Position = new Vector3(50, 0, 0);
        Frames(3);
        Pass(2);
        Assert.Null(camera.CurrentLockCameraArea);

        (float, float) Edges()
        {
            // The area narrows the limits that it is given, so an edge that it left alone would
            // still be at -100 or 100.
            var (top, bottom, left, right) = (0f, 0f, -100f, 100f);
            camera.CurrentLockCameraArea!.TryGetBoundedPosition(ref top, ref bottom, ref left, ref right);
            return (left, right);
        }
    }

    [Fact]
    public void A_pot_breaks_once_and_one_that_was_broken_before_is_only_gone()
    {
        var pot = Make<EventPot>(new PlacementSaveData { IntParams = [0, (int)EventPot.PotEventType.Damage, 7], SyncId = 1 });
        pot.LatedSetupData();
        // The two hits differ only in their second argument: without a character there the pot
        // stays whole.
        Assert.False(pot.Damage(new DamageData(5, null, false, false, ElementType.None, 0)));
        Assert.True(pot.Damage(new DamageData(5, Player, false, false, ElementType.None, 0)));
        Assert.Equal((PlacementObjectState.Completed, false), (pot.MyState, pot.IsEnabledColliders()));

        // Setting the pot up again makes it whole, so that the state coming in below has something
        // to change.
        pot.SetupSaveData(new PlacementSaveData { IntParams = [0, (int)EventPot.PotEventType.Damage, 7], SyncId = 1 });
        Assert.True(pot.IsEnabledColliders());
        // The state arrives for the same SyncId and takes the colliders away without a hit.
        pot.ParseParameters(new StatusGimmickApiParam { SyncId = 1, State = 2 });
        Assert.False(pot.IsEnabledColliders());
    }

    [Fact]
    public void A_dungeon_tells_its_events_and_the_device_keeps_them()
    {
        Make<DungeonEventSetting>(new PlacementSaveData
        {
            IntParams = [0, 11, 0, 13, 2, 7, 71, 72, 8, 81, 82, 0], BooleanParams = [true, false, false, true, false, true, true, false],
        });
        // Nothing is handed over here: the list is read back from the settings, where the set-up
        // in Make has to have put it.
        var kept = new DungeonEventSetting.EventList();
        kept.SetFromSettings("DungeonEventList");
        // Triggers 3 and 4 also look at the number asked for: 8 finds 81 and 82 from its own
        // group, and 9, which has no group, finds 0.
        Assert.Equal(
            [(11, false), (0, false), (13, true), (81, true), (82, false), (0, false)],
            new[] { (0, 0), (1, 0), (2, 0), (3, 8), (4, 8), (3, 9) }.Select(asked => kept.Find((DungeonEventSetting.Trigger)asked.Item1, asked.Item2)));
        // Text that can not be read leaves the earlier values in place.
        kept.SetDataFromJson("{broken");
        Assert.Equal(11, kept.EnteredDungeon);
    }

    static LockCameraArea View(float x) => Make<LockCameraArea>(new PlacementSaveData
    {
        Position = new Vector3(x, 0, 0), IntParams = [-1], FloatParams = [4, 4, 0.5f, -5, 5, 0, 0, 8], BooleanParams = [true, true, false, false],
    });

    static T Make<T>(PlacementSaveData data) where T : BaseEvent, new()
    {
        var body = new SceneObject("area");
        var box = body.Add<BoxCollider2D>();
        (box.Size, box.Trigger) = (Vector2.One, true);
        var made = body.Add<T>();
        // The mask has one bit for each layer, so this lets the player's layer alone touch the
        // area. It is set before the data is read.
        made.TouchEventMask = 1 << LayerID.PlayerCharacter;
        made.SetupSaveData(data);
        return made;
    }
}
