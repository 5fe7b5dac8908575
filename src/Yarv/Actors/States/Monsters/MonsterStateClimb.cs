using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The monster hops onto a low wall.</summary>
/// <param name="duration">In seconds.</param>
/// <param name="velocityY">Units a second, at the start.</param>
public sealed class MonsterStateClimb(float duration, float velocityY) : CharacterStateClimbBase<Monster>
{
    public override void OnEnter()
    {
        base.OnEnter();
        RemainingTime = duration;
        Animation.PlayAnime(AnimationID.Climb, false);
        Hop(new Vector2(Mover.Velocity.X, velocityY));
    }

    public override void OnFixedUpdate()
    {
        RemainingTime -= (float)Clock.Delta;
        Owner.MoveSpeed = 2 * Mover.GetSpeed(SpeedType.Walk);
    }
}
