using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Something that is done to a character in a moment. Without the character nothing happens.</summary>
public abstract class EventCharacterStep : EventCharacterAction
{
    protected sealed override void OnEnter()
    {
        if (Actor.Alive() is { } actor)
            Do(actor);
        Finish();
    }

    protected abstract void Do(Character actor);
}
