using System;
using Engine;

namespace Yarv;

// What a dungeon plays at its great moments. The device keeps the list, as each field of a dungeon is a scene of its own.
public sealed partial class EventManager
{
    const string DUNGEON_EVENT_LIST_NAME = "DungeonEventList";

    public DungeonEventSetting.EventList DungeonEventList { get; private set; } = new();

    /// <summary>A dungeon has handed its events over, and nobody has entered it yet.</summary>
    public bool IsDungeonEventListSet { get; private set; }

    /// <summary>Nothing is left to be seen before the dungeon begins.</summary>
    public bool IsEndEnteredDungeonEvent { get; private set; } = true;

    /// <summary>Nothing is left to be seen after the boss.</summary>
    public bool IsEndKnockDownBossEvent { get; private set; } = true;

    public void ReadyDungeonEventList(DungeonEventSetting.EventList list)
    {
        DungeonEventList = list;
        Settings.Set(DUNGEON_EVENT_LIST_NAME, list.GetJson());
        RequestVistrelHistoryCash(
        [
            list.EnteredDungeon, list.EnteredBossRoom, list.KnockDownBoss,
            .. list.LockAreas.ConvertAll(static area => area.EnteredEventId), .. list.LockAreas.ConvertAll(static area => area.ExitedEventId),
        ]);
        IsEndEnteredDungeonEvent = list is { EnteredDungeon: 0, EnteredBossRoom: 0 };
        IsEndKnockDownBossEvent = list.KnockDownBoss == 0;
        IsDungeonEventListSet = true;
    }

    public void ClearDungeonEventList()
    {
        (DungeonEventList, IsDungeonEventListSet) = (new(), false);
        Settings.Set(DUNGEON_EVENT_LIST_NAME, "");
    }

    /// <summary>A moment of the dungeon has come. Its event plays if it has one.</summary>
    /// <param name="value">The event id of a lock area; 0 for the other moments.</param>
    /// <param name="onStarted">Gets whether anything plays.</param>
    /// <param name="onFinished">Always runs.</param>
    public void CheckAndPlayDungeonEvent(
        DungeonEventSetting.Trigger trigger, int value, Action<bool>? onStarted = null, Action? onFinished = null)
    {
        if (trigger == DungeonEventSetting.Trigger.EnteredDungeon)
            IsDungeonEventListSet = false;
        else
            DungeonEventList.SetFromSettings(DUNGEON_EVENT_LIST_NAME);
        var (eventId, isEveryPlay) = DungeonEventList.Find(trigger, value);
        PlayDungeonEvent(eventId, isEveryPlay, onStarted, () =>
        {
            IsEndEnteredDungeonEvent |= trigger is DungeonEventSetting.Trigger.EnteredDungeon or DungeonEventSetting.Trigger.EnteredBossRoom;
            IsEndKnockDownBossEvent |= trigger == DungeonEventSetting.Trigger.KnockDownBoss;
            onFinished?.Invoke();
        });
    }

    /// <inheritdoc cref="CheckAndPlayDungeonEvent"/>
    /// <param name="isEveryPlay">Also if the player has seen it.</param>
    public void PlayDungeonEvent(int eventId, bool isEveryPlay, Action<bool>? onStarted, Action? onFinished) =>
        Decide(eventId, isEveryPlay, isPlayed =>
        {
            if (isPlayed)
            {
                if (LocalPlayer.Hud() is { } hud)
                    hud.CloseDungeonMenu();
                PlayNow(eventId, onFinished);
            }

            onStarted?.Invoke(isPlayed);
            if (!isPlayed)
                onFinished?.Invoke();
        });

    /// <summary>Tells whether there is anything to play. The player can't act as long as that isn't known.</summary>
    void Decide(int eventId, bool isEveryPlay, Action<bool> onEnd)
    {
        if (eventId == 0 || isEveryPlay)
        {
            onEnd(HasScript(eventId));
            return;
        }

        var input = InputManager.I.Lock(this);
        CheckNotPlayVistrel(eventId, isNew =>
        {
            onEnd(isNew);
            input.Dispose();
        });
    }
}
