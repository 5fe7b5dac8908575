using Engine;

namespace Yarv;

/// <summary>Gives way under whoever stands on it for too long, and is gone until the room brings it back.</summary>
public sealed class Pitfall : PlacementObject
{
    float fallTime;

    /// <summary>Seconds for which somebody has stood there without a break.</summary>
    public float TimeCount { get; private set; }

    public bool IsRiding { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        fallTime = data.GetFloatParam(0);
        TimeCount = 0;
    }

    public override void OnUpdate()
    {
        IsRiding = false;
        base.OnUpdate();
        TimeCount = IsRiding ? TimeCount + (float)Clock.Delta : 0;
        if (IsRiding && TimeCount >= fallTime)
            ChangeState(PlacementObjectState.Completed, true);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        base.ChangeState(state, sendParams);
        if (state != PlacementObjectState.Wait)
            Object.Active = state != PlacementObjectState.Completed;
        if (sendParams)
            SendParamater();
    }

    protected override void OnUpdateToCharacter(Character target) => IsRiding |= target is Human { IsGround: true };
}
