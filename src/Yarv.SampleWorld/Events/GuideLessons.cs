using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>
/// What the guide lets a new player do himself: each lesson raises his status, skipped or not, and hands him back to the guide. The phone's comes
/// later.
/// </summary>
static class GuideLessons
{
    /// <summary>Played by the party's place itself.</summary>
    public const int Party = 10001004;

    public const int Abilities = 12000316;
    public const int Capsules = 10001006;

    /// <summary>The last word. By it, the servers know to whom places and the phone explain themselves.</summary>
    public const int Farewell = 10000005;

    /// <summary>Played by the phone itself when it first rings.</summary>
    const int Phone = 10001007;

    /// <summary>The machines' own help.</summary>
    const int Machines = 10001001;

    /// <summary>Seconds in which a screen opens. One that doesn't come isn't waited for.</summary>
    const float OpeningTime = 10;

    /// <summary>Seconds that a player may take. Whoever skips the lesson takes none.</summary>
    const float LongTime = 3600;

    public static void AddTo(WorldBuilder world)
    {
        new EventPlan(Machines)
            .Tell(Speaker.Dan, "カプセルを タップして、\nマシンを うごかせ！\nチケットか ジェムが いるぞ！")
            .Tell(Speaker.Dan, "戦うと、カプセルが あったまる！\n「MAX」に なったら、あけろ！")
            .Tell(Speaker.Dan, "マシンを うごかして、スターを\nためろ！ ほしカプセルが 出るぞ！").Write(world);
        AddCapsules(world);
        AddPhone(world);
        AddAbilities(world);
        new EventPlan(Farewell)
            .Tell(Speaker.Washi, "ここは ろうかでは ないので、\n走って よろしい。ゆびを 右へ\nすべらせて、けいじばんまで！")
            .GoOnWith(Guide.Id).Write(world);
    }

    static void AddAbilities(WorldBuilder world)
    {
        const string screen = "PanelSmartPhoneNewAbility";
        var plan = new EventPlan(Abilities);
        var ready = plan.Add(new FsmBool { Name = "AbilitySetupComplete" });
        plan.ShowHud().Tell(Speaker.Washi, "戦っていると、新しい わざを\nひらめきますぞ。")
            .Then(Press("AbilityButton", turn: -150))
            .WaitFor(Heard(ready), Time(OpeningTime))
            .When(Heard(ready), static steps => steps.Then(Press("GetAbilityButton")).Pause(5))
            .Then(new ClosePanel { PanelName = screen })
            .Reach(TutorialStatus.GetSkill).GoOnWith(Guide.Id).Write(world);
    }

    /// <summary>Full capsules may wait already, if the player has left in the middle.</summary>
    static void AddCapsules(WorldBuilder world)
    {
        const string screen = "PanelDeveloping";
        var plan = new EventPlan(Capsules);
        var ready = plan.Add(new FsmBool { Name = "ReadyFreeRental" });
        plan.ShowHud().Then(Press("MachineButton"))
            .WaitFor(Heard(ready), Time(OpeningTime))
            .When(Heard(ready), steps => steps
                .Tell(Speaker.Dan, "おれは だん。ここは、\nカプセルを あたためる 所だ！\nこの マシンは、おごりだぞ！")
                .Then(Press("TutorialNode")).FreeHands().WaitFor(Heard(plan, "ConfirmOK"), Time(LongTime))
                .Then(new EnabledEventMask()).Pause(2.5f)        // the capsules could be opened by now
                .Tell(Speaker.Dan, "戦うと、カプセルが あったまる！\n今日は、おれが あっためたぞ。\n……ふーっ、あっつい！"))
            .When(Opened(screen), steps => steps
                .Tell(Speaker.Dan, "ほら、ぜんぶ ほかほかだ！\nもう あけられるぞ！")
                .Then(Press("CompleteNode")).FreeHands().WaitFor(Heard(plan, "CompleteCheckResult"), Time(LongTime))
                .Tell(Speaker.Dan, "な？ あける時が 楽しいだろ！\nお金の「オンブー」も 出るぞ！"))
            .Then(new ClosePanel { PanelName = screen })
            .Reach(TutorialStatus.OpenCapsule).GoOnWith(Guide.Id).Write(world);
    }

    /// <summary>The phone rings on until the player has opened it.</summary>
    static void AddPhone(WorldBuilder world) => new EventPlan(Phone)
        .ShowHud().Tell(Speaker.Washi, "おんぶフォンが なっていますぞ。\nさあ、出て みましょう！\n「プレゼント」は、そのあとで。")
        .Then(new EnabledSkipButton()).Then(Press("PhoneButton"))       // the one would lie over the other
        .Write(world);

    /// <summary>With all that the player's status has brought, and ready to be touched.</summary>
    static EventPlan ShowHud(this EventPlan plan) => plan.Then(new EnabledBattleUI { EnabledUI = true }, new LockInputBattleUi());

    /// <summary>All is dark but that button.</summary>
    /// <param name="turn">Of the finger, in degrees, where the screen leaves no room for it below the button.</param>
    static MaskForceUIButton Press(string button, float turn = 0) =>
        new() { ObjectButtonAddress = button, IsForceButtonAction = true, RotationOffset = new(0, 0, turn) };

    /// <summary>The player uses the screen himself, and may still skip the rest.</summary>
    static EventPlan FreeHands(this EventPlan plan) => plan.Then(new EnabledEventMask { IsSetMask = false }, new EnabledSkipButton { EnabledSkip = true });

    static EventPlan Pause(this EventPlan plan, float seconds) => plan.Then(new WaitAction { Time = new FsmFloat { Value = seconds } });

    static WaitForOpenPanel Opened(string panel) => new() { PanelName = new FsmString { Value = panel }, CheckOpen = new FsmBool { Value = true } };

    static ExitTime Time(float seconds) => new() { Time = new FsmFloat { Value = seconds } };

    /// <summary>A screen has told that.</summary>
    static CompareBool Heard(EventPlan plan, string what) => Heard(plan.Add(new FsmBool { Name = what }));

    static CompareBool Heard(FsmBool variable) => new() { Variable = variable, Expected = new FsmBool { Value = true } };
}
