using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All that a character can do, what it does now, and what it may do next.</summary>
public interface ICharacterStateContext
{
    /// <summary>None before the first <see cref="SetState"/>.</summary>
    ICharacterState? CurrentState { get; }

    CharacterStateType CurrentStateType { get; }

    CharacterStateType PrevStateType { get; }

    /// <summary>Makes all states anew. What the character does now goes on until the next switch.</summary>
    void Initialize(Character owner);

    /// <summary>Switches whatever the current state says. States that the character doesn't know change nothing.</summary>
    /// <param name="initializer">Gets the new state before it is entered.</param>
    void SetState(CharacterStateType stateType, Action<ICharacterState>? initializer = null);

    void OnUpdate();

    void OnFixedUpdate();

    /// <summary>Turns to the first state that wants to be next.</summary>
    void UpdateTransition();
}
