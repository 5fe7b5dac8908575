using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>The first quest, from the lesson that leads to it to what it brings. The pictures lie in artifacts/quests afterwards.</summary>
public sealed class QuestTests : PlayerTest
{
    const int Right = 142;
    const int Left = -Right;

    static readonly TimeSpan Blow = TimeSpan.FromSeconds(0.3);
    static readonly TimeSpan Stretch = TimeSpan.FromSeconds(2);

    static readonly string Pictures = Artifacts.PictureFolder("quests");

    [Fact]
    public void A_new_player_is_led_to_the_board_does_his_first_quest_and_keeps_what_it_has_brought()
    {
        Directory.CreateDirectory(Pictures);
        (string, string) won;
        using (var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, "first"), "--begin", "101,44,6"))
        {
            SmokeTests.Begin(game, "Hinata");
            SmokeTests.ArriveInField(game);
            TakeQuest(game);
            ReadNotebook(game);
            FellMonsters(game);
            game.TakePicture("all felled");
            Walk(game, "the board", 1, () => game.Last("LightingQuestSignageObject").EndsWith("lights up "), () => Left);
            Report(game);
            won = Belongings(game);
            game.Close();
        }

        using (var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, "second")))
        {
            SmokeTests.ArriveInField(game);
            Assert.Equal(won, Belongings(game));
            game.Close();
        }
    }

    /// <summary>Runs into the lesson, and does what it says.</summary>
    static void TakeQuest(PlayedGame game)
    {
        game.RunUntil("PanelEventMask has opened", Right);
        game.Tap(288, 500);
        game.Await("LightingQuestSignageObject lights up");
        game.TakePicture("lesson");
        game.TapUntilOpens(225, 525, "PanelQuestBoard");      // through the lesson's mask
        game.TakePicture("board");
        game.Tap("にげた画びょう");
        game.Opens("QuestInformationDialog");
        game.TakePicture("quest");
        game.Tap("受ける！");
        game.Closes("QuestInformationDialog");
        game.Await("Quest 1001 is Questing");
        game.TapUntilCloses("close", "PanelQuestBoard");
    }

    /// <summary>The quest's button tells of it, and there is more in the notebook.</summary>
    static void ReadNotebook(PlayedGame game)
    {
        game.Tap("quest");
        game.ComesToRest(490, 345);
        game.TapUntilOpens(490, 345, "PanelSmartPhoneAdventureNotebook");
        game.ComesToRest(288, 500);
        game.TakePicture("notebook");
        game.Press("Escape");
        game.Closes("PanelSmartPhoneAdventureNotebook");
    }

    /// <summary>Two on the way out. They come back after a while, so the third is met on the way home, or by crossing the whole hill again.</summary>
    static void FellMonsters(PlayedGame game)
    {
        Walk(game, "the hill", 1, () => IsAt(game, "東の丘"), () => Right);
        var way = Right;
        for (var left = 2; left >= 0; left--)
        {
            if (left == 0)
                way = Left;
            Walk(game, $"{left} ガビョコ to go", 3, () => ToGo(game) <= left,
                () => way = IsAt(game, "すいさい池") ? Left : IsAt(game, "校庭") ? Right : way);
        }
    }

    /// <summary>One blow may fell two.</summary>
    static int ToGo(PlayedGame game) =>
        Enumerable.Range(0, 4).First(left => left == 3 || game.Last("Quest 1001").EndsWith($"{left} to go "));

    /// <summary>Goes on until he is there. Whoever speaks is listened to, and whoever stands in the way is struck.</summary>
    static void Walk(PlayedGame game, string goal, int blows, Func<bool> isThere, Func<int> way) => game.Repeat(() =>
    {
        game.Pull(288, 700, way(), 0);
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < Stretch && !isThere();)
            Thread.Sleep(20);
        game.LetGo();
        for (var blow = 0; blow < blows && !isThere(); blow++)
        {
            game.Strike();
            Thread.Sleep(Blow);
        }
    }, isThere, goal);

    /// <summary>Reads the thanks at the board, and sees what he has won.</summary>
    static void Report(PlayedGame game)
    {
        game.TapUntilOpens(Road.Sign, "PanelQuestBoard");
        game.Tap("にげた画びょう");
        game.Opens("PanelTalk");
        game.ComesToRest(288, 500);
        game.TakePicture("thanks");
        new Road(game).Read("QuestResultContent has opened");
        game.ComesToRest(288, 500);
        game.TakePicture("won");
        game.Tap("やったね！");
        game.Closes("QuestResultContent");
        game.Opens("PanelBattle");
    }

    static (string Money, string Things) Belongings(PlayedGame game) => (game.Last("The player has"), game.Last("The bag holds"));

    static bool IsAt(PlayedGame game, string field) => game.Last("The player comes to").Contains(field);
}
