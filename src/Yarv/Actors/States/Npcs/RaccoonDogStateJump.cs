/*
 * Starts a jump when one was asked for, the owner stands on the ground, no gimmick forbids it and
 * the last jump is long enough ago. Entering launches the owner and uses up the request; leaving
 * resets the mover's jump velocity limit.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class RaccoonDogStateJump : RaccoonDogStateAirBase
{
    /// <summary>In seconds, between two jumps.</summary>
    const double JumpInterval = 0.3;

    /// <summary>
    /// Minus infinity lets the first jump through at whatever time the clock shows.
    /// </summary>
    double prevJumpTime = double.NegativeInfinity;

    public override CharacterStateType Type => CharacterStateType.Jump;

    public override void OnEnter()
    {
        base.OnEnter();
        if (Param.MoveType == CharacterMoveType.Stop)
            Owner.MoveSpeed = 0;
        UpdateSpeed();
        Owner.Jump();
        if (IsUser)
            PresentOwnJump();
        Animation.PlayAnime(AnimationID.JumpRise, false);
        // After a jump at 10.0 the next must come later than 10.3.
        prevJumpTime = Clock.Time;
        Owner.IsGround = Owner.IsTopReached = Owner.CheckClimbFlg = false;
        Owner.MaximumAltitude = Owner.GetMaximumAlititude();
        Owner.SetIKActive(false);
        Owner.ResetNormalAttackComboCount();
        // Left set, the request would start another jump after landing.
        Param.Trigger.Jump = false;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        Mover.ResetMaxJumpVelocity();
        base.OnExit(nextStateType);
    }

    public override bool CheckTransition() =>
        Param.Trigger.Jump && Owner.IsGround && !Owner.CharacterGimmickValue.GimmickJumpDisable && Clock.Time > prevJumpTime + JumpInterval;
}
