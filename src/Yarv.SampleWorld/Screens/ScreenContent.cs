/*
 * Registers the templates of the common screens with the world, together with the emoji data, the
 * list of surroundings and the list of voices. All templates are built with the world's one kit.
 * The boot panel is built in under a fixed path and the dialog is shipped under its template
 * address, while the others go through AddScreen, the number dialog without a name of its own.
 */
namespace Yarv.SampleWorld;

/// <summary>The screens that all others need, and those of the school.</summary>
static class ScreenContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.BuildIn("UI/PanelBoot", LoadingScreen.Boot(kit));
        world.Ship(AssetPath.UI.TemplateOf("PanelDialog"), DialogScreen.Dialog(kit).Object);
        world.AddScreen("PanelLoading", LoadingScreen.Loading(kit));
        world.AddScreen("PanelTransition", CoverScreens.Transition(kit));
        world.AddScreen("PanelTapReaction", CoverScreens.TapReaction(kit));
        world.AddScreen("PanelFade", CoverScreens.Fade(kit));
        world.AddScreen("PanelGlobalMenu", MenuScreen.GlobalMenu(kit));
        world.AddScreen("PanelWebPage", PageScreens.WebPage(kit));
        world.AddScreen("CommonTextDialogBox", InputScreens.TextDialog(kit));
        world.AddScreen(InputScreens.NumberDialog(kit));
        world.AddScreen("PanelTextMessage", CoverScreens.TextMessage(kit));

        const string emojis = "EmojiData";
        world.Add(AssetPath.Message.EmojiDataOf(emojis), EmojiBook.Data);
        world.Add(AssetPath.EnvironmentLoadSoundList.Address, Surroundings.List);
        world.Add(AssetPath.Sound.VoiceDataList, Voices.List);
    }
}
