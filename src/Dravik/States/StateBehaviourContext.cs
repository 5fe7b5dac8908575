using System;
using Engine;

namespace Dravik;

/// <summary>A machine whose states are components on the owner's object.</summary>
public sealed class StateBehaviourContext<T>(T owner) : IStateBehaviourContext<T> where T : Component
{
    public IStateBehaviour<T>? CurrentState { get; private set; }

    public S SetState<S>(Action<S>? initializer = null) where S : Component, IStateBehaviour<T>, new()
    {
        var state = owner.Get<S>();
        if (state == null)
        {
            state = owner.Add<S>();
            state.Context = this;
            CurrentState?.Exit(state);
            CurrentState?.Destroy();
            CurrentState = state;
        }

        initializer?.Invoke(state!);
        return state!;
    }

    /// <summary>Destroys the state, which then exits by itself.</summary>
    public void Cleanup()
    {
        CurrentState?.Destroy();
        CurrentState = null;
    }
}
