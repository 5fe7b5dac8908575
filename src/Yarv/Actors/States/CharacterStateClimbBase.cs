/*
 * Holds the character in a climb until RemainingTime has run out. Entering locks movement and sets
 * the gravity scale to 1; leaving undoes both and clears the request for a climb. Derived states
 * set RemainingTime, count it down, and call Hop if the wall needs a jump.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character gets over a low wall. It does nothing else until it is there.</summary>
public abstract class CharacterStateClimbBase<T> : CharacterStateGroundBase<T> where T : Character
{
    float gravityScaleMemory;

    public override CharacterStateType Type => CharacterStateType.Climb;

    /// <summary>Seconds that are left.</summary>
    protected float RemainingTime { get; set; }

    public override void OnEnter()
    {
        Param.IsLockMovement = true;
        Owner.MaximumAltitude = 0;
        // Read before it is overwritten, so that OnExit can bring back whatever scale was in
        // force.
        gravityScaleMemory = Mover.GravityScale;
        Mover.GravityScale = 1;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        Param.IsLockMovement = false;
        // CheckTransition reads this flag; left set, it would ask for the climb again.
        Owner.CheckClimbFlg = false;
        Mover.GravityScale = gravityScaleMemory;
        Stage.ResetClimbingWallHeight();
        base.OnExit(nextStateType);
    }

    public override bool IsEnableTransition() => RemainingTime <= 0;

    public override bool CheckTransition() => Owner.CheckClimbFlg;

    /// <param name="velocity">Units a second, at the start.</param>
    protected void Hop(Vector2 velocity)
    {
        Mover.Velocity = velocity;
        Param.VelocityY = velocity.Y;
        Mover.ResetMaxJumpVelocity();
        Stage.ClearHitWall();
        Stage.ResetClimbingWallHeight();
        Owner.IsGround = true;
        Owner.PlayEffect(Effects.StepDust, Owner.IsLeft ? "R_ankle" : "L_ankle", Vector3.Zero);
        Mover.PlayRunSe();
    }
}
