/*
 * Moves a crouched character at walking speed. It shares the KeepCrouch lock with the crouch on
 * the spot, so the character stays down under a low ceiling whichever of the two is current.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character walks crouched, and stops at ledges.</summary>
public abstract class CharacterStateCrouchWalkBase<T> : CharacterStateGroundBase<T> where T : Character, ICanCrouch
{
    public override CharacterStateType Type => CharacterStateType.CrouchWalk;

    public override void OnEnter()
    {
        Speed = Mover.GetSpeed(SpeedType.Walk);
        base.OnEnter();
        Animation.PlayAnime(AnimationID.CrouchWalk, false);
        Owner.OnCrouch();
        Owner.IsSafetyMove = true;
        Owner.SetIKActive(false);
    }

    public override void OnUpdate()
    {
        // Refreshed before the base call, which passes Speed on to the owner.
        Speed = Mover.GetSpeed(SpeedType.Walk);
        Param.Locks.KeepCrouch = !Owner.CanStandUp();
        base.OnUpdate();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.StandUpIfPossible();
        Owner.IsSafetyMove = false;
    }

    /// <summary>
    /// A request to run is accepted too, but the speed remains that of walking.
    /// </summary>
    public override bool CheckTransition() =>
        Owner.IsGround
        && (Param.Trigger.Crouch || Param.Locks.KeepCrouch)
        && Param.MoveType is (CharacterMoveType.Walk or CharacterMoveType.Run);
}
