/*
 * Chooses between two ways over the wall that was hit. A hop lasts half a second at running speed;
 * a walk-through lifts the ground height at once and leaves no time to wait for. RemainingTime
 * tells the base class when the state may be left.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The character takes a low wall in its run: with a hop, or right over it.</summary>
public sealed class CharacterStateClimb : CharacterStateClimbBase<Character>
{
    const float HopTime = 0.5f;
    const float HopVelocity = 13;
    const float WalkThroughTime = 0.3f;

    bool isHop;

    public override void OnEnter()
    {
        base.OnEnter();
        (RemainingTime, isHop) = (0, false);
        // With no wall the remaining time is 0, so the state can be left at the next check.
        if (!Stage.IsHitWall)
            return;

        if (Mover.CheckClimbWalkThrough())
            WalkThrough();
        else
            HopOver();
    }

    /// <summary>
    /// The base is not called: it would give the owner Speed, which is not set here, and stop the
    /// run.
    /// </summary>
    public override void OnUpdate()
    {
        RemainingTime -= (float)Clock.Delta;
        if (isHop)
            Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Run);
    }

    void HopOver()
    {
        (RemainingTime, isHop) = (HopTime, true);
        Hop(new Vector2(Mover.Velocity.X, HopVelocity));
        Animation.PlayAnime(AnimationID.Climb, false);
        if (Random.Int(0, 3) == 0)
            Owner.PlayVoice(CharacterVoiceUtils.voiceIdJump);
    }

    void WalkThrough()
    {
        Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Run);
        // Read before ResetClimbingWallHeight below; without a measured height the ground stays
        // where it is.
        Stage.CurrentGroundY = Stage.ClimbingWallHeight ?? Stage.CurrentGroundY;
        Owner.StartSwitchCollider(WalkThroughTime);
        Stage.ClearHitWall();
        Stage.ResetClimbingWallHeight();
    }
}
