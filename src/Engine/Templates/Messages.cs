using System;
using System.Reflection;

namespace Engine;

/// <summary>Calls by name, for clips and device services, which know no types.</summary>
public static class Messages
{
    /// <summary>
    /// Calls the public method of that name on every component that has one, with nothing, an int or a text.
    /// A method without a parameter is called as well.
    /// </summary>
    public static void Send(this SceneObject receiver, string method, object? argument = null)
    {
        if (receiver == null)
            return;
        var heard = false;
        foreach (var component in (Component[])[.. receiver.Components])
            if (!component.Destroyed && Find(component.GetType(), method, argument?.GetType()) is { } called)
            {
                heard = true;
                component.Guard(() => called.Invoke(
                    component, BindingFlags.DoNotWrapExceptions, null, called.GetParameters().Length == 0 ? null : [argument], null));
            }

        if (!heard)
            Log.Warning($"{receiver} has nobody who understands '{method}'.");
    }

    static MethodInfo? Find(Type type, string method, Type? argument) =>
        (argument is null ? null : type.GetMethod(method, [argument])) ?? type.GetMethod(method, Type.EmptyTypes);
}
