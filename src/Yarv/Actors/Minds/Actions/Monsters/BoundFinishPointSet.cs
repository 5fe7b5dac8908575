using System.Numerics;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Sends the character straight down to the ground.</summary>
public sealed class BoundFinishPointSet : CharacterAction
{
    protected override void OnEnter(Character chara) =>
        chara.MoveToPoint(new Vector3(chara.GetPosition2D().X, chara.StageHitCheck.CurrentGroundY, 0), CharacterMoveType.Walk);
}
