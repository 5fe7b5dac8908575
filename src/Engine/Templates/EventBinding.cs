/*
 * Keeps an event handler as a component, a method name and a parameter type name, so that it can
 * be stored as fields and looked up by reflection later. InvokeAll runs the bindings in list
 * order; the first Invoke of each finds the method and builds its argument array, and later ones
 * reuse both.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>A call that a template keeps: a public method of a component with nothing, the event's argument or a constant.</summary>
sealed class EventBinding
{
    [Stored] readonly Component? target;
    [Stored] readonly string method = "";
    [Stored] readonly string? parameter;
    [Stored] readonly string? constant;
    [Stored] readonly EngineObject? reference;
    /// <summary>
    /// Tells a constant that is null from no constant at all, where the event's argument is passed.
    /// </summary>
    [Stored] readonly bool hasConstant;

    MethodInfo? found;
    object?[]? arguments;

    EventBinding()
    {
    }

    public EventBinding(Delegate handler)
    {
        if (handler is not { Target: Component component, Method: { IsPublic: true, IsStatic: false } called } || !handler.HasSingleTarget)
            throw new ArgumentException($"{handler.Method.Name} can't be bound: only a public method of a component can be stored.");
        target = component;
        method = called.Name;
        parameter = called.GetParameters() is [var only] ? TypeNames.Of(only.ParameterType) : null;
    }

    public EventBinding(Delegate handler, object? value) : this(handler)
    {
        if (value is EngineObject or null)
            reference = (EngineObject?)value;
        else if (value is IConvertible and not DateTime)
            constant = value is Enum ? value.ToString() : Convert.ToString(value);
        else
            throw new ArgumentException($"{method} can't be bound: a {value.GetType().Name} is no constant that can be stored.");
        hasConstant = true;
    }

    public static void InvokeAll(List<EventBinding> bindings, object? argument)
    {
        // Counting by index lets a handler add bindings while the loop runs; they are called too.
        // An exception is logged and the next binding still gets its turn.
        for (var i = 0; i < bindings.Count; i++)
            try
            {
                bindings[i].Invoke(argument);
            }
            catch (Exception e)
            {
                Log.Exception(e, bindings[i].target!.ToString());
            }
    }

    void Invoke(object? argument)
    {
        if (target == null)
            return;
        found ??= Find();
        // No parameter gives an empty array, a constant is converted once, and otherwise one slot
        // is refilled with the event's argument on each call.
        arguments ??= parameter is null ? [] : hasConstant ? [Constant()] : new object?[1];
        if (parameter is not null && !hasConstant)
            arguments[0] = argument;
        found.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, CultureInfo.InvariantCulture);
    }

    MethodInfo Find() =>
        target!.GetType().GetMethod(method, parameter is null ? [] : [ParameterType()])
        ?? throw new MissingMethodException($"An event is bound to '{method}', which {target} does not have.");

    object? Constant() =>
        constant is null ? reference
        : ParameterType() is { IsEnum: true } type ? Enum.Parse(type, constant)
        : Convert.ChangeType(constant, ParameterType());

    /// <summary>
    /// No method takes a void parameter, so an unknown type name ends in the exception of Find,
    /// which runs before Constant.
    /// </summary>
    Type ParameterType() => TypeNames.Find(parameter!) ?? typeof(void);
}
