/*
 * Takes over once the owner has left the ground and moves down; entering also releases the crouch
 * lock.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class RaccoonDogStateFall : RaccoonDogStateAirBase
{
    public override CharacterStateType Type => CharacterStateType.Fall;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.IsGround = false;
        Param.Locks.KeepCrouch = false;
        UpdateSpeed();
    }

    /// <summary>
    /// A vertical speed of exactly 0, as at the top of a jump, is not yet a fall.
    /// </summary>
    public override bool CheckTransition() => !Owner.IsGround && Mover.Velocity.Y < 0;
}
