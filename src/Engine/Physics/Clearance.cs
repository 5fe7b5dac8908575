/*
 * Turns questions about two hulls into questions about one point and one convex region, made of
 * the second hull's corners minus the first's and widened by both radii. Between must fill the
 * region first; a shift of zero then stands for the hulls where they are. Distance measures from a
 * shift to the region's edge, and Cast follows a shift along a direction, through CastFaces for
 * sharp regions and CastRound for rounded ones. Corners run counterclockwise, on which Outward and
 * thus the face tests depend.
 */
using System;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// The room between two hulls: every shift of the first at which it touches the second, as one convex region.
/// Sweeps, overlaps and distances of hulls become those of a single point.
/// </summary>
struct Clearance
{
    /// <summary>
    /// Slower than this towards a face of unit normal counts as moving along it.
    /// </summary>
    const float Parallel = 1e-5f;

    int count;
    float radius;
    Vector2 min;
    Vector2 max;
    Buffer corners;

    [UnscopedRef]
    readonly ReadOnlySpan<Vector2> Corners => ((ReadOnlySpan<Vector2>)corners)[..count];

    public static void Between(in Hull moving, in Hull other, out Clearance room)
    {
        // Leaves the buffer uncleared, so places from count on hold anything and must not be read.
        Unsafe.SkipInit(out room);
        room.radius = moving.Radius + other.Radius;
        room.Merge(moving.Corners, other.Corners);
        room.min = room.max = room.corners[0];
        foreach (var corner in room.Corners)
        {
            room.min = Vector2.Min(room.min, corner);
            room.max = Vector2.Max(room.max, corner);
        }

        room.min -= new Vector2(room.radius);
        room.max += new Vector2(room.radius);
    }

    /// <summary>False when a way between the two shifts surely meets nothing.</summary>
    public readonly bool IsNear(Vector2 from, Vector2 to)
    {
        var low = Vector2.Min(from, to);
        var high = Vector2.Max(from, to);
        // Compares rectangles only, so true may still turn out to be a miss.
        return low.X <= max.X && low.Y <= max.Y && high.X >= min.X && high.Y >= min.Y;
    }

    /// <summary>Distance after the given shift, negative when the hulls overlap. The normal leads the first hull out of the second.</summary>
    public readonly float Distance(Vector2 at, out Vector2 normal)
    {
        normal = Vector2.UnitY;
        // In a square from -1 to 1, the shift (0.5, 0) has depth -0.5 and normal (1, 0); a radius
        // of 0.25 makes it -0.75. A line has no inside, so there this call just supplies a normal
        // for a shift right on it.
        if (count > 1 && DeepestFace(at, out normal) is <= 0 and var depth && count > 2)
            return depth - radius;

        var away = at - Nearest(at);
        var distance = away.Length();
        if (distance > 1e-6f)
            normal = away / distance;
        return distance - radius;
    }

    /// <summary>
    /// Where the first hull is stopped along a unit direction. What it would only graze, less deep than the slack, is no
    /// obstacle; nor is what it already stands in.
    /// </summary>
    public readonly bool Cast(Vector2 at, Vector2 direction, float limit, float slack, out Impact impact)
    {
        // A point or line has nothing but its radius to give away; half of it always remains.
        if (count < 3)
            slack = MathF.Min(slack, radius / 2);
        if (!(radius > slack ? CastRound(at, direction, radius - slack, out impact) : CastFaces(at, direction, radius - slack, out impact)))
            return false;
        // The region was shrunk by the slack, so the way back to its true edge is added, a
        // negative amount as the normal opposes the direction. Head-on, slack 0.01 takes off 0.01;
        // at a dot product of -0.5 it takes off 0.02.
        impact.Distance = MathF.Max(0, impact.Entry + slack / Vector2.Dot(impact.Normal, direction));
        return impact.Distance <= limit;
    }

    /// <summary>Clips the way at all faces; the one that is passed last is hit.</summary>
    readonly bool CastFaces(Vector2 at, Vector2 direction, float grow, out Impact impact)
    {
        // For a square from -1 to 1 and a way from (-3, 0) along (1, 0), the left face is passed
        // at 2 and the right one left at 4. Entry does not exceed exit, so it hits at 2.
        impact = new Impact { Entry = float.NegativeInfinity };
        var before = float.NegativeInfinity;
        var exit = float.PositiveInfinity;
        for (var i = 0; i < count; i++)
        {
            var face = Outward(corners[i], corners[i + 1 == count ? 0 : i + 1]);
            var outside = Vector2.Dot(face, at - corners[i]) - grow;
            var speed = Vector2.Dot(face, direction);
            if (speed < -Parallel)
            {
                var passed = -outside / speed;
                // The second latest entry; when it nearly equals the latest, two faces are met at
                // once.
                before = MathF.Max(before, MathF.Min(passed, impact.Entry));
                if (passed > impact.Entry)
                    (impact.Entry, impact.Normal) = (passed, face);
            }
            else if (outside > 0)
                return false;
            else if (speed > Parallel)
                exit = MathF.Min(exit, -outside / speed);
        }

        impact.AtCorner = impact.Entry - before < Impact.AtOnce;
        return impact.Entry >= 0 && impact.Entry <= exit;
    }

