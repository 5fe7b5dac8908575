using Engine;
using Yarv.WebAPI.Model;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

public sealed class SetStateChangeForEvent : EventCharacterStep
{
    [Stored] public CharacterStateType State;

    protected override void Do(Character actor) => actor.SetState(State);
}
