/*
 * Four doubles whose operators work on each component and return a new instance.
 */
using Engine;

namespace Dravik;

public sealed record DoubleVector4(double X, double Y, double Z, double W)
{
    public static DoubleVector4 operator *(DoubleVector4 v, double s) => new(v.X * s, v.Y * s, v.Z * s, v.W * s);

    public static DoubleVector4 operator -(DoubleVector4 a, DoubleVector4 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z, a.W - b.W);

    /// <summary>
    /// Moves each component one place forward and repeats the last: (1, 2, 3, 4) becomes (2, 3, 4,
    /// 4).
    /// </summary>
    public DoubleVector4 ToYZWW() => new(Y, Z, W, W);

    public Color ToColor() => new((float)X, (float)Y, (float)Z, (float)W);
}
