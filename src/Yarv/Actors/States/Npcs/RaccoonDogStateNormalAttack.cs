/*
 * Strikes with the skill that belongs to the owner's combo count and moves the count on while
 * entering. A tap during the blow is remembered by OnUpdate; CheckTransition then asks for that
 * memory, and IsEnableTransition lets it through once the attack window is open. SetCancelable and
 * ResetCancelable open and close these windows.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One blow of the combo. One more is kept until the blow may be cut short.</summary>
public sealed class RaccoonDogStateNormalAttack : CharacterStateSpecialActionBase<RaccoonDog>
{
    readonly CancelWindows windows = new();
    bool isNextInputed;

    public override CharacterStateType Type => CharacterStateType.NormalAttack;

    /// <summary>Opens the ways out that only a hit opens.</summary>
    public bool IsHitAttack
    {
        get => windows.IsHit;
        set => windows.IsHit = value;
    }

    protected override int SkillId => NPCCharacterBase.GetNormalAttackSkillId(Owner.NormalAttackComboCount);

    public override void OnEnter()
    {
        isNextInputed = false;
        windows.Reset();
        base.OnEnter();
        // SkillId reads this count, so it means this blow during base.OnEnter and the following
        // one from here on.
        Owner.IncrementNormalAttackComboCount();
        Param.Trigger.NormalAttack = false;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Once set, it stays until the next entry. A tap is dropped when the combo has no further
        // skill.
        isNextInputed |= Param.Trigger.NormalAttack && SkillId > 0;
    }

    /// <summary>
    /// Within a blow the remembered tap counts, from other states the fresh request.
    /// </summary>
    public override bool CheckTransition() =>
        (Owner.CurrentStateType == Type ? isNextInputed : Param.Trigger.NormalAttack) && base.CheckTransition();

    public override bool IsEnableTransition() =>
        base.IsEnableTransition() || isNextInputed && IsOpen(ActionCancelTarget.Attack)
        || Param.MoveType == CharacterMoveType.Run && IsOpen(ActionCancelTarget.Move);

    public override void SetCancelable(ActionCancelTarget target, bool reqHit) => windows.Open(target, reqHit);

    public override void ResetCancelable(ActionCancelTarget target) => windows.Close(target);

    bool IsOpen(ActionCancelTarget window) => windows.IsOpen(window);
}
