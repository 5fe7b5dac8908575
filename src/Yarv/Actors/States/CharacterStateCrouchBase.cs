/*
 * Keeps the character crouched without a speed of its own. Entering crouches the owner and turns
 * its IK off, each update notes whether there is room to stand, and leaving stands it up if
 * possible.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character crouches on the spot. Its animator knows by itself how that looks.</summary>
public abstract class CharacterStateCrouchBase<T> : CharacterStateGroundBase<T> where T : Character, ICanCrouch
{
    public override CharacterStateType Type => CharacterStateType.Crouch;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.OnCrouch();
        Owner.SetIKActive(false);
    }

    public override void OnFixedUpdate()
    {
        Owner.SetThrough();
        base.OnFixedUpdate();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Under a low ceiling this keeps CheckTransition true after the trigger is released, and
        // makes CheckTransitionGround refuse.
        Param.Locks.KeepCrouch = !Owner.CanStandUp();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.StandUpIfPossible();
    }

    public override bool CheckTransition() =>
        (Param.Trigger.Crouch || Param.Locks.KeepCrouch)
        && Param.Locks.ForbiddenMove.IsMovable()
        && Param.MoveType is not (CharacterMoveType.Walk or CharacterMoveType.Run)
        && Owner.IsGround;
}
