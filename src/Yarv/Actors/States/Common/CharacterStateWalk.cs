/*
 * Moves the character at walking speed, with IsSafetyMove set from entry to exit. IK is switched
 * off, and the springs get full influence, where a run gives them none.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character walks, and stops at ledges.</summary>
public sealed class CharacterStateWalk : CharacterStateGroundBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Walk;

    public override void OnEnter()
    {
        base.OnEnter();
        Speed = Mover.GetSpeed(SpeedType.Walk);
        Owner.SetIKActive(false);
        Owner.IsSafetyMove = true;
        if (Owner.PhysicsAnimationController is { } springs)
            springs.Influence = 1;
    }

    public override void OnUpdate()
    {
        // Read before the base update, so that this works with the speed of the current frame.
        Speed = Mover.GetSpeed(SpeedType.Walk);
        base.OnUpdate();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        // Must be cleared here, or the states that follow would move under the walk's rule.
        Owner.IsSafetyMove = false;
    }

    public override bool CheckTransition() => CheckTransitionGround(CharacterMoveType.Walk);
}
