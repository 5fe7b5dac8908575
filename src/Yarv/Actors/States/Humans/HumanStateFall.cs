/*
 * Takes a person off the ground and out of any crouch, then leaves the steering to the shared air
 * state.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character falls.</summary>
public sealed class HumanStateFall : HumanStateAirBase
{
    public override CharacterStateType Type => CharacterStateType.Fall;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.IsGround = false;
        // A crouch that was still kept would bar CharacterStateIdle after the landing.
        Param.Locks.KeepCrouch = false;
        Owner.OnStandUp();
        UpdateSpeed();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        // Stops what is left of another player's sideways motion when they land and stand.
        if (nextStateType == CharacterStateType.Idle && Owner.IsGround && Owner.CharacterType == CharacterControlType.OtherUser)
            Mover.ConnectionVelocityX = 0;
    }

    /// <summary>
    /// At the top of a jump, where the vertical speed is 0, this is still false.
    /// </summary>
    public override bool CheckTransition() => !Owner.IsGround && Mover.Velocity.Y < 0;
}
