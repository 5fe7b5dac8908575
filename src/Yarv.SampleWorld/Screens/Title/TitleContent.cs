/*
 * Registers the root, the scenes, the title's stage, the built-in messages and the early screens
 * with the world, under the names by which they are stored. The hit box comes first because the
 * root needs it. The error page is added to the finished root before that is registered.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a start of the game goes through: the scenes, and the screens before the school.</summary>
static class TitleContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        var hitBox = Scenes.HitBox();
        world.BuildIn("Battle/CharacterHit", hitBox);
        var root = Scenes.Root(hitBox);
        ErrorScreen.AddTo(root, kit);
        world.BuildIn("Scene/Root", root);
        world.BuildIn("Scene/Boot", Scenes.Boot());
        world.BuildIn("Scene/School", Scenes.School());
        world.BuildIn("Scene/Battle", Scenes.Battle());
        world.BuildIn("Title/op_bg", TitleStage.Build(kit));
        // One line for each text: the key as a number, an empty column, then the text, as in
        // "7,,text" for a key of value 7.
        world.BuildIn("Data/Message - Builtin", new TextAsset
        {
            Text = string.Join('\n', CommonTexts.All.Select(text => $"{(int)text.Key},,{text.Value}")),
        });

        world.AddScreen("Title/PanelTitle", TitleScreens.Title(kit));
        world.AddScreen(AccountScreens.Takeover(kit));
        world.AddScreen(AccountScreens.Number(kit));
        world.AddScreen("Title/PanelNameEntry", TitleScreens.NameEntry(kit));
        world.AddScreen(TitleScreens.FirstDownloadDialog(kit));
        world.AddScreen("Title/PanelFirstDownloading", TitleScreens.FirstDownloading(kit));
        IntroductionScreen.AddTo(world);
    }
}
