using System;
using Engine;

namespace Dravik;

public interface IStateBehaviourContext<T>
{
    /// <summary>Switches, unless the owner's object carries such a state already. The initializer runs in both cases.</summary>
    S SetState<S>(Action<S>? initializer = null) where S : Component, IStateBehaviour<T>, new();
}
