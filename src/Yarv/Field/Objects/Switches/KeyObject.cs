using Engine;

namespace Yarv;

/// <summary>A key that the player picks up for everybody by walking into it.</summary>
public sealed class KeyObject : PlacementObject
{
    /// <summary>The key itself.</summary>
    [Stored] public SceneObject ChiledObject;

    string? finder;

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
        if (state == PlacementObjectState.Completed && finder is not null && UIManager.I.PanelEventLog is var log && log != null)
            log.Entry(MessageManager.I.Get(MessageKey.FIELD_GET_KEY, finder));
        if (sendParams)
            SendParamater();
    }

    protected override bool IsTouchEvent(Collider2D coll) =>
        base.IsTouchEvent(coll) && coll.OwnCharacter() != null && MyState != PlacementObjectState.Completed;

    /// <summary>It is gone only once the room could be told; whoever enters the map inside it has to be seen first.</summary>
    protected override void OnTouchEvent(Collider2D coll)
    {
        if (!SendParamater(PlacementObjectState.Completed))
            return;
        finder = coll.OwnCharacter()!.GetName();
        ChangeState(PlacementObjectState.Completed, false);
    }
}
