using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

public sealed class SetStateChangeForEvent : EventCharacterStep
{
    [Stored] public CharacterStateType State;

    protected override void Do(Character actor) => actor.SetState(State);
}
