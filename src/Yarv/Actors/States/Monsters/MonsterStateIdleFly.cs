/*
 * Rests a flying monster, which needs no ground, and unlike MonsterStateIdle leaves the requested
 * move type as it is.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The monster hovers.</summary>
public sealed class MonsterStateIdleFly : CharacterStateGroundBase<Monster>
{
    public override CharacterStateType Type => CharacterStateType.Idle;

    public override void OnEnter()
    {
        base.OnEnter();
        Stage.ResetClimbingWallHeight();
    }

    /// <summary>
    /// Either is enough: a monster told to walk but with a velocity of exactly (0, 0) may rest, one
    /// at (0, 0.1) may not.
    /// </summary>
    public override bool CheckTransition() => Param.MoveType == CharacterMoveType.Stop || Mover.Velocity == Vector2.Zero;
}
