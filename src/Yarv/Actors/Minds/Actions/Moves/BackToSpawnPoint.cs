/*
 * Orders one walk to RespawnPosition on entering, then stops it once the character is near;
 * without that position no walk is ordered.
 */
using System;
using System.Numerics;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Sends a monster to where it appeared.</summary>
public sealed class BackToSpawnPoint : CharacterAction
{
    const float Arrived = 0.3f;

    protected override void OnEnter(Character chara)
    {
        if (chara.RespawnPosition is { } home)
            chara.MoveToPoint(new Vector3(home, 0), CharacterMoveType.Walk);
    }

    protected override void OnUpdate(Character chara)
    {
        // Only X is compared, so a difference in height never delays the stop.
        if (chara.MoveSetPoint != Vector2.Zero && MathF.Abs(chara.MoveSetPoint.X - chara.GetPosition2D().X) < Arrived)
            chara.StopMoveToPoint();
    }
}
