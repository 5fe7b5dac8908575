using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

public sealed class StopSkillEventCharacter : EventCharacterStep
{
    protected override void Do(Character actor) => actor.SetState(CharacterStateType.Idle);
}
