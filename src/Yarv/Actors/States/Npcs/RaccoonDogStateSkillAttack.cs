/*
 * Runs the shared special action as a skill attack, without further rules.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class RaccoonDogStateSkillAttack : CharacterStateSpecialActionBase<RaccoonDog>
{
    public override CharacterStateType Type => CharacterStateType.SkillAttack;
}
