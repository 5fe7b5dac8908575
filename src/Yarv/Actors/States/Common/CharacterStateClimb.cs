using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character takes a low wall in its run: with a hop, or right over it.</summary>
public sealed class CharacterStateClimb : CharacterStateGroundBase<Character>
{
    const int DustEffectId = 2;
    const float HopTime = 0.5f;
    const float HopVelocity = 13;
    const float WalkThroughTime = 0.3f;

    float remainingTime;
    bool isHop;
    float gravityScaleMemory;

    public override CharacterStateType Type => CharacterStateType.Climb;

    public override void OnEnter()
    {
        Param.IsLockMovement = true;
        Owner.MaximumAltitude = 0;
        gravityScaleMemory = Mover.GravityScale;
        Mover.GravityScale = 1;
        remainingTime = 0;
        isHop = false;
        if (!Stage.IsHitWall)
            return;

        if (Mover.CheckClimbWalkThrough())
            WalkThrough();
        else
            Hop();
        Stage.ClearHitWall();
        Stage.ResetClimbingWallHeight();
    }

    public override void OnUpdate()
    {
        remainingTime -= (float)Clock.Delta;
        if (isHop)
            Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Run);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        Param.IsLockMovement = false;
        Owner.CheckClimbFlg = false;
        Mover.GravityScale = gravityScaleMemory;
        Stage.ResetClimbingWallHeight();
        base.OnExit(nextStateType);
    }

    public override bool IsEnableTransition() => remainingTime <= 0;

    public override bool CheckTransition() => Owner.CheckClimbFlg;

    void Hop()
    {
        isHop = true;
        remainingTime = HopTime;
        Animation.PlayAnime(AnimationID.Climb, false);
        Mover.Velocity = new Vector2(Mover.Velocity.X, HopVelocity);
        Mover.ResetMaxJumpVelocity();
        Owner.IsGround = true;
        Owner.PlayEffect(DustEffectId, Owner.IsLeft ? "R_ankle" : "L_ankle", Vector3.Zero);
        if (Random.Int(0, 3) == 0)
            Owner.PlayVoice(CharacterVoiceUtils.voiceIdJump);
        Mover.PlayRunSe();
    }

    void WalkThrough()
    {
        Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Run);
        Stage.CurrentGroundY = Stage.ClimbingWallHeight ?? Stage.CurrentGroundY;
        Owner.StartSwitchCollider(WalkThroughTime);
    }
}
