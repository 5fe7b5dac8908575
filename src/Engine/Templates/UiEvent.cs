using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>What a control tells others. Bindings are kept by templates; listeners are added by code and belong to this run.</summary>
public sealed class UiEvent
{
    [Stored] readonly List<EventBinding> bindings = [];
    Action? listeners;

    /// <summary>Binds a public method of a component, given as method group.</summary>
    public void Bind(Action method) => bindings.Add(new EventBinding(method));

    /// <summary>Binds a method that gets the same number, text, enumeration value or engine object each time.</summary>
    public void Bind<T>(Action<T> method, T constant) => bindings.Add(new EventBinding(method, constant));

    public void Add(Action listener) => listeners += listener;

    public void Remove(Action listener) => listeners -= listener;

    /// <summary>Removes all listeners; bindings stay.</summary>
    public void Clear() => listeners = null;

    public void Invoke()
    {
        EventBinding.InvokeAll(bindings, null);
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            World.Guard(listener);
    }
}
