using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Plays an event when the player walks in, or when the scene begins. Usually once in the life of an account.</summary>
public sealed class EventTriggerGimmick : PlacementObject
{
    [Stored] public BoxCollider2D Area;

    int playEventId = -1;
    int tutorialEventId;
    float playerStartXPosition;
    bool isSceneInFastStart;
    bool isEveryPlayEvent;
    bool canControlPlayer;
    bool fadeOutChara = true;

    /// <summary>An event of this trigger is running.</summary>
    public bool IsPlayEvent { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<EventTriggerGimmickParams>();
        (playEventId, tutorialEventId, playerStartXPosition) = (told.Event, told.Lesson, told.Stand);
        (Area.Offset, Area.Size) = (told.Offset, told.Size);
        (isSceneInFastStart, isEveryPlayEvent) = (told.IsAtStart, told.IsRepeated);
        (canControlPlayer, fadeOutChara) = (told.IsPlayerFree, told.HidesOthers);
        IsPlayEvent = false;
        if (!isEveryPlayEvent)
            EventManager.I.AddVistrelHistryRequest(playEventId);
        if (isSceneInFastStart)
            EventManager.I.ReservationEventId(playEventId, isEveryPlayEvent, FieldId);
    }

    /// <summary>All triggers of the field ask together, before the player comes by.</summary>
    public override void LatedSetupData()
    {
        base.LatedSetupData();
        EventManager.I.RequestVistrelHistory();
    }

    /// <summary>Not for somebody who is thrown in.</summary>
    protected override bool IsTouchEvent(Collider2D coll) => !isSceneInFastStart && coll.OwnCharacter() is { Hp: > 0 };

    protected override void OnTouchEvent(Collider2D coll)
    {
        if (IsPlayEvent)
            return;
        if (isEveryPlayEvent)
            Run(PlayEvent());
        else
            EventManager.I.CheckNotPlayVistrel(playEventId, isNew =>
            {
                if (isNew)
                    Run(PlayEvent());
            });
    }

    /// <summary>
    /// The event itself keeps the player's hands off, as soon as its turn comes. One that only stops him on his way takes no blow out of them.
    /// </summary>
    IEnumerator PlayEvent()
    {
        while (canControlPlayer && LocalPlayer.IsFighting)
            yield return null;
        if (IsPlayEvent)
            yield break;
        IsPlayEvent = true;
        var isLesson = tutorialEventId >= 1;
        Vector2? start = canControlPlayer ? null : GetPosition2D() + new Vector2(playerStartXPosition, 0);
        EventManager.I.PlayEvent(
            playEventId, start, fastStart: isLesson && canControlPlayer, canControlPlayer: isLesson && canControlPlayer, onFinish: () =>
            {
                IsPlayEvent = false;
                if (isLesson && EventManager.TutorialState < tutorialEventId && !EventManager.I.CheckNotPlayVistrelInCache(playEventId))
                    StoreLesson(tutorialEventId);
            }, doCharaFade: fadeOutChara);
    }

    static void StoreLesson(int status)
    {
        var input = InputManager.I.Lock(typeof(EventTriggerGimmick));
        EventManager.I.Run(EventManager.I.UpdateTutorialState(status, _ => input.Dispose()));
    }
}
