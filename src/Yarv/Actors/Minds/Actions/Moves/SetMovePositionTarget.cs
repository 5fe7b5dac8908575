/*
 * Works out one goal on entering and orders a single walk there; if the target can't be found, it
 * clears TargetID and orders nothing.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Sends the character to a point beside the shared target.</summary>
public sealed class SetMovePositionTarget : CharacterAction
{
    [Stored] public FsmLong TargetID = new();

    /// <summary>From the target, towards the character's back.</summary>
    [Stored] public FsmVector2 SetPosition = new();

    [Stored] public CheckOKDir XCheck;
    [Stored] public CheckOKDir YCheck;

    protected override void OnEnter(Character chara)
    {
        if (!chara.CheckTargetObject(TargetID.Value, out var target))
        {
            TargetID.Value = 0;
            return;
        }

        var own = chara.GetPosition2D();
        // Mirrors the offset by facing: with the target at X 10 and an offset of 2, the goal is 12
        // when facing left and 8 when facing right.
        var back = chara.IsLeft ? 1 : -1;
        var goal = target!.GetPosition2D() + SetPosition.Value * new Vector2(back, 1);
        var isAhead = chara.IsLeft == goal.X < own.X;
        if (XCheck == CheckOKDir.Minus && isAhead)
            goal.X = own.X - 1;
        else if (XCheck == CheckOKDir.Plus && !isAhead)
            goal.X = own.X + 1;
        // A goal on the wrong side in height is replaced by one unit on the allowed side.
        if (YCheck == CheckOKDir.Plus && goal.Y < own.Y)
            goal.Y = own.Y + 1;
        else if (YCheck == CheckOKDir.Minus && goal.Y > own.Y)
            goal.Y = own.Y - 1;
        chara.MoveToPoint(new Vector3(goal, 0), CharacterMoveType.Walk);
    }
}
