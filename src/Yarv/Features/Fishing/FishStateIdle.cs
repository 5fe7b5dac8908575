/*
 * Keeps the fish still for 1 to 5 seconds, then sends it prowling. Food in sight ends the rest
 * sooner.
 */
using Engine;

namespace Yarv;

/// <summary>Rests.</summary>
public sealed class FishStateIdle : FishStateBase
{
    float timer;

    public override void Init()
    {
        timer = Random.Float(1, 5);
        (Owner.VelocityX, Owner.IsFixedPosition, Owner.IsShaking) = (0, false, false);
    }

    public override void Update()
    {
        timer -= (float)Clock.Delta;
        if (timer <= 0)
            Owner.SetState<FishStateProwl>();
        else if (SeesFood)
            Owner.SetState<FishStateWarning>();
    }
}
