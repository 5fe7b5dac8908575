using System;
using System.IO;

namespace Yarv.Tests;

/// <summary>The real program, played with mouse and keys. What it looked like lies in artifacts/smoke afterwards.</summary>
public sealed class SmokeTests : IDisposable
{
    /// <summary>Buttons in the menu at the bottom.</summary>
    const int Places = 8;
    const int Shop = 2;

    static readonly string Pictures =
        Path.Combine(AppContext.BaseDirectory[..AppContext.BaseDirectory.LastIndexOf("artifacts", StringComparison.Ordinal)], "artifacts/smoke");

    readonly string data = Directory.CreateTempSubdirectory("player").FullName;
    readonly VirtualScreen screen = new();

    public void Dispose()
    {
        screen.Dispose();
        Directory.Delete(data, true);
    }

    [Fact]
    public void A_new_player_reaches_the_school_looks_around_and_comes_back()
    {
        if (Directory.Exists(Pictures))
            Directory.Delete(Pictures, true);
        Directory.CreateDirectory(Pictures);

        using (var game = Start("first"))
        {
            Register(game);
            LookAround(game);
            game.Close();
        }

        using (var game = Start("second"))
        {
            ArriveInSchool(game);
            game.TakePicture("school");
            Assert.DoesNotContain(game.Log, line => line.Contains("PanelTitle"));
            game.Close();
        }
    }

    PlayedGame Start(string name) => new(screen, data, Path.Combine(Pictures, name));

    static void Register(PlayedGame game)
    {
        game.Opens("PanelTitle");
        game.Closes("PanelTransition");
        LookAt(game, 140, "PanelWebPage", "news");
        LookAt(game, 400, "DialogControl", "question");
        game.ComesToRest(288, 500);
        game.TakePicture("title");

        game.Tap(16, 900);      // ends the logo's entrance, if that isn't over
        game.Tap(16, 900);
        game.Opens("PanelNameEntry");
        game.Write(78, 352, "Hinata");
        game.Tap(430, 685);
        game.Opens("DialogControl");
        game.Tap(288, 628);
        game.Closes("DialogControl");
        game.Tap(200, 590);
        game.TakePicture("name");
        game.Tap(430, 685);
    }

    /// <summary>Opens what a button of the title leads to, and leaves it by the back key.</summary>
    static void LookAt(PlayedGame game, int button, string panel, string picture)
    {
        game.Tap(button, 950);
        game.Opens(panel);
        game.ComesToRest(288, 500);
        game.TakePicture(picture);
        game.Press("Escape");
        game.Closes(panel);
    }

    static void ArriveInSchool(PlayedGame game)
    {
        game.Opens("PanelShop");
        game.Opens("PanelGlobalMenu");
        game.Closes("PanelTransition");
    }

    /// <summary>Tries all ways out of the shop. Behind them there is nothing yet, and each says so.</summary>
    static void LookAround(PlayedGame game)
    {
        ArriveInSchool(game);
        game.TakePicture("school");
        for (var place = 0; place < Places; place++)
        {
            game.Tap(40 + 71 * place, 950);
            if (place == Shop)
                continue;
            game.Opens("DialogControl");
            game.ComesToRest(288, 500);
            game.TakePicture($"closed {place}");
            game.Press("Escape");
            game.Closes("DialogControl");
        }
    }
}
