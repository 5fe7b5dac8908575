/*
 * Runs the actions of event scripts inside a playing event and checks that they come to an end and
 * that the field is afterwards as it was. Begin comes first: it starts the event, parks its own
 * script and fills the player variable. Play then hangs a small machine of two states under the
 * event, and Act does so step after step, tapping on until the machine has reached its second
 * state. The variables are shared by the machines of one test, so a later step can use what an
 * earlier one has put there.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What scripts of events can do, in the schoolyard, while an event plays there.</summary>
public sealed class EventActionTests : GameTest
{
    /// <summary>
    /// Begin starts this event. The first test also reserves it again and marks its neighbour,
    /// Lesson + 1 = 20000013, as read.
    /// </summary>
    const int Lesson = 20000012;
    const int FirstQuest = 1001;
    const int Shopkeeper = 3, Eraser = 2010;
    const string Drum = "se_10000341";

    /// <summary>
    /// These same instances go into the machine of each step. So an action can fill one and a later
    /// step can read it, as with the ball, which is created, waited for and destroyed in three
    /// steps. The player's value is null until Begin has run.
    /// </summary>
    readonly FsmCharacter player = new() { Name = "Player" };
    readonly FsmCharacter clone = new() { Name = "Clone" };
    readonly FsmCharacter guest = new() { Name = "Guest" };
    readonly FsmSceneObject ball = new() { Name = "Ball" };

    public EventActionTests() => StartPlace = (101, 45, 8);

    static EventManager Events => EventManager.I;

    [Fact]
    public void Each_comes_to_its_end_and_leaves_the_field_as_it_was()
    {
        Begin();
        // An inner array is one step: its actions share a state and have to end before the next
        // step begins. The order matters where a step undoes or needs an earlier one, as with the
        // ball, the film, the environment, the drum and the navi. Building the array already reads
        // player.Value, so Begin has to stand before it.
        StateAction[][] steps =
        [
            [new OpenHelpDialog { HelpKey = "help_quest" }],
            [new OpenTutorialHelpDialog { HelpKey = "help_quest" }],
            [new CreateTemplate { TemplatePass = "Event/Eve/PaperBall.prefab", CreatedObject = ball }],
            [new WaitAnimatorEnd { Target = ball }],
            [new DestroyObject { Target = ball }],
            [new PlayMovie { MovieName = "festival.film" }],
            [new StopMovie()],
            [new ReservationEvent { ReservationEventID = Lesson }, new InvokeTalkOnComplete()],
            [new OpenCharacterCutIn { CharacterId = player.Value!.DataSet.MasterBaseCharacter!.Id }],
            [new ShowMessageOnScreen { MessageText = "むかし、むかし", PlayDuration = Number(0.05f) }],
            [new ShowCastSpellOnScreen()],
            [new OpenUnlockRecipeAnimation()],
            [new PlayEventEffect { Logo = LogoType.Clear, TitleName = "はじめての クエスト" }],
            [new EnabledBattleUI { EnabledUI = true }, new EnabledFoodUI { EnabledUI = true }],
            [new PlayAbilityGetEffect(), new UpdateAbilityBadge { Count = 2 }, new UpdateCompletedCoreBadge()],
            [new EnabledFoodUI(), new EnabledBattleUI()],
            [new EnabledQuestBalloon(), new UpdateQuestBalloon(), new CleanBalloonMessage()],
            [new EnabledQuestBalloon { EnabledBalloon = true }],
            [new SetEnvironment { Hour = 20, IsTimeLock = true, Weather = Weather.Rain, IsWeatherLock = true }],
            [new ResetEnvironment { Immediately = true }],
            [new MoveCameraToSchoolObject { SceneType = SchoolSceneState.Shop, Duration = 0.3f }],
            [new MoveCameraToSchoolObject { SceneType = SchoolSceneState.BossRush, Duration = 0.3f }],        // there is none
            [new AddEffectToSchoolObject { SceneType = SchoolSceneState.Shop, EffectID = 1011, EffectTime = Number(1) }],
            [new MoveCamera { Character = player, IsLookingCharacter = true, Position = new(0, 2) }],
            [new WarpCharacter { Character = player, PosType = CommonEventAction.PosType.BY_SELF, WarpToPos = new(2, 0) }],
            [new StopCamera(), new DeleteBulletAction()],
            [new PlayBGM { BgmName = "BGM_dungeon", Priority = new FsmInt { Value = 5 } }],
            [new StopBGM { Duration = Number(0.3f), Priority = new FsmInt { Value = 5 } }],
            [new PlayEnvironmentMusic(), new PlayEnvironmentSound(), new PlayEventSound { SoundType = SoundType.SE, SoundName = Drum }],
            [new FadeSoundVolume { SoundName = Text(Drum), Duration = Number(0.3f) }],
            [new StopEventSound { SoundName = Text(Drum) }],
            [new MoveAnimationEventObjectGroup { Duration = 0.2f }, new ScrollAnimationEventObjectGroup { Duration = 0.2f }],
            [new CreateNavi { Type = CreateNavi.NaviType.NPC, NaviValue = 1 }],
            [new RemoveNavi()],
            [new StartQuest { QuestId = FirstQuest }],
            [new OpenQuestInformationEvent { QuestId = FirstQuest }],
            [new UpdateReadEventState { EventId = Lesson + 1, IsRead = new FsmBool { Value = true } }, new AddArrivalProvince { ProvinceId = 2 }],
            [new SetCharacterWeapon { Character = player }],
            [new PlayTargetZoom { Chara = player, CloneChara = clone }],
            [new EnabledAutoButton { EnabledAuto = true }, new ScrollToTargetOnDevelopingPanel(), new ResetEventMode()],
        ];
        Act(steps);
        // The event's own script is parked, so the event would go on for ever without this call,
        // and the player would not get free.
        Events.EndEvent(true);
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>It would hold him with all his pictures.</summary>
    [Fact]
    public void Who_has_come_up_from_the_lower_edge_takes_his_shadow_along()
    {
        Begin();
        Events.ShowEventCharacter(player.Value!.DataSet.MasterBaseCharacter!.Id, default, 1, static () => { });
        Until(static () => UIManager.I.FindPanel<PanelEventCharacter>() is { IsOpened: true }, "the guest");
        // The person and his shadow are taken while the panel is open, because neither can be
        // reached through it once the visit is over.
        var person = UIManager.I.FindPanel<PanelEventCharacter>()!.Get<TalkHumanBase>(Scope.Children)!;
        var shadow = person.Shadow!;
        var isGone = false;
        Events.HideEventCharacter(() => isGone = true);
        // The variable person is not assigned again, so the comparison with null turns true only
        // when the object itself has been destroyed. The callback alone would not prove that, so
        // both are awaited before the shadow is looked at.
        Until(() => isGone && person == null, "the end of his visit");
        Assert.False(shadow.Initialized);
    }

    [Fact]
    public void Actors_come_do_what_they_are_told_and_leave_nobody_behind()
    {
        Begin();
        // Both are noted before anybody appears and compared again after the event, when the
        // leader has been replaced and guests have come.
        var (leader, people) = (player.Value!, Count());
        Act(
        [
            [new SetCharaFaceEmotion { Character = player, EyeFasical = FacialExpression.Joy, ReflectionList = SetCharaFaceEmotion.SetFaceParts.Eve }],
            [new FacialEffectPlay { Character = player, EffectType = CommonEventAction.FacialEffectType.heart }, new FacialEffectEnd { Character = player }],
            [new PlayAnimationEventCharacter { Character = player, IsEmotion = true }, new PlayAnimationEventCharacterHash { Character = player, AnimeName = "Idle" }],
            [new PopNpc { Character = guest, NpcId = Shopkeeper, Position = new(2, 0, 0) }],
            [new SetCharaFace { Character = player, EveMode = CharacterEyeMode.Close, ReflectionList = SetCharaFace.SetFaceParts.EveMode }],
        ]);
        Assert.Equal(CharacterEyeMode.Close, leader.FacialController!.EyeMode);
        // PopNpc has added exactly one to the living NPCs. This is checked between the two rounds
        // because the second begins by sending that guest away.
        Assert.Equal(people + 1, Count());
        // The one guest variable is used for three visitors in turn. The first two are deleted by
        // a step before the next is called, but the last is still there when the steps are over,
        // so that the end of the event has somebody to clear away.
        Act(
        [
            [new MoveEventCharacter { Character = guest, Position = new(1, 0), Duration = 0.2f }, new CloseBalloonMessage { Character = guest }],
            [new DeleteEventCharacter { Character = guest, FadeTime = 0.1f }],
            [new PopEventCharacter { Character = guest, CharacterId = UserManager.I.MyUser.Charas[1].DataSet.BaseCharacterId, UseCharacterEquipmentWithinDeck = true }],
            [new DeleteEventCharacter { Character = guest }],
            [new PopBaseCharacterID { Character = guest, CharacterID = new FsmInt { Value = Eraser } }],
            [new SetEventMonster { Character = clone }, new GetEnemyData(), new DeleteNpcsInParty { NpcIdList = [Shopkeeper] }],
            [new AppearCharaInDeck { Character = clone, DeckCharaNum = 2 }],
        ]);
        // Without this the comparison after the event would prove little: the main character must
        // really have changed before he can be given back.
        Assert.NotEqual(leader, UserManager.I.MyUser.MainChara);

        Events.EndEvent(true);
        GetFree();
        Assert.Equal((leader, people), (UserManager.I.MyUser.MainChara, Count()));
        Assert.DoesNotContain(Logged, IsFault);

        static int Count() => CharacterManager.I.GetAliveCharaList(TeamID.NPC).Count;
    }

    [Fact]
    public void A_weapon_that_was_taken_away_comes_back_into_the_hand()
    {
        Begin();
        var weapon = Held();
        // The refusal has to be laid ready before the action is played, since it is meant for the
        // request which that action causes.
        NextReplies.Refuse("/quest/latest-items", new ErrorInfo { Message = "むりです", ActionType = ErrorActionType.Close });
        // Played without Act, because the refusal is answered with "OK", and Act looks only for
        // "わかった！" and "とじる" and otherwise taps the middle.
        var refused = Play(new SetCharacterWeapon { Character = player, WeaponId = new FsmInt { Value = weapon!.EquipmentId } });
        Tap("OK");
        Until(() => refused.ActiveNode is { Name: "after" }, "the end of the refused action");
        // The Id tells that the very same piece is still in his hand, not merely one of the same
        // kind.
        Assert.Equal(weapon.Id, Held()?.Id);

        // Without a WeaponId the action empties the hand. With one it puts a piece of that kind
        // back, which is why the last check compares the EquipmentId.
        Act([[new SetCharacterWeapon { Character = player }]]);
        Assert.Null(Held());
        Act([[new SetCharacterWeapon { Character = player, WeaponId = new FsmInt { Value = weapon.EquipmentId } }]]);
        Assert.Equal(weapon.EquipmentId, Held()?.EquipmentId);

        static UserEquipment? Held() => UserManager.I.MyUser.MainChara.DataSet.UserCharacter!.Weapon;
    }

    /// <summary>One after the other, with a player who taps on.</summary>
    void Act(StateAction[][] steps)
    {
        foreach (var step in steps)
        {
            var story = Play(step);
            // The condition drives the story while it waits: it clicks the event on, closes a
            // dialog if a closing label is there and otherwise taps the middle. The message is
            // built before the wait begins and reads step[0], so a step must hold at least one
            // action.
            Until(() =>
            {
                Events.OnClickEvent();
                if (Texts().Find(static label => label.Text is "わかった！" or "とじる").Alive() is { } end)
                    Tap(end);
                else
                    TapMiddle();
                return story.ActiveNode is { Name: "after" };
            }, $"the end of {step[0].GetType().Name}");
        }
    }

    [Fact]
    public void An_event_that_is_cut_off_takes_back_what_its_script_would_have()
    {
        Begin();
        Frames(60);
        // The state is noted after the event has begun, since it is compared with the state after
        // that event's end.
        var before = State();
        // These share a single state and therefore start together. None of them is taken back by a
        // later action here, so what is restored below is restored by the end of the event.
        Play(
            new FadeChara { Character = player, Type = CommonEventAction.FadeType.ONT, Duration = 0.1f },
            new DrawUserCharacter { DrawType = CommonEventAction.DrawUserCharacterType.DisableAllUser },
            new SetCharacterWeaponVisibility { Character = player }, new CreateCharaClone { Chara = player, CloneChara = clone },
            new FadeBGM { Duration = Number(0.1f) }, new SetEnvironment { Hour = 20, IsTimeLock = true, Weather = Weather.Rain, IsWeatherLock = true },
            new MoveCamera3D { Duration = 4, Rotation = new FsmVector3 { Value = new(0, 20, 0) } },
            new EnabledScreenSleep { EnabledSleep = false }, new FadeEvent { Type = TransitionType.Out, Duration = 0.1f });
        Frames(60);
        // This proves that the script has really changed things before it is cut off. "1 copied"
        // is the clone and "clock 0" comes from the locked time. The line says only that the
        // weather is locked, so which weather it is needs a check of its own.
        Assert.Equal("hidden, bare hands, 1 copied, music 0, its own weather, clock 0, turned, awake", State());
        Assert.Equal(Weather.Rain, StageManager.I.CurrentWeather);

        // The event is ended from outside while the script's changes are in force. The 400 frames
        // leave time for what comes back gradually.
        Events.EndEvent(false);
        Frames(400);
        Assert.Equal(before, State());
        GetFree();
    }

    static FsmFloat Number(float value) => new() { Value = value };

    static FsmString Text(string value) => new() { Value = value };

    /// <summary>
    /// The finger stays down for three frames and seven more follow its release, so that a tap
    /// takes ten frames and is over before the caller looks again.
    /// </summary>
    static void TapMiddle()
    {
        Input.Press(0, new(Screen.Width / 2, Screen.Height / 2));
        Frames(3);
        Input.Release(0, new(Screen.Width / 2, Screen.Height / 2));
        Frames(7);
    }

    /// <summary>An event that goes on until it is ended.</summary>
    void Begin()
    {
        Register("ひなた");
        ArriveInField();
        // Set only after the arrival, and before a step is built or played, since both the steps
        // and State read it.
        player.Value = UserManager.I.MyUser.MainChara;
        Events.PlayEvent(Lesson, fastStart: true);
        // The script's behaviour appears some time after PlayEvent, so it has to be awaited before
        // it can be parked.
        Until(static () => Events.Get<VistrelBehaviour>(Scope.Children) != null, "the event");
        // The new state has neither actions nor transitions. The event's own script stops there,
        // while the event itself goes on and leaves the stage to the steps of the test.
        Events.Get<VistrelBehaviour>(Scope.Children)!.SetNode(new State { Name = "wait" });
    }

    /// <summary>
    /// The machine runs the given actions in "act" and goes over to "after" once CheckEndActions
    /// holds. As "after" has no way out, the machine rests there, and callers can tell by its name
    /// that the step is done.
    /// </summary>
    VistrelBehaviour Play(params StateAction[] actions)
    {
        var (act, after) = (new State { Name = "act", IsStartNode = true, Actions = [.. actions] }, new State { Name = "after" });
        act.Transitions.Add(new Transition { ToNode = after, Conditions = [new CheckEndActions()] });
        var step = new SceneObject("step", Events.Transform);
        // The step hangs below the event and is also entered among its objects, so that it is part
        // of the event that is playing.
        Events.AnimeObjects.Add(step);
        return FsmUtility.AddBehaviour(step, new StateMachine { Nodes = [act, after], Variables = [player, clone, guest, ball] });
    }

    /// <summary>
    /// Puts what a script can change into one line, so that before and after can be compared at
    /// once and a failure shows which part differs. It needs player.Value to be a Human with a
    /// weapon and a main camera, or it throws.
    /// </summary>
    string State()
    {
        List<Transform> all = [];
        // Copies are looked for in the whole world: an object counts if it lies on the overlay
        // layer and carries a Human itself.
        World.FindAll(all);
        var (human, stage, view) = ((Human)player.Value!, StageManager.I, CameraManager.I.MainCamera!);
        return $"{(human.IsVisible ? "seen" : "hidden")}, {(human.EquipController!.CurrentWeapon!.AttachmentObject!.Object.Active ? "armed" : "bare hands")}"
            + $", {all.Count(static one => one.Object.Layer == LayerID.Overlay && one.Object.Get<Human>() != null)} copied"
            + $", music {SoundManager.I.GetBGMVolume()}, {(stage.IsLockWeather ? "its own" : "any")} weather, clock {stage.TimeScale}"
            + $", {(view.Transform.LocalAngles.Y == 0 ? "straight" : "turned")}, {(Events.StaysAwake ? "awake" : "sleepy")}";
    }
}
