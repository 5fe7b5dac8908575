using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Makes an enemy attack whatever it is doing, on every client.</summary>
public sealed class PlayAttackForce : PlayAttackBase
{
    protected override void OnEnter(Character chara)
    {
        if (chara.CharacterType != CharacterControlType.Enemy)
            return;
        IsForce = true;
        Attack(chara);
    }
}
