/*
 * Drives a school screen through opening, failing, closing and leaving, and checks that the cover,
 * the input lock and the menu are given back. The constructor provides the cover, the global menu
 * and the template that TestScreen is loaded from. TestScreen hands its completion callback to the
 * static Ready instead of calling it, so a screen stays in preparation until the test invokes
 * Ready. Open goes this whole way and returns the screen once it is open and the fade has had time
 * to end.
 */
namespace Yarv.Tests;

public sealed class SchoolScreenTests : DialogTest
{
    readonly PanelGlobalMenu menu;
    readonly TestField field = new();

    public SchoolScreenTests()
    {
        SoundManager.CreateObject();
        UserManager.CreateObject();
        AddDialogs();
        var cover = Template<PanelTransition>("Cover", panel => panel.MyRawImage = Part<RawImage>(panel));
        ScreenTransitionManager.I.SetPanelTransition("Default", UI.CreatePanelToSystem<PanelTransition>(cover)!);
        UI.SetupGlobalMenu(Template<PanelGlobalMenu>("Menu", panel =>
            (panel.BottomRoot, panel.BottomBackGroundRoot) = (Part<Image>(panel).RectTransform, Part<Image>(panel).RectTransform)));
        menu = UI.PanelGlobalMenu!;
        Store("Shop/TestScreen", Template<TestScreen>("TestScreen"));
        // Ready is static and may still hold the callback of an earlier test's screen.
        TestScreen.Ready = null;
    }

    static bool IsCovered => ScreenTransitionManager.I.IsOpendDefaultPanel;

    public override void Dispose()
    {
        IBattleScene.Running = null;
        base.Dispose();
    }

    [Fact]
    public void A_screen_prepares_itself_behind_a_fade_and_gives_back_all_it_took()
    {
        var screen = Open();
        Assert.Equal((true, false, true), (screen.IsOpened, IsCovered, menu.IsOpened));
        // The lock lasts as long as the screen is open, not only during the fade; closing the
        // screen releases it.
        Assert.True(InputManager.I.IsLocked);

        TestScreen.Open();
        Frames(20);
        // A second request while the screen is open changes nothing: the same instance is still
        // there.
        Assert.Same(screen, UI.FindPanel<TestScreen>());

        PanelSceneBase.ClosePanel();
        Frames(20);
        Assert.Equal((false, false), (TestScreen.IsAnyOpen, InputManager.I.IsLocked));
        // The variable still holds its reference, and it equals null only because a destroyed
        // panel compares so. Opening again afterwards shows that closing left nothing behind that
        // blocks the next screen.
        Assert.True(screen == null && Open() != null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(true, true)]
    [InlineData(false)]
    public void A_screen_that_fails_leaves_nothing_covered_or_locked(bool atSetup, bool hasToGo = false)
    {
        // Under the screen's path there is now a template with another panel, so the failure comes
        // from loading and Ready is not reached.
        if (!atSetup)
            Store("Shop/TestScreen", Template<PanelTextMessage>("Other"));
        TestScreen.Open();
        if (atSetup)
        {
            // The screen is now in the middle of its preparation. It is either asked to close or
            // destroyed from outside, and its completion callback is not called in either case.
            Until(() => TestScreen.Ready is not null);
            if (hasToGo)
                PanelSceneBase.ClosePanel();
            else
                UI.DestroyPanel(UI.FindPanel<TestScreen>()!);
        }

        Until(() => !TestScreen.IsAnyOpen);
        Frames(30);
        Assert.True(UI.FindPanel<TestScreen>() == null);
        Assert.Equal((false, false), (IsCovered, InputManager.I.IsLocked));
    }

    [Fact]
    public void The_back_key_asks_once_before_it_leads_to_the_field()
    {
        (IBattleScene.Running, field.Panel) = (field, UI.CreatePanelToMain<PanelTextMessage>(Template<PanelTextMessage>("Hud")));
        field.Panel!.Open();
        var screen = Open();
        Assert.False(field.Panel.IsOpened);

        screen.OnPressBackKey();
        // The second press meets the open question and must not add another, so Shown holds just
        // one.
        screen.OnPressBackKey();
        Assert.Equal(["フィールドに戻りますか？"], Shown);
        Top.ClickYES();
        Until(() => field.Panel.IsOpened && !IsCovered && !ScreenTransitionManager.I.IsFading);

        // The field was there all the time, so its panel opens again and no change of scene is
        // asked for.
        Assert.Empty(field.Asked);
        Assert.Equal((false, false, false), (menu.IsOpened, TestScreen.IsAnyOpen, InputManager.I.IsLocked));
    }

    [Fact]
    public void The_menu_leads_from_a_screen_over_the_field_to_the_school()
    {
        IBattleScene.Running = field;
        Open();
        menu.OnClickGacha();
        // This click comes while the first is being carried out and is dropped; only the first
        // reaches the field.
        menu.OnClickShop();
        Until(() => field.Asked.Count > 0);
        Frames(5);
        Assert.Equal(["Gacha at once"], field.Asked);
        // The cover stays closed, since the scene is about to change behind it.
        Assert.True(IsCovered);
    }

    TestScreen Open()
    {
        // An earlier call leaves Ready set; without this the wait below would end at once and call
        // the old screen's callback.
        TestScreen.Ready = null;
        TestScreen.Open();
        Until(() => TestScreen.Ready is not null);
        Assert.True(IsCovered);
        TestScreen.Ready!();
        Until(() => UI.FindPanel<TestScreen>() is { IsOpened: true });
        Frames(30);
        return UI.FindPanel<TestScreen>()!;
    }
}
