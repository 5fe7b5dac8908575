using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

// Moves that others ask for: pushes, walks to a point, drops through thin floors.
public abstract partial class Character
{
    /// <summary>Points that are nearer than this need no walk.</summary>
    const float LeastMove = 0.1f;

    const float ArrivalDistance = 0.3f;
    const float ThroughDropDepth = 1 / 1.5f;

    bool isThrough;
    Routine? throughDrop;
    Routine? currentSwitchCollider;

    /// <summary>Where the character is walking to; none while x is 0.</summary>
    public Vector2 MoveSetPoint { get; set; }

    /// <summary>The character drops through a thin floor. Another drop can begin when it has landed.</summary>
    public bool IsThrough
    {
        get => isThrough;
        set
        {
            isThrough = value;
            if (value && !StageHitCheck.IsCheckFloatType && throughDrop is not { Ended: false })
                throughDrop = Run(DropThrough());
        }
    }

    /// <summary>Pushes the character whatever it does; 0 ends it.</summary>
    public void SetForceVelocityX(float value)
    {
        MoveController.IsForceVelocityX = !Dravik.Math.FloatEqual(value, 0);
        MoveController.ForceVelocityX = value;
    }

    /// <summary>Steps that push the character for some seconds. They count the ticks in which it moves: a slow frame would throw it too far.</summary>
    public IEnumerator Push(float velocityX, float seconds)
    {
        SetForceVelocityX(velocityX);
        for (double left = seconds; left > 0; left -= Clock.TickLength)
            yield return Wait.Tick;
        SetForceVelocityX(0);
    }

    /// <inheritdoc cref="SetForceVelocityX"/>
    public void SetForceVelocityY(float value)
    {
        MoveController.IsForceVelocityY = !Dravik.Math.FloatEqual(value, 0);
        MoveController.ForceVelocityY = value;
    }

    /// <summary>Puts the character there in the next physics step.</summary>
    public void SetMovePosition(Vector2 targetPos)
    {
        MoveController.ForcePos = targetPos;
        MoveController.IsMovingForce = true;
    }

    public void ClearForceMove() =>
        MoveController.IsForceVelocityX = MoveController.IsForceVelocityY = MoveController.IsMovingForce = false;

    /// <summary>While something carries the character, nothing else moves it, and nobody meets it.</summary>
    public void SetCarried(bool isCarried)
    {
        MoveController.Velocity = Vector2.Zero;
        MoveController.GravityScale = isCarried ? 0 : 1;
        MoveController.IsEnablePhysics = !isCarried;
        SetEnabledColliders(!isCarried);
    }

    /// <summary>How high the jump under way will go.</summary>
    public float GetMaximumAlititude()
    {
        var speed = MathF.Max(MoveController.MaxJumpVelocity, MoveController.Velocity.Y);
        return speed * speed / (-2 * MoveController.Gravity.Y) + Transform.LocalPosition.Y;
    }

    public virtual void SetVelocityFromAction(float velocity) => MoveSpeed = velocity;

    /// <summary>Walks to a point. False when there is no way to go.</summary>
    public virtual bool MoveToPoint(Vector3 pos, CharacterMoveType moveType)
    {
        var way = pos - Transform.Position;
        if (CharacterType == CharacterControlType.None || way.LengthSquared() < LeastMove * LeastMove)
            return false;
        MoveSetPoint = pos.AsVector2();
        if (!StateParam.Locks.ForbiddenMove.IsMovable(moveType))
            return true;
        IsLeft = way.X < 0;
        StateParam.MoveType = moveType;
        return true;
    }

    public virtual void StopMoveToPoint()
    {
        MoveSetPoint = Vector2.Zero;
        if (CharacterType != CharacterControlType.None)
            StateParam.MoveType = CharacterMoveType.Stop;
    }

    /// <summary>The character is at its point, or past it.</summary>
    public virtual bool CheckMoveToPosition()
    {
        if (Dravik.Math.FloatEqual(MoveSetPoint.X, 0))
            return false;
        var way = MoveSetPoint.X - Transform.Position.X;
        return MathF.Abs(way) < ArrivalDistance || way * MoveDirection < 0;
    }

    /// <summary>Takes up a flick downwards.</summary>
    public void SetThrough()
    {
        if (!StateParam.Input.IsDownFlick)
            return;
        IsThrough = StageHitCheck.PassGround && StateParam.Locks.ForbiddenMove.IsMovable();
        StateParam.Input.IsDownFlick = false;
    }

    /// <summary>Lets enemies pass for some seconds.</summary>
    public void StartSwitchCollider(float duration)
    {
        currentSwitchCollider?.Stop();
        currentSwitchCollider = Run(SwitchCollider(duration));
    }

    public virtual void ForceJump(float jumpSpeed, float forceMoveSpeed)
    {
    }

    public virtual void ForceJump(Vector3 targetPosition)
    {
    }

    /// <summary>A skill that let the character move has ended.</summary>
    public virtual void MovingSpeedReset()
    {
    }

    /// <summary>Without a target the character stays as it is.</summary>
    protected void SetActionTargetDirection()
    {
        if (TargetController.TryGetTargetObject(out var target))
            IsLeft = target.Transform.Position.X < Transform.Position.X;
    }

    protected virtual IEnumerator SwitchCollider(float duration)
    {
        yield return Yielders.Get(duration);
    }

    IEnumerator DropThrough()
    {
        IsGround = false;
        Transform.LocalPosition -= new Vector3(0, ThroughDropDepth, 0);
        do
            yield return null;
        while (!isGround);
        isThrough = false;
    }
}
