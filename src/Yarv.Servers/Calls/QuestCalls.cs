/*
 * Takes quests from the board through start and cancel to finish, and answers with what the client
 * has to show next. player.Quests keeps what is open and taken, player.Reports checks, takes and
 * pays, and player.People gives the signs as they are after a change. An id that Quests.Find
 * doesn't know leads to an answer without the quest, not to an exception. Order matters most in
 * Finish, which notes the state, changes it and then compares.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Quests from the board to the reward.</summary>
static class QuestCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((QuestBoardApi call, Player player) => ShowBoard(player, call.Param.BoardId));
        calls.Add((QuestStartApi call, Player player) => Start(player, call.Param.QuestId));
        calls.Add((QuestFinishApi call, Player player) => Finish(player, call.Param));
        // A quest that isn't found or whose story can't be cancelled stays as it is, and the
        // answer looks the same.
        calls.Add((QuestCancelApi call, Player player) =>
        {
            if (player.Quests.Find(call.Param.QuestId) is { } quest && player.Quests.StoryOf(quest).IsCancelable)
                player.Quests.Cancel(quest);
            return new QuestCancelApiResponse { Tickets = [], NpcPopups = player.People.All };
        });
        calls.Add((QuestApplyCurrentStateApi call, Player player) => new QuestApplyCurrentStateApiResponse
        {
            UserOpenQuest = player.Quests.Find(call.Param.QuestId) is { } quest ? player.Quests.Describe(quest) : null,
        });
        calls.Add((QuestLatestItemsApi call, Player player) => ShowHoldings(player, call.Param.ItemIds ?? []));
        calls.Add((QuestCheckMessageApi call, Player player) => FindTalks(player, call.Param.StartQuestIds ?? [], call.Param.FinishQuestIds ?? []));
    }

    /// <summary>
    /// Lists the stories with an open quest on this board, and then those still to come whose first
    /// quest begins here.
    /// </summary>
    static QuestBoardApiResponse ShowBoard(Player player, int boardId)
    {
        var world = player.Game.World;
        var stories = player.Quests.Open.Where(IsHere).Select(player.Quests.StoryOf).ToList();
        var coming = player.Quests.Coming.Where(story => BeginsHere(world.Quests[story.StartQuestId])).ToList();
        var answer = new QuestBoardApiResponse
        {
            ScenarioInfos =
            [
                .. stories.Select(story => StoryCalls.Describe(player, story)), .. coming.Select(story => StoryCalls.Announce(player, story)),
            ],
            MasterScenarios = [.. stories, .. coming],
            MasterOpenQuests = [.. StoryCalls.QuestsOf(player, stories), .. coming.Select(story => world.Quests[story.StartQuestId])],
        };
        // Marked after the answer is built, so that the descriptions in it still show what was new
        // to the player.
        stories.ForEach(player.Quests.MarkSeen);
        return answer;

        bool IsHere(MasterOpenQuest quest) => quest.BoardId == boardId || world.IsCommonBoard(quest.BoardId);

        // The pattern binds tighter than &&: the quest must begin at a board, by talk or phone,
        // and also be here.
        bool BeginsHere(MasterOpenQuest quest) => quest.StartType is QuestStartType.BoardTalk or QuestStartType.BoardPhone && IsHere(quest);
    }

    /// <summary>A quest that is under way is told as it stands: the first answer may have been lost.</summary>
    static QuestStartApiResponse Start(Player player, int questId)
    {
        var quests = player.Quests;
        if (quests.Find(questId) is not { } quest)
            return new() { PopupInformation = "このクエストは、いまは受けられません。" };
        var story = quests.StoryOf(quest);
        // A quest already taken skips the limit and isn't taken twice, but gets the same full
        // answer.
        if (!quests.IsTaken(quest))
        {
            if (quests.AreTooMany)
                return new() { PopupInformation = "クエストを受けすぎています。\nどれかを おわらせてから、もう一度どうぞ。" };
            quests.Take(quest);
            player.PhoneThreads.MarkRead(quest.Id, QuestState.Acceptable);
        }

        // Built after Take, so the quest and the signs show it as taken. The client is told of a
        // new story just for its first quest; a later one is an update.
        return new()
        {
            IsSuccess = true,
            User = player.ToUser(),
            CurrentGold = player.State.Gold,
            QuestReward = new() { Rewards = [], FirstRewards = [] },
            UserItems = [],
            UserFoods = [],
            UserRecipes = [],
            UserOpenQuest = quests.Describe(quest),
            ScenarioUpdateInfo = new()
            {
                State = quest.Id == story.StartQuestId ? ScenarioUpdateType.Start : ScenarioUpdateType.Update, Title = story.Name,
            },
            Tickets = [],
            MasterScenarios = [story],
            MasterOpenQuests = [quest],
            NpcPopups = player.People.All,
            MessageCount = player.PhoneThreads.NewsCount,
        };
    }

    static QuestFinishApiResponse Finish(Player player, QuestFinishApiParam report)
    {
        var quests = player.Quests;
        // Four conditions, checked before anything changes: the quest is found, it is taken, no
        // target has anything left to do, and Collect accepts the items handed in. Collect's
        // result is what Take removes later.
        if (quests.Find(report.QuestId) is not { } quest || !quests.IsTaken(quest) || quests.LeftOf(quest).Exists(static left => left > 0)
            || player.Reports.Collect(quest, report.ConsumeItems ?? []) is not { } given)
            return new() { PopupInformation = "このクエストは、まだおわっていません。" };

        // Noted before Clear. The list must be a copy, or the comparison below would find nothing
        // new; isFirst, too, would come out wrong if asked after clearing.
        var (story, changes, known) = (quests.StoryOf(quest), new Changes(player), quests.Open.ToList());
        var isFirst = !quests.IsCleared(story);
        player.Reports.Take(given);
        quests.Clear(quest);
        player.PhoneThreads.MarkRead(quest.Id, QuestState.Clearable);
        var isNewMessage = player.PhoneThreads.Receive();
        // A quest without a successor ends the story, and the reward is paid just then; earlier
        // steps answer with an empty one.
        var isLast = quest.NextQuestId == 0;
        var (reward, boxes) = isLast ? player.Reports.Pay(story, isFirst) : (new QuestReward { Rewards = [], FirstRewards = [] }, []);

        // What is open now but wasn't before: if A and B were open and clearing A leaves B and C,
        // this is C.
        var opened = quests.Open.Except(known).ToList();
        // Of the quests just opened, those for which the player already has a record.
        var held = quests.Held.FindAll(held => opened.Exists(next => next.Id == held.QuestId));
        // MessageLog names the first opened quest that is held and begins by itself, or is null if
        // there is none. IsReleaseScenario is true if a quest of another story has opened. The
        // finished quest's board is added to those of the new ones, since its sign may have
        // changed too.
        return new()
        {
            IsSuccess = true,
            User = player.ToUser(),
            CurrentGold = player.State.Gold,
            QuestReward = reward,
            UserItems = changes.Items,
            UserFoods = changes.Foods,
            UserRecipes = changes.Recipes,
            UserEquipments = changes.Equipments,
            PresentItems = changes.Presents,
            RewardBoxResults = boxes,
            ConsumeItems = given,
            ScenarioUpdateInfo = new() { State = isLast ? ScenarioUpdateType.Finish : ScenarioUpdateType.Update, Title = story.Name },
            MessageLog = opened.Find(next => held.Exists(one => one.QuestId == next.Id) && BeginsByItself(next)) is { } follower
                ? new MessageLog { QuestId = follower.Id, MessageId = follower.StartMessageId, QuestState = QuestState.Acceptable }
                : null,
            AddUserQuests = held,
            IsReleaseScenario = opened.Exists(next => next.ScenarioId != story.Id),
            Tickets = [],
            MasterScenarios = [.. opened.Select(quests.StoryOf)],
            MasterOpenQuests = opened,
            NpcPopups = player.People.All,
            BoardPopups = player.People.Boards(opened.Append(quest).Select(static one => one.BoardId).Distinct()),
            IsNewMessage = isNewMessage,
            MessageCount = player.PhoneThreads.NewsCount,
            CurrentAreaId = story.AreaId,
        };
    }

    /// <summary>
    /// Stacks are picked by id, but equipment comes whole: one id of that category brings the full
    /// list, and without one it is null.
    /// </summary>
    static QuestLatestItemsApiResponse ShowHoldings(Player player, List<int> ids) => new()
    {
        UserItems = player.State.Items.FindAll(stack => ids.Contains(stack.ItemId)),
        UserFoods = player.State.Foods.FindAll(stack => ids.Contains(stack.FoodId)),
        UserEquipments = ids.Exists(static id => ItemIds.Category(id) == ItemCategory.Equipment) ? player.State.Equipments : null,
    };

    /// <summary>A quest begins or ends without a visit only if its talk is told here, also when it has none.</summary>
    static QuestCheckMessageApiResponse FindTalks(Player player, List<int> startIds, List<int> finishIds)
    {
        // The >= tests rest on the order of the enum members: ForceTalk and whatever ranks above
        // it. A new member must be placed with that in mind.
        List<MessageLog> talks =
        [
            .. Find(startIds, QuestState.Acceptable, static quest => quest.StartType >= QuestStartType.ForceTalk, static quest => quest.StartMessageId),
            .. Find(finishIds, QuestState.Clearable, static quest => quest.FinishType >= QuestFinishType.ForceTalk, static quest => quest.FinishMessageId),
        ];
        // Null, not an empty list, if there is nothing to tell.
        return new() { MessageLogs = talks.Count > 0 ? talks : null };

        // Ids that aren't found drop out. A start is told just while the quest isn't taken, an end
        // just when Reports finds it due, so a late or repeated question brings no stale talk.
        IEnumerable<MessageLog> Find(List<int> ids, QuestState state, Func<MasterOpenQuest, bool> suits, Func<MasterOpenQuest, int> messageOf) =>
            from id in ids
            where player.Quests.Find(id) is not null
            let quest = player.Game.World.Quests[id]
            where state == QuestState.Acceptable ? !player.Quests.IsTaken(quest) : player.Reports.IsDue(quest)
            where suits(quest)
            select new MessageLog { QuestId = id, QuestState = state, MessageId = messageOf(quest) };
    }

    /// <summary>
    /// Tells Finish which quests may start with a message right after another has ended; those
    /// begun at a board or in any other way wait for the player.
    /// </summary>
    static bool BeginsByItself(MasterOpenQuest quest) =>
        quest.StartType is QuestStartType.Phone or QuestStartType.ForceTalk or QuestStartType.ForcePhone;
}
