/*
 * Plays one blow of the ground combo and remembers a roll or jump asked for meanwhile. The base
 * buffers the next attack, and OnUpdate then lets a roll or jump replace it. Once the RollGuard
 * window opens, IsEnableTransition hands the remembered wish on through Param, where the next
 * state finds it. After the last blow, OnExit sets a short pause that CheckTransition respects.
 */
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The combo on the ground.</summary>
public sealed class HumanStateNormalAttack : HumanStateNormalAttackBase
{
    /// <summary>In seconds, after a combo that was played to its end.</summary>
    const double FinalComboInterval = 0.2;

    bool isRollLeft;
    double enableNextFirstAttackTime;

    public override CharacterStateType Type => CharacterStateType.NormalAttack;

    protected override int SkillId => Owner.CharacterType == CharacterControlType.OtherUser && Param.SkillId > 0
        ? Param.SkillId
        : Owner.GetNormalAttackSkillId(Owner.NormalAttackComboCount);

    /// <summary>
    /// While an automatic attack is waiting, a crouch keeps further triggers from counting, even
    /// that of a tap.
    /// </summary>
    protected override bool IsEnabledAttackTrigger =>
        !(IsBufferedAutomatically && (IsRollInputed || IsJumpInputed || Param.Trigger.Crouch)) && base.IsEnabledAttackTrigger;

    public override void OnEnter()
    {
        // The base's OnExit clears only the buffered attack; a leftover roll or jump would cut
        // this new blow short.
        IsJumpInputed = IsRollInputed = false;
        base.OnEnter();
        Owner.IsSafetyMove = true;
        if (IsUser && Skill?.Type == (int)SkillType.FinalAttack)
            AttackPc.SendSkill(Owner, Skill, Owner.GetPosition2D());
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Runs after the base, so a roll or jump wins over an attack buffered in the same update.
        // The flick's side is kept because the input may have changed by the time the window
        // opens.
        if (Param.Trigger.CancelRoll)
        {
            TakeInsteadOfAttack();
            IsRollInputed = true;
            isRollLeft = Param.Input.LeftFlick;
        }
        else if (Param.Trigger.Jump)
        {
            TakeInsteadOfAttack();
            IsJumpInputed = true;
        }
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.IsSafetyMove = false;
        if (nextStateType != CharacterStateType.NormalAttack)
            Param.Trigger.NormalAttack = false;
        // The count already moved on at entry, so no skill here means that the combo is over.
        if (Owner.GetNormalAttackSkillId(Owner.NormalAttackComboCount) == 0)
            enableNextFirstAttackTime = Clock.Time + FinalComboInterval;
    }

    public override bool CheckTransition() => Clock.Time >= enableNextFirstAttackTime && base.CheckTransition();

    /// <summary>
    /// Asking has side effects: a granted roll or jump is written to Param for the state that
    /// follows.
    /// </summary>
    public override bool IsEnableTransition()
    {
        if (Param.SkillId >= 1)
            return true;
        if (!IsOpen(ActionCancelTarget.RollGuard))
            return base.IsEnableTransition();

        if (IsRollInputed && Param.Locks.ForbiddenMove.IsRollable())
        {
            // HumanStateRoll takes this direction when no roll trigger is set.
            Param.Input.PreRoll = isRollLeft ? Direction.Left : Direction.Right;
            return true;
        }

        if (!IsJumpInputed || Param.Locks.ForbiddenJump)
            return base.IsEnableTransition();
        Param.Trigger.Jump = true;
        return true;
    }

    protected override void PlayVoice(MasterSkill skill) => CharacterVoiceUtils.PlayVoiceNormalAttack(Owner, skill.VoiceId);

    protected override bool CheckCancelTransition()
    {
        if (base.CheckCancelTransition())
            return true;
        if (!IsOpen(ActionCancelTarget.RollGuard))
            return false;
        if (IsRollInputed || IsJumpInputed)
            return true;
        if (!Param.Trigger.Crouch)
            return IsUser && LocalPlayer.User() is { HasReservedSelectChangeCharacter: true };
        // A crouch drops everything buffered, so no attack follows it.
        ResetPreInput();
        return true;
    }

    void TakeInsteadOfAttack()
    {
        ResetPreInput();
        Param.Trigger.NormalAttack = false;
    }
}
