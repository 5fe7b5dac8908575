/*
 * Plays events in the schoolyard and ends them in many ways: read to the end, skipped, cut off by
 * a new stage or by a fall. Afterwards GetFree checks the player in most tests, and some also look
 * at what is remembered, such as whether an event still counts as new or is reserved again. Events
 * start directly through PlayEvent, on a walk, or by a reservation that the next RefreshStage
 * redeems. Films, phone calls and a story in the workshop are tried in the same way.
 */
using System;
using System.Numerics;
using Vistrel;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Events in the real field. Whatever ends one, the player gets back all that it has taken.</summary>
public sealed class EventTests : GameTest
{
    const int Lesson = 20000001, Hint = 20000012;
    const EventLeftovers AllSigns =
        EventLeftovers.Hud | EventLeftovers.TargetNavi | EventLeftovers.QuestTarget | EventLeftovers.CharacterInformation;

    public EventTests() => StartPlace = (101, 45, 8);

    static EventManager Events => EventManager.I;

    [Fact]
    public void A_lesson_leads_to_the_quest_board_once()
    {
        Register("ひなた");
        ArriveInField();
        Events.CheckNotPlayVistrel(Lesson, isNew => Assert.True(isNew));
        // Nothing here calls PlayEvent: the lesson has to begin by itself while he runs from 45 to
        // about 50.
        Walk(5);
        Read("画びょうが");
        // The line is written bit by bit, and a touch during the writing would only complete it.
        // So its later words are awaited before the first tap.
        Until(() => Texts().Exists(label => label.Text.Contains("見てください")), "the whole line");
        TapMask();
        Frames(50);
        TapMask();
        Until(IsPointing, "the finger");
        Frames(50);
        TapMask();
        Until(() => UIManager.I.FindPanel<PanelQuestBoard>() is { IsOpened: true }, "the board");
        Assert.False(Events.IsPlayingVistrelEvent);
        UIManager.I.FindPanel<PanelQuestBoard>()!.OnTouchClose();
        Until(() => UIManager.I.FindPanel<PanelQuestBoard>() == null, "the end");
        GetFree();
        // False means that the lesson no longer counts as new. At the start of the test the same
        // question was answered with true.
        Assert.False(Events.CheckNotPlayVistrelInCache(Lesson));
    }

    [Fact]
    public void Whatever_ends_an_event_the_player_gets_everything_back()
    {
        (string Name, Func<bool> IsReached)[] steps =
        [
            ("the request", static () => Events.IsPlayingVistrelEvent),
            ("the mask", static () => UIManager.I.FindPanel<PanelEventMask>() is { IsOpened: true }),
            ("the line", static () => Sees("画びょうが")),
            ("the finger", static () =>
            {
                // The finger comes only after the line, so this step clicks on while it is
                // awaited. The other steps just watch.
                Events.OnClickEvent();
                return IsPointing();
            }),
        ];
        (string Name, Action End)[] ends =
        [
            ("a new stage", BattleSceneManager.RefreshStage),
            ("a fall", static () => UserManager.I.MyUser.MainChara.Hp = 0),
            ("a skip", static () => Events.OnClickSkipButton()),
        ];
        Register("ひなた");
        ArriveInField();
        foreach (var end in ends)
            foreach (var step in steps)
            {
                // Three ends at four steps make twelve rounds in one field. Whatever a round
                // failed to give back would also spoil those after it.
                Events.PlayEvent(Lesson, new(52, 1));
                Until(step.IsReached, step.Name);
                end.End();
                // A skip at the request or the mask need not end the event by itself, so there the
                // wait is over at once and EndEvent below does the rest. In the other ten rounds
                // the event has to end through the chosen way alone.
                Until(() => !Events.IsPlayingVistrelEvent || end.Name == "a skip" && step.Name is "the request" or "the mask", $"{end.Name} at {step.Name}");
                Events.EndEvent(false);
                // After "a fall" he has no Hp left. He must stand again before GetFree and before
                // the next round.
                if (UserManager.I.MyUser.MainChara.Hp <= 0)
                    UserManager.I.MyUser.MainChara.Revive(true);
                GetFree($"{end.Name} at {step.Name}:");
            }
    }