    readonly bool CastRound(Vector2 at, Vector2 direction, float grow, out Impact impact)
    {
        impact = new Impact { Entry = float.PositiveInfinity };
        // Already within the shrunk region, which is no obstacle.
        if (Distance(at, out _) + radius < grow)
            return false;
        for (var i = 0; i < count; i++)
        {
            var corner = corners[i];
            CastCorner(at - corner, direction, grow, ref impact);
            var next = corners[i + 1 == count ? 0 : i + 1];
            var face = Outward(corner, next);
            var speed = Vector2.Dot(face, direction);
            // A lone corner has no face, and its normal is no number.
            if (speed > -Parallel || count == 1)
                continue;
            var reached = (grow - Vector2.Dot(face, at - corner)) / speed;
            var along = Vector2.Dot(at + direction * reached - corner, next - corner);
            // Beyond the ends of the edge, the circles around the corners decide.
            if (reached >= 0 && reached < impact.Entry && along >= 0 && along <= (next - corner).LengthSquared())
                (impact.Entry, impact.Normal) = (reached, face);
        }

        return impact.Entry < float.PositiveInfinity;
    }

    static void CastCorner(Vector2 from, Vector2 direction, float grow, ref Impact impact)
    {
        var towards = -Vector2.Dot(from, direction);
        // From (-3, 0.6) along (1, 0) with grow 1: towards is 3, root 0.64, reached 2.2 and the
        // normal (-0.8, 0.6). A negative root passes beside the circle.
        var root = towards * towards - from.LengthSquared() + grow * grow;
        if (towards <= 0 || root < 0 || towards - MathF.Sqrt(root) is var reached && (reached < 0 || reached >= impact.Entry))
            return;
        (impact.Entry, impact.Normal) = (reached, (from + direction * reached) / grow);
    }

    readonly float DeepestFace(Vector2 at, out Vector2 normal)
    {
        // The largest signed distance to a face: above zero the shift is outside, otherwise this
        // is the face with the shortest way out.
        var deepest = float.NegativeInfinity;
        normal = default;
        for (var i = 0; i < count; i++)
        {
            var face = Outward(corners[i], corners[i + 1 == count ? 0 : i + 1]);
            var outside = Vector2.Dot(face, at - corners[i]);
            if (outside <= deepest)
                continue;
            deepest = outside;
            normal = face;
        }

        return deepest;
    }

    readonly Vector2 Nearest(Vector2 at)
    {
        var nearest = corners[0];
        for (var i = 0; i < count && count > 1; i++)
        {
            var from = corners[i];
            var edge = corners[i + 1 == count ? 0 : i + 1] - from;
            // The clamp keeps the foot of the perpendicular on the edge, so beyond an end the
            // corner is nearest.
            var point = from + edge * Math.Clamp(Vector2.Dot(at - from, edge) / edge.LengthSquared(), 0, 1);
            if (Vector2.DistanceSquared(at, point) < Vector2.DistanceSquared(at, nearest))
                nearest = point;
        }

        return nearest;
    }

    static Vector2 Outward(Vector2 from, Vector2 to)
    {
        var edge = to - from;
        // The right-hand side of the edge: (1, 0), a bottom edge, gives (0, -1).
        return new Vector2(edge.Y, -edge.X) / edge.Length();
    }

    /// <summary>Adds the other hull and the moving one turned inside out: all their edges, in order of direction.</summary>
    void Merge(ReadOnlySpan<Vector2> moving, ReadOnlySpan<Vector2> other)
    {
        var top = 0;
        for (var i = 1; i < moving.Length; i++)
            if (Hull.IsLower(moving[top], moving[i]))
                top = i;

        int a = 0, b = 0;
        var aEdges = moving.Length > 1 ? moving.Length : 0;
        var bEdges = other.Length > 1 ? other.Length : 0;
        // Turned inside out, the highest moving corner becomes the lowest. The other hull must
        // start with its lowest corner too, or the edges would not come in order of direction.
        var at = other[0] - moving[top];
        count = 0;
        do
        {
            corners[count++] = at;
            var aEdge = a < aEdges ? moving[(top + a) % aEdges] - moving[(top + a + 1) % aEdges] : default;
            var bEdge = b < bEdges ? other[b + 1 == bEdges ? 0 : b + 1] - other[b] : default;
            // A used-up hull lets the other go on. Edges of equal direction are added together, so
            // two aligned boxes give 4 corners instead of 8; a unit box around 0 and a box from 0
            // to 2 give the square from -0.5 to 2.5.
            var order = a == aEdges ? 1 : b == bEdges ? -1 : Order(aEdge, bEdge);
            if (order <= 0 && a++ < aEdges)
                at += aEdge;
            if (order >= 0 && b++ < bEdges)
                at += bEdge;
        }
        while (a < aEdges || b < bEdges);
    }

    /// <summary>Compares directions from 0 to 360 degrees; nearly parallel ones count as equal.</summary>
    static int Order(Vector2 a, Vector2 b)
    {
        // True from 180 up to 360 degrees. Splitting by halves first keeps opposite directions,
        // whose cross product is zero too, from counting as equal.
        var aDown = a.Y < 0 || a.Y == 0 && a.X < 0;
        var bDown = b.Y < 0 || b.Y == 0 && b.X < 0;
        if (aDown != bDown)
            return aDown ? 1 : -1;
        var cross = Hull.Cross(a, b);
        return cross * cross < 1e-12f * a.LengthSquared() * b.LengthSquared() ? 0 : cross > 0 ? -1 : 1;
    }

    /// <summary>
    /// Room for one corner per edge of both hulls, the most that Merge can write.
    /// </summary>
    [InlineArray(2 * Hull.MaxCorners)]
    struct Buffer
    {
        Vector2 first;
    }
}
