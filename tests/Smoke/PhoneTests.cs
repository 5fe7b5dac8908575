using System.IO;

namespace Yarv.Tests;

/// <summary>Through all apps of the phone. The pictures lie in artifacts/phone afterwards.</summary>
public sealed class PhoneTests : PlayerTest
{
    static readonly string Pictures = Artifacts.PictureFolder("phone");

    /// <summary>In the order of the home screen, four in a row.</summary>
    static readonly string[] Apps =
    [
        "TalkApp", "Friend", "CharacterInfo", "Profile", "Taxi", "Taxi", "AdventureNotebook", "Inventory", "NewAbility", "HonoraryTitle", "Gallery",
        "Present", "News", "Help", "Achievement", "Option",
    ];

    /// <summary>A new ability waits there for a tap, and nothing else counts until it has had it or is skipped.</summary>
    static readonly (int X, int Y) SkipsNewAbility = (495, 970);

    [Fact]
    public void A_player_looks_into_each_app_and_plays_on()
    {
        Directory.CreateDirectory(Pictures);
        using var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, "app"), "--begin", "101,52,6");
        SmokeTests.Begin(game, "Hinata");
        SmokeTests.ArriveInField(game);
        game.TapUntilOpens(510, 60, "PanelSmartPhoneHome");
        for (var i = 0; i < Apps.Length; i++)
        {
            var panel = "PanelSmartPhone" + Apps[i];
            game.TapUntilOpens(129 + 106 * (i % 4), 271 + 144 * (i / 4), panel);
            game.Closes("PanelSmartPhoneSplashImage");
            game.ComesToRest(288, 60);
            game.TakePicture($"{i + 1} {Apps[i]}");
            if (Apps[i] == "NewAbility")
                game.Tap(SkipsNewAbility.X, SkipsNewAbility.Y);

            game.Press("Escape");
            game.Closes(panel);
        }

        game.ComesToRest(288, 878);
        game.Press("Escape");
        game.Opens("PanelBattle");
        game.Close();
    }
}
