/*
 * A pair of whole numbers whose arithmetic stays whole among integers and turns into Vector2 as
 * soon as a float operand takes part.
 */
using System.Numerics;

namespace Dravik;

public record struct IntVector2(int X, int Y)
{
    public static IntVector2 Zero => default;

    public static IntVector2 One => new(1, 1);

    public static implicit operator Vector2(IntVector2 v) => new(v.X, v.Y);

    public static IntVector2 operator *(IntVector2 v, int s) => new(v.X * s, v.Y * s);

    /// <summary>
    /// Converts before scaling, so fractions survive: (1, 3) * 0.5f gives (0.5, 1.5).
    /// </summary>
    public static Vector2 operator *(IntVector2 v, float s) => (Vector2)v * s;

    public static IntVector2 operator +(IntVector2 a, IntVector2 b) => new(a.X + b.X, a.Y + b.Y);

    public static Vector2 operator +(IntVector2 a, Vector2 b) => (Vector2)a + b;

    public static IntVector2 operator -(IntVector2 a, IntVector2 b) => new(a.X - b.X, a.Y - b.Y);

    public static Vector2 operator -(IntVector2 a, Vector2 b) => (Vector2)a - b;
}
