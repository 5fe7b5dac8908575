using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

// What things in the field ask for. No event has a script yet: each ends as it begins and counts as seen.
public sealed partial class EventManager
{
    const string DungeonEventsKey = "DungeonEventList";

    readonly Dictionary<int, Vector2> markers = [];

    /// <summary>What the present dungeon plays at its great moments.</summary>
    public DungeonEventSetting.EventList DungeonEventList { get; private set; } = new();

    /// <summary>A dungeon has handed its events over, and nobody has entered it yet.</summary>
    public bool IsDungeonEventListSet { get; private set; }

    /// <summary>Nothing is left to be seen after the boss.</summary>
    public bool IsEndKnockDownBossEvent { get; private set; } = true;

    /// <summary>Plays as soon as the scene has begun; 0 for none.</summary>
    public int ReservationSceneEndEventId { get; set; }

    /// <summary>The reserved event plays only once in the life of an account.</summary>
    public bool IsNeedCheckReadSceneEndEvent { get; set; }

    /// <param name="playerStartPos">Where the player's character is put first.</param>
    /// <param name="onFinish">Always runs.</param>
    public void PlayEvent(
        int eventId, Vector2? playerStartPos = null, bool fastStart = false, bool canControlPlayer = false, Action? onFinish = null,
        bool doCharaFade = true) => onFinish?.Invoke();

    /// <param name="onEnd">Gets whether the player has not seen the event.</param>
    public void CheckNotPlayVistrel(int eventId, Action<bool> onEnd) => onEnd(false);

    /// <summary>A place of the field that scripts know by a number.</summary>
    public void SetEventPosMarker(int key, Vector2 position) => markers[key] = position;

    public void ReadyDungeonEventList(DungeonEventSetting.EventList list)
    {
        DungeonEventList = list;
        Settings.Set(DungeonEventsKey, list.GetJson());
        IsEndKnockDownBossEvent = list.KnockDownBoss == 0;
        IsDungeonEventListSet = true;
    }

    /// <summary>A moment of the dungeon has come. Its event plays if it has one.</summary>
    /// <param name="value">The event id of a lock area; 0 for the other moments.</param>
    /// <param name="onFinished">Always runs.</param>
    public void CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger trigger, int value, Action? onFinished = null)
    {
        if (trigger == DungeonEventSetting.Trigger.EnteredDungeon)
            IsDungeonEventListSet = false;
        else
            DungeonEventList.SetFromSettings(DungeonEventsKey);
        var (eventId, isEveryPlay) = DungeonEventList.Find(trigger, value);
        if (eventId == 0)
            Finish();
        else if (isEveryPlay)
            PlayEvent(eventId, onFinish: Finish);
        else
            CheckNotPlayVistrel(eventId, isNew =>
            {
                if (isNew)
                    PlayEvent(eventId, onFinish: Finish);
                else
                    Finish();
            });

        void Finish()
        {
            if (trigger == DungeonEventSetting.Trigger.KnockDownBoss)
                IsEndKnockDownBossEvent = true;
            onFinished?.Invoke();
        }
    }
}
