using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Makes a monster faster or slower than it is.</summary>
public sealed class SetMoveSpeedRate : CharacterAction
{
    [Stored] public FsmFloat MoveSpeed = new();

    protected override void OnEnter(Character chara)
    {
        if (chara is Monster monster)
            monster.MoveSpeedRate = MoveSpeed.Value;
    }
}
