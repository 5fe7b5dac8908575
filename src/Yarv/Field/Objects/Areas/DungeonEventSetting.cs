using System.Collections.Generic;
using System.Linq;

namespace Yarv;

/// <summary>Tells which events a dungeon plays at its great moments, as long as the player has the quests that they belong to.</summary>
public sealed partial class DungeonEventSetting : PlacementObject
{
    readonly List<int> requiredOpeningQuestIds = [];
    bool isInitialize;

    public enum Trigger
    {
        EnteredDungeon = 0,
        EnteredBossRoom = 1,
        KnockDownBoss = 2,

        /// <summary>Comes with the event id of the area, as does the next.</summary>
        EnteredLockArea = 3,

        ExitedLockArea = 4,
    }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        if (isInitialize || EventManager.I.IsDungeonEventListSet)
            return;
        var events = Read(data);
        isInitialize = IsOpenQuestRequired(requiredOpeningQuestIds);
        if (isInitialize)
            EventManager.I.ReadyDungeonEventList(events);
    }

    public override void FinalForCache()
    {
        isInitialize = false;
        base.FinalForCache();
    }

    /// <summary>The player is on all of these quests.</summary>
    public static bool IsOpenQuestRequired(IReadOnlyList<int> questIds) =>
        questIds.All(id => GlobalDataManager.I.QuestManager.OpenQuestModels.Exists(quest => quest.QuestId == id && quest.IsQuesting));

    EventList Read(PlacementSaveData data)
    {
        const int Areas = 4, AreaSize = 3;
        var count = System.Math.Clamp(data.GetIntParam(Areas), 0, System.Math.Max(0, data.IntParams.Count - Areas) / AreaSize);
        var events = new EventList
        {
            EnteredDungeon = data.GetIntParam(1),
            EnteredDungeonIsEveryPlay = data.GetBoolParam(1),
            EnteredBossRoom = data.GetIntParam(2),
            EnteredBossRoomIsEveryPlay = data.GetBoolParam(2),
            KnockDownBoss = data.GetIntParam(3),
            KnockDownBossIsEveryPlay = data.GetBoolParam(3),
            LockAreas =
            [
                .. from i in Enumerable.Range(0, count)
                   let first = Areas + 1 + AreaSize * i
                   select new LockAreaEvent
                   {
                       LockAreaId = data.GetIntParam(first),
                       EnteredEventId = data.GetIntParam(first + 1),
                       EnteredEventIsEveryPlay = data.GetBoolParam(4 + 2 * i),
                       ExitedEventId = data.GetIntParam(first + 2),
                       ExitedEventIsEveryPlay = data.GetBoolParam(5 + 2 * i),
                   },
            ],
        };
        var quests = Areas + 1 + AreaSize * count;
        requiredOpeningQuestIds.Clear();
        requiredOpeningQuestIds.AddRange(data.IntParams.Skip(quests + 1).Take(data.GetIntParam(quests)));
        return events;
    }
}
