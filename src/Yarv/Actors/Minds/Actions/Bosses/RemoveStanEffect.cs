using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>The horned boss is no longer stunned.</summary>
public sealed class RemoveStanEffect : CharacterAction
{
    protected override void OnEnter(Character chara)
    {
        if (chara is BossMonster boss)
            boss.InitStanEffect();
    }
}
