using Engine;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the character stand still. The event goes on by other means.</summary>
public sealed class StopSkillEventCharacter : EventCharacterAction
{
    protected override void OnEnter()
    {
        if (Actor.Alive() is { } actor)
            actor.SetState(CharacterStateType.Idle);
    }
}
