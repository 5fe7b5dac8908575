using Engine;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>
/// Shows a new player round, from the question whether he wants that to the place where everything is open. It comes whenever he is in
/// the schoolyard, and his status tells what is next: whoever leaves in the middle goes on there.
/// </summary>
static class Guide
{
    public const int Id = 20000010;

    public static void AddTo(WorldBuilder world)
    {
        var plan = new EventPlan(Id).Then(new SettingEndEvent { NotSetPlayedFlag = true });
        plan.When(Below(TutorialStatus.CharaUnselected), Ask)
            .When(Below(TutorialStatus.CharaSelected), ChooseCharacter)
            .When(Below(TutorialStatus.ArriveIsland), static steps => steps.Reach(TutorialStatus.ArriveIsland))
            .When(Below(TutorialStatus.UnlockDeck), ShowParty)
            .When(Below(TutorialStatus.IslandNextDay), static steps => steps.Reach(TutorialStatus.IslandNextDay))
            .When(Below(TutorialStatus.GetSkill), static steps => steps.GoOnWith(GuideLessons.Abilities))
            .When(Below(TutorialStatus.UnlockCapsuleMachine), static steps => steps.Reach(TutorialStatus.UnlockCapsuleMachine))
            .When(Below(TutorialStatus.OpenCapsule), static steps => steps.GoOnWith(GuideLessons.Capsules))
            .Open(TutorialStatus.Clear, NewPlaces.EventOf(SchoolSceneState.PartyEdit))
            .Open(TutorialStatus.Clear, NewPlaces.EventOf(SchoolSceneState.Gacha))
            .Open(TutorialStatus.UnlockSmartPhone, GuideLessons.Phone)
            .Open(TutorialStatus.UnlockMultiDungeon, NewPlaces.EventOf(SchoolSceneState.CoopDungeon))
            .Open(TutorialStatus.UnlockShopClerk, NewPlaces.EventOf(SchoolSceneState.Shop))
            .Open(TutorialStatus.UnlockBaron, NewPlaces.EventOf(SchoolSceneState.Craft))
            .Reach(TutorialStatus.UnlockGradeUpEquipment)
            .Then(new SettingEndEvent(), new EnabledBattleUI { EnabledUI = true })
            .Write(world);
    }

    /// <summary>The player has come so far. If the servers don't take that, he gets the field back, and the guide comes another time.</summary>
    public static EventPlan Reach(this EventPlan plan, TutorialStatus status) =>
        plan.Then(new UpdateTutorialState { TutoStatus = status }).EndWhen(new CheckEndActions(), Below(status));

    /// <summary>Another event follows at once.</summary>
    public static EventPlan GoOnWith(this EventPlan plan, int eventId) =>
        plan.Then(new PlayEvent { EventID = eventId, EndCurrentEvent = new FsmBool { Value = true } });

    /// <summary>Brings the player to one of the school's places. The HUD stays away, as he doesn't see the field any more.</summary>
    public static EventPlan LeadTo(this EventPlan plan, SchoolSceneState place, bool comesAgain = true) => plan.Then(
        new SettingEndEvent
        {
            NotSetPlayedFlag = comesAgain, IsNonBattleUI = true, IsNonTargetNavi = true, IsNonQuestTarget = true, IsNonCharacterInformation = true,
        },
        new MoveToSchoolScene { SceneType = place });

    /// <summary>
    /// Opens what an event tells about, which brings the guide back. Who has left in the middle of it sees it again. Shops come before the craft
    /// room: there the player gets what he can use here.
    /// </summary>
    static EventPlan Open(this EventPlan plan, TutorialStatus status, int eventId) => plan
        .WaitFor(HasSeen(eventId, true), HasSeen(eventId, false))
        .When(HasSeen(eventId, false), steps => steps.Reach(status).GoOnWith(eventId));

    static void Ask(EventPlan plan)
    {
        var answer = plan.Add(new FsmBool { Name = "Answer" });
        plan.Then(Uncover(Color.Black))
            .Then(new OpenConfirmDialog { Description = "あんないは いりますか？", Result = answer.Name })
            .When(new CompareBool { Variable = answer, Expected = new FsmBool() }, static steps => steps
                .Tell(Speaker.Hinata, "わたし、ひなた！\nきみの ゆびで 走るよ。\nそうたと つむぎとは、交代でね！")
                .Reach(TutorialStatus.UnlockGradeUpEquipment).Then(new SettingEndEvent(), new EnabledBattleUI { EnabledUI = true }).End())
            .Reach(TutorialStatus.CharaUnselected);
    }

    static void ChooseCharacter(EventPlan plan) => plan
        .Then(new OpenCharacterSelect())
        .Then(Uncover(Color.Black))
        .Then(new StartCharacterSelectQuestion())
        .Then(new WaitFinishedCharacterSelect())
        .Then(Uncover(Color.White))
        .Reach(TutorialStatus.CharaSelected);

    /// <summary>The lesson waits there. Who has seen it isn't sent to it again.</summary>
    static void ShowParty(EventPlan plan) => plan
        .WaitFor(HasSeen(GuideLessons.Party, true), HasSeen(GuideLessons.Party, false))
        .When(HasSeen(GuideLessons.Party, false), static steps => steps.LeadTo(SchoolSceneState.PartyEdit).End())
        .Reach(TutorialStatus.UnlockDeck);

    static CheckVistrelHistoryFlag HasSeen(int eventId, bool isSeen) => new() { EventId = eventId, CheckPlayVistrel = isSeen };

    static FadeEvent Uncover(Color colour) => new() { Type = TransitionType.In, FadeColor = colour, Duration = 0.3f };

    static CheckTutorialStatus Below(TutorialStatus status) => new() { Expected = status, LessThan = new FsmBool { Value = true } };
}
