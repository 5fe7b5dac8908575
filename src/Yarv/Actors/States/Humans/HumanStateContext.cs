/*
 * Builds the states of a person and gives each the list of types that may follow it. The lists
 * only name candidates; the states' own CheckTransition and IsEnableTransition hold the conditions
 * of the moment. Each call to Initialize makes new state objects, which keep their fields between
 * visits: the run relies on this for its dashTime, the jump for its prevJumpTime.
 */
using static Yarv.WebAPI.Model.CharacterStateType;

namespace Yarv;

/// <summary>Everything that people can do, and what may interrupt it.</summary>
public sealed class HumanStateContext : CharacterStateContextBase
{
    /// <summary>
    /// A type missing from a row can't follow that state by way of the list. Fishing, for instance,
    /// is named by idling, swaying and phoning, but not by walking, so a walker has to stop first.
    /// Damaged, EventPlaying and Ride stand in no list, and an empty list names no way out; such
    /// changes need a direct call such as SetState.
    /// </summary>
    public override void Initialize(Character owner) => SetStates(
        owner,
        (new CharacterStateIdle(), [SkillAttack, Roll, Jump, NormalAttack, Crouch, Fall, Run, Walk, Fishing, Phone]),
        (new HumanStateNormalAttack(), [Roll, NormalAttack, Jump, Fall, Crouch, Idle]),
        (new HumanStateJumpAttack(), [DiveAttack, JumpAttack, Fall, Idle]),
        (new HumanStateDiveAttack(), [Fall, Idle]),
        (new HumanStateSkillAttack(), [Fall, Idle]),
        (new HumanStateUseItem(), [Fall, Idle]),
        (new CharacterStateWalk(), [SkillAttack, Roll, Jump, NormalAttack, Fall, Run, Crouch, CrouchWalk, Unbalance, Keep, Idle]),
        (new CharacterStateRun(), [Roll, Jump, NormalAttack, Fall, Walk, Climb, Keep, Idle]),
        (new HumanStateRoll(), [Fall, RollingAttack, NormalAttack, Idle]),
        (new HumanStateJump(), [DiveAttack, JumpAttack, Fall, Idle]),
        (new HumanStateFall(), [Idle, DiveAttack, JumpAttack, Crouch]),
        (new HumanStateCrouch(), [Fall, CrouchWalk, Keep, Idle]),
        (new HumanStateCrouchWalk(), [Crouch, Keep, Idle]),
        (new CharacterStateClimb(), [Walk, Run, Jump, Idle]),
        (new CharacterStateDamaged(), [Fall, Idle, Crouch]),
        (new CharacterStateHitBack(), [Idle, Fall]),
        (new CharacterStateDown(), [Idle]),
        (new CharacterStateDying(), []),
        (new HumanStateRope(), [Fall, Idle, Keep]),
        (new HumanStateCollecting(), [Idle]),
        (new CharacterStateEmotion(), [Idle]),
        (new HumanStateEventPlaying(), []),
        (new HumanStateFishing(), [Idle]),
        (new CharacterStateUnbalance(), [SkillAttack, Roll, Jump, NormalAttack, Crouch, Fall, Run, Walk, Fishing, Idle]),
        (new HumanStateChange(), [Idle, Crouch, Fall]),
        (new CharacterStateReservationDeath(), []),
        (new CharacterStateRide(), []),
        (new HumanStatePhone(), [Phone, Roll, Jump, NormalAttack, Crouch, Fall, Run, Walk, Fishing, Keep, Idle]),
        (new HumanStateRollingAttack(), [Idle, Jump, Crouch]),
        (new HumanStateCharge(), []));
}
