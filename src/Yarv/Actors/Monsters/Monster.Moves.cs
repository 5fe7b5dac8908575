using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Walking, falling and floating.</summary>
public abstract partial class Monster
{
    /// <summary>How far a jump at a point goes above it.</summary>
    const float JumpMargin = 0.5f;

    /// <summary>Near enough to the point, on each axis.</summary>
    const float FloatTolerance = 0.1f;

    Vector2 movePointMemory;

    /// <summary>Factor on the way of each step.</summary>
    public float MoveSpeedRate { get; set; } = 1;

    /// <summary>Where a floating monster flies, as if it faced right. Zero while it hovers.</summary>
    protected Vector2 MoveDirVec { get; set; }

    protected bool IsFloating => StageHitCheck.IsCheckFloatType;

    /// <summary>Jumps as high as the point and a little more.</summary>
    public override void ForceJump(Vector3 targetPosition)
    {
        if (CurrentStateType == CharacterStateType.Dying)
            return;
        var height = MathF.Max(targetPosition.Y - Transform.LocalPosition.Y + JumpMargin, 0);
        var speed = MathF.Sqrt(height * -2 * MoveController.Gravity.Y);
        var velocity = Vector3.Transform(new Vector3(0, speed, 0), Transform.Rotation);
        MoveController.MaxJumpVelocity = velocity.Y;
        MoveController.Velocity = velocity.AsVector2();
    }

    /// <summary>Turns a floating monster to the point that it is sent to.</summary>
    public void SetMoveFloatVelocity()
    {
        if (CurrentStateType == CharacterStateType.Climb || MoveSetPoint == Vector2.Zero)
        {
            MoveDirVec = movePointMemory = Vector2.Zero;
            return;
        }

        if (MoveDirVec != Vector2.Zero && movePointMemory == MoveSetPoint)
            return;
        movePointMemory = MoveSetPoint;
        var way = MoveSetPoint - MoveController.Position;
        if (MathF.Abs(way.X) < FloatTolerance && MathF.Abs(way.Y) < FloatTolerance)
            return;
        way = Vector2.Normalize(way);
        MoveDirVec = way with { X = MathF.Abs(way.X) };     // to which side, the facing says
    }

    /// <summary>Turns round at once, also while it holds its direction.</summary>
    public void TurnCharacter()
    {
        IsLeft = !IsLeft;
        TurnBody();
        UpdatePosture();
    }

    /// <summary>Takes a floating monster straight to a point, wherever it was going.</summary>
    protected void FlyToPoint(Vector3 point, CharacterMoveType moveType)
    {
        if (MoveSetPoint != Vector2.Zero)
            MoveController.Velocity = MoveDirVec = Vector2.Zero;
        base.MoveToPoint(point, moveType);
        SetMoveFloatVelocity();
    }

    protected override void UpdateVelocity()
    {
        if (IsFloating)
            IsGround = false;
        if (!MoveController.IsEnablePhysics)
        {
            IsGround = true;
            return;
        }

        if (MovesActively())
        {
            UpdateVelocityX();
            UpdateVelocityY();
        }
        else if (IsFloating)
            MoveController.Velocity = Vector2.Zero;
        else
        {
            UpdateGroundVelocityY();
            MoveController.Velocity = MoveController.Velocity with { X = 0 };
        }

        Advance();
    }

    protected virtual void UpdateVelocityX()
    {
        var x = (MoveSpeed * MoveDirection + CharacterGimmickValue.GimmickVelocity.X) * MoveSpeedRate * (IsFloating ? MoveDirVec.X : 1);
        MoveController.Velocity = MoveController.Velocity with { X = MoveController.IsForceVelocityX ? MoveController.ForceVelocityX : x };
    }

    protected override void UpdateVelocityY()
    {
        if (IsHitStopping)
            HoldHeight();
        else if (IsFloating)
            UpdateFloatVelocityY();
        else
            UpdateGroundVelocityY();
    }

    /// <summary>Away from home, in action or hurt; else it only falls.</summary>
    bool MovesActively() => OwnerType == OwnerType.Others || MoveSetPoint != Vector2.Zero
        || CurrentStateType is CharacterStateType.Dying or CharacterStateType.SkillAttack
        || CurrentStateType == CharacterStateType.HitBack && IsOwn;

    /// <summary>Time stands still, but not for the push of a blow: it may lead up a slope.</summary>
    void HoldHeight()
    {
        if (!IsFloating)
            StageHitCheck.CheckStageCollisions();
        MoveController.Velocity = MoveController.Velocity with { Y = 0 };
    }

    void UpdateGroundVelocityY()
    {
        base.UpdateVelocityY();
        var velocity = MoveController.Velocity + new Vector2(0, CharacterGimmickValue.GimmickVelocity.Y);
        MoveController.Velocity = MoveController.IsForceVelocityX ? velocity with { X = MoveController.ForceVelocityX } : velocity;
    }

    void UpdateFloatVelocityY()
    {
        var y = 0f;
        if (!Dravik.Math.FloatEqual(MoveDirVec.Y, 0))
        {
            StageHitCheck.CheckStageCollisions();
            y = MoveController.IsForceVelocityY ? MoveController.ForceVelocityY : MoveSpeed * MoveDirVec.Y * MoveSpeedRate;
        }

        MoveController.Velocity = MoveController.Velocity with { Y = y };
    }

    /// <summary>Plans the step. What falls keeps its speed free of the rate, or it would multiply with every step.</summary>
    void Advance()
    {
        var start = MoveController.IsMovingForce ? MoveController.ForcePos : MoveController.Position;
        MoveController.IsMovingForce = false;
        var way = MoveController.Velocity * new Vector2(1, IsFloating ? 1 : MoveSpeedRate) * (float)Clock.Delta;
        MoveController.FixPos = start + way;
        if (IsThrough || IsFloating)
            return;
        if (!IsGround)
            MoveController.FixPos = StageHitCheck.ClampPositionCheckGround(start, way);
        else if (!Dravik.Math.FloatEqual(MoveController.Position.Y, StageHitCheck.CurrentGroundY)
            || !Dravik.Math.FloatEqual(GroundIgnoreRange, TempGroundIgnoreRange))
        {
            MoveController.FixPos = MoveController.FixPos with { Y = StageHitCheck.CurrentGroundY };
            GroundIgnoreRange = TempGroundIgnoreRange;
        }
    }
}
