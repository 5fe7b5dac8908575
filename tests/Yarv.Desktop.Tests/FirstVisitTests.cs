/*
 * Checks that explanations come on the first visit or call and then leave the player alone. Begin
 * brings a new player past the end of the guide. From there one test goes from place to place with
 * Visit, first with greetings and later without, and the other rings the phone twice. TapAway
 * closes a text by tapping on it, and GetFree fails if something is still held.
 */
namespace Yarv.Tests;

/// <summary>What explains itself to whom the guide has led, when he first comes to it. He had got farther than the guide leads today.</summary>
public sealed class FirstVisitTests : GameTest
{
    /// <summary>
    /// Set in the constructor because GameTest hands it to the servers when it starts them, before
    /// the test runs.
    /// </summary>
    public FirstVisitTests() => StartStatus = 130;

    [Fact]
    public void Each_place_tells_once_what_it_is_for()
    {
        Begin();
        BattleSceneManager.I.OnClickMove(SchoolSceneState.Shop);
        Read("売店へ ようこそ");
        // Going back during the greeting asks whether to skip it. A skipped greeting counts as
        // told: the second visit to the shop below expects none.
        UIManager.I.OnBackKey();
        Read("スキップしますか？");
        Tap("はい");
        Until(static () => !EventManager.I.IsPlayingVistrelEvent, "the end of the skip");
        Visit<PanelGacha>(SchoolSceneState.Gacha, "ふくびきへ ようこそ");
        Visit<PanelCraftRoom>(SchoolSceneState.Craft, "何でも 作れますぞ");
        Visit<PanelDungeonList>(SchoolSceneState.CoopDungeon, "おりはさんの とびら");
        Visit<PanelShop>(SchoolSceneState.Shop);
        Visit<PanelGacha>(SchoolSceneState.Gacha);
        Go(SchoolSceneState.Schoolyard);
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void The_first_call_shows_how_to_answer_it()
    {
        Begin();
        BattleSceneManager.I.Panel.PlayCallingSmartphoneApp(SmartPhoneButtonFlag.Quest);
        TapAway("おんぶフォンが なって");
        Until(static () =>
        {
            // The condition itself moves the event on: each check clicks once, then looks for the
            // app's text.
            EventManager.I.OnClickEvent();
            return Sees("まだ だれからも");
        }, "the app that rings");
        Assert.False(EventManager.I.IsPlayingVistrelEvent);

        UIManager.I.FindPanel<PanelSmartPhone>()!.AllClose();
        GetFree();
        // The same call again, and after 100 frames no event may be playing.
        BattleSceneManager.I.Panel.PlayCallingSmartphoneApp(SmartPhoneButtonFlag.Quest);
        Frames(100);
        Assert.False(EventManager.I.IsPlayingVistrelEvent);
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>The guide only says good-bye.</summary>
    static void Begin()
    {
        Register("ひなた");
        TapAway("ろうかでは ない");
        Until(static () => EventManager.IsOnHisOwn, "the end of the guide");
        GetFree();
    }

    static void Go(SchoolSceneState place)
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        // The click is made directly on the menu, so the wait has to make sure that it is open,
        // unlocked and not behind a transition.
        Until(() => menu is { IsOpened: true, InputLocker.IsLocked: false } && !ScreenTransitionManager.I.IsOpendDefaultPanel, "the menu");
        menu.OnClickState(place);
    }

    /// <param name="greeting">Null where there is none any more.</param>
    static void Visit<T>(SchoolSceneState place, string? greeting = null) where T : PanelBase
    {
        Go(place);
        if (greeting is not null)
            TapAway(greeting);
        Until(static () => UIManager.I.FindPanel<T>() is { IsOpened: true } && !ScreenTransitionManager.I.IsOpendDefaultPanel, typeof(T).Name);
        // Without these frames the check could pass before a late event has begun.
        Frames(60);
        Assert.False(EventManager.I.IsPlayingVistrelEvent);
    }

    /// <summary>The first tap may only end the writing.</summary>
    static void TapAway(string line)
    {
        Read(line);
        Until(() =>
        {
            // Looked up anew in each round, as the label may vanish between two taps. Tapping goes
            // on until the line is gone.
            if (Texts().Find(label => label.Text.Contains(line)) is { } label)
                Tap(label);
            return !Sees(line);
        }, $"the end of {line}");
    }
}
