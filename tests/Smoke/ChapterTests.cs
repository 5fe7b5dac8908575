using System;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>A new player wants a guide, does all that he is asked for, and goes to the shop. The pictures lie in artifacts/chapter afterwards.</summary>
public sealed class ChapterTests : PlayerTest
{
    static readonly TimeSpan Reading = TimeSpan.FromSeconds(0.7);

    static readonly (int X, int Y) Anywhere = (288, 500), Machines = (52, 55), LastCapsule = (386, 350);

    static readonly string Pictures = Artifacts.PictureFolder("chapter");

    [Fact]
    public void A_newcomer_chooses_a_pupil_and_learns_what_there_is()
    {
        Directory.CreateDirectory(Pictures);
        using var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, "guide"));
        SmokeTests.Begin(game, "Hinata");
        var road = new Road(game);
        road.Tap("PanelIntroduction has closed", "この子で はじめる！");
        road.Tap("DialogControl has closed", Road.Yes);     // a guide is welcome
        HandOverWeapon(game);
        road.Tap("PanelSmartPhoneNewAbility has opened", Anywhere, (528, 950));
        game.TakePicture("abilities");
        road.Tap("PanelSmartPhoneNewAbility has closed", (85, 420));
        OpenCapsule(game, road);
        HearOut(game, "farewell");
        game.Opens("PanelBattle");
        game.TakePicture("free");

        game.Tap("売店");
        HearOut(game, "shop");
        game.Close();
    }

    /// <summary>Somebody comes before the player, and says a line.</summary>
    static void HearOut(PlayedGame game, string picture)
    {
        game.Opens("PanelEventCharacter");
        game.ComesToRest(16, 900);
        game.TakePicture(picture);
        game.TapUntilCloses(Anywhere.X, Anywhere.Y, "PanelEventCharacter");
    }

    /// <summary>Hears what to do, and pulls the first weapon onto the pupil.</summary>
    static void HandOverWeapon(PlayedGame game)
    {
        const string end = "PanelEditCharacter has closed";
        game.Repeat(() =>
        {
            game.TapAtOnce(Anywhere.X, Anywhere.Y);
            Thread.Sleep(Reading);
            game.DragAtOnce(177, 842, 110, -340, 0.5);
        }, () => game.Log.Any(static line => line.Contains(end)), end);
    }

    static void OpenCapsule(PlayedGame game, Road road)
    {
        road.Tap("PanelDeveloping has opened", Machines);
        road.Tap("PanelDevelopingOpen has opened", Anywhere, LastCapsule, (350, 922));
        game.TakePicture("capsule");
        road.Tap("PanelDeveloping has closed", (288, 960), (288, 605));       // the prize may raise a grade
    }
}
