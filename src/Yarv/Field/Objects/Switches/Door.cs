using Engine;

namespace Yarv;

/// <summary>A door that the player opens for everybody by walking into it, once it is <see cref="PlacementObjectState.Active"/>.</summary>
public sealed class Door : PlacementObject
{
    /// <summary>The part that moves, if any.</summary>
    [Stored] public ObjMove? ObjMove;

    string? opener;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        opener = null;
        Object.Active = MyState != PlacementObjectState.Completed;
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        if (ObjMove != null)
            ObjMove!.SetupTween();
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state;
        Object.Active = state != PlacementObjectState.Completed;
        if (state == PlacementObjectState.Completed && opener is not null && UIManager.I.PanelEventLog is var log && log != null)
            log.Entry($"{opener} がドアを開けました！");
        if (sendParams)
            SendParamater();
    }

    protected override bool IsTouchEvent(Collider2D coll) =>
        base.IsTouchEvent(coll) && coll.OwnCharacter() != null && MyState == PlacementObjectState.Active;

    /// <summary>It opens when the room says so, for its opener too.</summary>
    protected override void OnTouchEvent(Collider2D coll)
    {
        opener = coll.OwnCharacter()!.GetName();
        SendParamater(PlacementObjectState.Completed);
    }
}
