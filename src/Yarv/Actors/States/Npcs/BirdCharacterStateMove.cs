/*
 * Moves a bird at walking speed, set on entry, as long as a move type other than Stop is
 * requested.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class BirdCharacterStateMove : CharacterStateGroundBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Walk;

    public override void OnEnter()
    {
        base.OnEnter();
        Speed = Mover.GetSpeed(SpeedType.Walk);
    }

    public override bool CheckTransition() => Param.MoveType != CharacterMoveType.Stop;
}
