using System;
using System.Numerics;
using Engine;

namespace Yarv;

// It doesn't turn by itself: its mind and its timelines turn it, and let it jump from one side of its territory to the other.
public sealed partial class BossMonster
{
    protected override void SetupOrderingActionDelegates()
    {
        var actions = OrderingActionDelegates;
        actions["SetChangeDirection"] = _ => SetChangeDirection();
        actions["DirectionSetUp"] = _ => DirectionSetUp();
        actions["ChangeTargetDir"] = _ => ChangeTargetDir();
        actions["ChangeHornSkin"] = args => VisibleBreakPartsListener(HeadsBack, Heads, (bool)args[0]);
        actions["SetSidePosition"] = args => SetSidePosition((float)args[0]);
        actions["SetSidePositionTest"] = args => SetSpeedTo((float)args[1], (float)args[0]);
        actions["JumpStart"] = args => JumpStart((float)args[0]);
        actions["JumpEnd"] = _ => JumpEnd();
        actions["ChangeActionMotionSpeed"] = args => ChangeMotionSpeed((float)args[0]);
        base.SetupOrderingActionDelegates();
    }

    /// <summary>Its mind knows which way it looks.</summary>
    protected override void SetUpVistrelVariable()
    {
        base.SetUpVistrelVariable();
        TellMindOfDirection();
    }

    protected override void UpdateVelocity()
    {
        if (MoveController.IsEnablePhysics)
        {
            CharacterGimmickValue.SetGimmckActionData();
            MoveController.Velocity = new Vector2(MoveSpeed * MoveDirection, MoveController.Velocity.Y) + CharacterGimmickValue.GimmickVelocity;
            StageHitCheck.CheckStageCollisions();
        }

        base.UpdateVelocity();
        if (HasTerritory)
            StayInTerritory();
    }

    /// <summary>An attack that was broken off doesn't leave it in its jump.</summary>
    public override void MovingSpeedReset()
    {
        base.MovingSpeedReset();
        MoveController.IgnoreClamp = false;
    }

    /// <summary>No wall holds a boss: its colliders only feel blows. It stops where its whole body is still inside.</summary>
    void StayInTerritory()
    {
        var half = BodyCollider != null ? BodyCollider.Bounds.Width / 2 : 0;
        var to = MoveController.FixPos;
        MoveController.FixPos = to with { X = MathF.Max(MathF.Min(to.X, Territory.Right - half), Territory.X + half) };
    }

    void SetChangeDirection()
    {
        TurnCharacter();
        if (IsOwn)
            TellMindOfDirection();
    }

    void TellMindOfDirection()
    {
        if (MyVistrel != null)
            MyVistrel.StateMachine.SetVariable(VistrelDataManager.ActionFlg, IsLeft);
    }

    void DirectionSetUp()
    {
        TurnBody();
        UpdatePosture();
    }

    void ChangeTargetDir()
    {
        if (TargetController.TryGetTargetObject(out var target) && target.Transform.Position.X < Transform.Position.X != IsLeft)
            SetChangeDirection();
    }

    /// <summary>Sets out as fast as it is far from the edge of its territory at its back.</summary>
    /// <param name="jumpSpeed">The share of that way that it makes in a second.</param>
    void SetSidePosition(float jumpSpeed)
    {
        if (MyVistrel != null && MyVistrel.StateMachine.GetVariable(VistrelDataManager.ActionFlg) is FsmBool isLeft && isLeft.Value != IsLeft)
            TurnCharacter();
        SetSpeedTo(IsLeft ? Territory.Right : Territory.X, jumpSpeed);
    }

    void SetSpeedTo(float x, float jumpSpeed) => MoveSpeed = MathF.Abs(x - Transform.Position.X) * jumpSpeed;

    void JumpStart(float power)
    {
        JumpAction(power);
        MoveController.IgnoreClamp = true;
    }

    void JumpEnd()
    {
        JumpFallAction();
        MoveController.IgnoreClamp = false;
    }

    /// <summary>Looks down when there is nobody.</summary>
    void LookAtTarget(Transform looking)
    {
        var way = -Vector2.UnitY;
        if (TargetController.TryGetTargetObject(out var target) && looking.Parent.Alive() is { } head && head.TryGetInverse(out var toHead))
            way = (Vector3.Transform(target.Transform.Position, toHead) - looking.LocalPosition).AsVector2();
        looking.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.X, -way.Y));
    }
}
