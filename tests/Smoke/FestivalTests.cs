/*
 * Plays the quests 1001 to 1005 in order with one new player, so that each begins where the one
 * before has left the game. Road is called for ways, fights and talks, PlayedGame for buttons,
 * pictures and waits. A wait searches the log from behind the line that was found last, so Opens,
 * Closes and Await must stand in the order in which the game logs these things.
 */
using System.Threading.Tasks;

namespace Yarv.Tests;

/// <summary>
/// The first chapter, from the title to the last act of わすれものたちの文化祭, by a new player who wants no guide. Monsters are weak, as the way is
/// long, and it is gone only when it is asked for: --explicit on. The pictures lie in artifacts/festival afterwards.
/// </summary>
public sealed class FestivalTests
{
    const string FirstStory = "にげた画びょう", MainStory = "わすれものたちの文化祭", School = "学園前";

    [Fact(Explicit = true)]
    public async Task A_newcomer_brings_the_lost_things_their_king()
    {
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("festival"), enemyHp: 1, enemyAttack: 5, startStatus: 0);
        using var game = world.Start("Souta");
        SmokeTests.Begin(game, "Souta");
        SmokeTests.DeclineGuide(game);
        var road = new Road(game);
        CatchPins(game, road);
        BringBands(game, road);
        AskAtThePond(game, road);
        FollowTheThings(game, road);
        FetchTheKing(game, road);
        // This checks too: it fails if the log holds a fault or the program ends with anything but
        // 0.
        game.Close();
    }

    /// <summary>A lesson leads to the board.</summary>
    static void CatchPins(PlayedGame game, Road road)
    {
        road.GoTo(Road.Board, "PanelEventMask has opened");
        road.Open("PanelQuestBoard", Road.Board);
        game.Tap(FirstStory);
        game.Opens("QuestInformationDialog");
        road.Accept(1001);
        game.TapUntilCloses("close", "PanelQuestBoard");
        road.FightTo(177, "Quest 1001 is Clearable");
        game.TakePicture("hill");
        road.TouchStory(FirstStory, "PanelTalk");
        road.Read("QuestResultContent has opened");
        game.TakePicture("pins");
        road.TakeReward();
    }

    /// <summary>Some may have been found on the way.</summary>
    static void BringBands(PlayedGame game, Road road)
    {
        road.TouchStory(MainStory, "QuestInformationDialog");
        road.Accept(1002, hasTalk: true);
        // Last looks through the whole log, also before the point that the waits have reached.
        // Once the latest line about the quest no longer says Questing, the fight is left out,
        // since waiting for a Reportable line that has already been passed would end in a failure.
        if (game.Last("Quest 1002").Contains("Questing"))
            road.FightTo(138, "Quest 1002 is Reportable");
        road.TouchStory(MainStory, "QuestInformationDialog");
        // The same text is tapped twice: first to open the dialog, then inside it to hand the
        // things over. The wait between them matters, as a tap goes to whatever button bears the
        // text at that moment.
        game.Tap("わたす！");
        game.Opens("PanelQuestDeliverDialog");
        game.Tap("わたす！");
        game.Closes("PanelQuestDeliverDialog");
        road.Read("Quest 1002 is over");
    }

    static void AskAtThePond(PlayedGame game, Road road)
    {
        road.TouchStory(MainStory, "QuestInformationDialog");
        road.Accept(1003, hasTalk: true);
        road.Ask(223.9f, "Quest 1003 is Clearable");
        game.TakePicture("pond");
        Report(road, 1003);
    }

    /// <summary>Into their storehouse.</summary>
    static void FollowTheThings(PlayedGame game, Road road)
    {
        road.TouchStory(MainStory, "QuestInformationDialog");
        road.Accept(1004);
        road.RideTo("わすれもの倉庫");
        Enter(game, road, 359.5f);
        road.FightTo(118, "Quest 1004 is Clearable");
        Leave(game, road, 118.5f);
        Report(road, 1004);
    }

    static void FetchTheKing(PlayedGame game, Road road)
    {
        road.TouchStory(MainStory, "QuestInformationDialog");
        road.Accept(1005, hasTalk: true);
        road.RideTo("舞台うら", "ノート高原");
        Enter(game, road, 212.5f);
        road.FightTo(30, "Quest 1005 is Clearable");
        Leave(game, road, 53.5f);
        game.Opens("PanelEventMask");       // somebody says where to report that
        road.Listen();
        road.RideTo(School, "はらっぱ");
        road.TouchStory(MainStory, "PanelTalk");
        game.TakePicture("last scene");
        road.Read("QuestResultContent has opened");
        // Waits until the picture has stood still here for more than 0.15 seconds, or the reward
        // would be photographed while it moves.
        game.ComesToRest(288, 500);
        game.TakePicture("reward");
        road.TakeReward();
    }

    static void Report(Road road, int quest)
    {
        road.RideTo(School);
        road.TouchStory(MainStory, "PanelTalk");
        road.SkipTo($"Quest {quest} is over");
    }

    /// <summary>For one player. Somebody says a word before the first time.</summary>
    static void Enter(PlayedGame game, Road road, float door)
    {
        road.GoTo(door);
        game.TakePicture("door");
        road.Open("PanelTalk", door);
        road.SkipTalk();
        game.Opens("PanelDungeonDetail");
        game.Tap("挑戦する");
        game.Closes("PanelDungeonDetail");
        // The caller fights or walks next, so this returns only when the player is in the dungeon
        // and PanelBattle is open. Both lines come after the closed panel in the log; awaited in
        // another order, one would be skipped and never found.
        game.Await("The player plays");
        game.Opens("PanelBattle");
    }

    static void Leave(PlayedGame game, Road road, float exit)
    {
        // No button ends a dungeon: reaching the exit opens the result by itself.
        road.GoTo(exit, "PanelDungeonResult has opened");
        game.TakePicture("won");
        game.TapUntilCloses("もどる", "PanelDungeonResult");
        game.Await("The player plays");
        game.Opens("PanelBattle");
    }
}
