/*
 * Gives a bird its states: it rests, moves and shows emotions, reacts to blows and dies, but has
 * no attack or climb. Damage, a throw and an emotion all lead back to Idle.
 */
using static Yarv.WebAPI.Model.CharacterStateType;

namespace Yarv;

public sealed class BirdCharacterStateContext : CharacterStateContextBase
{
    public override void Initialize(Character owner) => SetStates(
        owner,
        (new BirdCharacterStateIdle(), [Walk]),
        (new BirdCharacterStateMove(), [Keep, Idle]),
        (new CharacterStateDamaged(), [Idle]),
        (new CharacterStateHitBack(), [Idle]),
        (new CharacterStateDying(), []),
        (new NPCStateEmotion(), [Idle]),
        (new CharacterStateReservationDeath(), []));
}
