using System;
using System.Numerics;
using Engine;
using Math = Dravik.Math;

namespace Yarv;

// One tick: from what the states want, the gimmicks push and the ground holds to the place where the body goes.
public sealed partial class MoveController
{
    const float MaxFallVelocity = -20;
    const float MaxMovement = 10;

    /// <summary>Of movement summed over the ticks, between two steps that sound.</summary>
    const float FootstepSpan = 100;

    float nextFootstepMovement;
    bool isDiving;
    float finishGravityY;

    /// <summary>Lets jumps go faster than anybody runs.</summary>
    public bool IgnoreClamp { get; set; }

    public bool IsForceVelocityX { get; set; }

    public float ForceVelocityX { get; set; }

    public bool IsForceVelocityY { get; set; }

    public float ForceVelocityY { get; set; }

    /// <summary>The next tick starts from <see cref="ForcePos"/>.</summary>
    public bool IsMovingForce { get; set; }

    public Vector2 ForcePos { get; set; }

    /// <summary>Replaces the horizontal velocity when it isn't 0.</summary>
    public float ConnectionVelocityX { get; set; }

    /// <summary>There is no field ahead.</summary>
    public bool IsStopMoving { get; set; }

    public void UpdateVelocity(Character owner)
    {
        if (!IsEnablePhysics)
        {
            owner.IsGround = true;
            return;
        }

        UpdateVelocityX(owner);
        UpdateVelocityY(owner);

        var from = IsMovingForce ? ForcePos : Position;
        IsMovingForce = false;
        var to = from + Velocity * (float)Clock.Delta;
        if (!owner.IsThrough && owner.IsGround && !RestsOnGround(owner))
            to.Y = owner.StageHitCheck.CurrentGroundY;
        FixPos = to;
    }

    /// <summary>Changes gravity for an action. More than the usual one pulls the character down until it lands.</summary>
    public void SetGravityScaleFromAction(float scale)
    {
        Velocity = Velocity with { Y = 0 };
        GravityScale = scale;
        isDiving = scale > 1;
        if (isDiving)
            finishGravityY = GroundBelow(Position, float.PositiveInfinity) + 0.01f ?? 0;
    }

    void UpdateVelocityX(Character owner)
    {
        var stage = owner.StageHitCheck;
        var gimmick = owner.CharacterGimmickValue;
        gimmick.SetGimmckActionData();
        StopAtLedge(owner);

        // Only the character's own movement is carried over to the next tick; a push starts anew in each.
        var friction = System.Math.Clamp(gimmick.GimmickFrictionalForce, 1, 100);
        var slide = MathF.Abs(owner.CurrentMovement) <= 0.01f ? 0 : owner.CurrentMovement * (1 - 1 / friction);
        var movement = slide + owner.MoveDirection * owner.MoveSpeed / friction;
        if (!IgnoreClamp)
            movement = System.Math.Clamp(movement, -MaxMovement, MaxMovement);
        owner.CurrentMovement = movement;
        if (movement != 0 && owner.IsOutOfFieldMovingPoint(movement < 0))
            IsStopMoving = true;

        var x = Math.FloatEqual(ConnectionVelocityX, 0) ? movement + gimmick.GimmickVelocity.X : ConnectionVelocityX;
        if (stage.IsHitWall && owner.MoveSpeed > 0)
            x = 0;
        if (IsForceVelocityX)
            x = ForceVelocityX;
        if (IsStopMoving)
            x = 0;
        Velocity = Velocity with { X = x };
        CountFootsteps(owner, MathF.Abs(movement));
    }

    void UpdateVelocityY(Character owner)
    {
        var before = Velocity.Y;
        Velocity = Velocity with { Y = MathF.Max(before + owner.CharacterGimmickValue.GimmickVelocity.Y, MaxFallVelocity) };
        owner.StageHitCheck.CheckStageCollisions();
        if (owner.IsGround)
            Velocity = Velocity with { Y = 0 };
        else
            Velocity += Gravity * (float)Clock.Delta;

        if (!owner.IsTopReached && Velocity.Y < 0 && !Math.FloatEqual(owner.MaximumAltitude, 0))
        {
            owner.IsTopReached = before > 0;
            owner.MaximumAltitude = 0;
        }

        if (IsForceVelocityY)
            Velocity = Velocity with { Y = ForceVelocityY };
        CheckEndDiveAction(owner);
    }

    /// <summary>Who walks with care stops at the end of the floor. It is told until the state does something about it.</summary>
    static void StopAtLedge(Character owner)
    {
        var param = owner.StateParam;
        param.StopOnEnd = (owner.MoveSpeed > 0 || param.StopOnEnd) && owner.IsSafetyMove && owner.StageHitCheck.IsStandingOnEnd();
        if (!param.StopOnEnd)
            return;
        owner.CurrentMovement = 0;
        owner.MoveSpeed = 0;
    }

    static bool RestsOnGround(Character owner) =>
        Math.FloatEqual(owner.MoveController.Position.Y, owner.StageHitCheck.CurrentGroundY)
        && Math.FloatEqual(owner.GroundIgnoreRange, owner.TempGroundIgnoreRange);

    void CountFootsteps(Character owner, float movement)
    {
        if (movement == 0 || !owner.IsGround)
        {
            nextFootstepMovement = 0;
            return;
        }

        nextFootstepMovement -= movement;
        if (nextFootstepMovement >= 0)
            return;
        PlayRunSe();
        nextFootstepMovement += FootstepSpan;
    }

    /// <summary>Ends the dive in the tick that would pass the ground, exactly on it, and lets the action see the landing at once.</summary>
    void CheckEndDiveAction(Character owner)
    {
        var delta = (float)Clock.Delta;
        var height = Position.Y;
        if (!isDiving || finishGravityY <= height + Velocity.Y * delta)
            return;

        Velocity = Velocity with { Y = (finishGravityY - height) / delta };
        GravityScale = 1;
        isDiving = false;
        if (owner.CurrentState is not ICharacterActionState action)
            return;
        owner.IsGround = true;
        owner.OnFixedUpdate();
        action.UpdateActionObject();
    }
}
