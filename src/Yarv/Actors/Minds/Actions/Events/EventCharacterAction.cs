using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Something that an event does with a character.</summary>
public abstract class EventCharacterAction : EventStateAction
{
    [Stored] public FsmCharacter? Character;

    /// <summary>Null while the event hasn't brought it.</summary>
    protected Character? Actor
    {
        get => Character?.Value.Alive();
        set
        {
            if (Character is not null)
                Character.Value = value;
        }
    }

    protected static Character Player => UserManager.I.MyUser.MainChara;
}
