using Engine;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>
/// Lets a new player choose his character, and leads him, if he wants that, to his first capsule. Then everything is open, and he runs: places
/// and the phone explain themselves later. The guide comes whenever he is in the schoolyard, and his status tells what is next: whoever leaves
/// in the middle goes on there.
/// </summary>
static class Guide
{
    public const int Id = 20000010;

    public static void AddTo(WorldBuilder world)
    {
        var plan = new EventPlan(Id).Then(new SettingEndEvent { NotSetPlayedFlag = true });
        plan.When(Below(TutorialStatus.CharaSelected), ChooseCharacter)
            .When(Below(TutorialStatus.ArriveIsland), Ask)
            .When(Below(TutorialStatus.UnlockDeck), ShowParty)
            .When(Below(TutorialStatus.IslandNextDay), static steps => steps.Reach(TutorialStatus.IslandNextDay))
            .When(Below(TutorialStatus.GetSkill), static steps => steps.GoOnWith(GuideLessons.Abilities))
            .When(Below(TutorialStatus.UnlockCapsuleMachine), static steps => steps.Reach(TutorialStatus.UnlockCapsuleMachine))
            .When(Below(TutorialStatus.OpenCapsule), static steps => steps.GoOnWith(GuideLessons.Capsules))
            .WaitFor(HasSeen(GuideLessons.Farewell, true), HasSeen(GuideLessons.Farewell, false))
            .When(HasSeen(GuideLessons.Farewell, false), static steps => steps.GoOnWith(GuideLessons.Farewell))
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

    static void ChooseCharacter(EventPlan plan) => plan
        .Then(new OpenCharacterSelect())
        .Then(Uncover(Color.Black))
        .Then(new StartCharacterSelectQuestion())
        .Then(new WaitFinishedCharacterSelect())
        .Then(Uncover(Color.White))
        .Reach(TutorialStatus.CharaSelected);

    static void Ask(EventPlan plan)
    {
        var answer = plan.Add(new FsmBool { Name = "Answer" });
        plan.Then(Uncover(Color.Black))
            .Then(new OpenConfirmDialog { Description = "学校の あんないは いりますか？", Result = answer.Name })
            .When(new CompareBool { Variable = answer, Expected = new FsmBool() }, static steps => steps
                .Tell(Speaker.Washi, "ゆびを 右へ すべらせている\n間は、走って よろしい。\n三人で、交代ですぞ！")
                .Reach(TutorialStatus.UnlockGradeUpEquipment).Then(new SettingEndEvent(), new EnabledBattleUI { EnabledUI = true }).End())
            .Reach(TutorialStatus.ArriveIsland);
    }

    /// <summary>
    /// The lesson waits at the party's place. Who has seen it isn't sent to it again. The HUD stays away, as the player doesn't see the field any
    /// more.
    /// </summary>
    static void ShowParty(EventPlan plan) => plan
        .WaitFor(HasSeen(GuideLessons.Party, true), HasSeen(GuideLessons.Party, false))
        .When(HasSeen(GuideLessons.Party, false), static steps => steps
            .Then(
                new SettingEndEvent
                {
                    NotSetPlayedFlag = true, IsNonBattleUI = true, IsNonTargetNavi = true, IsNonQuestTarget = true, IsNonCharacterInformation = true,
                },
                new MoveToSchoolScene { SceneType = SchoolSceneState.PartyEdit })
            .End())
        .Reach(TutorialStatus.UnlockDeck);

    static CheckVistrelHistoryFlag HasSeen(int eventId, bool isSeen) => new() { EventId = eventId, CheckPlayVistrel = isSeen };

    /// <summary>Events that begin with a field play behind what covers the screen, until they take it away.</summary>
    public static FadeEvent Uncover(Color colour) => new() { Type = TransitionType.In, FadeColor = colour, Duration = 0.3f };

    static CheckTutorialStatus Below(TutorialStatus status) => new() { Expected = status, LessThan = new FsmBool { Value = true } };
}
