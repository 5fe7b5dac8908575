/*
 * Frees the lure, then flees in a random direction until two seconds pass or the lure is more than
 * FarAway off.
 */
using Engine;

namespace Yarv;

/// <summary>Darts away from the lure.</summary>
public sealed class FishStateRemove : FishStateBase
{
    const float FarAway = 2;

    float timer;

    public override void Init()
    {
        Lure.Release(Owner);
        Owner.VelocityX = Owner.DefaultVelocityX * 2 * (Random.Int(0, 2) * 2 - 1);
        (timer, Owner.IsFixedPosition, Owner.IsShaking) = (2, false, false);
    }

    public override void Update()
    {
        // At a border the fish rests if at least a second has passed; otherwise it turns back
        // faster, for example from 2 to -3.
        if (Owner.X < Owner.MinX && Owner.VelocityX < 0 || Owner.X > Owner.MaxX && Owner.VelocityX > 0)
        {
            Owner.X = System.Math.Clamp(Owner.X, Owner.MinX, Owner.MaxX);
            if (timer <= 1)
            {
                Owner.SetState<FishStateIdle>();
                return;
            }

            Owner.VelocityX *= -1.5f;
        }

        timer -= (float)Clock.Delta;
        if (timer <= 0 || Distance > FarAway)
            Owner.SetState<FishStateIdle>();
    }
}
