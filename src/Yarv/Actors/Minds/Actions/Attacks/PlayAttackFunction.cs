using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Attacks, and says what the end of the attack means.</summary>
public sealed class PlayAttackFunction : PlayAttackBase
{
    [Stored] public FinishFunction FinishFunction;

    bool hasStarted;

    protected override void OnEnter(Character chara)
    {
        hasStarted = false;
        base.OnEnter(chara);
    }

    protected override void OnUpdate(Character chara)
    {
        var isAttacking = chara.CurrentStateType == CharacterStateType.SkillAttack;
        if (FinishFunction == FinishFunction.Death && hasStarted && !isAttacking)
            chara.OnCompleteDying();
        hasStarted = isAttacking;
    }

    protected override bool OnSetReturn(Character chara) => FinishFunction == FinishFunction.None;
}
