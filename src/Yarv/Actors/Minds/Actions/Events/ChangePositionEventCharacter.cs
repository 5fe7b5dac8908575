using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>From where the character stands, or the player does now.</summary>
public sealed class ChangePositionEventCharacter : EventMoveAction
{
    [Stored] public bool IsMyCharacterRelative;

    protected override Vector2 Choose(Character mover) => Position + (IsMyCharacterRelative ? Player : mover).GetPosition2D();
}
