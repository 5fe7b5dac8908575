/*
 * Brings the fish to the lure at double speed and lets it bite once the lure is idle. If the bite
 * lasts BiteTime with no other change of state, the fish flees; if the lure gets out of sight, it
 * lets go and rests.
 */
using Engine;

namespace Yarv;

/// <summary>Holds the lure for a moment. Then is the time to pull.</summary>
public sealed class FishStateAttack : FishStateBase
{
    const float BiteTime = 1;

    bool isEating;
    float timer;

    public override void Init()
    {
        SwimToLure();
        (Owner.IsFixedPosition, isEating) = (false, false);
    }

    public override void Update()
    {
        if (isEating)
        {
            timer -= (float)Clock.Delta;
            if (timer <= 0)
            {
                Owner.IsShaking = false;
                Owner.SetState<FishStateRemove>();
                // Without leaving here, the distance check below could replace the flight with
                // rest.
                return;
            }
        }
        else if (Lure.State == LureState.Idle)
        {
            (isEating, timer, Owner.VelocityX, Owner.IsShaking) = (true, BiteTime, 0, true);
            Lure.EatByFish(Owner);
        }

        if (Distance <= Owner.SightRange)
            return;
        Lure.RemoveFish();
        Owner.SetState<FishStateIdle>();
    }
}
