/*
 * Rolls the character and turns a tap made on the way into an attack. OnFixedUpdate collects the
 * tap and marks the attack as due, and IsEnableTransition then raises the trigger for the state to
 * follow. For the player's own character, the collider towards enemies is off and locked from
 * entry to exit.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>People also roll past enemies. A tap on the way becomes an attack.</summary>
public sealed class HumanStateRoll : CharacterStateRollBase<Human>
{
    // In seconds since the start.
    const double LastTapTime = 0.4;
    const double StartAttackCancelTime = 0.2;

    bool isTapped;
    bool isAttackDue;

    public override void OnEnter()
    {
        // A direction left by a cancelled attack counts only if no roll trigger is set.
        Param.Trigger.Roll ??= Param.Input.PreRoll;
        isTapped = isAttackDue = false;
        base.OnEnter();
        Owner.SetIKActive(false);
        Owner.ResetNormalAttackComboCount();
        Owner.SetColliderCrouch();
        if (LocalPlayer.User() is not { IsFadeOutForEvent: true })
            Owner.PlayEffect(Effects.RollDust, Owner.Transform, Vector3.Zero);
        Owner.EquipController?.SetActiveRollingEffect(true);
        if (IsUser)
            BeginOwnRoll();
    }

    public override void OnFixedUpdate()
    {
        // A tap at 0.1 waits until 0.2 has passed, one at 0.3 is due in the same step, and one at
        // 0.45 is ignored.
        if (Elapsed < LastTapTime)
            isTapped |= Param.Trigger.ManualAttack && Owner.HasRollingAttack;
        isAttackDue |= isTapped && Elapsed > StartAttackCancelTime;
        base.OnFixedUpdate();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.SetColliderStandup();
        Owner.EquipController?.SetActiveRollingEffect(false);
        if (!IsUser)
            return;
        if (!Owner.IsGround || nextStateType == CharacterStateType.RollingAttack)
            Owner.NormalAttackComboCount = 0;
        // Undoes BeginOwnRoll in reverse order: unlock first, then enable.
        Owner.ToEnemyColliderController.Unlock();
        Owner.ToEnemyColliderController.TrySetEnabled(true);
    }

    public override bool IsEnableTransition()
    {
        if (!Owner.IsGround || !isAttackDue)
            return base.IsEnableTransition();
        // With a running combo and the matching enchantment the combo goes on; otherwise a rolling
        // attack is asked for.
        if (Owner.NormalAttackComboCount > 0 && Owner.EnchantController.EnchantComboContinuation())
            Param.Trigger.NormalAttack = true;
        else
            Param.Trigger.RollingAttak = true;
        return true;
    }

    void BeginOwnRoll()
    {
        PreloadSoundHolder.I.Play(Preload.JumpSeName);
        CharacterVoiceUtils.PlayVoiceRoll(Owner);
        Owner.ToEnemyColliderController.TrySetEnabled(false);
        Owner.ToEnemyColliderController.Lock();
    }
}
