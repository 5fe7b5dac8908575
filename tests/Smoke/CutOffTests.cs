using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>
/// The program is killed at random moments, whatever the player does, and started again: he is where he was, with what he had, and his hands are
/// free. For long runs YARV_CUTS tells how often, and another YARV_SEED throws the dice anew. The pictures lie in artifacts/cuts afterwards.
/// </summary>
public sealed class CutOffTests : PlayerTest
{
    /// <summary>That open before a cut.</summary>
    const int MostScreens = 20;

    /// <summary>Units that a player runs in what may be lost.</summary>
    const float Run = 70;

    /// <summary>The lessons' tour has half as many events. Whoever hears more of them goes round in a circle.</summary>
    const int MostEvents = 40;

    const int PhoneButton = 515;

    /// <summary>So old may be what the servers have kept, and so long may the last call have been on its way.</summary>
    static readonly TimeSpan Loss = TimeSpan.FromSeconds(8);

    static readonly TimeSpan Touch = TimeSpan.FromSeconds(0.4), LongestLife = TimeSpan.FromSeconds(20);

    static readonly (int X, int Y) Skip = (540, 48), No = (166, 587);

    /// <summary>Ways out, the last ones by choosing somebody, and by leaving new abilities for later.</summary>
    static readonly (int X, int Y)[] Exits = [Skip, No, (288, 700), (424, 955), (500, 970)];

    /// <summary>What the lessons ask for, all over their screens.</summary>
    static readonly (int X, int Y)[] Lessons =
    [
        (288, 500), (403, 587), (288, 700), (424, 955), (528, 950), (85, 420), (52, 55), (386, 280), (350, 922), (PhoneButton, 80), (448, 560), (455, 225),
        (288, 583), Skip, No,
    ];

    /// <summary>Blows, the screens that the HUD opens, and some of the phone's apps.</summary>
    static readonly (int X, int Y)[] Free =
        [(60, 850), (60, 850), (60, 850), (52, 55), (PhoneButton, 60), (390, 945), (460, 945), (129, 271), (235, 271), (341, 415), (235, 559)];

    static readonly string Pictures = Artifacts.PictureFolder("cuts");

    readonly int seed = Setting("YARV_SEED") ?? 1;
    readonly int cuts = Setting("YARV_CUTS") ?? 2;

    [Theory]
    [InlineData("lessons")]
    [InlineData("fights", "--begin", "102,106,9")]
    public void A_player_whose_game_is_killed_goes_on_where_he_was(string what, params string[] options)
    {
        Directory.CreateDirectory(Pictures);
        TestContext.Current.TestOutputHelper!.WriteLine($"YARV_SEED={seed} YARV_CUTS={cuts}");
        var dice = new Random(seed);
        var kept = new Belongings();
        for (var cut = 0; ; cut++)
        {
            using var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, $"{what} {cut}"), options);
            if (cut == 0)
                SmokeTests.Begin(game, "Hinata");
            game.Await("The player plays");
            kept.Compare(game.Log);
            if (cut == cuts)
            {
                FreeHands(game);
                game.TakePicture("at last");
                game.Close();
                return;
            }

            kept = Play(game, dice, what == "lessons" ? Lessons : Free);
            game.TakePicture("cut off");
        }
    }

    /// <summary>Does this and that until some screens have opened, and remembers what the log has told before the last seconds.</summary>
    static Belongings Play(PlayedGame game, Random dice, (int X, int Y)[] touches)
    {
        var start = Stopwatch.GetTimestamp();
        var last = Opened() + dice.Next(1, MostScreens);
        List<(TimeSpan Time, string[] Log)> told = [(default, game.Log)];
        while (Opened() < last && Stopwatch.GetElapsedTime(start) < LongestLife)
        {
            told.Add((Stopwatch.GetElapsedTime(start), game.Log));
            switch (dice.Next(6))
            {
                case 0:
                    game.DragAtOnce(288, 700, dice.Next(2) == 0 ? 142 : -142, dice.Next(2) * -142, dice.NextDouble());
                    break;
                case 1 when touches == Lessons:
                    game.DragAtOnce(177, 842, 110, -340, 0.5);      // hands a weapon over
                    break;
                case 1:
                    game.Press("Escape");
                    break;
                default:
                    var (x, y) = touches[dice.Next(touches.Length)];
                    game.TapAtOnce(x, y);
                    break;
            }

            Thread.Sleep(Touch);
        }

        Thread.Sleep(dice.Next(1000));
        var end = Stopwatch.GetElapsedTime(start);
        var before = told.LastOrDefault(entry => end - entry.Time > Loss, told[0]).Log;
        var mayHaveSpent = game.Log.Any(static line => line.Contains("PanelShop has opened") || line.Contains("PanelCraftRoom has opened"));
        return new Belongings(mayHaveSpent ? [.. before.Where(static line => line.Contains("The player stands at"))] : before);

        int Opened() => game.Log.Count(static line => line.Contains("has opened"));
    }

    /// <summary>Leaves or skips whatever is open, until he runs.</summary>
    static void FreeHands(PlayedGame game)
    {
        var road = new Road(game);
        var before = road.Place;
        var next = 0;
        for (var events = 0; !IsFree(); events++)
        {
            Assert.True(events < MostEvents, "One event leads to the next for ever.");
            var heard = Heard();
            game.Repeat(Leave, () => IsFree() || Heard() > heard, "a step or the next event");
        }

        bool IsFree() => Math.Abs(road.Place - before) > 2;

        int Heard() => game.Log.Count(static line => line.Contains("PanelEventMask has opened"));

        void Leave()
        {
            var (x, y) = Exits[next++ % Exits.Length];
            if (road.IsListening || game.Last("PanelSmartPhoneNewAbility has").Contains("opened"))
                game.TapAtOnce(x, y);
            else if (!game.Last("PanelBattle has").Contains("opened"))
                game.Press("Escape");
            else
                game.DragAtOnce(288, 700, next % 4 < 2 ? -142 : 142, 0, 0.7);
            Thread.Sleep(Touch);
        }
    }

    static int? Setting(string name) => int.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : null;

    /// <summary>What the log tells of a player.</summary>
    sealed class Belongings(params string[] log)
    {
        readonly string place = Last(log, "The player stands at", "The player plays at");
        readonly Dictionary<string, int> things = Things(log);

        /// <summary>Things may have come since, and none are gone.</summary>
        public void Compare(string[] next)
        {
            var now = Things(next);
            foreach (var (name, count) in things)
                Assert.True(now.GetValueOrDefault(name) >= count, $"{count} of {name} were there, and now {now.GetValueOrDefault(name)}.");
            if (Position(place) is { } before && Position(Last(next, "The player plays at")) is { } after)
                Assert.InRange(after, before - Run, before + Run);
        }

        static Dictionary<string, int> Things(string[] log)
        {
            Dictionary<string, int> things = [];
            foreach (var line in (string[])[Last(log, "The bag holds "), Last(log, "The player has ")])
                if (line.Split(' ') is [.., var count, var name, ""])
                    things[name] = int.Parse(count);
            return things;
        }

        static float? Position(string line) => line.Split(',') is [_, var x, _] ? float.Parse(x) : null;

        static string Last(string[] log, params string[] texts) => log.LastOrDefault(line => texts.Any(line.Contains)) ?? "";
    }
}
