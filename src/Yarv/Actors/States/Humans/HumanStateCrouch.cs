/*
 * Adds a guard to the shared crouch, started on entry with the longest time a float can hold, so
 * that in practice the exit ends it.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Who crouches, guards.</summary>
public sealed class HumanStateCrouch : CharacterStateCrouchBase<Human>
{
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.DefenseStateController.SetStateTimer(DefenseState.Guard, float.MaxValue);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        // The next state isn't asked for, so going over to a crouched walk ends this guard too.
        Owner.DefenseStateController.StopState(DefenseState.Guard);
    }
}
