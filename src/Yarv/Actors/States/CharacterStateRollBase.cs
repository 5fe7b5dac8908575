/*
 * Moves the character in a fixed direction for a short time, then lets the roll animation play out
 * at a standstill. OnEnter takes the direction and locks movement, OnFixedUpdate drives the speed
 * and looks for low steps, and OnExit lifts the lock. The player's own character avoids damage at
 * the start of the roll.
 */
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character rolls out of danger and onto low steps, and can't be turned meanwhile.</summary>
public abstract class CharacterStateRollBase<T> : CharacterStateBase<T> where T : Character
{
    const float WallRange = 0.5f;

    // In seconds.
    const double MoveTime = 0.3;
    const float NoHitTime = 0.2f;
    const float StepTime = 0.3f;

    /// <summary>
    /// True while the roll still moves, which ends before the state does.
    /// </summary>
    bool isRolling;
    double startTime;

    public override CharacterStateType Type => CharacterStateType.Roll;

    /// <summary>Seconds since the start.</summary>
    protected double Elapsed => Clock.Time - startTime;

    public override void OnEnter()
    {
        base.OnEnter();
        startTime = Clock.Time;
        Animation.PlayAnime(AnimationID.Roll, false);
        // The present trigger goes before the remembered one: with no trigger and a PreRoll of
        // Left, the roll goes left.
        Owner.IsLeft = (Param.Trigger.Roll ?? Param.Input.PreRoll) == Direction.Left;
        // Used up here, or CheckTransition would start another roll from the same input.
        Param.Input.PreRoll = null;
        Owner.UpdatePosture();
        Param.IsLockMovement = isRolling = true;
        Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Roll);
        if (IsUser)
            Owner.DefenseStateController.SetStateTimer(
                DefenseState.AvoidDamage, Owner.EnchantController.ModifyDefenseValue(DefenseValueType.RollNoHitTime, NoHitTime));
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (!isRolling)
            return;
        // At 0.2 seconds the roll speed is kept. The first step at 0.3 or later sets the speed to
        // 0, and the steps after it return early.
        isRolling = Elapsed < MoveTime;
        Owner.MoveSpeed = isRolling ? Mover.GetSpeed(SpeedType.Roll) : 0;
        if (Owner.CharacterType != CharacterControlType.Enemy && Owner.IsGround && Stage.TryGetWallHeightForClimb(WallRange, out var height))
            ClimbStep(height);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Param.IsLockMovement = false;
        if (IsUser)
            Owner.DefenseStateController.StopState(DefenseState.AvoidDamage);
    }

    public override bool CheckTransition() =>
        Owner.IsGround && !Param.IsCrouching && (Param.Trigger.Roll ?? Param.Input.PreRoll) is not null;

    public override bool IsEnableTransition() => !Animation.IsPlaying(AnimationID.Roll);

    void ClimbStep(float height)
    {
        if (Mover.CheckClimbWalkThrough())
        {
            Stage.CurrentGroundY = height;
            Stage.ClearHitWall();
            Owner.StartSwitchCollider(StepTime);
        }

        // The measured height is dropped even when the step could not be taken, so that it does
        // not linger for a later climb.
        Stage.ResetClimbingWallHeight();
    }
}
