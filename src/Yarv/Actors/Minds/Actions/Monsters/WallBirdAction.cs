/*
 * Passes entry and update on to the bird overloads if the character is a WallBirdMonster; sealing
 * keeps subclasses from skipping that check.
 */
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>For the bird that lives in walls; nobody else does anything.</summary>
public abstract class WallBirdAction : CharacterAction
{
    protected sealed override void OnEnter(Character chara)
    {
        if (chara is WallBirdMonster bird)
            OnEnter(bird);
    }

    protected sealed override void OnUpdate(Character chara)
    {
        if (chara is WallBirdMonster bird)
            OnUpdate(bird);
    }

    protected abstract void OnEnter(WallBirdMonster bird);

    /// <summary>
    /// Empty, so that actions done on entry need not override it.
    /// </summary>
    protected virtual void OnUpdate(WallBirdMonster bird)
    {
    }
}
