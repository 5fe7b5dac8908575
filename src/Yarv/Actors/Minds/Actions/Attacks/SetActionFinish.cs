using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Asks the running attack to come to its end.</summary>
public sealed class SetActionFinish : CharacterAction
{
    protected override void OnEnter(Character chara)
    {
        if (chara.CurrentStateType == CharacterStateType.SkillAttack)
            chara.FinishFlg = true;
    }
}
