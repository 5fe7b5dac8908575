/*
 * Repeats the walk order to MoveSetPoint every half second until the character arrives; a zero
 * point means there is nowhere to go.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Keeps on towards the point that the character was sent to.</summary>
public sealed class Moving : CharacterAction
{
    const double MoveChangeTime = 0.5;
    const float Arrived = 0.1f;

    double nextMove;

    protected override void OnEnter(Character chara) => nextMove = Clock.Time + MoveChangeTime;

    protected override void OnUpdate(Character chara)
    {
        if (chara.MoveSetPoint == Vector2.Zero)
            return;
        // Each axis is checked by itself: 0.05 across and 0.3 up is not there yet, as 0.3 exceeds
        // 0.1.
        var way = Vector2.Abs(chara.MoveSetPoint - chara.GetPosition2D());
        if (way.X <= Arrived && way.Y <= Arrived)
            chara.StopMoveToPoint();
        else if (Clock.Time >= nextMove)
        {
            nextMove = Clock.Time + MoveChangeTime;
            chara.MoveToPoint(new Vector3(chara.MoveSetPoint, 0), CharacterMoveType.Walk);
        }
    }
}
