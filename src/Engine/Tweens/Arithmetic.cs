/*
 * Gives tweens their sum and blend for a value type, chosen once for each T and kept in Default.
 * Find compares T with the supported types and yields null for others.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>Adds and blends values of one type.</summary>
sealed record Arithmetic<T>(Func<T, T, T> Sum, Func<T, T, double, T> Between)
{
    /// <summary>
    /// The cast fits because Find builds the record for T itself. For other types the exception
    /// arrives wrapped in a TypeInitializationException.
    /// </summary>
    public static Arithmetic<T> Default { get; } =
        Find() as Arithmetic<T> ?? throw new NotSupportedException($"A {typeof(T).Name} can't be tweened.");

    /// <summary>
    /// Whole numbers are subtracted as double, so that the difference can't overflow, and then
    /// rounded, halves to even: from 0 to 5 at 0.5 gives 2.
    /// </summary>
    static object? Find() =>
        typeof(T) == typeof(float) ? new Arithmetic<float>((a, b) => a + b, (a, b, t) => a + (b - a) * (float)t)
        : typeof(T) == typeof(int) ? new Arithmetic<int>((a, b) => a + b, (a, b, t) => (int)Math.Round(a + ((double)b - a) * t))
        : typeof(T) == typeof(long) ? new Arithmetic<long>((a, b) => a + b, (a, b, t) => a + (long)Math.Round(((double)b - a) * t))
        : typeof(T) == typeof(Vector2) ? new Arithmetic<Vector2>((a, b) => a + b, (a, b, t) => a + (b - a) * (float)t)
        : typeof(T) == typeof(Vector3) ? new Arithmetic<Vector3>((a, b) => a + b, (a, b, t) => a + (b - a) * (float)t)
        : typeof(T) == typeof(Vector4) ? new Arithmetic<Vector4>((a, b) => a + b, (a, b, t) => a + (b - a) * (float)t)
        : typeof(T) == typeof(Color)
            ? new Arithmetic<Color>((a, b) => Color.From(a.Vector + b.Vector), (a, b, t) => Color.Lerp(a, b, (float)t))
        : null;
}
