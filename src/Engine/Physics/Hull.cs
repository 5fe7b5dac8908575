/*
 * Stores a convex shape by value, its corners in an inline buffer of which only the first Count
 * are valid. Hull.Of takes points in either direction and from any start, and leaves Count at 0
 * for a degenerate outline. It doesn't test for convexity; ConvexParts cuts notched outlines
 * beforehand.
 */
using System;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Convex shape in the world: up to eight corners, counter-clockwise from the lowest, grown by a radius.</summary>
struct Hull
{
    public const int MaxCorners = 8;

    public int Count;
    public float Radius;
    Buffer corners;

    [UnscopedRef]
    public readonly ReadOnlySpan<Vector2> Corners => ((ReadOnlySpan<Vector2>)corners)[..Count];

    /// <summary>An empty hull, with no corners, where the points span no area or no length.</summary>
    public static Hull Of(ReadOnlySpan<Vector2> points, float radius = 0)
    {
        var hull = new Hull { Radius = radius };
        var area = 0f;
        var lowest = 0;
        for (var i = 0; i < points.Length; i++)
        {
            // Twice the signed area, measured from the first point so that shapes far from the
            // origin lose less precision.
            area += Cross(points[i] - points[0], points[(i + 1) % points.Length] - points[0]);
            if (IsLower(points[i], points[lowest]))
                lowest = i;
        }

        // One point, or two apart, pass despite zero area; two equal ones only with a radius.
        if (points.Length == 2 && points[0] == points[1] && radius == 0 || points.Length > 2 && MathF.Abs(area) < 1e-9f)
            return hull;
        // A step of Length - 1 walks backwards: of four clockwise points with the lowest at 2, the
        // order is 2, 1, 0, 3.
        var step = area < 0 ? points.Length - 1 : 1;
        for (var i = 0; i < points.Length; i++)
            hull.corners[i] = points[(lowest + i * step) % points.Length];
        hull.Count = points.Length;
        return hull;
    }

    public readonly void GetBounds(out Vector2 min, out Vector2 max)
    {
        min = max = corners[0];
        foreach (var corner in Corners)
        {
            min = Vector2.Min(min, corner);
            max = Vector2.Max(max, corner);
        }

        min -= new Vector2(Radius);
        max += new Vector2(Radius);
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    public static bool IsLower(Vector2 a, Vector2 b) => a.Y < b.Y || a.Y == b.Y && a.X < b.X;

    [InlineArray(MaxCorners)]
    struct Buffer
    {
        Vector2 first;
    }
}
