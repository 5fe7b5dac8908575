/*
 * Moves a flying monster at its walking speed, which is read once on entry, for use where grounded
 * kinds have MonsterStateWalk.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The monster moves through the air.</summary>
public sealed class MonsterStateMove : CharacterStateGroundBase<Monster>
{
    public override CharacterStateType Type => CharacterStateType.Walk;

    public override void OnEnter()
    {
        base.OnEnter();
        Speed = Mover.GetSpeed(SpeedType.Walk);
    }

    /// <summary>
    /// Any move type but Stop will do, and no ground is asked for.
    /// </summary>
    public override bool CheckTransition() => Param.MoveType != CharacterMoveType.Stop;
}
