/*
 * Each check tests one condition and, when it does not hold, hands its text to a single private
 * method that throws; otherwise it returns without effect.
 */
using System;
using Engine;

namespace Dravik;

/// <summary>Checks that raise an <see cref="InvalidOperationException"/>.</summary>
public static class Contract
{
    /// <summary>
    /// The caller builds the message before the check runs, so an interpolated text costs its
    /// formatting even when the condition holds.
    /// </summary>
    public static void Assert(bool condition, string message)
    {
        if (!condition)
            Fail($"assertion failed: {message}");
    }

    /// <summary>Fails for absent values, even if both are.</summary>
    public static void Equals(object? a, object? b, string message)
    {
        // The Equals of the first value decides, so types count too: a boxed int 1 and a boxed
        // long 1 differ.
        if (a is null || b is null || !a.Equals(b))
            Fail($"{a} != {b}: {message}");
    }

    /// <summary>Fails for absent values too.</summary>
    public static void NotEquals(object? a, object? b, string message)
    {
        if (a is null || b is null || a.Equals(b))
            Fail($"{a} == {b}: {message}");
    }

    public static void Null(object? a, string message)
    {
        if (!a.IsNone())
            Fail($"{a} is not null: {message}");
    }

    public static void NotNull(object? a, string message)
    {
        if (a.IsNone())
            Fail($" is null: {message}");
    }

    static void Fail(string message) => throw new InvalidOperationException(message);
}