    [Fact]
    public void Who_has_no_quest_is_sent_to_the_board_and_hears_of_the_marks_once_he_has_one()
    {
        const int hint = 20000011;
        Register("ひなた");
        ArriveInField();
        Play();
        Read("けいじばん");
        ReadToTheEnd();
        GetFree();
        // Being sent to the board doesn't use the hint up: it is still new after the first reading
        // and is spent only by the second, with a quest in hand.
        Assert.True(Events.CheckNotPlayVistrelInCache(hint));

        // The quest is put straight into the local list, which is enough for the same event to
        // take its other branch.
        GlobalDataManager.I.QuestManager.OpenQuestModels.Add(new UserOpenQuest { QuestId = 1001 });
        Play();
        Read("まよったら");
        ReadToTheEnd();
        Assert.False(Events.CheckNotPlayVistrelInCache(hint));

        void Play() => Events.PlayEvent(hint, fastStart: true, canControlPlayer: true);
    }

    /// <summary>This one never shows the field by itself.</summary>
    [Fact]
    public void An_event_that_begins_behind_the_cover_doesnt_leave_the_player_in_the_dark()
    {
        Register("ひなた");
        ArriveInField();
        // The reservation only notes the event. It is the new stage that starts it, while the
        // cover is still closed.
        Events.ReservationEventId(Hint);
        BattleSceneManager.RefreshStage();
        Until(() => Events.PlayingEventId == Hint && Sees("ゆびを"), "the event");
        // The line is already to be seen while the cover is still there, so the end of the event
        // has to open it.
        Assert.True(ScreenTransitionManager.I.IsOpendDefaultPanel);
        ReadToTheEnd();
        GetFree();
    }

    /// <summary>The guide's lessons follow one another so.</summary>
    [Fact]
    public void What_several_events_have_left_hidden_comes_back_with_the_first_that_shows_it()
    {
        Register("ひなた");
        ArriveInField();
        // Two events leave the signs hidden and the third leaves nothing. So the information panel
        // stays hidden after rounds one and two and must be back after round three.
        foreach (var left in (EventLeftovers[])[AllSigns, AllSigns, EventLeftovers.None])
        {
            Events.PlayEvent(Hint, fastStart: true);
            Until(() => Sees("ゆびを"), "the event");
            // Has to be set while the event is playing, since EndEvent acts on it.
            Events.Leftovers = left;
            Events.EndEvent(true);
            Frames(30);
            Assert.Equal(left != EventLeftovers.None, UIManager.I.PanelCharacterInformation!.IsHidden);
        }

        GetFree();
    }

    [Fact]
    public void A_reserved_event_that_a_lost_line_cuts_off_comes_again()
    {
        Register("ひなた");
        ArriveInField();
        Events.ReservationEventId(Hint);
        for (var i = 0; i < 2; i++)
        {
            // In the first round no event has begun yet and the reservation above does the work.
            // In the second the hint is playing when the new stage cuts it off, and only this call
            // brings it back.
            Events.ReserveAgain();
            BattleSceneManager.RefreshStage();
            // Without this wait the next one would be content with the old event, whose line is
            // still on the screen.
            Until(() => !Events.IsPlayingVistrelEvent, "the end of the stage");
            Until(() => Events.PlayingEventId == Hint && Sees("ゆびを"), "the event");
        }

        ReadToTheEnd();
        // The same call after the hint was read to its end must not bring it back, or the player
        // would not be free.
        Events.ReserveAgain();
        BattleSceneManager.RefreshStage();
        Until(() => !BattleSceneManager.I.IsPlaying, "the end of the stage");
        GetFree();
    }

