using Yarv.MMO;

namespace Yarv;

/// <summary>A signpost to events that last for a while, or the way back from one.</summary>
public sealed class LightingEventSignageObject : LightingSchoolMoveObject
{
    /// <summary>Where the player was before the event.</summary>
    const int FormerPlace = -1;

    DialogControl? returnDialog;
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
        (EventType, leadsBack) = ((Type)data.GetIntParam(2), data.GetBoolParam(BoolParamNum));
        WatchSeason();
    }

    protected override bool IsInSeason() => EventType != Type.Field || ProvinceScheduler.I.GetCurrentEventProvince() is not null;

    public override void Enter()
    {
        if (!leadsBack)
            TellClosed();
        else if (returnDialog == null)
            AskReturn();
    }

    void AskReturn()
    {
        var input = InputManager.I.Lock(this);
        returnDialog = UIManager.I.OpenDialog("元の場所に戻りますか?", DialogType.YesNo, GoBack, onCompleteClose: _ =>
        {
            input.Dispose();
            returnDialog = null;
        });
    }

    void GoBack() => MmoManager.I.FastTravelTaxi(
        FormerPlace, EventType == Type.Dungeon ? FastTravelEventType.Hier : FastTravelEventType.None);
}
