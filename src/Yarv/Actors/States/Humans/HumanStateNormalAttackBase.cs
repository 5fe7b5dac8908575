using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One blow of a combo. What the player asks for meanwhile is kept until the blow may be cut short.</summary>
public abstract class HumanStateNormalAttackBase : CharacterStateSkillBase<Human>
{
    readonly List<Rect> hitRects = new(5);
    readonly CancelWindows windows = new();
    bool isAttackInputed;
    bool isAutoAttackInputed;

    /// <summary>Opens the ways out that only a hit opens.</summary>
    public bool IsHitAttack
    {
        get => windows.IsHit;
        set => windows.IsHit = value;
    }

    /// <summary>Waits for the end of the blow.</summary>
    protected bool IsRollInputed { get; set; }

    protected bool IsJumpInputed { get; set; }

    /// <summary>The attack trigger counts now.</summary>
    protected virtual bool IsEnabledAttackTrigger => Param.Trigger.NormalAttack;

    protected bool IsBufferedAutomatically => isAttackInputed && isAutoAttackInputed;

    public override void OnEnter()
    {
        windows.Reset();
        base.OnEnter();
        if (Owner.GetNormalAttackSkillId(Owner.NormalAttackComboCount) == 0)
            Owner.NormalAttackComboCount = 0;
        Owner.IncrementNormalAttackComboCount();
        Param.Trigger.NormalAttack = false;
        hitRects.Clear();
        if (Table != null)
            Table!.GetHitRects(Owner, hitRects);
        if (Skill is null)
            return;
        if (!Finished && Skill.Sp > 0)
            Owner.UseSp(Skill);
        if (IsUser)
            PlayVoice(Skill);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (IsBufferedAutomatically && !Owner.TargetController.HasTargetObject)
            isAttackInputed = isAutoAttackInputed = false;
        else if (IsEnabledAttackTrigger && Owner.GetNormalAttackSkillId(Owner.NormalAttackComboCount + (isAttackInputed ? 1 : 0)) > 0)
            BufferAttack();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        isAttackInputed = isAutoAttackInputed = false;
    }

    public override bool CheckTransition() => CheckTransitionCombo() && base.CheckTransition();

    public override bool IsEnableTransition() => base.IsEnableTransition() || CheckCancelTransition();

    public override void SetCancelable(ActionCancelTarget target, bool reqHit) => windows.Open(target, reqHit);

    public override void ResetCancelable(ActionCancelTarget target) => windows.Close(target);

    protected bool IsOpen(ActionCancelTarget window) => windows.IsOpen(window);

    protected override bool IsUsableSkill() => !IsUser || Owner.CheckUsableSkill(Skill) == ActionUsableType.Usable;

    protected override bool InSkillRange(BaseObject target) => base.InSkillRange(target) || OverlapsHitRect(target);

    protected abstract void PlayVoice(MasterSkill skill);

    /// <summary>Whether the blow gives way before its end.</summary>
    protected virtual bool CheckCancelTransition()
    {
        if (IsOpen(ActionCancelTarget.Attack) && isAttackInputed && !Param.Locks.ForbiddenComboCancel)
            return true;
        if (!IsOpen(ActionCancelTarget.Move) || Param.MoveType != CharacterMoveType.Run)
            return false;
        ResetPreInput();
        return true;
    }

    /// <summary>Whether another blow follows or begins a combo.</summary>
    protected virtual bool CheckTransitionCombo() => Owner.CurrentStateType == Type ? isAttackInputed : Param.Trigger.NormalAttack;

    protected void ResetPreInput() => IsRollInputed = IsJumpInputed = isAttackInputed = false;

    /// <summary>Whether the blow reaches the target from here.</summary>
    protected bool OverlapsHitRect(BaseObject target)
    {
        var place = Owner.GetPosition2D();
        foreach (var collider in target.MyColliders ?? [])
        {
            var body = collider.Bounds;
            foreach (var rect in hitRects)
                if (body.Overlaps(rect with { X = rect.X + place.X, Y = rect.Y + place.Y }))
                    return true;
        }

        return false;
    }

    /// <summary>A tap takes the place of a roll or jump that was waiting; an automatic attack doesn't.</summary>
    void BufferAttack()
    {
        var isTapped = Param.Trigger.ManualAttack;
        if (!isTapped && (IsRollInputed || IsJumpInputed))
            return;
        IsRollInputed = IsJumpInputed = false;
        isAttackInputed = true;
        isAutoAttackInputed = !isTapped;
    }
}
