using System;
using Engine;

namespace Dravik;

/// <summary>A state that is a component on its owner's object, with steps of its own.</summary>
public abstract class StateBehaviour<T> : Component, IStateBehaviour<T> where T : Component
{
    bool exited;

    public IStateBehaviourContext<T> Context { get; set; } = null!;

    protected T Owner { get; private set; } = null!;

    /// <summary>Runs once. Subclasses call it too.</summary>
    public virtual void Exit(IStateBehaviour<T>? next) => exited = true;

    public virtual void Destroy() => Destroy(this);

    public S SetState<S>(Action<S>? initializer = null) where S : Component, IStateBehaviour<T>, new() => Context.SetState(initializer);

    protected override void OnCreated() => Owner = Get<T>()!;

    protected override void OnDestroyed()
    {
        if (!exited)
            Exit(null);
    }
}
