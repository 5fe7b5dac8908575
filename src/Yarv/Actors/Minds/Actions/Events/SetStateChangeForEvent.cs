using Engine;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the character do something. The event goes on by other means.</summary>
public sealed class SetStateChangeForEvent : EventCharacterAction
{
    [Stored] public CharacterStateType State;

    protected override void OnEnter()
    {
        if (Actor.Alive() is { } actor)
            actor.SetState(State);
    }
}
