/*
 * Moves an actor that is a Monster to its respawn position, or to where it stands without one.
 */
using System.Numerics;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Sends a monster home.</summary>
public sealed class MonsterReturnSpawnPoint : EventMoveAction
{
    protected override Character? Mover => Actor as Monster;

    protected override Vector2 Choose(Character mover) => mover.RespawnPosition ?? mover.GetPosition2D();
}
