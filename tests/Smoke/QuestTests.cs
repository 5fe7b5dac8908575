using System;
using System.IO;

namespace Yarv.Tests;

/// <summary>From the quest board into the notebook. The pictures lie in artifacts/quests afterwards.</summary>
public sealed class QuestTests : IDisposable
{
    static readonly string Pictures = Artifacts.PictureFolder("quests");

    readonly string data = Directory.CreateTempSubdirectory("reader").FullName;
    readonly VirtualScreen screen = new();

    public void Dispose()
    {
        screen.Dispose();
        Directory.Delete(data, true);
    }

    [Fact]
    public void A_player_takes_a_quest_at_the_board_and_still_has_it_the_next_day()
    {
        Directory.CreateDirectory(Pictures);
        using (var game = new PlayedGame(screen, data, Path.Combine(Pictures, "first"), "--begin", "101,52,6"))
        {
            SmokeTests.Begin(game, "Hinata");
            SmokeTests.ArriveInField(game);
            game.TapUntilOpens(380, 553, "PanelQuestBoard");
            game.TakePicture("board");
            game.Tap(280, 600);
            game.Opens("QuestInformationDialog");
            game.TakePicture("quest");
            game.Tap(390, 830);
            game.Closes("QuestInformationDialog");
            game.Await("The player has");
            game.TapUntilCloses(530, 120, "PanelQuestBoard");
            ReadNotebook(game);
            game.Close();
        }

        using (var game = new PlayedGame(screen, data, Path.Combine(Pictures, "second")))
        {
            SmokeTests.ArriveInField(game);
            ReadNotebook(game);
            game.Close();
        }
    }

    /// <summary>The quest's button tells of it, and there is more in the notebook.</summary>
    static void ReadNotebook(PlayedGame game)
    {
        game.Tap(52, 143);
        game.ComesToRest(490, 345);
        game.TapUntilOpens(490, 345, "PanelSmartPhoneAdventureNotebook");
        game.ComesToRest(288, 500);
        game.TakePicture("notebook");
        game.Press("Escape");
        game.Closes("PanelSmartPhoneAdventureNotebook");
    }
}
