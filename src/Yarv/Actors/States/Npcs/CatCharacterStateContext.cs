using static Yarv.WebAPI.Model.CharacterStateType;

namespace Yarv;

/// <summary>What cats do. All but walking and emotions begins by the will of others.</summary>
public sealed class CatCharacterStateContext : CharacterStateContextBase
{
    public override void Initialize(Character owner) => SetStates(
        owner,
        (new CharacterStateIdle(), [Walk]),
        (new CharacterStateWalk(), [Keep, Idle]),
        (new CharacterStateRun(), []),
        (new CharacterStateClimb(), []),
        (new HumanStateRope(), []),
        (new CharacterStateDamaged(), [Idle]),
        (new CharacterStateHitBack(), [Idle]),
        (new CharacterStateDying(), []),
        (new NPCStateEmotion(), [Idle]),
        (new CharacterStateReservationDeath(), []));
}
