/*
 * Cuts triangles off a counter-clockwise copy of an outline until the rest is convex and has at
 * most Hull.MaxCorners corners. PolygonCollider2D keeps the parts and makes one Hull of each. The
 * helpers treat the list as a ring and rely on its direction: a positive turn is a convex corner.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Cuts closed outlines into convex parts that fit a <see cref="Hull"/>.</summary>
static class ConvexParts
{
    public static List<Vector2[]> Of(ReadOnlySpan<Vector2> points)
    {
        List<Vector2> rest = [.. points];
        if (Area(rest) < 0)
            rest.Reverse();
        List<Vector2[]> parts = [];
        // A strictly convex outline of ten corners gives two triangles and one part of eight.
        while (rest.Count > 2 && !(rest.Count <= Hull.MaxCorners && IsConvex(rest)))
        {
            var ear = FindEar(rest);
            parts.Add([Before(rest, ear), rest[ear], After(rest, ear)]);
            rest.RemoveAt(ear);
        }

        if (rest.Count > 2)
            parts.Add([.. rest]);
        return parts;
    }

    static float Area(List<Vector2> points)
    {
        var area = 0f;
        for (var i = 0; i < points.Count; i++)
            area += Hull.Cross(points[i], After(points, i));
        return area;
    }

    static bool IsConvex(List<Vector2> points)
    {
        for (var i = 0; i < points.Count; i++)
            if (Turn(points, i) < 0)
                return false;
        return true;
    }

    /// <summary>A corner whose triangle holds no other point.</summary>
    static int FindEar(List<Vector2> points)
    {
        for (var i = 0; i < points.Count; i++)
            if (Turn(points, i) > 0 && !points.Exists(p => IsInside(p, Before(points, i), points[i], After(points, i))))
                return i;
        // Without an ear corner 0 goes, so that the loop in Of still shrinks the list and ends.
        return 0;
    }

    /// <summary>
    /// Points equal to a corner don't count, so the ear's own corners never block it; one on an
    /// edge does.
    /// </summary>
    static bool IsInside(Vector2 point, Vector2 a, Vector2 b, Vector2 c) =>
        point != a && point != b && point != c &&
        Hull.Cross(b - a, point - a) >= 0 && Hull.Cross(c - b, point - b) >= 0 && Hull.Cross(a - c, point - c) >= 0;

    static float Turn(List<Vector2> points, int at) => Hull.Cross(points[at] - Before(points, at), After(points, at) - points[at]);

    static Vector2 Before(List<Vector2> points, int at) => points[at == 0 ? points.Count - 1 : at - 1];

    static Vector2 After(List<Vector2> points, int at) => points[at == points.Count - 1 ? 0 : at + 1];
}
