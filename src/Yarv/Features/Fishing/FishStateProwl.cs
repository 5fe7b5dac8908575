/*
 * Swims one way for 1 to 2 seconds, then rests. Food is checked before the time, so it wins when
 * both come in one frame.
 */
using System;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Swims to and fro.</summary>
public sealed class FishStateProwl : FishStateBase
{
    float timer;

    public override void Init()
    {
        timer = Random.Float(1, 2);
        Owner.VelocityX = Owner.DefaultVelocityX * (Random.Int(0, 2) * 2 - 1);
    }

    public override void Update()
    {
        // Abs makes the speed point inwards whichever way it pointed before.
        if (Owner.X < Owner.MinX)
            (Owner.X, Owner.VelocityX) = (Owner.MinX, MathF.Abs(Owner.VelocityX));
        else if (Owner.X > Owner.MaxX)
            (Owner.X, Owner.VelocityX) = (Owner.MaxX, -MathF.Abs(Owner.VelocityX));
        timer -= (float)Clock.Delta;
        if (SeesFood)
            Owner.SetState<FishStateWarning>();
        else if (timer <= 0)
            Owner.SetState<FishStateIdle>();
    }
}
