using System.Linq;
using System.Threading;
using System.Threading.Tasks;

namespace Yarv.Tests;

/// <summary>Two programs that meet in a dungeon's lobby by its number, set out together and win.</summary>
public sealed class PartyTests
{
    const string Number = "The party's number is ";

    /// <summary>In which a key comes up again.</summary>
    const int KeyTime = 500;

    /// <summary>Of the tower in the highland.</summary>
    static readonly (int Field, float X, float Y) TowerDoor = (201, 110, 5);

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
        var number = NumberOf(anna);

        using (var bodo = world.Start("Bodo"))
        {
            SmokeTests.Begin(bodo, "Bodo");
            SmokeTests.ArriveInField(bodo);
            OpenPoster(bodo);
            bodo.TapUntilOpens(148, 924, "PanelSelectNumberDialog");
            Enter(bodo, number);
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

    [Fact]
    public async Task Two_players_climb_the_tower_beat_its_king_and_read_what_they_get()
    {
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("tower"), startPlace: TowerDoor, enemyHp: 1);
        using var anna = world.Start("Anna");
        OpenFloor(anna, "Anna");
        anna.TapUntilOpens(288, 767, "PanelMatchingMain");
        using var bodo = world.Start("Bodo");
        OpenFloor(bodo, "Bodo");
        bodo.TapUntilOpens(163, 858, "PanelSelectNumberDialog");
        Enter(bodo, NumberOf(anna));

        PlayedGame[] party = [anna, bodo];
        foreach (var game in party)
            game.Tap(334, 972);
        foreach (var game in party)
            game.Closes("PanelMatchingMain");
        Fight(party);
        foreach (var game in party)
        {
            game.Opens("PanelDungeonResult");
            game.TakePicture("result");
            game.TapUntilCloses(288, 970, "PanelDungeonResult");
            game.Await("The player plays");
            game.Close();
        }
    }

    /// <summary>Who comes for the first time is told something before.</summary>
    static void OpenFloor(PlayedGame game, string name)
    {
        SmokeTests.Begin(game, name);
        SmokeTests.ArriveInField(game);
        game.TapUntilOpens(288, 592, "PanelTalk");
        game.TapUntilCloses(288, 300, "PanelTalk");
        game.Opens("PanelTowerDungeonList");
        game.Closes("PanelTransition");
        game.TakePicture("floors");
        game.TapUntilOpens(200, 800, "PanelTowerDungeonDetail");
    }

    /// <summary>All run to the king, and strike wherever he has gone.</summary>
    static void Fight(PlayedGame[] party)
    {
        const int combo = 5;
        var steps = 0;
        party[0].Repeat(() =>
        {
            foreach (var game in party)
            {
                game.DragAtOnce(288, 700, steps % 3 == 2 ? -142 : 142, 0, 1);
                for (var i = 0; i < combo; i++)
                {
                    game.TapAtOnce(60, 850);
                    Thread.Sleep(KeyTime / 2);
                }
            }

            steps++;
        }, () => party[0].Log.Any(static line => line.Contains("ハリボテ大王 has vanished")), "the end of the king");
    }

    static string NumberOf(PlayedGame game) => game.Log.Last(static line => line.Contains(Number)).Split(Number)[1].Trim();

    static void Enter(PlayedGame game, string number)
    {
        foreach (var digit in number)
            Press(game, digit - '0');
        game.TakePicture("number");
        game.Tap(288, 762);
        game.Opens("PanelMatchingMain");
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
