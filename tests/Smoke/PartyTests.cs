using System.Linq;
using System.Threading;
using System.Threading.Tasks;

namespace Yarv.Tests;

/// <summary>Two programs that meet in a dungeon's lobby by its number, and set out together.</summary>
public sealed class PartyTests
{
    const string Number = "The party's number is ";

    /// <summary>In which a key comes up again.</summary>
    const int KeyTime = 500;

    [Fact]
    public async Task Two_players_go_from_the_menu_into_a_dungeon()
    {
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("party"));
        using var anna = world.Start("Anna");
        SmokeTests.Begin(anna, "Anna");
        SmokeTests.ArriveInField(anna);
        OpenPoster(anna);
        anna.TapUntilOpens(288, 819, "PanelMatchingMain");
        LeaveAndReturn(anna);
        anna.TakePicture("alone");
        var number = anna.Log.Last(static line => line.Contains(Number)).Split(Number)[1].Trim();

        using (var bodo = world.Start("Bodo"))
        {
            SmokeTests.Begin(bodo, "Bodo");
            SmokeTests.ArriveInField(bodo);
            OpenPoster(bodo);
            bodo.TapUntilOpens(148, 924, "PanelSelectNumberDialog");
            foreach (var digit in number)
                Press(bodo, digit - '0');
            bodo.TakePicture("number");
            bodo.Tap(288, 762);
            bodo.Opens("PanelMatchingMain");
            bodo.Await("Anna has come");
            anna.Await("Bodo has come");
            anna.TakePicture("together");
        }

        anna.Await("Bodo has left");
        using var again = world.Start("Bodo");
        again.Opens("PanelMatchingMain");
        again.Await("Anna has come");
        again.TakePicture("again");

        foreach (var game in new[] { anna, again })
            game.Tap(334, 972);
        foreach (var game in new[] { anna, again })
        {
            game.Closes("PanelMatchingMain");
            game.TakePicture("sets out");
            game.Close();
        }
    }

    /// <summary>Who leaves the lobby finds the list again from which he came.</summary>
    static void LeaveAndReturn(PlayedGame game)
    {
        game.TapUntilOpens(520, 52, "DialogControl");
        game.ComesToRest(288, 500);
        game.TakePicture("leave");
        game.Tap(429, 594);
        game.Opens("PanelDungeonList");
        game.Closes("PanelTransition");
        game.TakePicture("list again");
        game.TapUntilOpens(200, 456, "PanelDungeonDetail");
        game.TapUntilOpens(288, 819, "PanelMatchingMain");
    }

    static void OpenPoster(PlayedGame game)
    {
        game.TapUntilOpens(250, 945, "PanelDungeonList");
        game.Closes("PanelTransition");
        game.TakePicture("list");
        game.TapUntilOpens(200, 456, "PanelDungeonDetail");
        game.TakePicture("poster");
    }

    static void Press(PlayedGame game, int digit)
    {
        var place = digit == 0 ? 10 : digit - 1;
        game.Tap(164 + place % 3 * 124, 382 + place / 3 * 90);
        Thread.Sleep(KeyTime);
    }
}
