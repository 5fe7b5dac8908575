using Yarv.WebAPI.Model;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

public sealed class StopSkillEventCharacter : EventCharacterStep
{
    protected override void Do(Character actor) => actor.SetState(CharacterStateType.Idle);
}
