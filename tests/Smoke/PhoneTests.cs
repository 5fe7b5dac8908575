/*
 * Opens the phone once and goes through its apps in a loop: tap the tile, let the splash image
 * close, take a picture, and go back with Escape. Each turn must end on the home screen, where the
 * next tile is looked up. At the end the phone is closed and PanelBattle has to open again.
 */
using System.IO;
using System.Linq;

namespace Yarv.Tests;

/// <summary>Through all apps of the phone. The pictures lie in artifacts/phone afterwards.</summary>
public sealed class PhoneTests : PlayerTest
{
    static readonly string Pictures = Artifacts.PictureFolder("phone");

    /// <summary>In the order of the home screen.</summary>
    static readonly (string Tile, string Name)[] Apps =
    [
        ("chat", "TalkApp"), ("friends", "Friend"), ("face", "CharacterInfo"), ("card", "Profile"), ("taxi", "Taxi"), ("pin", "Taxi"),
        ("notebook", "AdventureNotebook"), ("bag", "Inventory"), ("bulb", "NewAbility"), ("title", "HonoraryTitle"), ("frame", "Gallery"), ("gift", "Present"),
        ("megaphone", "News"), ("help_book", "Help"), ("trophy", "Achievement"), ("cogwheel", "Option"),
    ];

    [Fact]
    public void A_player_looks_into_each_app_and_plays_on()
    {
        Directory.CreateDirectory(Pictures);
        using var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, "app"), "--begin", "101,52,6");
        SmokeTests.Begin(game, "Hinata");
        SmokeTests.ArriveInField(game);
        game.TapUntilOpens("PhoneButton", "PanelSmartPhoneHome");
        foreach (var (i, (tile, name)) in Apps.Index())
        {
            // "TalkApp" gives "PanelSmartPhoneTalkApp". Two tiles, taxi and pin, lead to the same
            // panel; the number keeps their pictures apart, as "5 Taxi" and "6 Taxi".
            var panel = "PanelSmartPhone" + name;
            game.TapUntilOpens(tile, panel);
            game.Closes("PanelSmartPhoneSplashImage");
            game.ComesToRest(288, 60);
            game.TakePicture($"{i + 1} {name}");
            if (name == "NewAbility")
                game.Tap("スキップ");       // a new ability waits for a tap, and nothing else counts until then

            game.Press("Escape");
            game.Closes(panel);
        }

        // The home screen must rest before the last Escape, which closes the phone itself.
        game.ComesToRest(288, 878);
        game.Press("Escape");
        game.Opens("PanelBattle");
        game.Close();
    }
}
