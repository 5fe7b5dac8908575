/*
 * Builds the table of states for one raccoon dog and hands it to SetStates, pairing a new object
 * of each state with the state types that may follow it.
 */
using static Yarv.WebAPI.Model.CharacterStateType;

namespace Yarv;

/// <summary>Everything that raccoon dogs can do, and what may interrupt it. They strike before they cast, and not in the air.</summary>
public sealed class RaccoonDogStateContext : CharacterStateContextBase
{
    /// <summary>
    /// States keep fields of their own, such as the time of the last jump or the remembered blow,
    /// so each owner needs new objects. NormalAttack lists itself, without which a combo could not
    /// go on to its next blow. Dying and ReservationDeath have empty lists: nothing in this table
    /// follows them.
    /// </summary>
    public override void Initialize(Character owner) => SetStates(
        owner,
        (new CharacterStateIdle(), [NormalAttack, SkillAttack, Jump, Roll, Crouch, Fall, Run, Walk]),
        (new RaccoonDogStateNormalAttack(), [NormalAttack, Roll, Idle]),
        (new RaccoonDogStateSkillAttack(), [Fall, Idle]),
        (new CharacterStateWalk(), [Jump, Fall, Roll, CrouchWalk, Run, Crouch, Keep, Idle]),
        (new CharacterStateRun(), [Roll, Jump, NormalAttack, Fall, Walk, Climb, Keep, Idle]),
        (new RaccoonDogStateRoll(), [Fall, Walk, Idle]),
        (new RaccoonDogStateCrouch(), [Fall, CrouchWalk, Keep, Idle]),
        (new RaccoonDogStateCrouchWalk(), [Fall, Keep, Crouch, Idle]),
        (new RaccoonDogStateJump(), [Fall, Idle]),
        (new RaccoonDogStateFall(), [Crouch, Idle]),
        (new CharacterStateClimb(), [Walk, Run, Jump, Idle]),
        (new HumanStateRope(), [Fall, Idle, Keep]),
        (new CharacterStateDamaged(), [Crouch, Idle]),
        (new CharacterStateHitBack(), [Idle]),
        (new CharacterStateDying(), []),
        (new NPCStateEmotion(), [Emotion, Idle, Walk, NormalAttack]),
        (new CharacterStateReservationDeath(), []));
}
