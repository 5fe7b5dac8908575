/*
 * Turns the effect's parameters into locks and freezes on its owner, and takes them off when the
 * effect ends. OnAdd stops, locks and freezes at once and may throw the owner back to idle;
 * OnUpdate repeats the locks and the freeze. That repetition lets several effects share one set of
 * locks without counting: OnRemove clears whatever this effect sets, and another that is still at
 * work sets it again on its next update.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Keeps its owner from acting. Parameters: 0 attacks, 1 ways of moving, 2 jumps, 3 skills, 4 what freezes, 5 items, 6 cutting a chain short.
/// Several of them share the same locks.
/// </summary>
sealed class EnchantForbidBehavior(EnchantEffectData data) : EnchantBehavior(data)
{
    ForbidMoveType Moves => (ForbidMoveType)this[1];

    Frozen Freezes => (Frozen)this[4];

    public override void OnAdd(Character owner, double time)
    {
        // Read before the move type changes, so an owner who is already stopped isn't interrupted
        // again on that account.
        var stops = Moves > ForbidMoveType.None && owner.StateParam.MoveType != CharacterMoveType.Stop;
        if (stops)
            owner.StateParam.MoveType = CharacterMoveType.Stop;
        Lock(owner.StateParam.Locks);
        Freeze(owner);
        if (stops || Freezes > 0)
            Interrupt(owner);
    }

    /// <summary>Others may have taken the locks away.</summary>
    public override void OnUpdate(Character owner, double time)
    {
        Lock(owner.StateParam.Locks);
        if (this[0] > 0 && owner.CurrentStateType.IsAllAttackState())
            owner.SetState(CharacterStateType.Idle);
        Freeze(owner);
    }

    /// <summary>What others still lock, they lock again in the next frame.</summary>
    public override void OnRemove(Character owner)
    {
        var locks = owner.StateParam.Locks;
        if (Moves > ForbidMoveType.None)
            locks.ForbiddenMove = ForbidMoveType.None;
        // A lock goes only if this effect sets it: with parameter 0 at 1, 1 <= 0 is false and
        // clears it; at 0 the lock stays as it was.
        locks.ForbiddenAttack &= this[0] <= 0;
        locks.ForbiddenJump &= this[2] <= 0;
        locks.ForbiddenSkill &= this[3] <= 0;
        locks.ForbiddenItem &= this[5] <= 0;
        locks.ForbiddenComboCancel &= this[6] <= 0;
        Thaw(owner);
    }

    static void Interrupt(Character owner)
    {
        owner.SetState(CharacterStateType.Idle);
        owner.OnForceIdleByEnchant();
    }

    void Lock(CharacterStateParams.LockParams locks)
    {
        if (Moves > ForbidMoveType.None)
            locks.ForbiddenMove |= Moves;
        locks.ForbiddenAttack |= this[0] > 0;
        locks.ForbiddenJump |= this[2] > 0;
        locks.ForbiddenSkill |= this[3] > 0;
        locks.ForbiddenItem |= this[5] > 0;
        locks.ForbiddenComboCancel |= this[6] > 0;
    }

    void Freeze(Character owner)
    {
        if (Freezes.HasFlag(Frozen.Body))
        {
            // That state isn't paused midway; OnUpdate comes here again, so the pause follows once
            // the state is over.
            if (owner.CurrentStateType != CharacterStateType.Change)
                owner.AnimationController?.Pause();
            if (owner.DefenseStateController.IsAvoidDamage)
                owner.DefenseStateController.StopState(DefenseState.AvoidDamage);
        }

        // Either eye bit is enough, where HasFlag(Frozen.Eyes) would need both. With parameter 4
        // at 5, which is 1 + 4, the body pauses and the call gets true.
        if ((Freezes & Frozen.Eyes) != 0)
            owner.FacialController?.PauseAutoBlink(Freezes.HasFlag(Frozen.ClosedEyes));
        if (Freezes.HasFlag(Frozen.Hair) && owner.PhysicsAnimationController is { } swinging)
            swinging.Influence = 0;
    }

    void Thaw(Character owner)
    {
        if (Freezes.HasFlag(Frozen.Body))
            owner.AnimationController?.Resume();
        if ((Freezes & Frozen.Eyes) != 0)
            owner.FacialController?.ResumeAutoBlink();
        if (Freezes.HasFlag(Frozen.Hair) && owner.PhysicsAnimationController is { } swinging)
            swinging.Influence = 1;
    }

    [Flags]
    enum Frozen
    {
        Body = 1,
        OpenEyes = 2,
        ClosedEyes = 4,
        Eyes = OpenEyes | ClosedEyes,
        Hair = 8,
    }
}
