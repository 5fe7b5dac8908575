/*
 * Keeps the room informed of a wall's hit points. nowHp holds the value last dealt with:
 * UpdateParameterEffect sends when Hp differs from it, and Death completes the wall and sends
 * that. Setup and mending bring nowHp level with Hp, so neither passes for a loss.
 */
using Engine;

namespace Yarv;

/// <summary>A wall with hit points. It breaks for everybody.</summary>
public sealed class BreakWall : PlacementObject
{
    [Stored] public int HitPoints = 100;

    int nowHp;

    public override bool IsToldAgain => HasChanged;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        nowHp = Hp;
        Object.Active = MyState != PlacementObjectState.Completed;
    }

    /// <summary>Each loss tells the room of the wall.</summary>
    public override void UpdateParameterEffect()
    {
        base.UpdateParameterEffect();
        if (Hp == nowHp)
            return;
        nowHp = Hp;
        SendParamater();
    }

    public override void Death()
    {
        // A wall that is broken already isn't reported again.
        if (MyState != PlacementObjectState.Completed)
            ChangeStateSend(PlacementObjectState.Completed);
    }

    public void ChangeStateSend(PlacementObjectState state)
    {
        ChangeState(state, false);
        SendParamater();
    }

    /// <summary>A wall that stands again is whole.</summary>
    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        var isBroken = state == PlacementObjectState.Completed;
        // Has to come before the base call, while MyState can still tell that the wall was broken.
        if (!isBroken && MyState == PlacementObjectState.Completed)
            nowHp = Hp = MaxHp;
        Object.Active = !isBroken;
        base.ChangeState(state, sendParams);
    }

    protected override void OnCreated()
    {
        MaxHp = HitPoints;
        base.OnCreated();
    }
}
