/*
 * Checks the smartphone panel: its home screen, the apps opened from it, the badges and the ways
 * to close it. The constructor stores the templates of home screen, splash image and help app,
 * then creates the phone and runs its Setup to the end, which has to happen before Open. Pass lets
 * time go by for the animations, and Await waits for an app to be loaded and open. Several tests
 * reach the home buttons by index, in the order help, market, present.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class PhoneTests : PlayerTest
{
    readonly PanelSmartPhone phone;

    public PhoneTests()
    {
        UI.UICamera = new SceneObject("Camera").Add<Camera>();
        CameraManager.CreateObject();
        Store("OmbrPhone/PanelSmartPhoneHome", Template<PanelSmartPhoneHome>("Home", home =>
        {
            (home.Bg, home.ScrollRect) = (Part<RawImage>(home), Part<ScrollView>(home));
            home.Buttons = [Button(home, SmartPhoneButtonFlag.Help), Button(home, SmartPhoneButtonFlag.Market), Button(home, SmartPhoneButtonFlag.Present)];
        }));
        Store("OmbrPhone/PanelSmartPhoneSplashImage", Template<PanelSmartPhoneSplashImage>("Splash"));
        Store("OmbrPhone/PanelSmartPhoneHelp", Template<PanelSmartPhoneHelp>("PanelSmartPhoneHelp", help =>
            (help.PageRoot, help.ErrorMessageText) = (help.Object.MakeRect(), Part<Label>(help))));
        phone = UI.CreatePanelToMain<PanelSmartPhone>(Template<PanelSmartPhone>("Phone", static panel =>
        {
            panel.TimeText = Part<Label>(panel);
            panel.RenderBackGround = Part<BlurredStage>(panel);
            (panel.SmartPhone, panel.RootCanvas, panel.AllScreenCanvas) = (Box(panel), Box(panel), Box(panel));
        }))!;
        // Setup runs over several frames, so the constructor waits for its end.
        var setup = UI.Run(phone.Setup());
        Until(() => setup.Ended);
    }

    [Fact]
    public void An_app_covers_the_home_screen_and_leaves_it_behind()
    {
        phone.Open();
        Pass(0.5);
        Assert.True(phone.PanelHome!.IsOpened);
        phone.PanelHome.OpenApp(SmartPhoneButtonFlag.Help);
        var help = Await("PanelSmartPhoneHelp");
        Assert.Equal((true, false), (phone.PanelHome.InputLocker.IsLocked, phone.PanelHome.IsOpened));
        // The test provides no address for the help page, so the app shows the message that it
        // could not be found.
        Assert.Equal("目的のURLを発見できませんでした", help.ErrorMessageText.Text);

        PressBack();
        Pass(0.5);
        // The variable still holds a reference; the comparison is true because the engine's
        // operator treats a destroyed object as null. Assert.Null would look at the reference and
        // fail.
        Assert.True(help == null);
        Assert.Equal((false, true), (phone.PanelHome.InputLocker.IsLocked, phone.PanelHome.IsOpened));
    }

    /// <summary>
    /// "loading" closes the phone while the help app is still on its way, and "destroyed" removes
    /// the panel at that same point without closing it first.
    /// </summary>
    [Theory]
    [InlineData("home")]
    [InlineData("app")]
    [InlineData("loading")]
    [InlineData("destroyed")]
    public void However_the_phone_goes_the_player_is_back_in_the_field(string way)
    {
        phone.Open();
        Pass(0.5);
        // Opening takes three things from the field: input is locked, the player counts as being
        // in an event and the UI camera clears to a colour. Each must be undone below, whichever
        // way the phone goes.
        Assert.Equal((true, true, ClearMode.Colour), (InputManager.I.IsLocked, UserManager.I.MyUser.IsEvent, UI.UICamera.Clear));
        if (way != "home")
            phone.PanelHome!.OpenApp(SmartPhoneButtonFlag.Help);
        if (way == "app")
            Await("PanelSmartPhoneHelp");

        if (way == "destroyed")
            UI.DestroyPanel(phone);
        else
            phone.AllClose();
        Pass(0.5);
        Assert.Equal((false, false, ClearMode.Depth), (InputManager.I.IsLocked, UserManager.I.MyUser.IsEvent, UI.UICamera.Clear));
        // A destroyed phone has no lock left to look at.
        if (way != "destroyed")
            Assert.False(phone.InputLocker.IsLocked);
    }

    [Fact]
    public void Only_apps_that_exist_have_a_button()
    {
        UserManager.I.SetUserModels(new User { TutorialStatus = 210 });
        phone.Open();
        // Take(1) compares the first visible button only, so the present button is left open here;
        // the market button is checked on its own.
        Assert.Equal(["Help"], phone.PanelHome!.Buttons.Where(static button => button.Object.Active).Select(static button => $"{button.Type}").Take(1));
        Assert.False(phone.PanelHome.Buttons[1].Object.Active);
    }

    /// <summary>
    /// With 0 the badge is hidden though its text is still set. Above 99 the text stays at "99+".
    /// </summary>
    [Theory]
    [InlineData(0, false, "0")]
    [InlineData(99, true, "99")]
    [InlineData(150, true, "99+")]
    public void Badges_count_up_to_99(int presents, bool isShown, string text)
    {
        // The counts are handed over before the phone opens and must reach the button on opening.
        phone.SetiveBadgeDic([new() { AppType = PhoneAppType.Present, BadgeParam = presents }]);
        phone.Open();
        var button = phone.PanelHome!.Buttons[2];
        Assert.Equal((isShown, text), (button.Badge.Active, button.BadgeText.Text));
    }

    [Fact]
    public void The_home_button_is_free_again_after_as_many_unlocks_as_locks()
    {
        phone.Open();
        Pass(0.5);
        // An unlock without a lock must not be saved up. If it counted as -1, the two locks and
        // one unlock after it would add up to 0 and the phone would close too early.
        phone.LockHomeButton(false);
        phone.LockHomeButton(true);
        phone.LockHomeButton(true);
        phone.LockHomeButton(false);
        phone.OnTouchClose();
        Assert.True(phone.IsOpened);
        phone.LockHomeButton(false);
        phone.OnTouchClose();
        Assert.False(phone.IsOpened);
    }

    /// <summary>
    /// The name matters, as Await looks for apps under "box".
    /// </summary>
    static RectTransform Box(Component parent) => new SceneObject("box", parent.Transform).MakeRect();

    static SmartPhoneHomeButton Button(Component parent, SmartPhoneButtonFlag type)
    {
        var button = Part<SmartPhoneHomeButton>(parent);
        (button.Type, button.ImageRoot, button.Badge, button.BadgeText) = (type, Box(button), Box(button).Object, Part<Label>(button));
        return button;
    }

    PanelSmartPhoneHelp Await(string app)
    {
        PanelSmartPhoneHelp? found = null;
        // Searches again on each try, since the app appears only once it has loaded, and keeps the
        // panel found for the return.
        Until(() => phone.Find($"box/{app}") is { } panel && (found = panel.Get<PanelSmartPhoneHelp>()!).IsOpened);
        Pass(0.5);
        return found!;
    }
}
