using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Takes the mark away where the horned boss was weak.</summary>
public sealed class RemoveWeakEffect : CharacterAction
{
    protected override void OnEnter(Character chara)
    {
        if (chara is BossMonster boss)
            boss.WeakEffect = null;
    }
}
