using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A roll out of danger and onto low steps.</summary>
public sealed class RaccoonDogStateRoll : CharacterStateBase<RaccoonDog>
{
    const int DustEffectId = 12;
    const string RollSound = "SE105";
    const float WallRange = 0.5f;

    // In seconds.
    const double RollTime = 0.3;
    const float NoHitTime = 0.2f;
    const float StepTime = 0.3f;

    bool isRolling;
    double startTime;

    public override CharacterStateType Type => CharacterStateType.Roll;

    public override void OnEnter()
    {
        base.OnEnter();
        startTime = Clock.Time;
        Animation.PlayAnime(AnimationID.Roll, false);
        Owner.IsLeft = (Param.Trigger.Roll ?? Param.Input.PreRoll) == Direction.Left;
        Param.Input.PreRoll = null;
        Owner.UpdatePosture();
        PreloadSoundHolder.I.Play(RollSound);
        Owner.PlayEffect(DustEffectId, Owner.Transform, Vector3.Zero);
        Param.IsLockMovement = isRolling = true;
        Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Roll);
        if (IsUser)
            Owner.DefenseStateController.SetStateTimer(
                DefenseState.AvoidDamage, Owner.EnchantController.ModifyDefenseValue(DefenseValueType.RollNoHitTime, NoHitTime));
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (!isRolling)
            return;
        isRolling = Clock.Time - startTime < RollTime;
        Owner.MoveSpeed = isRolling ? Mover.GetSpeed(SpeedType.Roll) : 0;
        if (Owner.CharacterType != CharacterControlType.Enemy && Stage.TryGetWallHeightForClimb(WallRange, out var height))
            ClimbStep(height);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Param.IsLockMovement = false;
        if (IsUser)
            Owner.DefenseStateController.StopState(DefenseState.AvoidDamage);
    }

    public override bool CheckTransition() =>
        Owner.IsGround && !Param.IsCrouching && (Param.Trigger.Roll ?? Param.Input.PreRoll) is not null;

    public override bool IsEnableTransition() => !Animation.IsPlaying(AnimationID.Roll);

    void ClimbStep(float height)
    {
        if (Mover.CheckClimbWalkThrough())
        {
            Stage.CurrentGroundY = height;
            Stage.ClearHitWall();
            Owner.StartSwitchCollider(StepTime);
        }

        Stage.ResetClimbingWallHeight();
    }
}
