using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The steps by which the manager moves every character.
public abstract partial class Character
{
    /// <summary>Bodies are nearly flat, so that they can stand close behind each other.</summary>
    const float BodyDepth = 0.01f;

    static readonly Quaternion TurnedLeft = Rotations.FromAngles(new Vector3(0, 180, 0));

    bool? turnedLeft;

    public override void OnUpdate()
    {
        FacialController?.Update(false);
        if (!IsCompleteSetup || CharacterType == CharacterControlType.None)
        {
            UpdatePosture();
            UpdatePositionZ();
            UpdatePositionOffset();
            return;
        }

        if (!StageHitCheck.IsHitWall)
            StageHitCheck.ClearHitWall();
        base.OnUpdate();
        UpdatePosture();
        StateContext.OnUpdate();
        StateContext.UpdateTransition();
        UpdatePositionZ();
        KeepInsideField();
        StateParam.VelocityY = MoveController.Velocity.Y;
        StateParam.IsGround = isGround;
        DamageReactionController.OnUpdate();
        if (HasTerritory && EnemyCharaType.IsBoss())
            SetVisibleHpGauge();
    }

    public override void OnFixedUpdate()
    {
        if (!IsCompleteSetup || CharacterType == CharacterControlType.None)
            return;
        var from = MoveController.FixPos;
        StateContext.OnFixedUpdate();
        UpdateVelocity();
        if (!MoveController.IsEnablePhysics || MoveController.TryMovePosition(MoveController.FixPos))
            return;
        MoveController.FixPos = from;
        MoveController.Velocity = Vector2.Zero;
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (isActiveDirty)
            ApplyActive();
        if (isMeshDirty)
            OnLateUpdateMesh();
        OnLateUpdateFade();
        OnLateUpdateColors();
        SetPositionOffset(PositionOffset);
    }

    /// <summary>Runs after every change of state. Some enchants count only in certain ones.</summary>
    public void OnChangeState(CharacterStateType prevStateType)
    {
        if (CharacterType == CharacterControlType.User
            && EnchantController is { } enchants && enchants.ContainsEffectiveCondCharacterStateType(CurrentStateType, prevStateType))
            CalcCurrentStatus();
    }

    /// <summary>Where the room is told that the character stands.</summary>
    public virtual Vector3 GetSyncPositonData() => Transform.Position;

    /// <summary>Turns the body the way that the character looks, and gives it its size.</summary>
    public virtual void UpdatePosture()
    {
        if (!HoldDirection)
            TurnBody();
        var scale = GetFinalBodyScale();
        Transform.LocalScale = turnedLeft == true ? scale with { Z = -scale.Z } : scale;     // or its back would show
    }

    /// <summary>Turns the body also while the character holds its direction.</summary>
    public void TurnBody()
    {
        if (turnedLeft != isLeft)
            Transform.LocalRotation = isLeft ? TurnedLeft : Quaternion.Identity;
        turnedLeft = isLeft;
    }

    public virtual Vector3 GetFinalBodyScale() => new(DispScale * BaseScale, BodyDepth);

    /// <summary>Whether a step to that side leads out of all fields.</summary>
    public bool IsOutOfFieldMovingPoint(bool isLeft) => IsOutOfFieldMovingPoint(isLeft, Transform.Position);

    /// <inheritdoc cref="IsOutOfFieldMovingPoint(bool)"/>
    public bool IsOutOfFieldMovingPoint(bool isLeft, Vector3 pos) =>
        StageManager.IsField && CharacterType != CharacterControlType.UIActor
        && !StageManager.I.ContainsFields(new Vector2(isLeft ? pos.X - 1 : pos.X + 1, pos.Y - 0.2f));

    /// <summary>Puts the character back to where it stood last, or to a safe place if it hasn't stood since it came back from there.</summary>
    public virtual void ReturnSpawnPosition()
    {
        var point = StageHitCheck.LastStandPoint;
        StageHitCheck.LastStandPoint = Vector2.Zero;
        var isSafe = point != Vector2.Zero && StageManager.I.ContainsFields(point);
        Transform.Position = new Vector3(isSafe ? point : StageManager.I.GetRecoveryPosition(), 0);
    }

    /// <summary>Any place at the middle height of the territory.</summary>
    protected Vector2 GetSpawnPositionTerritory() => new(Random.Float(Territory.X, Territory.Right), Territory.Centre.Y);

    protected override void OnChangeBaseScale()
    {
        UpdatePosture();
        base.OnChangeBaseScale();
        MoveController.OwnerScale = BaseScale;
    }

    /// <summary>Each kind finds its velocity in its own way.</summary>
    protected virtual void UpdateVelocity()
    {
    }

    /// <summary>Lets the character fall, unless it stands.</summary>
    protected virtual void UpdateVelocityY()
    {
        StageHitCheck.CheckStageCollisions();
        var velocity = MoveController.Velocity;
        MoveController.Velocity = isGround ? velocity with { Y = 0 } : velocity + MoveController.Gravity * (float)Clock.Delta;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StageHitCheck.OnOwnerDisable();
    }

    protected override void OnContactBegin(Contact2D contact)
    {
        if (CharacterType != CharacterControlType.None)
            StageHitCheck.OnStageContactEnter(contact);
    }

    protected override void OnContactStay(Contact2D contact)
    {
        if (CharacterType != CharacterControlType.None)
            StageHitCheck.OnStageContactStay(contact);
    }

    protected override void OnContactEnd(Contact2D contact)
    {
        if (CharacterType != CharacterControlType.None)
            StageHitCheck.OnStageContactExit(contact);
    }

    /// <summary>What hits another player's character is known by that player's client.</summary>
    public override void OnTriggerEnterDamage(Collider2D collider)
    {
        if (CharacterType != CharacterControlType.OtherUser)
            base.OnTriggerEnterDamage(collider);
    }

    /// <summary>Nobody walks out of the field, and who is outside or in a wall comes back.</summary>
    void KeepInsideField()
    {
        if (!StageManager.IsField || !MoveController.IsEnablePhysics || CharacterType == CharacterControlType.UIActor)
            return;
        var velocityX = MoveController.Velocity.X;
        if (IsOutOfFieldMovingPoint(Dravik.Math.FloatEqual(velocityX, 0) ? isLeft : velocityX < 0))
        {
            MoveController.IsStopMoving = true;
            if (StageManager.I.CurrentFieldRect.Y > Transform.Position.Y - 1)
                ReturnSpawnPosition();
        }
        else if (CharacterType == CharacterControlType.User && StageHitCheck.CheckInWall(StageManager.CurrentField))
            ReturnSpawnPosition();
        else
            MoveController.IsStopMoving = false;
    }
}
