using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One thing that a character can be doing. It belongs to one character.</summary>
public interface ICharacterState
{
    CharacterStateType Type { get; }

    /// <summary>Comes once, before anything else.</summary>
    void SetCharacter(Character ownerCharacter);

    void OnEnter();

    void OnUpdate();

    void OnFixedUpdate();

    void OnExit(CharacterStateType nextStateType);

    /// <summary>Whether the character wants to do this now. Asked also while it does something else.</summary>
    bool CheckTransition();

    /// <summary>Whether the character may turn to something else by itself.</summary>
    bool IsEnableTransition();
}
