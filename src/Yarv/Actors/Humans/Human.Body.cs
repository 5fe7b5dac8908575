/*
 * Gives the human its two colliders, sizes them for standing, crouching and uneven ground, and
 * starts jumps and event moves. SetupCollision has to come first: until then, and again after
 * CleanupCollision, the boxes are null and the methods that size them do nothing. Size changes of
 * the ground box go through SetStageBox, which also tells ToEnemyColliderController. An event move
 * holds Locks.EventMove from MoveToPoint until its routine ends or StopMoveToPoint is called.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Two boxes, one that gimmicks touch and one that stands on the ground, and the ways to move them.</summary>
public sealed partial class Human
{
    const float BaseGravityFactor = 5;

    /// <summary>Seconds without a step after which a move of an event is given up.</summary>
    const float StuckSeconds = 0.5f;

    /// <summary>How far a jump at a point goes above it.</summary>
    const float JumpMargin = 0.5f;

    /// <summary>Share of what the box loses at its lower end that it moves up.</summary>
    const float DipShift = 0.6f;

    /// <summary>
    /// Both gimmick boxes start at the human's origin: standing reaches from 0 to 2, crouching from
    /// 0 to 1.
    /// </summary>
    static readonly Box StandGimmick = new(new Vector2(0.5f, 2), new Vector2(0, 1));
    static readonly Box CrouchGimmick = new(new Vector2(0.5f, 1), new Vector2(0, 0.5f));
    /// <summary>
    /// The ground boxes hang above the origin: standing from 0.35 to 1.75, crouching from 0.2 to
    /// 0.9.
    /// </summary>
    static readonly Box StandStage = new(new Vector2(1, 1.4f), new Vector2(0, 1.05f));
    static readonly Box CrouchStage = new(new Vector2(1, 0.7f), new Vector2(0, 0.55f));

    BoxCollider2D? triggerCollider2D;
    BoxCollider2D? stageHitCollider2D;
    /// <summary>
    /// The routine that watches the present event move; null when none is under way.
    /// </summary>
    Routine? forceRunningRoutine;

    /// <summary>Jumps since the human last stood on the ground.</summary>
    public int JumpCounter { get; set; }

    public bool IsCrouching { get; private set; }

    /// <param name="isEnemy">Stands in the way of players instead of enemies.</param>
    public void SetupCollision(bool isEnemy)
    {
        // Boxes that exist are kept, so a second call only sets them up again.
        MoveController.AddRigidbody2D(this);
        if (triggerCollider2D == null)
        {
            triggerCollider2D = Add<BoxCollider2D>();
            triggerCollider2D.Trigger = true;
        }

        if (stageHitCollider2D == null)
        {
            stageHitCollider2D = Add<BoxCollider2D>();
            var (own, opposing) = (LayerID.PlayerCharacter, LayerID.EnemyCharacter);
            ToEnemyColliderController.Setup(this, stageHitCollider2D, isEnemy ? opposing : own, isEnemy ? own : opposing);
        }

        // Needs both boxes, and the enemy collider controller set up, since a changed ground box
        // is reported to it.
        SetupColliderSizeOffset();
        // The two boxes overlap on the same human and must not touch each other.
        Physics2D.Ignore(triggerCollider2D, stageHitCollider2D, true);
        MyColliders = [triggerCollider2D, stageHitCollider2D];
        CacheColliderInfo();
    }

    public void CleanupCollision()
    {
        MoveController.Cleanup();
        MyColliders = null;
        DestroyNow(triggerCollider2D);
        DestroyNow(stageHitCollider2D);
        triggerCollider2D = stageHitCollider2D = null;
        ToEnemyColliderController.Cleanup();
        IsCrouching = false;
    }

    /// <summary>
    /// Changes the boxes only. OnCrouch also sets IsCrouching, without which
    /// UpdateStageCheckCollider would size the ground box for standing again.
    /// </summary>
    public void SetColliderCrouch() => SetBoxes(CrouchGimmick, CrouchStage);

    public void SetColliderStandup()
    {
        SetupColliderSizeOffset();
        IsCrouching = false;
    }

    public void OnCrouch()
    {
        SetColliderCrouch();
        IsCrouching = true;
        StateParam.Locks.KeepCrouch = true;
    }

    public bool CanStandUp() => true;

    public void OnStandUp() => SetColliderStandup();

    public void Jump() => Jump(MoveController.GetSpeed(SpeedType.Jump));

    public void Jump(float velocityY)
    {
        MoveController.Velocity = MoveController.Velocity with { Y = velocityY };
        // A jump that starts on the ground isn't counted here, only one in the air; the sideways
        // speed is kept in both cases.
        if (!IsGround)
            JumpCounter++;
    }

    /// <param name="forceMoveSpeed">Negative to the left.</param>
    public override void ForceJump(float jumpSpeed, float forceMoveSpeed)
    {
        if (CurrentStateType == CharacterStateType.Dying)
            return;
        MoveController.MaxJumpVelocity = jumpSpeed;
        MoveController.Velocity = MoveController.Velocity with { Y = jumpSpeed };
        // The callback marks the jump as forced and hands it the sideways speed, as SetState
        // itself takes only the type.
        context.SetState(CharacterStateType.Jump, state =>
        {
            if (state is HumanStateJump jump)
                (jump.IsForce, jump.ForceMoveSpeed) = (true, forceMoveSpeed);
        });
    }

    /// <summary>Jumps as high as the point and a little more.</summary>
    public override void ForceJump(Vector3 targetPosition)
    {
        // The zero keeps the root below from a negative number when the point lies more than the
        // margin under the human.
        var height = MathF.Max(targetPosition.Y - Transform.LocalPosition.Y + JumpMargin, 0);
        // From v² = 2gh, with a gravity that points down and so is negative. A point 2 above gives
        // a height of 2.5; with gravity -10 the speed is √50, about 7.07.
        var speed = MathF.Sqrt(height * -2 * MoveController.Gravity.Y);
        // The jump goes along the human's own up direction, so a tilted human also gets a sideways
        // speed.
        var velocity = Vector3.Transform(new Vector3(0, speed, 0), Transform.Rotation);
        ForceJump(velocity.Y, velocity.X);
    }

    /// <summary>Goes to a point for an event; nobody else chooses the way until it is there.</summary>
    public override bool MoveToPoint(Vector3 pos, CharacterMoveType moveType)
    {
        // When the base refuses the move, neither the lock nor a running routine is touched.
        if (!base.MoveToPoint(pos, moveType))
            return false;
        StateParam.Locks.EventMove = true;
        // Only one routine may watch, or the older one would release the lock in the middle of the
        // new move.
        forceRunningRoutine?.Stop();
        forceRunningRoutine = CharacterManager.I.Run(ForceRunBattleEventRoutine());
        return true;
    }

    public override void StopMoveToPoint()
    {
        StateParam.Locks.EventMove = false;
        base.StopMoveToPoint();
        forceRunningRoutine?.Stop();
        forceRunningRoutine = null;
    }

    protected override MoveController CreateMoveController() => new(BaseGravityFactor);

    protected override void UpdateVelocity() => MoveController.UpdateVelocity(this);

    protected override IEnumerator SwitchCollider(float duration)
    {
        // The ground box is off as long as the base routine runs. It is checked for null again
        // afterwards because CleanupCollision may have destroyed it meanwhile.
        if (stageHitCollider2D != null)
            stageHitCollider2D.Enabled = false;
        yield return base.SwitchCollider(duration);
        if (stageHitCollider2D != null)
            stageHitCollider2D.Enabled = true;
    }

    IEnumerator ForceRunBattleEventRoutine()
    {
        // Multiplying by the direction makes both ways count upwards. Going left from 5 to 2 runs
        // from -5 to a goal of -2.01, so the move ends within 0.01 of the point.
        var sign = MoveDirection;
        var goal = MoveSetPoint.X * sign - 0.01f;
        var (best, seconds) = (Transform.Position.X * sign, 0.0);
        while (this != null && Transform.Position.X * sign is var x && x < goal && seconds < StuckSeconds)
        {
            // Only getting further than ever before resets the clock; swaying back and forth on
            // the spot still counts as stuck.
            seconds = x > best ? 0 : seconds + Clock.Delta;
            best = MathF.Max(x, best);
            yield return null;
        }

        forceRunningRoutine = null;
        // The routine runs on CharacterManager and can find its human gone; then there is no state
        // left to release.
        if (this == null)
            yield break;
        StateParam.Locks.EventMove = false;
        StateParam.MoveType = CharacterMoveType.Stop;
    }

    void SetupColliderSizeOffset() => SetBoxes(StandGimmick, StandStage);

    void SetBoxes(Box gimmick, Box stage)
    {
        if (triggerCollider2D == null || stageHitCollider2D == null)
            return;
        (triggerCollider2D.Size, triggerCollider2D.Offset) = (gimmick.Size, gimmick.Offset);
        SetStageBox(stage);
    }

    void SetStageBox(Box stage)
    {
        // An unchanged box is not reported. Callers must have made sure that the collider exists.
        if (stageHitCollider2D!.Size == stage.Size && stageHitCollider2D.Offset == stage.Offset)
            return;
        (stageHitCollider2D.Size, stageHitCollider2D.Offset) = (stage.Size, stage.Offset);
        ToEnemyColliderController.OnChangeSrcCollider(stageHitCollider2D);
    }

    /// <summary>Shortens the box from below where the ground falls away under it, so that it doesn't ride on the edges of a dip.</summary>
    void UpdateStageCheckCollider()
    {
        if (stageHitCollider2D == null)
            return;
        StageHitCheck.RaycastSideToGround(rayHitRangeX, rayHitRangeY);
        var isOther = CharacterType == CharacterControlType.OtherUser;
        if (IsDying)
        {
            if (isOther)
                SetEnabledColliders(true);
            return;
        }

        var (left, right, centre) = (StageHitCheck.LeftCastHit, StageHitCheck.RightCastHit, StageHitCheck.CenterCastHit);
        // Without ground on both sides there is nothing to compare, and the box stays as it was.
        if (left.Collider == null || right.Collider == null)
            return;
        if (!isOther && (StageHitCheck.LeftMapChip is null || StageHitCheck.RightMapChip is null))
            return;

        var box = IsCrouching ? CrouchStage : StandStage;
        // Negative when the ground under the centre is lower than the higher of the two sides.
        var dip = centre.Point.Y - MathF.Max(left.Point.Y, right.Point.Y);
        var most = isOther ? 1 : box.Size.Y;
        // No dip, one as deep as the limit, or, except for other users, no slope at either side:
        // the box gets its full size back.
        if (dip >= 0 || dip <= -most || !isOther && !IsOnSlope())
            dip = 0;
        // Standing with a dip of -0.3, the height falls from 1.4 to 1.1 and the offset rises from
        // 1.05 to 1.23. The lower edge goes from 0.35 to 0.68 while the top moves by only 0.03.
        SetStageBox(new Box(box.Size with { Y = box.Size.Y + dip }, box.Offset with { Y = box.Offset.Y - dip * DipShift }));
    }

    bool IsOnSlope() => StageHitCheck.LeftMapChip is { IsSlope: true } || StageHitCheck.RightMapChip is { IsSlope: true };

    readonly record struct Box(Vector2 Size, Vector2 Offset);
}
