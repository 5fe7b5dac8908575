using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character rolls out of danger, past enemies and onto low steps. A tap on its way becomes an attack.</summary>
public sealed class HumanStateRoll : CharacterStateBase<Human>
{
    const int DustEffectId = 12;
    const string RollSound = "SE105";
    const float WallRange = 0.5f;

    // In seconds since the start.
    const double EndMoveTime = 0.3;
    const double LastTapTime = 0.4;
    const double StartAttackCancelTime = 0.2;
    const float NoHitTime = 0.2f;
    const float StepTime = 0.3f;

    bool isRolling;
    double startTime;
    bool isTapped;
    bool isAttackDue;

    public override CharacterStateType Type => CharacterStateType.Roll;

    public override void OnEnter()
    {
        base.OnEnter();
        Param.Trigger.Roll ??= Param.Input.PreRoll;
        Param.Input.PreRoll = null;
        startTime = Clock.Time;
        isTapped = isAttackDue = false;
        Animation.PlayAnime(AnimationID.Roll, false);
        Owner.SetIKActive(false);
        Owner.IsLeft = Param.Trigger.Roll == Direction.Left;
        Owner.UpdatePosture();
        Owner.ResetNormalAttackComboCount();
        Owner.SetColliderCrouch();
        Param.IsLockMovement = true;
        if (LocalPlayer.User() is not { IsFadeOutForEvent: true })
            Owner.PlayEffect(DustEffectId, Owner.Transform, Vector3.Zero);

        isRolling = true;
        Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Roll);
        Owner.EquipController?.SetActiveRollingEffect(true);
        if (IsUser)
            BeginOwnRoll();
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        var elapsed = Clock.Time - startTime;
        if (elapsed < LastTapTime)
            isTapped |= Param.Trigger.ManualAttack && Owner.HasRollingAttack;
        isAttackDue |= isTapped && elapsed > StartAttackCancelTime;
        if (!isRolling)
            return;

        isRolling = elapsed < EndMoveTime;
        Owner.MoveSpeed = isRolling ? Mover.GetSpeed(SpeedType.Roll) : 0;
        if (Owner.CharacterType != CharacterControlType.Enemy && Owner.IsGround)
            ClimbStep();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.SetColliderStandup();
        Param.IsLockMovement = false;
        Owner.EquipController?.SetActiveRollingEffect(false);
        if (!IsUser)
            return;
        Owner.DefenseStateController.StopState(DefenseState.AvoidDamage);
        if (!Owner.IsGround || isAttackDue)
            Owner.NormalAttackComboCount = 0;
        Owner.ToEnemyColliderController.Unlock();
        Owner.ToEnemyColliderController.TrySetEnabled(true);
    }

    public override bool CheckTransition() =>
        Owner.IsGround && !Param.IsCrouching && (Param.Trigger.Roll ?? Param.Input.PreRoll) is not null;

    public override bool IsEnableTransition()
    {
        if (!Owner.IsGround || !isAttackDue)
            return !Animation.IsPlaying(AnimationID.Roll);

        if (Owner.NormalAttackComboCount > 0 && Owner.EnchantController.EnchantComboContinuation())
            Param.Trigger.NormalAttack = true;
        else
            Param.Trigger.RollingAttak = true;
        return true;
    }

    void BeginOwnRoll()
    {
        PreloadSoundHolder.I.Play(RollSound);
        CharacterVoiceUtils.PlayVoiceRoll(Owner);
        var duration = Owner.EnchantController.ModifyDefenseValue(DefenseValueType.RollNoHitTime, NoHitTime);
        Owner.DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, duration);
        Owner.ToEnemyColliderController.TrySetEnabled(false);
        Owner.ToEnemyColliderController.Lock();
    }

    void ClimbStep()
    {
        if (!Stage.TryGetWallHeightForClimb(WallRange, out var height))
            return;
        if (Mover.CheckClimbWalkThrough())
        {
            Stage.CurrentGroundY = height;
            Stage.ClearHitWall();
            Owner.StartSwitchCollider(StepTime);
        }

        Stage.ResetClimbingWallHeight();
    }
}
