using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Rules of the 2D world and questions to it. Answers take every change into account at once.</summary>
public static class Physics2D
{
    static readonly int[] LayersMet = CreateLayers();
    static readonly List<BoundsTree.Entry> Near = [];

    /// <summary>Only a number for formulas: nothing falls by itself.</summary>
    public static Vector2 Gravity { get; set; } = new(0, -9.81f);

    /// <summary>Whether colliders of two layers notice each other; at first all do. Queries don't ask.</summary>
    public static void Meet(int layerA, int layerB, bool on)
    {
        LayersMet[layerA] = on ? LayersMet[layerA] | 1 << layerB : LayersMet[layerA] & ~(1 << layerB);
        LayersMet[layerB] = on ? LayersMet[layerB] | 1 << layerA : LayersMet[layerB] & ~(1 << layerA);
    }

    public static bool Meet(int layerA, int layerB) => (LayersMet[layerA] >> layerB & 1) != 0;

    /// <summary>Lets two colliders pass each other, until either is disabled.</summary>
    public static void Ignore(Collider2D a, Collider2D b, bool on)
    {
        if (on && !(a.Present && b.Present))
            return;
        a.Ignore(b, on);
        b.Ignore(a, on);
    }

    /// <summary>Fills the buffer with the nearest hits, at most one for each collider, and returns their number.</summary>
    public static int Raycast(Vector2 origin, Vector2 direction, float distance, int mask, Hit2D[] hits, QueryOptions options = QueryOptions.None)
    {
        var query = new CastQuery(origin, direction, distance, mask, hits, options);
        return query.Run(default);
    }

    public static int LineCast(Vector2 from, Vector2 to, int mask, Hit2D[] hits, QueryOptions options = QueryOptions.None) =>
        Raycast(from, to - from, Vector2.Distance(from, to), mask, hits, options);

    /// <summary>Moves a box, turned by an angle in degrees. What it only grazes is no hit.</summary>
    public static int BoxCast(
        Vector2 centre, Vector2 size, float angle, Vector2 direction, float distance, int mask, Hit2D[] hits,
        QueryOptions options = QueryOptions.None)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var (right, up) = (new Vector2(cos, sin) * size.X / 2, new Vector2(-sin, cos) * size.Y / 2);
        var query = new CastQuery(centre, direction, distance, mask, hits, options);
        return query.Run(Hull.Of([centre - right - up, centre + right - up, centre + right + up, centre - right + up]));
    }

    /// <summary>Fills the buffer with colliders that overlap the rectangle and returns their number.</summary>
    public static int OverlapBox(Vector2 min, Vector2 max, int mask, Collider2D[] found, QueryOptions options = QueryOptions.None)
    {
        Anchor2D.Sync();
        (min, max) = (Vector2.Min(min, max), Vector2.Max(min, max));
        var box = min == max ? Hull.Of([min]) : Hull.Of([min, new Vector2(max.X, min.Y), max, new Vector2(min.X, max.Y)]);
        if (box.Count == 0)
            box = Hull.Of([min, max]);
        var count = 0;
        Simulation.Tree.Find(min, max, Near);
        foreach (var (collider, piece) in Near)
        {
            if (count == found.Length)
                break;
            if (!Asks(collider, mask, options) || Array.IndexOf(found, collider, 0, count) >= 0)
                continue;
            Clearance.Between(box, collider.Pieces[piece].Hull, out var room);
            if (room.Distance(Vector2.Zero, out _) <= 0)
                found[count++] = collider;
        }

        return count;
    }

    /// <summary>Whether two colliders overlap or rest against each other, whatever their layers.</summary>
    public static bool Touching(Collider2D a, Collider2D b)
    {
        Anchor2D.Sync();
        return a.Present && b.Present && Contacts.Touching(a, b);
    }

    public static bool Contains(Collider2D collider, Vector2 point)
    {
        Anchor2D.Sync();
        return collider is { Present: true, Closed: true } && Holds(collider, point);
    }

    internal static bool Asks(Collider2D collider, int mask, QueryOptions options) =>
        (mask >> collider.Object.Layer & 1) != 0 && (!collider.Trigger || (options & QueryOptions.Triggers) != 0);

    internal static bool Holds(Collider2D collider, Vector2 point)
    {
        var dot = Hull.Of([point]);
        foreach (ref readonly var piece in collider.Pieces)
        {
            if (piece.Leaf < 0 || point.X < piece.Min.X || point.Y < piece.Min.Y || point.X > piece.Max.X || point.Y > piece.Max.Y)
                continue;
            Clearance.Between(dot, piece.Hull, out var room);
            if (room.Distance(Vector2.Zero, out _) <= 0)
                return true;
        }

        return false;
    }

    static int[] CreateLayers()
    {
        var layers = new int[32];
        Array.Fill(layers, -1);
        return layers;
    }
}
