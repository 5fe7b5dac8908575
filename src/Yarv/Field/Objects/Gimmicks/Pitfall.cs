using Engine;

namespace Yarv;

/// <summary>
/// Gives way under whoever stands on it for too long, and is gone until the room brings it back: it holds as long as the room can't be told.
/// </summary>
public sealed class Pitfall : PlacementObject
{
    /// <summary>How far below the surface feet still stand on it.</summary>
    const float StandingDepth = 0.1f;

    float fallTime;

    /// <summary>Seconds for which somebody has stood there without a break.</summary>
    public float TimeCount { get; private set; }

    public bool IsRiding { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        fallTime = data.Read<PitfallParams>().FallTime;
        TimeCount = 0;
    }

    public override void OnUpdate()
    {
        IsRiding = false;
        base.OnUpdate();
        TimeCount = IsRiding ? TimeCount + (float)Clock.Delta : 0;
        if (IsRiding && TimeCount >= fallTime && (!IsSync || SendParamater(PlacementObjectState.Completed)))
            ChangeState(PlacementObjectState.Completed, false);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        base.ChangeState(state, sendParams);
        if (state != PlacementObjectState.Wait)
            Object.Active = state != PlacementObjectState.Completed;
        if (sendParams)
            SendParamater();
    }

    /// <summary>Heads of those who stand below touch it, too.</summary>
    protected override void OnUpdateToCharacter(Character target) =>
        IsRiding |= target is Human { IsGround: true } && target.GetPosition2D().Y >= Transform.Position.Y - StandingDepth;
}
