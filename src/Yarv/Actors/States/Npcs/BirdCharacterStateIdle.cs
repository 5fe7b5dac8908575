/*
 * Rests a bird as soon as its move type is Stop, whether or not it is on the ground.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class BirdCharacterStateIdle : CharacterStateGroundBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Idle;

    public override bool CheckTransition() => Param.MoveType == CharacterMoveType.Stop;
}
