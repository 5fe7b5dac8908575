/*
 * Gathers the spots that fit a kind of target, a quest and the open fields, and picks the one
 * nearest to a position. Search chooses by kind which targets count, the Add methods put their
 * spots into the shared list Spots, and ignored ones are then sorted out. A story is first turned
 * into the board where it begins and searched for as such.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Finds the nearest spot to which a quest can lead.</summary>
public static class NaviTargetSearch
{
    /// <summary>
    /// Shared by all searches and emptied at the start of each, so two must not run at the same
    /// time. Only a single spot is handed out, not the list.
    /// </summary>
    static readonly List<NaviTargetObjectData> Spots = new(30);

    /// <param name="naviValue">The target's id. For the kinds that name an item it is the item's.</param>
    /// <param name="ignoreList">Spots for collecting and fighting that are passed over while there are others.</param>
    /// <param name="openFields">Null if all are.</param>
    /// <returns>Null if there is none.</returns>
    public static NaviTargetObjectData? Search(
        NaviData? data, NaviType type, int naviValue, int questId, Vector3 targetPosition, ICollection<NaviTargetObjectData>? ignoreList = null,
        ICollection<int>? openFields = null)
    {
        if (data == null)
            return null;
        if (type == NaviType.BoardScenario)
            return FindBoardOf(naviValue) is { } board
                ? Search(data, NaviType.Board, board, questId, targetPosition, ignoreList, openFields)
                : null;
        Spots.Clear();
        var quest = (questId, openFields);
        switch (type)
        {
            case NaviType.EnemyAll:
                Add(TargetsOf(data!, NaviType.Enemy), quest);
                break;
            case NaviType.BoardAll:
            // Only common boards stand for all boards; any other falls through to the default and
            // is found by its id.
            case NaviType.Board when QuestManager.IsCommonBoard(naviValue):
                Add(TargetsOf(data!, NaviType.Board), quest);
                break;
            case NaviType.Craft:
                // The first target alone counts, whatever naviValue says.
                Add(TargetsOf(data!, NaviType.Craft).Take(1), quest);
                break;
            case NaviType.EnemyDropItem:
                AddDropping(data!, naviValue, quest);
                break;
            case NaviType.CollectionAndEnemyDropItem:
                // Must come before AddDropping, as it strikes ignored spots from the whole list.
                // Ignored collecting spots go at once here, even if no enemy takes their place;
                // the result can then be null.
                AddCollected(data!, naviValue, quest, ignoreList);
                AddDropping(data!, naviValue, quest);
                break;
            case NaviType.Collection:
                // Passes null, so that ignored spots are left to the test at the end, which keeps
                // them if there are no others.
                AddCollected(data!, naviValue, quest, null);
                break;
            default:
                Add(TargetsOf(data!, type).Where(target => target.TargetId == naviValue).Take(1), quest);
                break;
        }

        // Of A and B with A ignored, only B remains. If both are ignored, both stay and the nearer
        // one wins.
        if (ignoreList is not null && Spots.Exists(spot => !ignoreList.Contains(spot)))
            Spots.RemoveAll(ignoreList.Contains);
        // Squared distances have the same order as distances. An empty list gives null.
        return Spots.MinBy(spot => Vector3.DistanceSquared(spot.Position, targetPosition));
    }

    /// <summary>Where a story begins; null if it has begun, or doesn't begin at a board.</summary>
    static int? FindBoardOf(int scenarioId)
    {
        var quests = GlobalDataManager.I.QuestManager;
        // The story must be known, its first quest not yet passed, and that quest must start at a
        // board, by talk or by phone.
        return quests.GetMasterScenario(scenarioId) is { } scenario && !quests.CheckRequiredQuest(scenario.StartQuestId)
            && quests.GetMasterOpenQuest(scenario.StartQuestId) is { StartType: QuestStartType.BoardTalk or QuestStartType.BoardPhone } quest
            ? quest.BoardId
            : null;
    }

    /// <summary>
    /// A kind that the data lacks gives an empty array, so callers need no test.
    /// </summary>
    static NaviTargetData[] TargetsOf(NaviData data, NaviType type) =>
        data.NaviTypeDatas.FirstOrDefault(targets => targets.NaviTargetType == type)?.NaviTargetDatas ?? [];

    static void Add(IEnumerable<NaviTargetData> targets, (int Id, ICollection<int>? OpenFields) quest)
    {
        foreach (var target in targets)
            Spots.AddRange(target.NaviObjectDatas.Where(spot => spot.Suits(quest.Id, quest.OpenFields)));
    }

    static void AddDropping(NaviData data, int itemId, (int Id, ICollection<int>? OpenFields) quest)
    {
        // Item ids aren't target ids: the item is first turned into the enemies that drop it for
        // this quest, and these are matched with the targets.
        var enemies = QuestManager.GetItemIdToDropEnemyIds(itemId, quest.Id);
        Add(TargetsOf(data, NaviType.Enemy).Where(target => enemies.Contains(target.TargetId)), quest);
    }

    static void AddCollected(
        NaviData data, int itemId, (int Id, ICollection<int>? OpenFields) quest, ICollection<NaviTargetObjectData>? ignored)
    {
        var groups = QuestManager.ItemIdToRewardGroupIds(itemId);
        Add(TargetsOf(data, NaviType.Collection).Where(target => groups.Contains(target.TargetId)), quest);
        if (ignored is not null)
            Spots.RemoveAll(ignored.Contains);
    }
}
