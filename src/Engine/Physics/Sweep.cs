using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Moves the solid colliders of a body to where obstacles let them.</summary>
static class Sweep
{
    /// <summary>
    /// A body may graze an obstacle this deep. The ground is made of many short lines; without the slack, the end of the
    /// next one would stop whoever slides along them.
    /// </summary>
    public const float Slack = 0.01f;

    const int MaxTurns = 5;

    static readonly List<BoundsTree.Entry> Near = [];
    static Obstacle[] obstacles = new Obstacle[64];
    static int count;

    /// <summary>Returns how far the body gets, sliding along what it meets.</summary>
    public static Vector2 Move(Body2D body, Vector2 way)
    {
        Array.Clear(obstacles, 0, count);   // what has gone is not kept alive here
        count = 0;
        if (body.Solid)
            foreach (var anchor in body.Anchors)
                foreach (var collider in anchor.Colliders)
                    if (!collider.Trigger)
                        Gather(collider, way.Length());
        if (count == 0)
            return way;

        var apart = PartingShift();
        var depth = apart.Length();
        if (depth <= 2 * Slack)
            return apart + Slide(apart, way - apart);

        // Deep inside something: what leads out is free, and the rest of the way counts as if the body stood just outside.
        var free = apart * (Math.Clamp(Vector2.Dot(way, apart) / depth, 0, depth) / depth);
        return free + Slide(apart, way - free);
    }

    static void Gather(Collider2D collider, float reach)
    {
        var pieces = collider.Pieces;
        for (var i = 0; i < pieces.Length; i++)
        {
            ref readonly var piece = ref pieces[i];
            var around = new Vector2(reach + Slack);
            Simulation.Tree.Find(piece.Min - around, piece.Max + around, Near);
            foreach (var entry in Near)
            {
                if (!Contacts.Block(collider, entry.Collider) || !Contacts.Meet(collider, entry.Collider))
                    continue;
                if (count == obstacles.Length)
                    Array.Resize(ref obstacles, 2 * count);
                ref var obstacle = ref obstacles[count++];
                (obstacle.Own, obstacle.Piece, obstacle.Other) = (collider, i, entry);
                Clearance.Between(piece.Hull, entry.Collider.Pieces[entry.Piece].Hull, out obstacle.Room);
                if (IsInsideBody(obstacle))
                    count--;
            }
        }
    }

    /// <summary>
    /// Bodies that overlap pass each other. Who had to leave the other first would be pressed through the wall behind him, or hang in the air.
    /// </summary>
    static bool IsInsideBody(in Obstacle obstacle) =>
        obstacle.Other.Collider.Anchor!.Body is not null && obstacle.Room.Distance(Vector2.Zero, out _) < -2 * Slack;

    /// <summary>
    /// The shift that takes the body out of what it stands in, the deepest first: on a floor of many lines only that one
    /// leads straight up. Zero where there is no room.
    /// </summary>
    static Vector2 PartingShift()
    {
        var shift = Vector2.Zero;
        for (var turn = 0; turn < MaxTurns; turn++)
        {
            var deepest = -Slack / 4;
            var outwards = Vector2.Zero;
            foreach (ref readonly var obstacle in obstacles.AsSpan(0, count))
            {
                if (!obstacle.Room.IsNear(shift, shift) || obstacle.Room.Distance(shift, out var normal) is var distance && distance >= deepest)
                    continue;
                deepest = distance;
                outwards = normal * -distance;
            }

            if (outwards == Vector2.Zero)
                return shift;
            shift += outwards;
        }

        return Vector2.Zero;
    }

    static Vector2 Slide(Vector2 start, Vector2 way)
    {
        var at = start;
        for (var turn = 0; turn < MaxTurns; turn++)
        {
            var length = way.Length();
            if (length < 1e-6f)
                break;
            var direction = way / length;
            var hit = FindFirst(at, direction, length, out var impact);
            if (hit < 0)
                return at + way - start;
            at += direction * impact.Distance;
            way = direction * (length - impact.Distance);
            way -= impact.Normal * Vector2.Dot(way, impact.Normal);
            Contacts.Touch(obstacles[hit].Own, obstacles[hit].Piece, obstacles[hit].Other, at, impact.Normal);
        }

        return at - start;
    }

    /// <summary>
    /// At a joint of two lines the body enters both at once: then the one that it meets on the side counts, not the end of the next.
    /// </summary>
    static int FindFirst(Vector2 at, Vector2 direction, float length, out Impact impact)
    {
        var first = -1;
        impact = default;
        for (var i = 0; i < count; i++)
        {
            ref readonly var room = ref obstacles[i].Room;
            if (!room.IsNear(at, at + direction * length) || !room.Cast(at, direction, length, Slack, out var next))
                continue;
            var margin = next.AtCorner == impact.AtCorner ? 0 : next.AtCorner ? -Impact.AtOnce : Impact.AtOnce;
            if (first < 0 || next.Entry < impact.Entry + margin)
                (first, impact) = (i, next);
        }

        return first;
    }

    struct Obstacle
    {
        public Collider2D Own;
        public int Piece;
        public BoundsTree.Entry Other;
        public Clearance Room;
    }
}
