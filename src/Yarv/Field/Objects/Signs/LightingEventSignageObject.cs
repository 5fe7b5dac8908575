using System;
using System.Collections;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>A signpost to events that last for a while, or the way back from one.</summary>
public sealed class LightingEventSignageObject : LightingSchoolMoveObject
{
    /// <summary>Where the player was before the event.</summary>
    internal const int FormerPlace = -1;

    internal const string ReturnMessage = "元の場所に戻りますか?";

    /// <summary>Tells of the board of dungeons.</summary>
    public const int DungeonTalk = 52000101;

    DialogControl? returnDialog;
    Routine? visit;
    int fastTravelId;
    bool leadsBack;

    /// <summary>By number in records.</summary>
    public enum Type
    {
        Dungeon = 0,

        /// <summary>Stands there only while an event province is open.</summary>
        Field = 1,

        FastTravel = 2,
    }

    public Type EventType { get; private set; }

    public override SchoolSceneState SceneType => SchoolSceneState.EventListBoard;

    protected override bool AvoidUnlockEffect => true;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LightingEventSignageObjectParams>();
        (EventType, fastTravelId, leadsBack) = ((Type)told.Type, told.Stop, told.LeadsBack);
        WatchSeason();
    }

    protected override bool IsInSeason() => EventType != Type.Field || ProvinceScheduler.I.GetCurrentEventProvince() is not null;

    public override void Enter()
    {
        UIManager.I.ClearOtherUserProfile();
        if (leadsBack && returnDialog == null)
            AskReturn();
        else if (!leadsBack && visit is null or { Ended: true })
            visit = BattleSceneManager.I.RunOnStage(OpenBoard(EventType, fastTravelId, GetObjectActivete));
    }

    /// <summary>Lets the player choose where to travel. Whoever sees the dungeons' board for the first time is told about it.</summary>
    /// <param name="fastTravelId">For a sign to one stop.</param>
    /// <param name="isPresent">Asked after that: the way may have gone meanwhile.</param>
    public static IEnumerator OpenBoard(Type type, int fastTravelId = 0, Func<bool>? isPresent = null)
    {
        using var buttons = BattleSceneManager.I.Panel.InputLocker.Hold(typeof(PanelEventListBoard));
        if (type == Type.Dungeon)
            yield return TalkManager.I.TellOnce(DungeonTalk);
        using var input = InputManager.I.Lock(typeof(PanelEventListBoard));
        if (isPresent?.Invoke() != false)
            yield return PanelEventListBoard.OpenPanel(type, fastTravelId);
    }

    void AskReturn()
    {
        var input = InputManager.I.Lock(this);
        returnDialog = UIManager.I.OpenDialog(ReturnMessage, DialogType.YesNo, GoBack, onCompleteClose: _ =>
        {
            input.Dispose();
            returnDialog = null;
        });
    }

    void GoBack() => MmoManager.I.FastTravelTaxi(
        FormerPlace, EventType == Type.Dungeon ? FastTravelEventType.Hier : FastTravelEventType.None);
}
