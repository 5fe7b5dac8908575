using System.IO;
using System.Linq;

namespace Yarv.Tests;

/// <summary>A new player fights his way over the hill beside the schoolyard. The pictures lie in artifacts/fights afterwards.</summary>
public sealed class FightTests : PlayerTest
{
    const int Enough = 5;
    const float Hilltop = 138;

    static readonly string Pictures = Artifacts.PictureFolder("fights");

    [Fact]
    public void A_player_fells_monsters_in_a_row_and_keeps_their_coins()
    {
        Directory.CreateDirectory(Pictures);
        string money;
        using (var game = Start("first", "--begin", "101,74,6"))        // beyond the board, where a lesson waits
        {
            SmokeTests.Begin(game, "Hinata");
            SmokeTests.ArriveInField(game);
            var before = Money(game);
            new Road(game).GoTo(Hilltop, "The player comes to");        // over the seam to the hill
            game.TakePicture("hill");
            Fight(game);
            game.TakePicture("after the fights");
            game.Close();
            money = Money(game);
            Assert.DoesNotContain(game.Log, line => line.Contains("PanelResurrection"));
            Assert.NotEqual(before, money);
        }

        using (var game = Start("second"))
        {
            SmokeTests.ArriveInField(game);
            game.TakePicture("field");
            Assert.Equal(money, Money(game));
            game.Close();
        }
    }

    PlayedGame Start(string name, params string[] options) => new(Screen, Data, Path.Combine(Pictures, name), options);

    /// <summary>Lessons on the way are listened to.</summary>
    static void Fight(PlayedGame game)
    {
        var road = new Road(game);
        for (var felled = 0; felled < Enough; felled++)
            road.FightTo(Hilltop, "has vanished");
    }

    static string Money(PlayedGame game) => game.Log.Last(line => line.Contains("The player has"));
}
