using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Puts the character back to where it last stood.</summary>
public sealed class CharacterReturnPosition : CharacterAction
{
    protected override void OnEnter(Character chara)
    {
        if (!chara.HasTerritory)
            return;
        chara.ReturnSpawnPosition();
        chara.StopMoveToPoint();
    }
}
