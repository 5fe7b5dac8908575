/*
 * Ties the fish to the lure and sets PullVelocity, signed away from the player.
 */
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Hangs on the hook and pulls away from the player, now more, now less.</summary>
public sealed class FishStateHit : FishStateBase
{
    int direction;
    int phase;
    float phaseTime;
    float timer;

    public override void Init()
    {
        Lure.PlayTouchMoveEffect();
        (Owner.IsFixedPosition, Owner.IsShaking) = (true, true);
        direction = Owner.X > Lure.Owner.Transform.Position.X ? 1 : -1;
    }

    public override void Update()
    {
        // With the position fixed, this only turns the picture.
        Owner.VelocityX = phase == 0 ? -direction : direction;
        Owner.X = Lure.X;
        timer += (float)Clock.Delta;
        // phaseTime begins at 0, so phase 1 comes at once: an easy fish draws 2, then 1.8.
        if (timer > phaseTime)
            (phase, phaseTime, timer) = ((phase + 1) % Owner.Pulls.Length, Random.Float(2, 4), 0);
        Owner.PullVelocity = Owner.Pulls[phase] * direction;
    }
}
