/*
 * Starts the attack through the base class, then compares the character's state from frame to
 * frame; with Death, it completes the dying once a started attack is over.
 */
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Attacks, and says what the end of the attack means.</summary>
public sealed class PlayAttackFunction : PlayAttackBase
{
    [Stored] public FinishFunction FinishFunction;

    CharacterStateType before;
    bool hasStarted;

    protected override void OnEnter(Character chara)
    {
        base.OnEnter(chara);
        before = chara.CurrentStateType;
        hasStarted = before == CharacterStateType.Damaged;
    }

    protected override void OnUpdate(Character chara)
    {
        var now = chara.CurrentStateType;
        // Tested before hasStarted is updated, so the frame that first shows the attack can't also
        // end it.
        if (hasStarted && FinishFunction == FinishFunction.Death && CheckSkillStateComplete(now, before))
            chara.OnCompleteDying();
        hasStarted |= now == CharacterStateType.SkillAttack || IsResting(now, before);
        before = now;
    }

    /// <summary>
    /// With Wait or Death, this action holds the return back for as long as the character exists.
    /// </summary>
    protected override bool OnSetReturn(Character chara) => FinishFunction == FinishFunction.None;
}