    /// <summary>One that is missing ends at once.</summary>
    [Theory]
    [InlineData("festival.film", true)]
    [InlineData("nothing.film", false)]
    public void A_film_gives_the_field_back(string name, bool isThere)
    {
        Register("ひなた");
        ArriveInField();
        var (hasBegun, wasSeen) = (false, false);
        Events.PlayMovie(name, () => hasBegun = true);
        Until(() => hasBegun, "the film's start");
        Until(() =>
        {
            // The panel is gone when the film is over, so it is noted on the way whether the film
            // ever ran beyond position 1. For a missing film this stays false, though its start is
            // reported all the same.
            wasSeen |= UIManager.I.FindPanel<PanelMovie>() is { MovieController: { Ready: true, Position: > 1 } };
            return UIManager.I.FindPanel<PanelMovie>() == null;
        }, "the film's end");
        Assert.Equal(isThere, wasSeen);
        Assert.True(CameraManager.I.MainCamera!.MyCamera.Enabled);
    }

    [Fact]
    public void A_call_in_an_event_is_heard_on_the_phone()
    {
        const int call = 202;
        Register("ひなた");
        ArriveInField();
        var story = Events.Run(Events.PlayChatStory(call));
        Read("もしもし");
        // The call must still be waiting for the player here. Only the taps below may end it.
        Assert.True(story.Waiting);
        Until(() =>
        {
            Input.Press(0, new(Screen.Width / 2, Screen.Height / 2));
            Frames(3);
            Input.Release(0, new(Screen.Width / 2, Screen.Height / 2));
            Frames(3);
            return !story.Waiting;
        }, "the end of the call");
        GetFree();
    }

    [Fact]
    public void A_story_scrolls_the_workshop_to_a_piece_once_its_list_is_open()
    {
        Register("ひなた");
        ArriveInField();
        BattleSceneManager.I.OnClickMove(SchoolSceneState.Craft, force: true);
        Until(() => UIManager.I.FindPanel<PanelCraftRoom>() is { IsOpened: true, InputLocker.IsLocked: false }, "the workshop");
        var (scroll, after) = (new State { Name = "scroll", IsStartNode = true, Actions = [new ScrollToTargetEquipmentOnCraft()] }, new State { Name = "after" });
        scroll.Transitions.Add(new Transition { ToNode = after, Conditions = [new CheckEndActions()] });
        var story = FsmUtility.AddBehaviour(new SceneObject("story"), new StateMachine { Nodes = [scroll, after] });
        // The list isn't open yet, so after 30 frames the action must still be waiting in "scroll"
        // instead of giving up.
        Frames(30);
        Assert.Equal("scroll", story.ActiveNode!.Name);
        Until(() =>
        {
            // Touched again in each round, because a touch that comes too early has no effect.
            UIManager.I.FindPanel<PanelCraftRoom>()!.OnTouchCategory(PanelCraftRoom.CraftListType.Levelup);     // once the crafter has come
            return story.ActiveNode!.Name == "after";
        }, "the piece");
    }

    /// <summary>One touch ends the writing, and the line goes with the next, but not at once. Those that come too early do nothing.</summary>
    static void ReadToTheEnd() => Until(static () =>
    {
        Events.OnClickEvent();
        Frames(60);
        return !Events.IsPlayingVistrelEvent;
    }, "the end");

    /// <summary>
    /// False also when there is no mask at all, so it can be polled from the start of an event.
    /// </summary>
    static bool IsPointing() => UIManager.I.FindPanel<PanelEventMask>() is { FocusMaskArea.Object.Active: true };

    /// <summary>
    /// The mask must be open, or this throws. The ten frames on either side keep taps apart.
    /// </summary>
    static void TapMask()
    {
        Frames(10);
        UIManager.I.FindPanel<PanelEventMask>()!.OnClickMask();
        Frames(10);
    }

    static void Walk(float way)
    {
        // Only gives the order and returns at once. The caller has to wait for what happens on the
        // way.
        var player = UserManager.I.MyUser.MainChara;
        player.MoveToPoint(player.Transform.Position + new Vector3(way, 0, 0), CharacterMoveType.Run);
    }
}
