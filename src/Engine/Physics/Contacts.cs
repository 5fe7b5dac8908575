using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Pairs of colliders that touch, and what their objects have been told of it.</summary>
static class Contacts
{
    static readonly Dictionary<long, ContactPair> Known = [];
    static readonly List<ContactPair> Pairs = [];
    static readonly Stack<ContactPair> Spare = [];
    static readonly List<BoundsTree.Entry> Near = [];
    static int tick;

    /// <summary>Whether the layers and the colliders themselves let the two notice each other at all.</summary>
    public static bool Meet(Collider2D a, Collider2D b) =>
        a.Anchor is { } anchor && b.Anchor is { } other && !ReferenceEquals(anchor, other) &&
        (anchor.Body is not { } body || !ReferenceEquals(body, other.Body)) &&
        Physics2D.Meet(a.Object.Layer, b.Object.Layer) && !a.Ignores(b);

    /// <summary>Whether the two stop each other, as far as they meet.</summary>
    public static bool Block(Collider2D a, Collider2D b) =>
        !a.Trigger && !b.Trigger && a.Anchor!.Body is null or { Solid: true } && b.Anchor!.Body is null or { Solid: true };

    /// <summary>Whether the shapes overlap or, for two solid ones, rest against each other.</summary>
    public static bool Touching(Collider2D a, Collider2D b)
    {
        foreach (ref readonly var piece in a.Pieces)
            foreach (ref readonly var other in b.Pieces)
                if (Distance(piece, other, out _) <= Reach(a.Trigger || b.Trigger))
                    return true;
        return false;
    }

    /// <summary>A handler may have moved, switched or re-layered either side since the pair was found.</summary>
    public static bool StillHold(ContactPair pair)
    {
        Anchor2D.Sync();
        return Meet(pair.First, pair.Second) && (pair.Trigger || Block(pair.First, pair.Second)) &&
            (pair.Version == pair.First.Version + pair.Second.Version || Touching(pair.First, pair.Second));
    }

    public static void BeginTick()
    {
        tick++;
        var kept = 0;
        for (var i = 0; i < Pairs.Count; i++)
            if (Pairs[i].Over)
                Forget(Pairs[i]);
            else
                Pairs[kept++] = Pairs[i];
        CollectionsMarshal.SetCount(Pairs, kept);
    }

    /// <summary>Notes what a collider overlaps now or has passed on its way here.</summary>
    public static void Find(Collider2D collider, Vector2 way)
    {
        foreach (ref readonly var piece in collider.Pieces)
        {
            if (piece.Leaf < 0)
                continue;
            var margin = new Vector2(Sweep.Slack);
            Simulation.Tree.Find(Vector2.Min(piece.Min, piece.Min - way) - margin, Vector2.Max(piece.Max, piece.Max - way) + margin, Near);
            foreach (var entry in Near)
                Test(collider, piece, entry, way);
        }
    }

    /// <summary>Notes that a piece met an obstacle on its way, after the given shift.</summary>
    public static void Touch(Collider2D collider, int piece, BoundsTree.Entry other, Vector2 shift, Vector2 normal) =>
        Note(collider, other.Collider, false)
            .SetPoints(collider.Pieces[piece].Hull, shift, other.Collider.Pieces[other.Piece].Hull, normal);

    /// <summary>Ends first, so that a begin of the same tick has the last word.</summary>
    public static void TellAll()
    {
        foreach (var pair in Pairs)
            pair.Version = pair.First.Version + pair.Second.Version;
        for (var i = 0; i < Pairs.Count; i++)
            if (Pairs[i].Seen != tick || Pairs[i].ChangedBody)
                Pairs[i].End();
        for (var i = 0; i < Pairs.Count; i++)
            Pairs[i].Tell();
    }

    /// <summary>Ends all that a collider touches, inside the call that takes it away.</summary>
    public static void End(Collider2D collider)
    {
        for (var i = 0; collider.Pairs > 0 && i < Pairs.Count; i++)
            if (ReferenceEquals(Pairs[i].First, collider) || ReferenceEquals(Pairs[i].Second, collider))
                Pairs[i].End();
    }

    static void Test(Collider2D collider, in Collider2D.Piece piece, BoundsTree.Entry entry, Vector2 way)
    {
        var other = entry.Collider;
        var foundByOther = other.Id < collider.Id && other.Anchor?.Body is not null;
        var trigger = collider.Trigger || other.Trigger;
        if (foundByOther && !collider.Sweeps && !other.Sweeps || !Meet(collider, other) || !trigger && !Block(collider, other))
            return;
        ref readonly var against = ref other.Pieces[entry.Piece];
        if (Distance(piece, against, out var normal) > Reach(trigger) && !Passes(piece, against, way))
            return;
        var pair = Note(collider, other, trigger);
        if (!trigger)
            pair.SetPoints(piece.Hull, Vector2.Zero, against.Hull, normal);
    }

    static float Reach(bool trigger) => trigger ? 0 : Sweep.Slack;

    static float Distance(in Collider2D.Piece piece, in Collider2D.Piece other, out Vector2 normal)
    {
        normal = default;
        var margin = new Vector2(Sweep.Slack);
        var (min, max) = (piece.Min - margin, piece.Max + margin);
        if (other.Min.X > max.X || other.Min.Y > max.Y || other.Max.X < min.X || other.Max.Y < min.Y)
            return float.PositiveInfinity;
        Clearance.Between(piece.Hull, other.Hull, out var room);
        return room.Distance(Vector2.Zero, out normal);
    }

    static bool Passes(in Collider2D.Piece piece, in Collider2D.Piece other, Vector2 way)
    {
        if (way == Vector2.Zero)
            return false;
        Clearance.Between(piece.Hull, other.Hull, out var room);
        return room.Cast(-way, Vector2.Normalize(way), way.Length(), 0, out _);
    }

    static ContactPair Note(Collider2D a, Collider2D b, bool trigger)
    {
        if (a.Id > b.Id)
            (a, b) = (b, a);
        var key = Key(a, b, trigger);
        if (!Known.TryGetValue(key, out var pair))
        {
            if (!Spare.TryPop(out pair))
                pair = new ContactPair();
            pair.Begin(a, b, trigger);
            a.Pairs++;
            b.Pairs++;
            Known.Add(key, pair);
            Pairs.Add(pair);
        }

        pair.Seen = tick;
        return pair;
    }

    static void Forget(ContactPair pair)
    {
        pair.First.Pairs--;
        pair.Second.Pairs--;
        Known.Remove(Key(pair.First, pair.Second, pair.Trigger));
        pair.Clear();
        Spare.Push(pair);
    }

    static long Key(Collider2D a, Collider2D b, bool trigger) => (long)a.Id << 32 | (long)b.Id << 1 | (trigger ? 1L : 0);
}
