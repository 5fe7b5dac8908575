/*
 * Describes a box by its lowest and highest corner and grows it by points or other boxes. Growing
 * starts from an inside-out box, so the first point sets both corners without a special case.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>A box along the axes.</summary>
public record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Holds nothing yet; including a point makes it that point.</summary>
    public static Bounds Empty => new(new Vector3(float.MaxValue), new Vector3(float.MinValue));

    public readonly Vector3 Centre => (Min + Max) / 2;

    public readonly Vector3 Size => Max - Min;

    /// <summary>
    /// X alone suffices for the box that Empty gives. A single point has equal corners and isn't
    /// empty.
    /// </summary>
    public readonly bool IsEmpty => Max.X < Min.X;

    public static Bounds Of(ReadOnlySpan<Vector3> points)
    {
        var bounds = Empty;
        foreach (var point in points)
            bounds = bounds.With(point);
        return bounds;
    }

    public readonly Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public readonly Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>The box around this box after a transformation.</summary>
    public readonly Bounds Transformed(in Matrix4x4 matrix)
    {
        // The size of Empty overflows to minus infinity, which times a zero in the matrix would
        // give NaN.
        if (IsEmpty)
            return this;
        var centre = Vector3.Transform(Centre, matrix);
        var half = Size / 2;
        // Absolute values add up the furthest each half side reaches along each axis. Half sides
        // 1, 2, 0 after a quarter turn about Z reach 2, 1, 0.
        var reach = half.X * Vector3.Abs(new Vector3(matrix.M11, matrix.M12, matrix.M13))
            + half.Y * Vector3.Abs(new Vector3(matrix.M21, matrix.M22, matrix.M23))
            + half.Z * Vector3.Abs(new Vector3(matrix.M31, matrix.M32, matrix.M33));
        return new Bounds(centre - reach, centre + reach);
    }

    /// <summary>
    /// Boxes that merely touch overlap too.
    /// </summary>
    public readonly bool Overlaps(Bounds other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X
        && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y
        && Min.Z <= other.Max.Z && Max.Z >= other.Min.Z;
}
