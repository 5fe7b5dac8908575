using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets a monster call those who wait for it.</summary>
public sealed class SummonAction : CharacterAction
{
    protected override void OnEnter(Character chara)
    {
        if (chara is Monster monster && IsOwner(chara))
            monster.SummonAction();
    }
}
