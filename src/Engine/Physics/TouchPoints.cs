using System;
using System.Numerics;

namespace Engine;

static class TouchPoints
{
    /// <summary>
    /// The ends of the stretch along which a hull, after a shift, faces another; the higher one first. Returns 1 where both are the same.
    /// </summary>
    public static int Find(in Hull hull, Vector2 shift, in Hull other, Vector2 normal, out Vector2 first, out Vector2 second)
    {
        var along = new Vector2(-normal.Y, normal.X);
        var low = Face(hull, shift, -normal, along, out var from, out var to);
        var high = Face(other, Vector2.Zero, normal, along, out var otherFrom, out var otherTo);
        from = MathF.Max(from, otherFrom);
        to = MathF.Min(to, otherTo);
        if (to - from < 0.001f)
            from = to = (from + to) / 2;
        var level = normal * (high - low) / 2;
        (first, second) = (level + along * from, level + along * to);
        if (Hull.IsLower(first, second))
            (first, second) = (second, first);
        return from == to ? 1 : 2;
    }

    /// <summary>How far the hull reaches in a direction, and the stretch of its corners there.</summary>
    static float Face(in Hull hull, Vector2 shift, Vector2 direction, Vector2 along, out float from, out float to)
    {
        var level = float.NegativeInfinity;
        foreach (var corner in hull.Corners)
            level = MathF.Max(level, Vector2.Dot(corner + shift, direction));
        (from, to) = (float.PositiveInfinity, float.NegativeInfinity);
        foreach (var corner in hull.Corners)
        {
            if (Vector2.Dot(corner + shift, direction) < level - 2 * Sweep.Slack)
                continue;
            from = MathF.Min(from, Vector2.Dot(corner + shift, along));
            to = MathF.Max(to, Vector2.Dot(corner + shift, along));
        }

        return level + hull.Radius;
    }
}
