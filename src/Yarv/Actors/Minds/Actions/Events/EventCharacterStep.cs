using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Something that is done to a character in a moment. Without the character nothing happens.</summary>
public abstract class EventCharacterStep : EventCharacterAction
{
    protected sealed override void OnEnter()
    {
        if (Actor is var actor && actor != null)
            Do(actor!);
        Finish();
    }

    protected abstract void Do(Character actor);
}
