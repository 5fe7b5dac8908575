using System.Threading.Tasks;

namespace Yarv.Tests;

/// <summary>
/// The first chapter, from the title to the last act of わすれものたちの文化祭, by a new player who wants no guide. Monsters are weak, as the way is
/// long, and it is gone only when it is asked for: --explicit on. The pictures lie in artifacts/festival afterwards.
/// </summary>
public sealed class FestivalTests
{
    static readonly (int X, int Y) FirstStory = (280, 600), Challenge = (288, 897), Return = (288, 970);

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
        game.Close();
    }

    /// <summary>A lesson leads to the board.</summary>
    static void CatchPins(PlayedGame game, Road road)
    {
        road.GoTo(Road.Board, "PanelEventMask has opened");
        road.Open("PanelQuestBoard", Road.Board, 590);
        game.Tap(FirstStory.X, FirstStory.Y);
        game.Opens("QuestInformationDialog");
        road.Accept(1001);
        game.TapUntilCloses(530, 120, "PanelQuestBoard");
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
        road.TouchStory(Road.MainStory, "QuestInformationDialog");
        road.Accept(1002, hasTalk: true);
        if (game.Last("Quest 1002").Contains("Questing"))
            road.FightTo(138, "Quest 1002 is Reportable");
        road.TouchStory(Road.MainStory, "QuestInformationDialog");
        game.Tap(Road.Yellow.X, Road.Yellow.Y);
        game.Opens("PanelQuestDeliverDialog");
        game.Tap(390, 738);
        game.Closes("PanelQuestDeliverDialog");
        road.Read("Quest 1002 is over");
    }

    static void AskAtThePond(PlayedGame game, Road road)
    {
        road.TouchStory(Road.MainStory, "QuestInformationDialog");
        road.Accept(1003, hasTalk: true);
        road.Ask(223.9f, "Quest 1003 is Clearable");
        game.TakePicture("pond");
        Report(road, 1003, (147, 710));
    }

    /// <summary>Into their storehouse.</summary>
    static void FollowTheThings(PlayedGame game, Road road)
    {
        road.TouchStory(Road.MainStory, "QuestInformationDialog");
        road.Accept(1004);
        road.RideTo((403, 418));
        Enter(game, road, 359.5f, 400);
        road.FightTo(118, "Quest 1004 is Clearable");
        Leave(game, road, 118.5f);
        Report(road, 1004, (279, 793));
    }

    static void FetchTheKing(PlayedGame game, Road road)
    {
        road.TouchStory(Road.MainStory, "QuestInformationDialog");
        road.Accept(1005, hasTalk: true);
        road.RideTo((157, 547), ("ノート高原", 290, 410));
        Enter(game, road, 212.5f, 490);
        road.FightTo(30, "Quest 1005 is Clearable");
        Leave(game, road, 53.5f);
        game.Opens("PanelEventMask");       // somebody says where to report that
        road.Listen();
        road.RideTo((227, 723), ("はらっぱ", 290, 290));
        road.TouchStory(Road.MainStory, "PanelTalk");
        game.TakePicture("last scene");
        road.Read("QuestResultContent has opened");
        game.ComesToRest(288, 500);
        game.TakePicture("reward");
        road.TakeReward();
    }

    /// <param name="gate">Of the school, on the map.</param>
    static void Report(Road road, int quest, (int X, int Y) gate)
    {
        road.RideTo(gate);
        road.TouchStory(Road.MainStory, "PanelTalk");
        road.SkipTo($"Quest {quest} is over");
    }

    /// <summary>For one player. Somebody says a word before the first time.</summary>
    static void Enter(PlayedGame game, Road road, float door, int height)
    {
        road.GoTo(door);
        game.TakePicture("door");
        road.Open("PanelTalk", door, height);
        road.SkipTalk();
        game.Opens("PanelDungeonDetail");
        game.Tap(Challenge.X, Challenge.Y);
        game.Closes("PanelDungeonDetail");
        game.Await("The player plays");
        game.Opens("PanelBattle");
    }

    static void Leave(PlayedGame game, Road road, float exit)
    {
        road.GoTo(exit, "PanelDungeonResult has opened");
        game.TakePicture("won");
        game.TapUntilCloses(Return.X, Return.Y, "PanelDungeonResult");
        game.Await("The player plays");
        game.Opens("PanelBattle");
    }
}
