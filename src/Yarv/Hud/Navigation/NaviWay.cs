using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Where a quest leads at present: the kind of place and its id.</summary>
public readonly record struct NaviWay(NaviType Type, int Value)
{
    /// <summary>There is somebody to fight.</summary>
    public bool IsToEnemies => Type is NaviType.Enemy or NaviType.EnemyAll or NaviType.EnemyDropItem or NaviType.CollectionAndEnemyDropItem;

    /// <summary>The template of its cursor; null for what has none.</summary>
    public string? CursorName => Type switch
    {
        _ when IsToEnemies => "SpawnPointCursor",
        NaviType.Npc or NaviType.Board or NaviType.BoardAll or NaviType.BoardScenario => "NPCPointCursor",
        NaviType.Collection => "CollectionObjectCursor",
        NaviType.Craft => "CraftCursor",
        NaviType.Quest => "QuestTargetObjectCursor",
        NaviType.Dungeon => "DungeonCursor",
        _ => null,
    };

    /// <summary>All ways that the quest needs now: to who offers it, to what is still to be done, or to who takes the report.</summary>
    public static NaviWay[] Of(UserOpenQuest quest, MasterOpenQuest master) =>
    [
        .. (quest.QuestState switch
        {
            QuestState.Acceptable => [ToStart(master)],
            QuestState.Questing => ToTargets(quest, master),
            QuestState.Clearable or QuestState.Reportable => [ToFinish(master)],
            _ => [],
        }).Where(way => way.CursorName is not null).Distinct(),
    ];

    static NaviWay ToStart(MasterOpenQuest master) => master.StartType switch
    {
        QuestStartType.Talk => new(NaviType.Npc, master.StartNpcId),
        QuestStartType.BoardTalk or QuestStartType.BoardPhone => new(NaviType.Board, master.BoardId),
        _ => default,
    };

    static NaviWay ToFinish(MasterOpenQuest master) => master.FinishType switch
    {
        QuestFinishType.Talk => new(NaviType.Npc, master.FinishNpcId),
        QuestFinishType.BoardTalk or QuestFinishType.BoardPhone => new(NaviType.Board, master.BoardId),
        _ => default,
    };

    static IEnumerable<NaviWay> ToTargets(UserOpenQuest quest, MasterOpenQuest master) =>
    [
        .. master.DungeonGroupIds is [> 0 and var group, ..] ? [new NaviWay(NaviType.Dungeon, group)] : (NaviWay[])[],
        .. master.TargetParams.Zip(quest.QuestProgress).Where(target => target.Second != 0).Select(target => ToTarget(target.First)),
    ];

    static NaviWay ToTarget(TargetParam target) => QuestManager.IsMissingRecipe(target) ? ToRecipe(target)
        : target.IsNavigate ? new(target.NaviType, target.NaviValue)
        : new(target.TargetType switch
        {
            TargetType.Enemy => NaviType.Enemy,
            TargetType.OwnItem or TargetType.CollectItem or TargetType.DeliverItem => NaviType.Collection,
            TargetType.TalkNpc => NaviType.Npc,
            TargetType.CraftRecipe => NaviType.Craft,
            TargetType.ClearDungeon or TargetType.ClearDungeonGroup or TargetType.ClearWaveEvent => NaviType.Dungeon,
            TargetType.GetCore or TargetType.GetEther => NaviType.EnemyAll,
            _ => NaviType.None,
        }, target.TargetValue);

    /// <summary>To the board with the story that brings the recipe, until it has been taken.</summary>
    static NaviWay ToRecipe(TargetParam target) =>
        QuestManager.RecipeIdToScenarioItemRoute(QuestManager.GetTargetRecipeId(target), target) is { } route
        && !GlobalDataManager.I.QuestManager.IsQuestingScenario(route.TargetArg1)
            ? new(NaviType.Board, route.TargetArg2)
            : default;
}
