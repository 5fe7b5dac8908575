/*
 * Answers calls about stories, their quests and phone messages, and builds the story entries that
 * other code can use too. The list calls end in List, which describes each story through Describe
 * and adds the quests reached so far. The phone calls share ListThreads, which gathers the threads
 * with the quests and stories they mention. Progress itself is kept in the player's Quests, and
 * the handlers change it or the read marks before they build an answer.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The notebook of stories, and what people have told the player by phone.</summary>
static class StoryCalls
{
    const int PageSize = 10;

    public static void Add(CallTable calls)
    {
        calls.Add((QuestScenarioListApi call, Player player) => call.Param.IsPlaying ? ListPlaying(player) : ListCleared(player, call.Param));
        calls.Add((QuestScenarioDetailApi call, Player player) =>
        {
            // An unknown story gives empty lists rather than an error.
            var quests = player.Game.World.Stories.FirstOrDefault(story => story.Id == call.Param.ScenarioId) is { } story ? AllOf(player, story) : [];
            return new QuestScenarioDetailApiResponse { QuestIds = quests.ConvertAll(static quest => quest.Id), MasterOpenQuests = quests };
        });
        calls.Add((QuestScenarioCancelApi call, Player player) =>
        {
            // A story that isn't open, or can't be cancelled, is left as it is; the answer has the
            // same form either way, with the stories still held.
            if (player.Quests.Open.FirstOrDefault(quest => quest.ScenarioId == call.Param.ScenarioId) is { } quest && player.Quests.StoryOf(quest).IsCancelable)
                player.Quests.Cancel(quest);
            return new QuestScenarioCancelApiResponse { ScenarioInfos = ListPlaying(player).ScenarioInfos, Tickets = [], NpcPopups = player.People.All };
        });
        calls.Add((QuestContactGroupListApi _, Player player) =>
        {
            var (threads, stories, quests) = ListThreads(player);
            return new QuestContactGroupListApiResponse { UserMessageGroups = threads, IsEnd = true, MasterScenarios = stories, MasterOpenQuests = quests };
        });
        calls.Add((QuestMessageReadApi call, Player player) =>
        {
            player.PhoneThreads.MarkRead(call.Param.Ids ?? []);
            // Listed after marking, so that the threads returned include the new read marks.
            var (threads, stories, quests) = ListThreads(player);
            return new QuestMessageReadApiResponse { UserMessageGroups = threads, MasterScenarios = stories, MasterOpenQuests = quests };
        });
    }

    public static ScenarioInfo Describe(Player player, MasterScenario story)
    {
        // The last entry is the quest at which the player stands, and its state becomes the
        // story's. The list must not be empty, or the index below throws.
        var soFar = player.Quests.QuestsSoFar(story);
        // The limit on held quests locks just a story whose current quest is still to be accepted;
        // one in any other state keeps that state.
        var isLocked = soFar[^1].QuestState == QuestState.Acceptable && player.Quests.AreTooMany;
        return new()
        {
            ScenarioId = story.Id,
            IsNew = player.Quests.IsNew(story),
            IsCleared = player.Quests.IsCleared(story),
            State = isLocked ? QuestState.Locked : soFar[^1].QuestState,
            ReqInfos = isLocked ? [new() { Type = ScenarioLockType.MaxAcceptNum, ReqTitle = "クエストを受けすぎています。\\nどれかを おわらせてから、もう一度どうぞ。" }] : [],
            UserOpenQuests = soFar,
        };
    }

    /// <summary>A story that can't be begun yet, with what it waits for.</summary>
    public static ScenarioInfo Announce(Player player, MasterScenario story)
    {
        var before = player.Quests.WaitsFor(story);
        // At least one awaited story must be uncleared, otherwise First throws. With several, the
        // first in the order of WaitsFor is named.
        var next = before.First(other => !player.Quests.IsCleared(other));
        return new()
        {
            ScenarioId = story.Id,
            State = QuestState.Locked,
            ReqInfos = [new() { Type = ScenarioLockType.Scenario, ReqTitle = $"「{next.Name}」のあとで\\n受けられます。" }],
            UserOpenQuests = [player.Quests.Describe(player.Game.World.Quests[story.StartQuestId])],
        };
    }

    /// <summary>The quests at which the player has arrived in these stories, with the earlier ones.</summary>
    public static List<MasterOpenQuest> QuestsOf(Player player, IEnumerable<MasterScenario> stories) =>
        [.. stories.SelectMany(player.Quests.QuestsSoFar).Select(quest => player.Game.World.Quests[quest.QuestId])];

    /// <summary>
    /// Goes from each held quest to its row in the world and on to its story. The result is a
    /// single page, whatever its length.
    /// </summary>
    static QuestScenarioListApiResponse ListPlaying(Player player)
    {
        var stories = player.Quests.Held.ConvertAll(quest => player.Quests.StoryOf(player.Game.World.Quests[quest.QuestId]));
        return List(player, stories, 1, 1);
    }

    static QuestScenarioListApiResponse ListCleared(Player player, QuestScenarioListApiParam wanted)
    {
        // Filtered before paging, so the page numbers count within one display type.
        var cleared = player.Game.World.Stories.Where(story => player.Quests.IsCleared(story) && PageOf(story.Category) == wanted.ScenarioDisplayType).ToList();
        var page = Math.Max(wanted.Page, 1);
        // Rounds up: 21 cleared stories make (21 + 9) / 10 = 3 pages, and page 3 skips 20 and
        // shows one. With none cleared the division gives 0, which Max lifts to 1. A page past the
        // end is empty.
        return List(player, [.. cleared.Skip((page - 1) * PageSize).Take(PageSize)], page, Math.Max((cleared.Count + PageSize - 1) / PageSize, 1));
    }

    static QuestScenarioListApiResponse List(Player player, List<MasterScenario> stories, int page, int pages) => new()
    {
        ScenarioInfos = stories.ConvertAll(story => Describe(player, story)),
        MasterScenarios = stories,
        MasterOpenQuests = QuestsOf(player, stories),
        CurrentPage = page,
        MaxPage = pages,
    };

    /// <summary>
    /// Categories not named here land on the Sub page.
    /// </summary>
    static ScenarioDisplayType PageOf(QuestCategory category) => category switch
    {
        QuestCategory.Main or QuestCategory.Story => ScenarioDisplayType.Main,
        QuestCategory.Chara => ScenarioDisplayType.Chara,
        QuestCategory.Event => ScenarioDisplayType.Event,
        _ => ScenarioDisplayType.Sub,
    };

    static List<MasterOpenQuest> AllOf(Player player, MasterScenario story)
    {
        List<MasterOpenQuest> quests = [];
        // Follows the chain from the first quest until a NextQuestId of 0. Each id must exist in
        // the world, and the chain must not loop, or this never ends.
        for (var id = story.StartQuestId; id != 0; id = quests[^1].NextQuestId)
            quests.Add(player.Game.World.Quests[id]);
        return quests;
    }

    static (List<UserMessageGroup> Threads, List<MasterScenario> Stories, List<MasterOpenQuest> Quests) ListThreads(Player player)
    {
        var threads = player.PhoneThreads.List();
        // Several messages may name one quest, hence Distinct; ids without a quest in the world
        // are dropped.
        var quests = threads.SelectMany(static thread => thread.MessageLogs).Select(static message => message.QuestId).Distinct()
            .Select(id => player.Game.World.Quests.GetValueOrDefault(id)).OfType<MasterOpenQuest>().ToList();
        return (threads, [.. quests.Select(player.Quests.StoryOf).Distinct()], quests);
    }
}
