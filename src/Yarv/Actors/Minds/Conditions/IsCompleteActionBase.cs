using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The skill that the state has begun is over. A character that was just hit has to recover first.</summary>
public abstract class IsCompleteActionBase : CharacterCondition
{
    CharacterStateType before;
    bool hasStarted;
    bool hasRecovered;

    protected override void OnEnter(Character chara)
    {
        before = chara.CurrentStateType;
        hasStarted = hasRecovered = false;
    }

    protected override bool Validate(Character chara)
    {
        var now = chara.CurrentStateType;
        hasRecovered |= now != CharacterStateType.Damaged;
        if (!hasRecovered)
            return false;
        var isComplete = hasStarted && CheckSkillStateComplete(now, before);
        hasStarted = hasStarted || CheckSkillStatePlay(now, before);
        before = now;
        return isComplete;
    }
}
