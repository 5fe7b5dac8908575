using Engine;

namespace Yarv;

/// <summary>A door that the player opens for everybody by walking into it, once it is <see cref="PlacementObjectState.Active"/>.</summary>
public sealed class Door : PlacementObject
{
    /// <summary>The part that moves, if any.</summary>
    [Stored] public ObjMove? ObjMove;

    string? opener;

    public override bool IsToldAgain => HasChanged;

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
        if (state == PlacementObjectState.Completed && opener is not null && UIManager.I.PanelEventLog.Alive() is { } log)
            log.Entry($"{opener} がドアを開けました！");
        Object.Active = state != PlacementObjectState.Completed;
        if (sendParams)
            SendParamater();
    }

    /// <summary>It opens when the room says so, for its opener too. Who stands there when it is unlocked needn't come again.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        if (opener is null && MyState == PlacementObjectState.Active && target.IsOwnCharacter && SendParamater(PlacementObjectState.Completed))
            opener = target.GetName();
    }

    protected override bool IsExitEvent(Collider2D coll) => coll.OwnCharacter() != null;

    protected override void OnExitEvent(Collider2D coll) => opener = null;
}
