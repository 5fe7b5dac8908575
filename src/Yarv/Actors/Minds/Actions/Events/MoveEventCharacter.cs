using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>From where the character stands.</summary>
public class MoveEventCharacter : EventMoveAction
{
    /// <summary>From where the player stood when the event began, instead.</summary>
    [Stored] public bool IsMyCharacterRelative;

    protected override Vector2 Choose(Character mover) => CommonEventAction.ConvertPosition(
        mover, Position, IsMyCharacterRelative ? CommonEventAction.PosType.BY_PLAYER_START_POS : CommonEventAction.PosType.BY_SELF);
}
