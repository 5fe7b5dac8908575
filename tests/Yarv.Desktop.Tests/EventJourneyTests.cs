/*
 * Checks that a single script action can take the player to another field and leave him free
 * there. Both tests start in the forest and make two journeys through Lead, the second from where
 * the first has ended.
 */
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.YarvEvent;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv.Tests;

/// <summary>Scripts of events lead the player away, from the forest with its door to the schoolyard.</summary>
public sealed class EventJourneyTests : GameTest
{
    const int Forest = 104, Schoolyard = 101, Store = 901, Pass = 201;

    public EventJourneyTests() => StartPlace = (Forest, 365, 8);

    [Fact]
    public void Into_a_dungeon_and_out_again()
    {
        Register("ひなた");
        ArriveInField();
        // The dungeon's id is made from its field: 901 * 10 + 1 = 9011. The way out below needs
        // this journey first.
        Lead(new WarpEventDungeon { DungeonId = Store * 10 + 1 }, Store);
        Assert.Equal(RoomType.Dungeon, MmoManager.I.CurrentRoomType);
        Lead(new WarpMmoFieldFromEventDungeon(), Forest);
        Assert.Equal(RoomType.Field, MmoManager.I.CurrentRoomType);
    }

    [Fact]
    public void Through_a_door_and_to_a_new_province()
    {
        Register("ひなた");
        ArriveInField();
        Lead(new WarpCharacterToField { WarpObjectEventId = -1, IsfadeOut = true, Duration = 0.2f }, Schoolyard);
        Lead(new MoveNewProvince { TravelId = 3, ProvinceId = 2 }, Pass);
        Assert.Contains(GlobalDataManager.I.ArrivalProvinces, static province => province.ProvinceId == 2);
    }

    void Lead(StateAction way, int field)
    {
        // The state has no transition, so the journey counts as done when the current field is the
        // expected one, not when the action reports its end.
        FsmUtility.AddBehaviour(new SceneObject("story"), new StateMachine { Nodes = [new State { Name = "way", IsStartNode = true, Actions = [way] }] });
        Until(() => StageManager.CurrentFieldId == field, $"field {field}");
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }
}
