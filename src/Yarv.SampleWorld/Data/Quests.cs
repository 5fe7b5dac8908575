/*
 * Derives the rows for scenarios, their conditions and their quests from Story.All, so that a
 * story is written down once and its numbers agree everywhere. Stories gives one row to a story,
 * Rows one to each of its quests, and both point at each other through story and quest ids. PreyIn
 * and NewsOf go through the same quests to find what belongs to one field or one person. Nothing
 * is kept here: each call reads the stories again.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The rows that follow from the stories.</summary>
static class Quests
{
    /// <summary>
    /// Set on quests that do not start by talking.
    /// </summary>
    public const int Board = 1;

    /// <summary>
    /// A story needs at least one quest, since the first is read for StartQuestId and an empty list
    /// would throw. Returns decides two things: without it, Replay is false and the reset type
    /// None.
    /// </summary>
    public static IReadOnlyList<MasterScenario> Stories => [.. Story.All.Select(static story => new MasterScenario
    {
        Id = story.Id,
        Name = story.Name,
        Flavor = story.Flavor,
        AreaId = story.Area,
        Difficulty = 1,
        Category = story.Category,
        StartNpcId = story.Giver,
        StartQuestId = story.Quests[0].Id,
        Gold = story.Gold,
        Money = story.Money,
        FirstRewards = story.Rewards,
        Replay = story.Returns is not null,
        ScenarioResetType = story.Returns ?? ScenarioResetType.None,
        ClearGold = story.LaterGold,
        ClearRewards = story.RewardsEachTime,
        StartAt = Calendar.Start,
        EndAt = Calendar.End,
        ExpireAt = Calendar.End,
        IsCancelable = story.IsCancelable,
    })];

    /// <summary>
    /// Carries over which scenarios must be cleared before this one.
    /// </summary>
    public static IEnumerable<WorldScenario> Conditions =>
        Story.All.Select(static story => new WorldScenario { ScenarioId = story.Id, Cleared = [.. story.After] });

    /// <summary>
    /// The order of quests within a story matters, as each row names the one after it.
    /// </summary>
    public static IEnumerable<MasterOpenQuest> Rows =>
        from story in Story.All
        from place in story.Quests.Index()
        let quest = place.Item
        select new MasterOpenQuest
        {
            // In a story of three quests, the first names the second as next, and the third finds
            // nothing at index 3 and gets 0. The person at the finish is the one of the EndCall if
            // there is one, else the giver for a quest that ends by talking, else Staff.Kei.
            Id = quest.Id,
            Name = quest.Name,
            Flavor = quest.Flavor,
            SubFlavor = quest.Ready,
            ScenarioId = story.Id,
            QuestCategory = story.Category,
            TargetParams = [quest.Target, .. quest.Also],
            NextQuestId = story.Quests.ElementAtOrDefault(place.Index + 1)?.Id ?? 0,
            StartNpcId = story.Giver,
            StartType = quest.StartsBy,
            StartMessageId = quest.StartId,
            BoardId = quest.StartsBy == QuestStartType.Talk ? 0 : Board,
            FinishNpcId = quest.EndCall?.Thread.Npc ?? (quest.EndsBy == QuestFinishType.Talk ? story.Giver : Staff.Kei),
            FinishType = quest.EndsBy,
            FinishMessageId = quest.EndId,
            DungeonGroupIds = [quest.DungeonGroup],
            DungeonIds = [quest.Dungeon],
        };

    /// <summary>What lives in a field only for the time of a quest.</summary>
    public static IEnumerable<(int Quest, StoryQuest.Quarry Prey)> PreyIn(int field) =>
        from quest in Story.All.SelectMany(static story => story.Quests)
        where quest.Prey?.Field == field
        select (quest.Id, quest.Prey);

    /// <summary>What a person says about what the player has just done, or is to do.</summary>
    public static List<WorldNpcNews> NewsOf(int person) =>
    [
        .. from quest in Story.All.SelectMany(static story => story.Quests)
           from news in quest.Gossip.Select(static line => (State: QuestState.Cleared, Person: line.Key, Line: line.Value)).Concat(quest.Reminders)
           where news.Person == person
           select new WorldNpcNews { QuestId = quest.Id, State = news.State, Line = news.Line },
    ];
}
