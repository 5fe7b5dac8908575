using Engine;

namespace Yarv;

/// <summary>A key that the player picks up for everybody by walking into it.</summary>
public sealed class KeyObject : PlacementObject
{
    /// <summary>The key itself.</summary>
    [Stored] public SceneObject ChiledObject;

    string? finder;

    public override bool IsToldAgain => HasChanged;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        finder = null;
        ChiledObject.Active = MyState != PlacementObjectState.Completed;
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state;
        ChiledObject.Active = state != PlacementObjectState.Completed;
        if (state == PlacementObjectState.Completed && finder is not null && UIManager.I.PanelEventLog.Alive() is { } log)
            log.Entry(MessageManager.I.Get(MessageKey.FIELD_GET_KEY, finder));
        if (sendParams)
            SendParamater();
    }

    /// <summary>It is gone only once the room could be told. Who stands there when play begins finds it, too.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        if (MyState == PlacementObjectState.Completed || !target.IsOwnCharacter || !SendParamater(PlacementObjectState.Completed))
            return;
        finder = target.GetName();
        ChangeState(PlacementObjectState.Completed, false);
    }
}
