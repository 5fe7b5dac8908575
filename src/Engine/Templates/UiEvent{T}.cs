/*
 * Keeps two lists of receivers: bindings, which are stored, and listeners, a delegate that isn't.
 * Invoke runs the bindings first and then the listeners, in the order in which they were added.
 */
using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>A <see cref="UiEvent"/> that hands over a value.</summary>
public sealed class UiEvent<T>
{
    [Stored] readonly List<EventBinding> bindings = [];
    Action<T>? listeners;

    public void Bind(Action method) => bindings.Add(new EventBinding(method));

    /// <summary>Binds a method that gets the event's value.</summary>
    public void Bind(Action<T> method) => bindings.Add(new EventBinding(method));

    public void Bind<TConstant>(Action<TConstant> method, TConstant constant) => bindings.Add(new EventBinding(method, constant));

    public void Add(Action<T> listener) => listeners += listener;

    public void Remove(Action<T> listener) => listeners -= listener;

    /// <summary>Removes all listeners; bindings stay.</summary>
    public void Clear() => listeners = null;

    public void Invoke(T value)
    {
        EventBinding.InvokeAll(bindings, value);
        // Delegates are immutable, so a listener that adds or removes others changes the next
        // call, not this one. With no listeners the loop is empty.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener(value);
            }
            catch (Exception e)
            {
                // Caught for each listener, so that one failure doesn't keep the value from the
                // rest.
                Log.Exception(e);
            }
    }
}
