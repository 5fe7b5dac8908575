/*
 * Turns the open quests into flags and sets of ids that tell which enemies, people, dungeons,
 * boards and pickups are wanted now. Update empties them all and walks the quests; a quest's state
 * decides whether its start, its targets or its finish counts. A target then goes one of three
 * ways: to the board that leads to a missing recipe, to the navigation in its data, or to what its
 * own type asks for. Nothing here refreshes itself, so the answers are those of the last Update.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Whom and what the open quests send the player to.</summary>
public sealed class QuestTargets
{
    /// <summary>Enemies of every kind are wanted, but no parts and no summoned ones.</summary>
    public bool IsAllEnemy { get; private set; }

    /// <summary>Quests that hang on every board.</summary>
    public bool IsAllBoard { get; private set; }

    public bool IsCraft { get; private set; }

    public HashSet<int> EnemyIds { get; } = new(10);

    /// <summary>Who offers a quest, takes its report or is to be talked to.</summary>
    public HashSet<int> NpcIds { get; } = new(2);

    public HashSet<int> DungeonGroupIds { get; } = new(2);

    public HashSet<int> DungeonIds { get; } = new(5);

    /// <summary>What there is to collect or to fish.</summary>
    public HashSet<int> RewardGroupIds { get; } = new(10);

    /// <summary>
    /// A common board's id doesn't get in here; it sets IsAllBoard instead. Ask HasBoard, which
    /// looks at both.
    /// </summary>
    public HashSet<int> BoardIds { get; } = new(2);

    /// <summary>Stories that are to be taken at a board next.</summary>
    public HashSet<int> ScenarioIds { get; } = new(2);

    public bool HasBoard(int boardId) => IsAllBoard || BoardIds.Contains(boardId);

    /// <summary>Collects them anew.</summary>
    public void Update(QuestManager quests)
    {
        (IsAllEnemy, IsAllBoard, IsCraft) = (false, false, false);
        // The sets are emptied in place, so whoever holds one sees it change. Update mustn't run
        // while one of them is being enumerated.
        foreach (var ids in (HashSet<int>[])[EnemyIds, NpcIds, DungeonGroupIds, DungeonIds, RewardGroupIds, BoardIds, ScenarioIds])
            ids.Clear();
        foreach (var quest in quests.OpenQuestModels)
            if (quests.GetMasterOpenQuest(quest.QuestId) is { } master)
                Add(quest, master, quests);
    }

    void Add(UserOpenQuest quest, MasterOpenQuest master, QuestManager quests)
    {
        // A quest whose state and way of starting or finishing match no case adds nothing.
        switch (quest.QuestState)
        {
            case QuestState.Acceptable when master.StartType == QuestStartType.Talk:
                NpcIds.Add(master.StartNpcId);
                break;
            case QuestState.Acceptable when master.StartType is QuestStartType.BoardTalk or QuestStartType.BoardPhone:
                AddBoard(master.BoardId);
                break;
            case QuestState.Questing:
                // The list may be null, and a 0 in it names no group, so neither reaches the set.
                DungeonGroupIds.UnionWith((master.DungeonGroupIds ?? []).Where(static id => id != 0));
                DungeonIds.UnionWith((master.DungeonIds ?? []).Where(static id => id != 0));
                // Targets and progress belong together by position, and a target counts while its
                // number isn't 0. With progress 0 and 2 for targets A, B and C only B is added: A
                // has 0, and C has no partner, so Zip drops it.
                foreach (var (target, left) in master.TargetParams.Zip(quest.QuestProgress))
                    if (left != 0)
                        Add(target, quest.QuestId, quests);
                break;
            case QuestState.Reportable or QuestState.Clearable when master.FinishType == QuestFinishType.Talk:
                NpcIds.Add(master.FinishNpcId);
                break;
            case QuestState.Reportable or QuestState.Clearable when master.FinishType is QuestFinishType.BoardTalk or QuestFinishType.BoardPhone:
                AddBoard(master.BoardId);
                break;
        }
    }

    void Add(TargetParam target, int questId, QuestManager quests)
    {
        // The missing recipe comes before any navigation, and a target caught here adds nothing
        // else. If the story that gives the recipe is already running, not even its board is
        // added.
        if (QuestManager.IsMissingRecipe(target)
            && QuestManager.RecipeIdToScenarioItemRoute(QuestManager.GetTargetRecipeId(target), target) is { } route)
        {
            if (!quests.IsQuestingScenario(route.TargetArg1))
            {
                ScenarioIds.Add(route.TargetArg1);
                AddBoard(route.TargetArg2);
            }
        }
        else if (target.IsNavigate)
            AddWay(target.NaviType, target.NaviValue, questId, quests);
        else
            AddGoal(target.TargetType, target.TargetValue);
    }

    void AddGoal(TargetType type, int value)
    {
        switch (type)
        {
            case TargetType.Enemy:
                EnemyIds.Add(value);
                break;
            // The item itself isn't stored, only the reward groups that can yield it.
            case TargetType.OwnItem or TargetType.CollectItem or TargetType.DeliverItem:
                RewardGroupIds.UnionWith(QuestManager.ItemIdToRewardGroupIds(value));
                break;
            case TargetType.TalkNpc:
                NpcIds.Add(value);
                break;
            case TargetType.CraftRecipe:
                IsCraft = true;
                break;
            case TargetType.GetCore or TargetType.GetEther:
                IsAllEnemy = true;
                break;
        }
    }

    void AddWay(NaviType type, int value, int questId, QuestManager quests)
    {
        switch (type)
        {
            case NaviType.Enemy:
                EnemyIds.Add(value);
                break;
            case NaviType.Npc:
                NpcIds.Add(value);
                break;
            case NaviType.EnemyAll:
                IsAllEnemy = true;
                break;
            case NaviType.Craft:
                IsCraft = true;
                break;
            case NaviType.BoardScenario:
                ScenarioIds.Add(value);
                // The story's id is added in any case, its board only if the story is known, isn't
                // running and has a first quest that starts at a board.
                if (quests.GetMasterScenario(value) is { } scenario && !quests.IsQuestingScenario(value)
                    && quests.GetMasterOpenQuest(scenario.StartQuestId) is { StartType: QuestStartType.BoardTalk or QuestStartType.BoardPhone } first)
                    AddBoard(first.BoardId);
                break;
        }

        // These stand apart from the switch because CollectionAndEnemyDropItem needs both: the
        // enemies that drop the item and the places that yield it.
        if (type is NaviType.EnemyDropItem or NaviType.CollectionAndEnemyDropItem)
            EnemyIds.UnionWith(QuestManager.GetItemIdToDropEnemyIds(value, questId));
        if (type is NaviType.Collection or NaviType.CollectionAndEnemyDropItem)
            RewardGroupIds.UnionWith(QuestManager.ItemIdToRewardGroupIds(value));
    }

    void AddBoard(int boardId)
    {
        if (QuestManager.IsCommonBoard(boardId))
            IsAllBoard = true;
        else
            BoardIds.Add(boardId);
    }
}
