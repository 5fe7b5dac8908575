using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The marks over all that quests want. Whatever is set up in the field asks for its own; when the wishes change, all is marked anew.
public sealed partial class QuestManager
{
    /// <summary>What the player is sent to at present.</summary>
    public QuestTargets Targets { get; } = new();

    public IReadOnlyCollection<int> TargetNPCIds => Targets.NpcIds;

    public IReadOnlyCollection<int> TargetDungeonIds => Targets.DungeonIds;

    public IReadOnlyCollection<int> TargetScenarioIds => Targets.ScenarioIds;

    /// <summary>The quests have changed, or the field is complete.</summary>
    public void UpdateTargetIcon()
    {
        Targets.Update(this);
        if (!BattleSceneManager.IsValid)
            return;
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
            if (enemy.SpawnModel is not null)
                OnInitEnemySpawn(enemy);
        var placed = PlacementObjectManager.I.GetAllEvents();
        foreach (var thing in placed.PlacementObjects)
            OnInitPlacementObject(thing);
        foreach (var point in placed.NPCPoints)
            if (point.AttachCharacter != null)
                OnInitNPCSpawn(point.AttachCharacter);
        if (Navigation() is { } navigation)
            navigation.UpdateAllCursor();
    }

    /// <summary>Shown on the map, too.</summary>
    public bool IsQuestTargetEnemy(int enemyId)
    {
        if (Targets.EnemyIds.Contains(enemyId))
            return true;
        return Targets.IsAllEnemy
            && (MasterDataManager.I.MasterEnemys.Get(enemyId) is not { } enemy || enemy.SummonsType <= 0 && (EnemyType)enemy.EnemyType
                is not (EnemyType.PartsCutting or EnemyType.PartsBlow or EnemyType.PartsPiercing or EnemyType.Parts));
    }

    public void OnInitEnemySpawn(Character enemy) => UpdateTarget(IsQuestTargetEnemy(enemy.SpawnModel!.EnemyId), enemy);

    public void OnInitNPCSpawn(Character npc)
    {
        if (npc.NpcCharaData != null)
            UpdateTarget(Targets.NpcIds.Contains(npc.NpcCharaData.NpcId), npc);
    }

    /// <summary>Marks a thing of the field if it is of a kind that quests can want.</summary>
    public void OnInitPlacementObject(PlacementObject thing)
    {
        bool? isTarget = thing switch
        {
            FishingArea water => HasWantedFish(water.RewardDatas.SelectMany(static row => row.Groups)),
            CollectionObjectBase spot => Targets.RewardGroupIds.Contains(spot.CollectionItemId) && (spot.QuestId < 1 || IsQuesting(spot.QuestId)),
            LightDungeonObject entrance => Targets.DungeonGroupIds.Contains(entrance.DungeonGroupId),
            LightingQuestSignageObject board => Targets.HasBoard(board.BoardId),
            LightingSchoolMoveObject door => Targets.IsCraft && door.Next == SchoolSceneState.Craft,
            NaviDataObject place => Targets.IsCraft && place.NaviType == NaviType.Craft,
            QuestTargetObject spot => IsQuesting(spot.QuestTargetId),
            _ => null,
        };
        if (isTarget is { } known)
            UpdateTarget(known, thing);
    }

    /// <param name="rewards">What can be caught there, and the quest that it takes; 0 for none.</param>
    public void OnInitFishingArea(BaseObject area, IEnumerable<(int QuestId, int RewardGroupId)> rewards) =>
        UpdateTarget(HasWantedFish(rewards), area);

    bool HasWantedFish(IEnumerable<(int QuestId, int RewardGroupId)> rewards) => rewards.Any(reward =>
        Targets.RewardGroupIds.Contains(reward.RewardGroupId) && (reward.QuestId == 0 || CheckRequiredQuest(reward.QuestId)));

    bool IsQuesting(int questId) => GetUserOpenQuest(questId) is { QuestState: QuestState.Questing };

    /// <summary>Enemies have their place on the map in any case. It shows those that are wanted, and all in a rush.</summary>
    static void UpdateTarget(bool isTarget, BaseObject thing)
    {
        var marks = UIManager.I.PanelQuestTarget;
        if (marks != null && !isTarget)
            marks.RemoveQuestTargetCursor(thing);
        else if (marks != null && thing is not QuestTargetObject)       // which has a mark of its own
            marks.CreateQuestTargetCursor(thing);
        if (LocalPlayer.Hud() is not { } hud)
            return;
        if (isTarget || thing is Character { SpawnModel: not null })
            hud.MiniMap.CreateIcon(thing);
        else
            hud.MiniMap.DeleteIcon(thing);
    }
}
