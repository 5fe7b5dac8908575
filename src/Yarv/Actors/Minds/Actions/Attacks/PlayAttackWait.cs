using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Attacks, and lets the state end when the attack is over. The wait node then finds how long to rest.</summary>
public class PlayAttackWait : PlayAttackBase
{
    /// <summary>Gets the seconds of rest.</summary>
    [Stored] public FsmInt Variables = new();

    /// <summary>Of the rest, in whole seconds, both included.</summary>
    [Stored] public float Min;

    [Stored] public float Max;

    bool hasStarted;
    bool hasEnded;

    protected override void OnEnter(Character chara)
    {
        hasStarted = hasEnded = false;
        base.OnEnter(chara);
    }

    /// <summary>A character that couldn't attack yet, since a blow or a lock was in the way, tries again.</summary>
    protected override void OnUpdate(Character chara)
    {
        var isAttacking = chara.CurrentStateType is CharacterStateType.SkillAttack or CharacterStateType.Charge;
        hasEnded = hasStarted && !isAttacking;
        hasStarted |= isAttacking;
        if (!hasStarted && chara.CurrentStateType == CharacterStateType.Idle && CanAct(chara))
            Attack(chara);
    }

    protected override bool OnSetReturn(Character chara)
    {
        if (!IsOwner(chara) || !hasEnded)
            return false;
        Variables.Value = Random.Int((int)Min, (int)Max + 1);
        Node.Trigger = VistrelStateTrigger.WaitState;
        return true;
    }
}
