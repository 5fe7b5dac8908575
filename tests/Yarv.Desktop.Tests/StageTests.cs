/*
 * Interrupts play in many ways and checks that the player is free again afterwards. Doings holds
 * what he may be busy with when the stage is renewed or the room is lost, and Ends holds what
 * leads out of play by itself. The tests walk through these tables in one session, so each entry
 * begins in the state that the last one left. PlayOn closes each round: it waits for free hands
 * and then checks the player, the screens and the log.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>All ways out of play lead back into it.</summary>
public sealed class StageTests : GameTest
{
    const int Hill = 102;
    const int Forest = 104;
    const int Dungeon = 9011;
    const int SchoolGate = 1;
    const string Defeat = "a defeat";

    static BattleSceneManager Scene => BattleSceneManager.I;

    static Character Pupil => UserManager.I.MyUser.MainChara;

    /// <summary>
    /// Stricter than being in the field: neither the game's input nor the panel's may be locked.
    /// </summary>
    static bool IsFree => IsInField && !InputManager.I.IsLocked && !Scene.Panel.InputLocker.IsLocked;

    /// <summary>What the player may be in the middle of when he loses his room.</summary>
    static readonly Dictionary<string, Action> Doings = new()
    {
        ["play"] = static () => { },
        ["a talk"] = static () => FindPerson().OnClickAction(),
        ["a taxi ride"] = static () => MmoManager.I.FastTravelTaxi(SchoolGate, FastTravelEventType.Taxi),
        ["a way to another field"] = Warp,
        [Defeat] = static () => Pupil.Hp = 0,
        ["the end of a rush"] = static () =>
        {
            // The rush is only announced here and not played, so that the retreat after it is
            // treated as the end of one.
            Scene.UpdateRushNotify(new RushNotifyApiParam { State = RushState.During });
            Scene.Failed(BattleFailedType.Retire);
        },
        ["a dungeon's result"] = ClearDungeon,
        ["the capsule machines"] = static () => Scene.Panel.OnClickDeveloping(),
        ["a look at what he has learned"] = static () => Scene.Panel.OnClickAbility(),
        ["giving up"] = static () => UIManager.I.Run(PanelRetireDialog.OpenDialog(isRush: false)),
        ["what a quest has brought that ended by phone"] = static () => GlobalDataManager.I.QuestManager.GoOnAfterCall(
            QuestResultContent.OpenDialog(new ResultData("", new MasterOpenQuest(), [ItemIds.Value(ItemSubCategory.Money, 10)], [], [])).Attend()),
        ["a challenge"] = FindChallenge,
        ["the way to a new stage"] = BattleSceneManager.RefreshStage,
    };

    /// <summary>Beyond the first lesson on the way, which would speak up in the middle of a doing.</summary>
    public StageTests() => StartPlace = (101, 62, 8);

    /// <summary>What leads out of play by itself, and what the player taps on then, if anything.</summary>
    static readonly (string Name, Action Begin, string? Answer)[] Ends =
    [
        ("a warp", Warp, null),
        (Defeat, static () => Scene.Failed(BattleFailedType.Death), null),
        ("a dungeon that is cleared while the player thinks of giving up", static () =>
        {
            // The dialog stays open while the dungeon is cleared, so that both lie over the field
            // at once.
            UIManager.I.Run(PanelRetireDialog.OpenDialog(isRush: false));
            Frames(60);
            ClearDungeon();
        }, "もどる"),
        ("a dungeon that is lost while nothing of the HUD is there", static () =>
        {
            MmoManager.I.CreateMatchingJoin(Dungeon);
            Until(static () => MmoManager.I.CurrentRoomType == RoomType.Dungeon && IsInField, "the dungeon");
            // Closed at once and before the defeat, so that the failure finds no HUD to work with.
            Scene.Panel.CloseImmediate();
            Scene.Failed(BattleFailedType.TimeUp);
        }, null),
        ("a rush whose result can't be had", static () =>
        {
            // The rush must count as running when it fails, and its end is told only afterwards.
            // The result itself is refused by the reply that the test has set up, which is why an
            // OK has to be tapped.
            Scene.UpdateRushNotify(new RushNotifyApiParam { State = RushState.During });
            Scene.Failed(BattleFailedType.TimeUp);
            Scene.UpdateRushNotify(new RushNotifyApiParam { State = RushState.End });
        }, "OK"),
    ];

    [Fact]
    public void Whatever_a_new_stage_cuts_off_the_player_is_free_on_it()
    {
        Register("ひなた");
        ArriveInField();
        foreach (var (doing, begin) in Doings)
        {
            begin();
            // Long enough for the doing to get under way, but not to wait for its end, since it is
            // to be cut off in the middle.
            Frames(40);
            BattleSceneManager.RefreshStage();
            if (doing == Defeat)
                GetUp();
            PlayOn(doing);
        }
    }

    /// <summary>As when the servers answer only then.</summary>
    [Fact]
    public void A_talk_that_begins_while_the_stage_is_being_left_doesnt_follow_the_player()
    {
        Register("ひなた");
        GetFree();
        // The routine is handed over while the stage still stands, but holds its talk back until
        // the scene no longer plays.
        GlobalDataManager.I.QuestManager.GoOnAfterCall(TalkLate());
        BattleSceneManager.RefreshStage();
        GetFree("a talk that came too late:");
        Assert.False(TalkManager.I.IsPlayingStory);

        static IEnumerator TalkLate()
        {
            // Ends only when the stage is being left, so the talk begins right in the change.
            while (Scene.IsPlaying)
                yield return null;
            yield return QuestManager.PlayTalk(10011);
        }
    }

    [Fact]
    public void Whoever_loses_his_room_gets_back_into_it()
    {
        Register("ひなた");
        ArriveInField();
        foreach (var doing in (string[])["play", "a talk", "a taxi ride", "a way to another field"])
        {
            Doings[doing]();
            Frames(40);
            // Cuts the connection to the room in the midst of the doing; the frames after it let
            // the game notice.
            MmoManager.I.MainRoom.Lose();
            Frames(100);
            PlayOn(doing);
        }
    }

    [Fact]
    public void Every_end_of_play_leads_back_into_it()
    {
        Register("ひなた");
        ArriveInField();
        // Set before the loop, as the entry with the rush asks for its result there.
        NextReplies.Refuse("/rush/result", new ErrorInfo { Message = "おわり", ActionType = ErrorActionType.Close });
        foreach (var (end, begin, answer) in Ends)
        {
            begin();
            // Only some ends ask the player something. Without an answer PlayOn waits at once.
            if (answer is not null)
                Tap(answer);
            PlayOn(end);
        }
    }

    [Fact]
    public void A_stage_that_goes_before_the_servers_have_heard_of_a_talk_is_followed_by_another()
    {
        const string news = "/quest/regist-vistrel-read";
        const int talk = 52000112;
        Register("ひなた");
        ArriveInField();
        // Must be set before the talk starts. The five seconds keep the reply open while the stage
        // is renewed.
        NextReplies.Delay(news, TimeSpan.FromSeconds(5));
        Scene.RunOnStage(TalkManager.I.TellOnce(talk));
        Read("教科書を");
        Tap("スキップ");
        // Waits until the call has gone out. Renewing the stage sooner would miss the case, as
        // nothing would be pending yet.
        Until(() => Calls(news).Any(), news);
        BattleSceneManager.RefreshStage();
        PlayOn("the end of a talk");
    }

    /// <summary>If the room has heard of the defeat in time, the player lies on the new stage, too.</summary>
    static void GetUp()
    {
        Frames(5);
        Until(static () => IsFree, "a stage after the defeat");
        // With HP still at 0 he is sent back as after a death, because PlayOn demands HP above 0.
        // If the new stage has already revived him, nothing is left to do.
        if (Pupil.Hp == 0)
            Scene.Failed(BattleFailedType.Death);
    }

    /// <summary>Never done with it: the lesson ends in a frame to come.</summary>
    static bool SkipsLesson()
    {
        // Called for its effect at the end of a wait's condition. As it returns false it can't end
        // the wait, and it isn't reached in a round in which the player is already free.
        if (EventManager.I.IsPlayingVistrelEvent)
            EventManager.I.OnClickSkipButton();
        return false;
    }

    /// <summary>A room that doesn't take the player back leads to a new one, as soon as he has read so.</summary>
    void PlayOn(string after)
    {
        const string newRoom = "再接続します";
        // Lets the change begin first; otherwise the player might still count as free from before
        // and the wait would end at once.
        Frames(5);
        Until(static () => IsFree || Sees(newRoom) || SkipsLesson(), $"play after {after}");
        // The wait also ends at this notice, so the player isn't necessarily free yet. After the
        // OK a second wait is needed, this time for free hands alone.
        if (Sees(newRoom))
        {
            Tap("OK");
            Until(static () => IsFree || SkipsLesson(), $"play after {after}");
        }

        Assert.False(UserManager.I.MyUser.IsEvent, after);
        Assert.False(ScreenTransitionManager.I.IsOpendDefaultPanel, after);
        // The name of the doing stands on both sides only so that a failure shows after which one
        // a screen was left open.
        Assert.Equal((after, 0), (after, Screens().Count(static screen => screen != null)));
        Assert.True(Pupil is { Hp: > 0, IsVisible: true, Object.ActiveInTree: true }, after);
        Assert.DoesNotContain(Logged, IsFault);
    }

    static void ClearDungeon()
    {
        // Reports the dungeon as complete without one having been played, which is enough to bring
        // up the result.
        Scene.OnDungeonClear(new FinishDungeonApiResponse { Complete = true });
        Read("クリアのごほうび");
        Frames(60);         // until it has unfolded
    }

    /// <summary>
    /// Takes the first person whose button can be pressed. People without such a controller give
    /// null and are passed over; if nobody is left, First throws.
    /// </summary>
    static PopupButtonController FindPerson() => CharacterManager.I.GetAliveCharaList(TeamID.NPC)
        .Select(static person => (person.Controller as NPCAIController)?.PopupButtonController).First(static button => button is { Enabled: true })!;

    static void Warp() => Warp(Hill, 100);

    static void Warp(int field, float x)
    {
        Scene.BeforeWarp = BattleSceneManager.BeforeWarpType.RightRunAndBlackFade;
        // The warp is run on the stage and this method returns at once, so callers have to wait
        // for the arrival themselves.
        Scene.RunOnStage(Scene.WarpFieldTask(new ChangeField.Parameter { FieldId = field, Pos = [x, 12] }));
    }

    /// <summary>At the ledge that is kept for those who have won the waves.</summary>
    static void FindChallenge()
    {
        Warp(Forest, 70);
        Frames(60);
        // The field id is checked too, since the player may still be free on the old field when
        // the wait begins. Lessons are skipped in the meantime.
        Until(static () => IsFree && StageManager.CurrentFieldId == Forest || SkipsLesson(), "the forest");
        // Put right on the trigger instead of walking there. Single also demands that the forest
        // has exactly one.
        Pupil.Transform.Position =
            PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<FieldSwitchTrigger>().Single().Transform.Position;
        Read("相手をしますか");
    }

    /// <summary>What may lie over the field.</summary>
    static PanelBase?[] Screens()
    {
        // Panels that aren't found are null and don't count, so PlayOn expects zero others.
        var all = UIManager.I;
        return
        [
            all.FindPanel<PanelDeveloping>(), all.FindPanel<PanelSmartPhoneNewAbility>(), all.FindPanel<PanelRetireDialog>(), all.FindPanel<PanelWaveBattleUI>(),
            all.FindPanel<QuestResultContent>(),
        ];
    }
}
