/*
 * Hands the events of a placement record to EventManager, which holds one list for the dungeon.
 * SetupSaveData reads the record, checks the quests it names and passes the list on only if the
 * player is on them. Once a list is set, later records are left unread.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv;

/// <summary>Tells which events a dungeon plays at its great moments, as long as the player has the quests that they belong to.</summary>
public sealed partial class DungeonEventSetting : PlacementObject
{
    readonly List<int> requiredOpeningQuestIds = [];
    /// <summary>
    /// True only after this object has passed its list on. When the quests fail the check it stays
    /// false, so a later setup tries again.
    /// </summary>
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
        // Read has to come first, since it fills the quest ids that are checked here. A record
        // without quests passes, as All is true for an empty list.
        isInitialize = IsOpenQuestRequired(requiredOpeningQuestIds);
        if (isInitialize)
            EventManager.I.ReadyDungeonEventList(events);
    }

    public override void FinalForCache()
    {
        // Lets the object serve another record when it is used again. The list that EventManager
        // got is not touched here.
        isInitialize = false;
        base.FinalForCache();
    }

    /// <summary>The player is on all of these quests.</summary>
    public static bool IsOpenQuestRequired(IReadOnlyList<int> questIds) =>
        questIds.All(id => GlobalDataManager.I.QuestManager.OpenQuestModels.Exists(quest => quest.QuestId == id && quest.IsQuesting));

    EventList Read(PlacementSaveData data)
    {
        var told = data.Read<DungeonEventSettingParams>();
        // A reused object still holds the quests of its former record.
        requiredOpeningQuestIds.Clear();
        requiredOpeningQuestIds.AddRange(told.Quests);
        return new EventList
        {
            EnteredDungeon = told.EnteredDungeon,
            EnteredDungeonIsEveryPlay = told.IsEnteredDungeonRepeated,
            EnteredBossRoom = told.EnteredBossRoom,
            EnteredBossRoomIsEveryPlay = told.IsEnteredBossRoomRepeated,
            KnockDownBoss = told.KnockDownBoss,
            KnockDownBossIsEveryPlay = told.IsKnockDownBossRepeated,
            LockAreas =
            [
                .. told.LockAreas.Select(static area => new LockAreaEvent
                {
                    LockAreaId = area.LockArea,
                    EnteredEventId = area.Entered,
                    EnteredEventIsEveryPlay = area.IsEnteredRepeated,
                    ExitedEventId = area.Exited,
                    ExitedEventIsEveryPlay = area.IsExitedRepeated,
                }),
            ],
        };
    }
}
