using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

// What waits for the player in the next field: it plays before he sees that.
public sealed partial class EventManager
{
    readonly List<Reservation> reservations = [];
    readonly List<Action> reservationSceneEndActions = [];
    Reservation? playingReservation;
    bool isEndReservationAction;

    /// <summary>Quests may begin talks.</summary>
    public bool CanStartEvent { get; private set; }

    /// <summary>The player has arrived, and what was due there has begun.</summary>
    public bool IsEndResume { get; private set; }

    /// <summary>The stage is built anew.</summary>
    public void Init()
    {
        eventPlaybackStandby.RemoveAll(static waiting => waiting.PlayerStartPos is not null);       // their triggers ask again
        (IsEndResume, IsEndEnteredDungeonEvent, IsEndKnockDownBossEvent) = (false, true, true);
        CommonEventAction.InitEventPosMarker();
    }

    public void EnabledCanStartEvent() => CanStartEvent = true;

    public void DisableCanStartEvent() => CanStartEvent = false;

    /// <summary>Plays the event at the next change of the field, unless the player has seen it.</summary>
    public void ReservationEventId(int id) => Reserve(new Reservation(id, IsEveryPlay: false, FieldId: null));

    /// <summary>Plays the event when the player comes to that field.</summary>
    /// <param name="isEveryPlay">Also if he has seen it.</param>
    public void ReservationEventId(int id, bool isEveryPlay, int fieldId) => Reserve(new Reservation(id, isEveryPlay, fieldId));

    /// <summary>The line is lost, and the stage will be built anew: a reserved event that it cuts off comes again there.</summary>
    public void ReserveAgain()
    {
        if (playingReservation is { } lost)
            reservations.Insert(0, lost);
        playingReservation = null;
    }

    /// <summary>Does something at the next change of the field. It calls <see cref="EndReservationSceneEndAction"/> when it is done.</summary>
    public void ReserveSceneEndAction(Action action) => reservationSceneEndActions.Add(action);

    public void EndReservationSceneEndAction() => isEndReservationAction = true;

    /// <summary>Plays what is due where the player has come to, behind the screen that still covers the field.</summary>
    /// <param name="onStart">Gets whether anything plays. It uncovers the screen then.</param>
    /// <param name="onFinished">Runs at its end, or at once.</param>
    public void CheckAndPlayEventAtChangeField(Action<bool>? onStart, Action? onFinished)
    {
        IsEndResume = CanStartEvent = true;
        if (MmoManager.I.CurrentRoomType != RoomType.Dungeon)
            ClearDungeonEventList();
        if (IsLoadingVistrelHistory)
            Run(WaitCompleteVistrelHistoryCashe(() => OnReadyEvent(onStart, onFinished)));
        else
            OnReadyEvent(onStart, onFinished);
    }

    /// <summary>For those who can't know whether the player has arrived.</summary>
    public IEnumerator PlayEventAfterResume(
        int eventId, Vector2? playerStartPos = null, bool fastStart = false, bool canControlPlayer = false, Action? onFinish = null,
        bool doCharaFade = true)
    {
        while (!IsEndResume)
            yield return null;
        PlayEvent(eventId, playerStartPos, fastStart, canControlPlayer, onFinish, doCharaFade);
    }

    /// <summary>Reserved events come first, then reserved actions, then what belongs to the dungeon.</summary>
    void OnReadyEvent(Action<bool>? onStart, Action? onFinished)
    {
        var field = BattleSceneManager.IsValid ? BattleSceneManager.I.CurrentFieldId : 0;
        var isBossField = GameCameraBase.CheckBossField();
        reservations.RemoveAll(entry => entry.FieldId is { } bound && bound != field);
        if (reservations.Count > 0)
        {
            var next = reservations[0];
            reservations.RemoveAt(0);
            Decide(next.EventId, next.IsEveryPlay, isPlayed =>
            {
                if (!isPlayed)
                {
                    OnReadyEvent(onStart, onFinished);
                    return;
                }

                playingReservation = next;
                PlayNow(next.EventId, () => EndReservation(onFinished));
                onStart?.Invoke(true);
            });
        }
        else if (reservationSceneEndActions.Count > 0 && !isBossField)
        {
            Run(PlayReservationSceneEndActions());
            onStart?.Invoke(true);
            onFinished?.Invoke();
        }
        else if (isBossField)
            CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger.EnteredBossRoom, 0, onStart, onFinished);
        else
            EnterDungeon(onFinished, onStart);
    }

    /// <summary>What follows comes after its next try, if there is one.</summary>
    void EndReservation(Action? onFinished)
    {
        if (playingReservation is null)
            return;
        playingReservation = null;
        EnterDungeon(onFinished);
    }

    /// <summary>Nothing else is to be seen here before the dungeon's first scene, if this is one.</summary>
    void EnterDungeon(Action? onFinished, Action<bool>? onStart = null)
    {
        if (IsDungeonEventListSet)
        {
            CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger.EnteredDungeon, 0, onStart, onFinished);
            return;
        }

        onStart?.Invoke(false);
        onFinished?.Invoke();
    }

    void Reserve(Reservation entry)
    {
        if (!reservations.Exists(known => known.EventId == entry.EventId))
            reservations.Add(entry);
    }

    IEnumerator PlayReservationSceneEndActions()
    {
        using var input = InputManager.I.Lock(this);
        while (reservationSceneEndActions.Count > 0)
        {
            var next = reservationSceneEndActions[0];
            reservationSceneEndActions.RemoveAt(0);
            isEndReservationAction = false;
            next();
            while (!isEndReservationAction)
                yield return null;
        }

        if (LocalPlayer.Hud() is { } hud)
            hud.Open();
        EnterDungeon(null);
    }

    /// <summary>Events first in line, and at once.</summary>
    void PlayNow(int eventId, Action? onFinish)
    {
        PlayEvent(eventId, onFinish: onFinish);
        if (playing is null)
            Play(eventPlaybackStandby.FindIndex(waiting => waiting.EventId == eventId));
    }

    /// <param name="FieldId">It plays nowhere else; null for anywhere.</param>
    readonly record struct Reservation(int EventId, bool IsEveryPlay, int? FieldId);
}
