/*
 * Carries a mushroom over a wall with one hop on the first update and a steady forward speed on
 * those after it.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>One leap takes the mushroom over a low wall.</summary>
public sealed class MushroomMonsterStateClimb : CharacterStateClimbBase<Monster>
{
    const float Duration = 0.5f;
    const float LeapSpeed = 11;
    const float ForwardSpeed = 3.5f;

    bool hasLeapt;

    public override void OnEnter()
    {
        base.OnEnter();
        (RemainingTime, hasLeapt) = (Duration, false);
        Animation.PlayAnime(AnimationID.Climb, false);
    }

    public override void OnUpdate()
    {
        RemainingTime -= (float)Clock.Delta;
        if (hasLeapt)
            Owner.MoveSpeed = ForwardSpeed;
        else if (Stage.ClimbingWallHeight is { } height)
            Leap(height);
        // Set even when no wall height was known, so the leap is tried on the first update only.
        hasLeapt = true;
    }

    void Leap(float wallHeight)
    {
        // Higher walls get a stronger leap: with a step of 0.02, a gravity of -30 and a wall 2
        // units up, 1.2 is added to 11.
        var more = -(float)Clock.Delta * Mover.Gravity.Y * (wallHeight - Owner.Transform.Position.Y);
        Hop(new Vector2(0, LeapSpeed + more));
    }
}
