using System;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>A new player fights his way over the hill beside the schoolyard. The pictures lie in artifacts/fights afterwards.</summary>
public sealed class FightTests : PlayerTest
{
    const int Enough = 5;

    static readonly TimeSpan Combo = TimeSpan.FromSeconds(2);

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
            game.RunUntil("The player comes to", 142);      // over the seam to the hill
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

    /// <summary>Strikes whoever is near, and runs on to the next. Who falls gets up and fights on.</summary>
    static void Fight(PlayedGame game)
    {
        for (var next = 1; next <= Enough; next++)
            game.Repeat(() =>
            {
                game.Strike();
                Thread.Sleep(Combo);
                game.DragAtOnce(288, 700, 142, 0, 2);
            }, () => Felled(game) >= next, $"the end of monster {next}");
    }

    static int Felled(PlayedGame game) => game.Log.Count(line => line.Contains("has vanished"));

    static string Money(PlayedGame game) => game.Log.Last(line => line.Contains("The player has"));
}
