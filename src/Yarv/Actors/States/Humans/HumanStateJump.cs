using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character rises. Ropes and scripts can force a jump, which the player doesn't steer.</summary>
public sealed class HumanStateJump : HumanStateAirBase
{
    /// <summary>In seconds, between two jumps.</summary>
    const double JumpInterval = 0.3;

    bool isForcedLeft;
    double prevJumpTime = double.NegativeInfinity;

    public override CharacterStateType Type => CharacterStateType.Jump;

    /// <summary>Set before the jump is entered.</summary>
    public bool IsForce { get; set; }

    /// <summary>Units a second, negative to the left.</summary>
    public float ForceMoveSpeed { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        if (IsForce)
            BeginForced();
        else
            Owner.Jump();
        Param.VelocityY = Mover.Velocity.Y;     // who is thrown up out of a fall would rise in its pose
        if (Param.MoveType == CharacterMoveType.Stop)
            Owner.MoveSpeed = 0;
        UpdateSpeed();
        Stage.OnJump();
        if (IsUser)
        {
            Param.JumpedCurrentInput = true;
            PresentOwnJump();
        }

        Owner.EquipController?.OnJump();
        Animation.PlayAnime(AnimationID.JumpRise, false);
        prevJumpTime = Clock.Time;
        Owner.IsGround = false;
        Owner.IsTopReached = false;
        Owner.MaximumAltitude = Owner.GetMaximumAlititude();
        Owner.SetIKActive(false);
        Owner.CheckClimbFlg = false;
        Owner.ResetNormalAttackComboCount();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        IsForce = false;
        Mover.ResetMaxJumpVelocity();
        base.OnExit(nextStateType);
    }

    public override bool CheckTransition() =>
        Param.Trigger.Jump && Owner.IsGround && !Owner.IsCrouching
        && !Owner.CharacterGimmickValue.GimmickJumpDisable && Clock.Time > prevJumpTime + JumpInterval;

    protected override void UpdateSpeed()
    {
        if (IsForce)
            Param.MoveType = CharacterMoveType.Force;
        if (Param.MoveType == CharacterMoveType.Force)
            Owner.MoveSpeed = Owner.IsLeft == isForcedLeft ? ForceMoveSpeed : -ForceMoveSpeed;
        else
            base.UpdateSpeed();
    }

    void BeginForced()
    {
        Param.MoveType = CharacterMoveType.Force;
        if (ForceMoveSpeed == 0)
            return;
        isForcedLeft = ForceMoveSpeed < 0;
        ForceMoveSpeed = MathF.Abs(ForceMoveSpeed);
    }
}
