/*
 * Puts a pupil into one hall and tries its key, its quest spot and its lockable area. The tests
 * take the things from PlacementObjectManager and set positions directly instead of walking there,
 * then wait for the state to change. The last test runs from both sides, with the direction as a
 * factor of 1 or -1.
 */
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>A pupil in the corridor where every kind of thing stands.</summary>
public sealed class HallTests : GameTest
{
    const int Hall = 990;
    const float KeyPlace = 589;

    public HallTests() => StartPlace = (Hall, KeyPlace, 8);

    static FieldEventButton? Button => UIManager.I.Get<FieldEventButton>(Scope.Children);

    [Fact]
    public void Whoever_begins_upon_a_key_has_it_and_finds_it_gone_when_its_field_comes_back()
    {
        Register("ひなた");
        ArriveInField();
        var key = PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<KeyObject>().Single();
        Until(() => key.MyState == PlacementObjectState.Completed, "the key");

        // The key's saved state is brought back under a holder of its own, which stands for the
        // returning field and keeps the new key apart from the first one.
        var holder = new Shelf();
        StageManager.I.Run(PlacementObjectManager.I.PopEvents(holder, [key.SaveData!], key.FieldId));
        var events = PlacementObjectManager.I.GetEvents(holder);
        // The events are fetched anew in each round, because the list may be empty until the field
        // has been built.
        Until(() => (events = PlacementObjectManager.I.GetEvents(holder)).PlacementObjects.Count > 0, "the field");
        Frames(5);
        Assert.Equal(PlacementObjectState.Completed, events.PlacementObjects.Single().MyState);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void A_spot_that_a_quest_asks_for_is_found_by_its_button()
    {
        Register("ひなた");
        ArriveInField();
        var spot = PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<QuestTargetObject>().First();
        Assert.Equal(PlacementObjectState.Active, spot.MyState);
        UserManager.I.MyUser.MainChara.Transform.Position = spot.Transform.Position;
        Until(static () => Button != null && PlaceOf(Button!.Get<Graphic>(Scope.Children)!).X is > 0 and < 500, "the button");
        // Standing at the spot must not complete it, so it gets fifty frames to do so wrongly
        // before the button is tapped.
        Frames(50);
        Assert.Equal(PlacementObjectState.Active, spot.MyState);

        Tap(PlaceOf(Button!.Get<Graphic>(Scope.Children)!));
        Until(() => spot.MyState == PlacementObjectState.Completed, "the find");
        Until(static () => Button == null, "the button's end");
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>They want to get at him, and stand where he comes in.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Whoever_comes_to_help_gets_into_a_shut_hall_past_those_who_crowd_behind_its_blind(int way)
    {
        const float floor = 5.1f, before = 3, behind = 2;
        Register("ひなた");
        ArriveInField();
        var pupil = UserManager.I.MyUser.MainChara;
        var hall = PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<LockArea>().First(static area => area.Doors.Length > 0);
        // Multiplying by the direction makes the nearest door the smallest value from either side.
        // With doors at 10 and 20, way 1 gives 10, and way -1 gives -20; he then starts at (-20 -
        // 3) * -1 = 23, outside the door at 20.
        var blind = hall.Doors.Min(door => door.Transform.Position.X * way);
        pupil.Transform.Position = new Vector3(hall.Transform.Position.X, floor, 0);
        Until(static () => CommonEnemy != null, "the crowd");
        pupil.Transform.Position = new Vector3((blind - before) * way, floor, 0);
        Until(() => Beyond(CommonEnemy!) < 1, "somebody behind the blind");
        // He runs 5 units, from 3 before the blind to 2 behind it, and has got in once he is more
        // than 1.5 past it.
        pupil.MoveToPoint(pupil.Transform.Position + new Vector3((before + behind) * way, 0, 0), CharacterMoveType.Run);
        Until(() => Beyond(pupil) > behind - 0.5f, "the way in");

        // Tells how far somebody is past the blind, negative while still outside. It also refills
        // the pupil's points at each check, so that the crowd can't fell him during the waits.
        float Beyond(Character one)
        {
            pupil.Hp = pupil.MaxHp;
            return one.Transform.Position.X * way - blind;
        }
    }

    sealed class Shelf : IPlacementObjectHolder
    {
        public Transform MyTransform { get; } = new SceneObject("shelf").Transform;
    }
}
