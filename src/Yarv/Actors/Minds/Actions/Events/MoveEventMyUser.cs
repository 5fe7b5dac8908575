using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Moves the player's character.</summary>
public sealed class MoveEventMyUser : EventMoveAction
{
    /// <summary>From whom the place counts; null for the character itself.</summary>
    [Stored] public FsmCharacter? TargetRelative;

    protected override Character? Mover => Player;

    protected override Vector2 Choose(Character mover) => Position + PlaceOf(TargetRelative, mover);
}
