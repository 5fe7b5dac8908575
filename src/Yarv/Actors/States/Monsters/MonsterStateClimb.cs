using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The monster hops onto a low wall.</summary>
/// <param name="duration">In seconds.</param>
/// <param name="velocityY">Units a second, at the start.</param>
public sealed class MonsterStateClimb(float duration, float velocityY) : CharacterStateGroundBase<Monster>
{
    const int DustEffectId = 2;

    float remainingTime;
    float gravityScaleMemory;

    public override CharacterStateType Type => CharacterStateType.Climb;

    public override void OnEnter()
    {
        Param.IsLockMovement = true;
        Owner.MaximumAltitude = 0;
        gravityScaleMemory = Mover.GravityScale;
        Mover.GravityScale = 1;
        Animation.PlayAnime(AnimationID.Climb, false);
        Mover.Velocity = new Vector2(Mover.Velocity.X, velocityY);
        Mover.ResetMaxJumpVelocity();
        Stage.ClearHitWall();
        Owner.IsGround = true;
        Stage.ResetClimbingWallHeight();
        Owner.PlayEffect(DustEffectId, Owner.IsLeft ? "R_ankle" : "L_ankle", Vector3.Zero);
        Mover.PlayRunSe();
        remainingTime = duration;
    }

    public override void OnFixedUpdate()
    {
        remainingTime -= (float)Clock.Delta;
        Owner.MoveSpeed = 2 * Mover.GetSpeed(SpeedType.Walk);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        Param.IsLockMovement = false;
        Owner.CheckClimbFlg = false;
        Mover.GravityScale = gravityScaleMemory;
        Stage.ResetClimbingWallHeight();
        base.OnExit(nextStateType);
    }

    public override bool IsEnableTransition() => remainingTime <= 0;

    public override bool CheckTransition() => Owner.CheckClimbFlg;
}
