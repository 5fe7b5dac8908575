/*
 * Collects the nearest hits of a ray or a moved box into the caller's span. Run walks the bounds
 * tree, which calls Visit for the pieces near the way; Visit picks an exact test by the kind of
 * hull, and Add files the result. The hits stay sorted by distance, with at most one for a
 * collider. Once the span is full, its last distance becomes the new limit of the search.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>One ray or moved box, and the nearest hits that it has found so far.</summary>
ref struct CastQuery : BoundsTree.IVisitor
{
    readonly Vector2 origin;
    readonly Vector2 direction;
    readonly float distance;
    readonly int mask;
    readonly Span<Hit2D> hits;
    readonly QueryOptions options;
    Hull box;
    int count;

    public CastQuery(Vector2 origin, Vector2 direction, float distance, int mask, Span<Hit2D> hits, QueryOptions options)
    {
        this.origin = origin;
        // Normalizing zero would give no number; it stays zero and Run finds nothing.
        this.direction = direction == Vector2.Zero ? direction : Vector2.Normalize(direction);
        this.distance = distance;
        this.mask = mask;
        this.hits = hits;
        this.options = options;
    }

    /// <summary>An empty hull stands for a ray.</summary>
    public int Run(in Hull moved)
    {
        Anchor2D.Sync();
        // Visit reads the last place of the span, so an empty one must not get there.
        if (direction == Vector2.Zero || hits.Length == 0)
            return 0;
        // The hull must already stand at the origin and be centred on it: the tree measures half
        // its bounds from there, and the exact tests start from a shift of zero.
        box = moved;
        var half = Vector2.Zero;
        if (box.Count > 0)
        {
            box.GetBounds(out var min, out var max);
            half = (max - min) / 2;
        }

        Simulation.Tree.Cast(origin, half, direction, distance, ref this);
        return count;
    }

    public float Visit(in BoundsTree.Entry entry, float limit)
    {
        var collider = entry.Collider;
        if (!Physics2D.Asks(collider, mask, options))
            return limit;
        ref readonly var hull = ref collider.Pieces[entry.Piece].Hull;
        float reached;
        Vector2 normal;
        bool hit;
        if (box.Count > 0)
            hit = CastBox(collider, hull, limit, out reached, out normal);
        else if (hull.Count == 2 && hull.Radius == 0)
            hit = CastLine(hull, limit, out reached, out normal);
        else
            hit = CastInto(collider, hull, limit, out reached, out normal);
        if (hit)
            Add(collider, hull, reached, normal);
        // While places are free, farther hits are still wanted and the limit stays.
        return count == hits.Length ? hits[^1].Distance : limit;
    }

    /// <summary>Both ends belong to a line, so that no ray slips through a joint.</summary>
    readonly bool CastLine(in Hull line, float limit, out float reached, out Vector2 normal)
    {
        const float tolerance = 1e-5f;
        var from = line.Corners[0] - origin;
        var edge = line.Corners[1] - line.Corners[0];
        var across = Hull.Cross(direction, edge);
        // Solves origin + direction * reached = corner + edge * along. A parallel line divides by
        // nearly zero, which the first test below throws out.
        reached = Hull.Cross(from, edge) / across;
        var along = Hull.Cross(from, direction) / across;
        normal = default;
        if (MathF.Abs(across) < 1e-7f || reached < -tolerance || reached > limit || along < -tolerance || along > 1 + tolerance)
            return false;
        reached = MathF.Max(0, reached);
        // Of the line's two normals, the one that faces the ray.
        normal = Vector2.Normalize(across > 0 ? new Vector2(-edge.Y, edge.X) : new Vector2(edge.Y, -edge.X));
        return true;
    }

    readonly bool CastInto(Collider2D collider, in Hull hull, float limit, out float reached, out Vector2 normal)
    {
        // Asks the whole collider, not just this piece.
        if (Physics2D.Holds(collider, origin))
            return HitInside(out reached, out normal);
        Clearance.Between(Hull.Of([origin]), hull, out var room);
        return Cast(room, limit, 0, out reached, out normal);
    }

    readonly bool CastBox(Collider2D collider, in Hull hull, float limit, out float reached, out Vector2 normal)
    {
        if (collider.Closed && Physics2D.Holds(collider, origin))
            return HitInside(out reached, out normal);
        Clearance.Between(box, hull, out var room);
        // Touching or overlapping by less than the slack still counts as outside, so the box can
        // move away or along. Deeper overlap is a hit at distance 0, with or without the Inside
        // option, and keeps the normal that leads out.
        if (room.Distance(Vector2.Zero, out normal) > -Sweep.Slack)
            return Cast(room, limit, Sweep.Slack, out reached, out normal);
        reached = 0;
        return true;
    }

    readonly bool Cast(in Clearance room, float limit, float slack, out float reached, out Vector2 normal)
    {
        var hit = room.Cast(Vector2.Zero, direction, limit, slack, out var impact);
        (reached, normal) = (impact.Distance, impact.Normal);
        return hit;
    }

    readonly bool HitInside(out float reached, out Vector2 normal)
    {
        reached = 0;
        // No surface was met, so the normal points back along the way.
        normal = -direction;
        return (options & QueryOptions.Inside) != 0;
    }

    void Add(Collider2D collider, in Hull hull, float reached, Vector2 normal)
    {
        // Another piece of the same collider may have been hit before; the nearer hit stays.
        for (var i = 0; i < count; i++)
        {
            if (!ReferenceEquals(hits[i].Collider, collider))
                continue;
            if (hits[i].Distance <= reached)
                return;
            hits[(i + 1)..count].CopyTo(hits[i..]);
            count--;
        }

        var at = count;
        while (at > 0 && hits[at - 1].Distance > reached)
            at--;
        if (at == hits.Length)
            return;
        // In a full span the farthest hit drops out: 1, 4, 6 and a new 2 become 1, 2, 4. Equal
        // distances keep their order of arrival.
        count = Math.Min(count + 1, hits.Length);
        hits[at..(count - 1)].CopyTo(hits[(at + 1)..]);
        var centre = origin + direction * reached;
        var point = box.Count == 0 ? centre : TouchPoint(hull, direction * reached, normal);
        hits[at] = new Hit2D(point, normal, reached, float.IsInfinity(distance) ? 0 : reached / distance, centre, collider);
    }

    readonly Vector2 TouchPoint(in Hull hull, Vector2 shift, Vector2 normal)
    {
        TouchPoints.Find(box, shift, hull, normal, out var first, out var second);
        // Where a whole stretch touches, this gives its middle.
        return (first + second) / 2;
    }
}
