/*
 * Stops at every update without a target or the ability to walk, and otherwise renews the walk to
 * the target's present position every 0.4 seconds.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Goes after whomever the character aims at, and stops without a target.</summary>
public sealed class TargetMoveGround : CharacterAction
{
    const double SearchTime = 0.4;

    double nextSearch;

    protected override void OnEnter(Character chara)
    {
        // Makes the first update with a target set out without delay.
        nextSearch = Clock.Time;
        chara.HoldDirection = false;
    }

    protected override void OnUpdate(Character chara)
    {
        if (!CanWalk(chara) || !chara.TargetController.TryGetTargetCharacter(out var target))
            chara.StopMoveToPoint();
        else if (Clock.Time >= nextSearch)
        {
            nextSearch = Clock.Time + SearchTime;
            chara.MoveToPoint(target!.Transform.Position, CharacterMoveType.Walk);
        }
    }
}
