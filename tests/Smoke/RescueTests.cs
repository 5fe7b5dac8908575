using System;
using System.Diagnostics;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;

namespace Yarv.Tests;

/// <summary>Too many monsters for one. The pictures lie in artifacts/rescue afterwards.</summary>
public sealed class RescueTests
{
    /// <summary>Among the erasers of the hill.</summary>
    static readonly (int Field, float X, float Y) Hill = (102, 106, 9);

    static readonly TimeSpan Blow = TimeSpan.FromSeconds(1);

    /// <summary>How long a friend has to stay, with time for what hinders him.</summary>
    static readonly TimeSpan Rescue = TimeSpan.FromSeconds(16);

    /// <summary>She strikes back by herself.</summary>
    const int FewHitPoints = 10;

    /// <summary>The whole party falls, one after the other.</summary>
    const int Party = 3;

    [Fact]
    public async Task A_player_falls_a_friend_helps_her_up_and_they_fell_monsters_together()
    {
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("rescue"), startPlace: Hill);
        using (var first = world.Start("Bodo"))
        {
            SmokeTests.Begin(first, "Bodo");
            SmokeTests.ArriveInField(first);
            first.Close();
        }

        world.StartHp = FewHitPoints;
        using var anna = world.Start("Anna");
        SmokeTests.Begin(anna, "Anna");
        Fall(anna);
        using var bodo = world.Start("Bodo");       // as soon as he can: nobody waits for help for ever
        anna.Opens("PanelResurrection");
        anna.Opens("HelpDialog");
        anna.Tap(288, 670);
        anna.Closes("HelpDialog");
        anna.ComesToRest(110, 950);
        anna.TakePicture("fallen");

        SmokeTests.ArriveInField(bodo);
        bodo.Repeat(static () => Thread.Sleep(100), () => Array.Exists(bodo.Log, static line => line.Contains("Anna has come")), "Anna");    // maybe long ago
        StandBeside(bodo, anna);
        anna.Await("Anna has got up");
        bodo.Await("Anna has got up");
        anna.TakePicture("on her feet");
        Fight(anna, bodo);
        anna.Close();
        bodo.Close();
    }

    /// <summary>Monsters leave her alone while she is taught something, so she hears it out.</summary>
    static void Fall(PlayedGame game)
    {
        var road = new Road(game);
        game.Repeat(() =>
        {
            road.Listen();
            Thread.Sleep(100);
        }, () => game.Log.Count(static line => line.Contains("Anna has fallen")) >= Party, "the fall of the party");
    }

    /// <summary>Looks for the fallen one here, to the left and to the right, since monsters may have pushed her away.</summary>
    static void StandBeside(PlayedGame helper, PlayedGame fallen)
    {
        (int Way, double Seconds)[] steps = [(0, 0), (-142, 0.4), (142, 1), (142, 0.4), (-142, 1.4)];
        var next = 0;
        var road = new Road(helper);
        fallen.Repeat(() =>
        {
            var (way, seconds) = steps[next++ % steps.Length];
            if (way != 0)
                helper.DragAtOnce(288, 700, way, 0, seconds);
            for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < Rescue && !IsUp();)
            {
                road.Listen();
                Thread.Sleep(100);
            }
        }, IsUp, "a rescue");

        bool IsUp() => Array.Exists(fallen.Log, line => line.Contains("has got up"));
    }

    /// <summary>Both strike until a monster has vanished for both.</summary>
    static void Fight(params PlayedGame[] players)
    {
        var before = players.Select(Felled).ToArray();
        players[0].Repeat(() =>
        {
            foreach (var player in players)
                player.Strike();
            Thread.Sleep(Blow);
        }, () => !players.Where((player, i) => Felled(player) == before[i]).Any(), "the end of a monster");
    }

    static int Felled(PlayedGame game) => game.Log.Count(line => line.Contains("has vanished"));
}
