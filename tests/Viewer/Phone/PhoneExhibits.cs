/*
 * Shows the phone itself, with badges on some apps. The panels and the wallpaper are registered as
 * content while the UI starts; then come the managers, a field with a figure behind, and the
 * phone, whose Setup runs last as a coroutine.
 */
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The player's phone and its apps.</summary>
static class PhoneExhibits
{
    /// <summary>In the player's hand, with something new in some apps.</summary>
    public static void Phone(Stage stage)
    {
        var kit = stage.Kit;
        var ui = CommonExhibits.StartUI(stage, content =>
        {
            // Each panel is filed under its own name, so renaming a panel changes the key by which
            // it is found.
            foreach (var panel in (PanelBase[])
                [PhoneScreens.Home(kit), PhoneScreens.Splash(kit), TaxiScreen.Build(kit), PhoneScreens.Page<PanelSmartPhoneHelp>(kit, "ヘルプ", "help_book")])
                content.Add($"OmbrPhone/{panel.Name}", panel);
            content.Add(AssetPath.OmbrPhone.BG.Of(1), "phone/wallpaper_1");
        });
        SoundManager.CreateObject();
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        new SampleField(stage).AddFigure("title/sota", 290, 780);
        var phone = ui.CreatePanelToMain<PanelSmartPhone>(PhoneScreens.Phone(kit).Object)!;
        // Once fully closed, the phone opens again a second later, so the stage can be used over
        // and over.
        phone.OnCompleteClose += () => ui.After(1, () => phone.Open());
        phone.SetiveBadgeDic(
        [
            new() { AppType = PhoneAppType.News, BadgeParam = 1 }, new() { AppType = PhoneAppType.Present, BadgeParam = 3 },
            new() { AppType = PhoneAppType.HonoraryTitle, BadgeParam = 120 },
        ]);
        ui.Run(phone.Setup());
    }
}
