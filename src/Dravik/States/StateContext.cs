/*
 * Holds one current state at a time: SetState replaces it, Update drives it and Cleanup exits it
 * with null.
 */
using System;

namespace Dravik;

/// <summary>A machine of plain states.</summary>
public sealed class StateContext<T>(T owner) : IStateContext<T>
{
    public T Owner => owner;

    public IState<T>? CurrentState { get; private set; }

    public S SetState<S>(Action<S>? initializer = null) where S : class, IState<T>, new()
    {
        if (CurrentState is not S state)
        {
            state = new S { Context = this };
            // The old state exits while it is still CurrentState, and before the initializer has
            // run on the new one.
            CurrentState?.Exit(state);
            CurrentState = state;
        }

        initializer?.Invoke(state);
        return state;
    }

    public void Update() => CurrentState?.Update();

    public void Cleanup()
    {
        CurrentState?.Exit(null);
        CurrentState = null;
    }
}
