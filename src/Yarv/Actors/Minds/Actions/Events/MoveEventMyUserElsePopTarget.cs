using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Moves the player's character, unless an action before has brought it to its place.</summary>
public sealed class MoveEventMyUserElsePopTarget : MoveEventCharacter
{
    protected override Character? Mover => Character is null || CommonEventAction.SetPlayerByPopEventCharacter ? null : Player;

    protected override void Arrive()
    {
        Actor = Player;
        base.Arrive();
    }
}
