using System;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>A new player lets himself be shown round, and does all that he is asked for. The pictures lie in artifacts/chapter afterwards.</summary>
public sealed class ChapterTests : PlayerTest
{
    static readonly TimeSpan Reading = TimeSpan.FromSeconds(0.7);

    static readonly (int X, int Y) Yes = (403, 587), No = (166, 587), Anywhere = (288, 500), Machines = (52, 55), LastCapsule = (386, 280);

    static readonly string Pictures = Artifacts.PictureFolder("chapter");

    [Fact]
    public void A_newcomer_chooses_a_pupil_and_learns_what_there_is()
    {
        Directory.CreateDirectory(Pictures);
        using var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, "guide"));
        SmokeTests.Begin(game, "Hinata");
        var road = new Road(game);
        road.Tap("PanelIntroduction has opened", Yes);
        road.Tap("PanelIntroduction has closed", (288, 700), (424, 955));
        HandOverWeapon(game);
        road.Tap("PanelSmartPhoneNewAbility has opened", Anywhere, (528, 950));
        game.TakePicture("abilities");
        road.Tap("PanelSmartPhoneNewAbility has closed", (85, 420));
        OpenCapsule(game, road);
        road.Tap("DialogControl has opened", Anywhere);
        road.Tap("DialogControl has closed", No);
        TakePresent(game, road);
        for (var place = 0; place < 2; place++)
        {
            road.Tap("DialogControl has opened", Anywhere);
            game.TakePicture($"place {place}");
            road.Tap("DialogControl has closed", No);
        }

        game.Repeat(() =>
        {
            road.Listen();
            Thread.Sleep(Reading);
        }, () => game.Log.Last(IsAboutHud).Contains("PanelBattle has opened"), "the end of the guide");
        game.TakePicture("free");
        game.Close();
    }

    static bool IsAboutHud(string line) => line.Contains("PanelBattle") || line.Contains("PanelEventMask");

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
        road.Tap("PanelDeveloping has closed", Anywhere, LastCapsule, (408, 922));
        road.Tap("PanelDeveloping has opened", Machines);
        road.Tap("PanelDevelopingOpen has opened", LastCapsule);
        game.TakePicture("capsule");
        road.Tap("PanelDeveloping has closed", (288, 960), (288, 605));       // the prize may raise a grade
    }

    static void TakePresent(PlayedGame game, Road road)
    {
        road.Tap("PanelSmartPhone has opened", Anywhere, (515, 80));
        road.Tap("PanelSmartPhonePresent has opened", (448, 560));
        road.Tap("DialogControl has opened", (455, 225));
        game.TakePicture("present");
        road.Tap("DialogControl has closed", (288, 583));
    }
}
