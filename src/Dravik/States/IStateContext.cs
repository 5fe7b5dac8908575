using System;

namespace Dravik;

public interface IStateContext<T>
{
    T Owner { get; }

    /// <summary>Switches, unless the machine is in such a state already. The initializer runs in both cases.</summary>
    S SetState<S>(Action<S>? initializer = null) where S : class, IState<T>, new();
}
