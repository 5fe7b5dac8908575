using System;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>The real program, played with mouse and keys. What it looked like lies in artifacts/smoke afterwards.</summary>
public sealed class SmokeTests : PlayerTest
{
    /// <summary>Of the whole program in the field, servers, world and software OpenGL included.</summary>
    const int MostMegabytes = 500;

    /// <summary>Whoever stands still tells the room once a second where.</summary>
    static readonly TimeSpan Report = TimeSpan.FromSeconds(1.5);

    static readonly string Pictures = Artifacts.PictureFolder("smoke");

    [Fact]
    public void A_new_player_runs_about_the_schoolyard_visits_the_shop_and_comes_back()
    {
        if (Directory.Exists(Pictures))
            Directory.Delete(Pictures, true);
        Directory.CreateDirectory(Pictures);

        using (var game = Start("first"))
        {
            Register(game);
            DeclineGuide(game);
            game.TakePicture("field");
            RunAbout(game);
            game.Tap("売店");
            LookAround(game);
            game.Tap("校庭");
            ArriveInField(game);
            game.TakePicture("back");
            Thread.Sleep(Report);
            game.Close();
        }

        using (var game = Start("second"))
        {
            ArriveInField(game);
            game.TakePicture("field");
            Assert.DoesNotContain(game.Log, line => line.Contains("PanelTitle"));
            Assert.InRange(game.Megabytes, 0, MostMegabytes);
            game.Close();
        }
    }

    PlayedGame Start(string name) => new(Screen, Data, Path.Combine(Pictures, name));

    static void Register(PlayedGame game)
    {
        game.Opens("PanelTitle");
        game.Closes("PanelTransition");
        LookAt(game, "お知らせ", "PanelWebPage", "news");
        LookAt(game, "キャッシュ削除", "DialogControl", "question");
        game.ComesToRest(288, 500);
        game.TakePicture("title");
        EnterName(game, "Hinata");
    }

    /// <summary>From the start of the program into the game.</summary>
    internal static void Begin(PlayedGame game, string name)
    {
        const string title = "PanelTitle has opened";
        game.Repeat(() =>
        {
            if (game.Tells("DialogControl has opened"))     // a very busy machine may ask whether to try again
                game.TapAtOnce("はい");
        }, () => game.Tells(title), title);
        game.Opens("PanelTitle");
        game.Closes("PanelTransition");
        EnterName(game, name);
    }

    /// <summary>From the title into the game.</summary>
    static void EnterName(PlayedGame game, string name)
    {
        game.Tap(16, 900);      // ends the logo's entrance, if that isn't over
        game.Tap(16, 900);
        game.Opens("PanelNameEntry");
        game.Write(78, 352, name);
        game.Tap("決定");
        game.Opens("DialogControl");
        game.Tap("OK");
        game.Closes("DialogControl");
        game.Tap("利用規約に同意する");
        game.TakePicture("name");
        game.Tap("決定");
        LookAtPictures(game);
    }

    /// <summary>They stay until the field is ready, and then until the player taps.</summary>
    static void LookAtPictures(PlayedGame game)
    {
        game.Opens("PanelFirstDownloadDialog");
        game.Tap("OK");
        game.Opens("PanelFirstDownloading");
        game.TakePicture("first pictures");
        game.Repeat(() =>
        {
            game.TapAtOnce(16, 500);
            Thread.Sleep(500);
        }, () => game.Log.Any(static line => line.Contains("PanelFirstDownloading has closed")), "the end of the pictures");
    }

    /// <summary>Opens what a button of the title leads to, and leaves it by the back key.</summary>
    static void LookAt(PlayedGame game, string button, string panel, string picture)
    {
        game.Tap(button);
        game.Opens(panel);
        game.ComesToRest(288, 500);
        game.TakePicture(picture);
        game.Press("Escape");
        game.Closes(panel);
    }

    internal static void ArriveInField(PlayedGame game)
    {
        game.Await("The player plays");
        game.Opens("PanelBattle");
        game.ComesToRest(116, 945);
    }

    /// <summary>Arrives in the field, too, as ひなた, and wants to play at once.</summary>
    internal static void DeclineGuide(PlayedGame game)
    {
        game.Await("The player plays");
        game.Opens("PanelIntroduction");
        game.Tap("まっすぐに、立てなおす！");
        game.Tap("この子で はじめる！");
        game.Opens("DialogControl");
        game.TakePicture("question");
        game.Tap("いいえ");
        game.Opens("PanelEventCharacter");
        game.TapUntilCloses(288, 800, "PanelEventCharacter");
        game.Opens("PanelBattle");
        game.ComesToRest(116, 945);
    }

    static void RunAbout(PlayedGame game)
    {
        game.Drag(288, 600, 0, -120, 0);
        game.TakePicture("jump");
        game.Drag(288, 600, 160, 0, 2);
        game.TakePicture("right");
        game.Drag(288, 600, -160, 0, 5);
        game.TakePicture("border");
    }

    static void LookAround(PlayedGame game)
    {
        game.Opens("PanelShop");
        game.Opens("PanelGlobalMenu");
        game.Closes("PanelTransition");
        game.TakePicture("shop");
    }
}
