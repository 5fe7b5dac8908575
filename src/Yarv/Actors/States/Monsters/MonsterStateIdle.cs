/*
 * Rests a grounded monster: entry forgets the last wall height for climbing and sets the move type
 * to Stop, so old walking orders don't carry over.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The monster stands on the ground.</summary>
public sealed class MonsterStateIdle : CharacterStateGroundBase<Monster>
{
    public override CharacterStateType Type => CharacterStateType.Idle;

    public override void OnEnter()
    {
        base.OnEnter();
        Stage.ResetClimbingWallHeight();
        Param.MoveType = CharacterMoveType.Stop;
    }

    /// <summary>
    /// A monster in the air can't come to rest by this check before it has landed.
    /// </summary>
    public override bool CheckTransition() => Owner.IsGround;
}
