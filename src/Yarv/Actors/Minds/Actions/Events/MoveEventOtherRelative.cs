using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Moves a character to somebody.</summary>
public sealed class MoveEventOtherRelative : EventMoveAction
{
    /// <summary>From whom the place counts; null for the character itself.</summary>
    [Stored] public FsmCharacter? OtherCharaRelative;

    protected override Vector2 Choose(Character mover) => Position + PlaceOf(OtherCharaRelative, mover);
}
