using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One leap takes the mushroom over a low wall.</summary>
public sealed class MushroomMonsterStateClimb : CharacterStateGroundBase<Monster>
{
    const int DustEffectId = 2;
    const float Duration = 0.5f;
    const float LeapSpeed = 11;
    const float ForwardSpeed = 3.5f;

    float elapsed;
    bool hasLeapt;

    public override CharacterStateType Type => CharacterStateType.Climb;

    public override void OnEnter()
    {
        elapsed = 0;
        hasLeapt = false;
        Animation.PlayAnime(AnimationID.Climb, false);
        Param.IsLockMovement = true;
        Owner.MaximumAltitude = 0;
    }

    public override void OnUpdate()
    {
        elapsed += (float)Clock.Delta;
        if (hasLeapt)
            Owner.MoveSpeed = ForwardSpeed;
        else if (Stage.ClimbingWallHeight is { } height)
            Leap(height);
        hasLeapt = true;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        Param.IsLockMovement = false;
        Owner.CheckClimbFlg = false;
        base.OnExit(nextStateType);
    }

    public override bool IsEnableTransition() => elapsed > Duration;

    public override bool CheckTransition() => Owner.CheckClimbFlg;

    void Leap(float wallHeight)
    {
        var more = -(float)Clock.Delta * Mover.Gravity.Y * (wallHeight - Owner.Transform.Position.Y);
        Mover.Velocity = new Vector2(0, LeapSpeed + more);
        Stage.ClearHitWall();
        Owner.IsGround = true;
        Stage.ResetClimbingWallHeight();
        Owner.PlayEffect(DustEffectId, Owner.IsLeft ? "R_ankle" : "L_ankle", Vector3.Zero);
        Mover.PlayRunSe();
    }
}
