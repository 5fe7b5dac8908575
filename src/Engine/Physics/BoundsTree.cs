/*
 * Keeps the rectangles of collider pieces in a binary tree, so that a search can skip a whole
 * branch when it misses the rectangle around it. Nodes live in one array and refer to each other
 * by index; a leaf's index is the handle that Add returns and that Move and Remove take. Changes
 * relink the nodes around a leaf, then Refit walks up to the root and restores bounds, heights and
 * balance. Find and Cast walk down with a stack of their own, and Cast lets its visitor shorten
 * the search as hits turn up.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Balanced tree of rectangles that finds the pieces of colliders near a place or along a way.</summary>
sealed class BoundsTree
{
    const int None = -1;

    Node[] nodes = new Node[256];
    /// <summary>
    /// Runs parallel to the nodes; the places of inner nodes stay at default.
    /// </summary>
    Entry[] entries = new Entry[256];
    int root = None;
    /// <summary>
    /// First of the nodes given back, which are chained through their Parent.
    /// </summary>
    int free = None;
    int used;

    /// <summary>
    /// The returned value replaces the limit, so a visitor with nothing to shorten must hand back
    /// the one it got.
    /// </summary>
    public interface IVisitor
    {
        /// <summary>Returns how far the search still has to go.</summary>
        float Visit(in Entry entry, float limit);
    }

    public int Add(Vector2 min, Vector2 max, Entry entry)
    {
        var leaf = Take();
        entries[leaf] = entry;
        nodes[leaf] = new Node { Min = min, Max = max, Parent = None, Left = None, Right = None };
        Insert(leaf);
        return leaf;
    }

    /// <summary>
    /// The index may name another node after the next Add, so the caller must forget it.
    /// </summary>
    public void Remove(int leaf)
    {
        Cut(leaf);
        Give(leaf);
    }

    /// <summary>With a margin, the next small moves cost nothing.</summary>
    public void Move(int leaf, Vector2 min, Vector2 max, float margin)
    {
        ref var node = ref nodes[leaf];
        // With a margin of 0.1, a piece from 0 to 1 is stored as -0.1 to 1.1. A step to 0.05 to
        // 1.05 still fits and leaves the tree alone; one to 0.2 to 1.2 puts the leaf in anew.
        if (margin > 0 && Holds(node, min, max))
            return;
        if (node.Min == min && node.Max == max)
            return;
        Cut(leaf);
        node.Min = min - new Vector2(margin);
        node.Max = max + new Vector2(margin);
        Insert(leaf);
    }

    public void Find(Vector2 min, Vector2 max, List<Entry> found)
    {
        found.Clear();
        if (root == None)
            return;
        // Holds at most one waiting sibling per level and the node at hand, so 64 places suffice
        // only while Refit keeps the tree shallow.
        Span<int> open = stackalloc int[64];
        open[0] = root;
        for (var count = 1; count > 0;)
        {
            ref readonly var node = ref nodes[open[--count]];
            // Rectangles that merely touch count as found.
            if (node.Min.X > max.X || node.Min.Y > max.Y || node.Max.X < min.X || node.Max.Y < min.Y)
                continue;
            if (node.Left == None)
            {
                found.Add(entries[open[count]]);
                continue;
            }

            open[count++] = node.Left;
            open[count++] = node.Right;
        }
    }

    /// <summary>Visits what a box of the given half size may meet on its way, roughly from near to far. The limit may be infinite.</summary>
    public void Cast<T>(Vector2 origin, Vector2 half, Vector2 direction, float limit, ref T visitor) where T : IVisitor, allows ref struct
    {
        if (root == None)
            return;
        // Way.Start gives infinity for a miss, which would not exceed an infinite limit; a finite
        // one rejects it.
        limit = MathF.Min(limit, float.MaxValue);
        var way = new Way(origin, half, direction);
        Span<int> open = stackalloc int[64];
        Span<float> starts = stackalloc float[64];
        open[0] = root;
        starts[0] = way.Start(nodes[root]);
        for (var count = 1; count > 0;)
        {
            // A visit may have lowered the limit since this node was put on the stack.
            if (starts[--count] > limit)
                continue;
            ref readonly var node = ref nodes[open[count]];
            if (node.Left == None)
            {
                limit = visitor.Visit(entries[open[count]], limit);
                continue;
            }

            var (near, far) = (node.Left, node.Right);
            var (nearStart, farStart) = (way.Start(nodes[near]), way.Start(nodes[far]));
            if (nearStart > farStart)
                (near, far, nearStart, farStart) = (far, near, farStart, nearStart);
            // The far child goes on the stack first, so the near one is taken next and its hits
            // can rule the far one out.
            if (farStart <= limit)
                (open[count], starts[count++]) = (far, farStart);
            if (nearStart <= limit)
                (open[count], starts[count++]) = (near, nearStart);
        }
    }

    void Insert(int leaf)
    {
        if (root == None)
        {
            root = leaf;
            nodes[leaf].Parent = None;
            return;
        }

        var sibling = FindSibling(nodes[leaf].Min, nodes[leaf].Max);
        var above = nodes[sibling].Parent;
        // May replace the node array, so no reference into it can be kept across this call.
        var parent = Take();
        nodes[parent] = new Node { Parent = above, Left = sibling, Right = leaf };
        Replace(above, sibling, parent);
        nodes[sibling].Parent = nodes[leaf].Parent = parent;
        Refit(parent);
    }

    /// <summary>Walks down to where the new rectangle makes the tree grow least.</summary>
    int FindSibling(Vector2 min, Vector2 max)
    {
        var at = root;
        while (nodes[at].Left != None)
        {
            ref readonly var node = ref nodes[at];
            var joined = Joined(node, min, max);
            // What the nodes above pay for going further down. Unit squares at x 0 and 2 have a
            // node of size 4. A new one at x 3 makes joined 5 and push 2; left costs 7, right 5,
            // stopping 10, so the way leads right. One at x 100 makes joined 102 and push 196;
            // stopping costs 204, the children 298 and 296, so it becomes a sibling here.
            var push = 2 * (joined - Size(node.Min, node.Max));
            var left = push + Growth(node.Left, min, max);
            var right = push + Growth(node.Right, min, max);
            if (2 * joined < left && 2 * joined < right)
                break;
            at = left < right ? node.Left : node.Right;
        }

        return at;
    }

    float Growth(int at, Vector2 min, Vector2 max)
    {
        ref readonly var node = ref nodes[at];
        // Beside a leaf a new parent of the full joined size arises; an inner node merely grows.
        return Joined(node, min, max) - (node.Left == None ? 0 : Size(node.Min, node.Max));
    }

    /// <summary>
    /// The parent would be left with one child, so it goes too and the sibling moves up into its
    /// place. The leaf's own node stays taken, for Move to insert again.
    /// </summary>
    void Cut(int leaf)
    {
        var parent = nodes[leaf].Parent;
        if (parent == None)
        {
            root = None;
            return;
        }

        var sibling = nodes[parent].Left == leaf ? nodes[parent].Right : nodes[parent].Left;
        // Read before Give, which overwrites Parent with the chain of free nodes.
        var above = nodes[parent].Parent;
        nodes[sibling].Parent = above;
        Replace(above, parent, sibling);
        Give(parent);
        Refit(above);
    }

    void Replace(int parent, int former, int next)
    {
        if (parent == None)
            root = next;
        else if (nodes[parent].Left == former)
            nodes[parent].Left = next;
        else
            nodes[parent].Right = next;
    }

    /// <summary>Brings bounds, heights and balance in order from here up.</summary>
    void Refit(int at)
    {
        // Starts at an inner node or None, since both children are read. After a Lift it goes on
        // from the child that now stands on top.
        for (; at != None; at = nodes[at].Parent)
        {
            var lean = nodes[nodes[at].Right].Height - nodes[nodes[at].Left].Height;
            if (lean is > 1 or < -1)
                at = Lift(at, lean > 1 ? nodes[at].Right : nodes[at].Left);
            else
                Fit(at);
        }
    }

    /// <summary>Puts the taller child in its parent's place; the parent takes over its shorter child.</summary>
    int Lift(int parent, int child)
    {
        // A lean of 2 means the child has a height of at least 2, so it has children itself. If
        // theirs are 1 and 0 and the parent's other child has 0, the parent ends at 1 and the
        // child at 2, where 3 stood before.
        var (keep, hand) = (nodes[child].Left, nodes[child].Right);
        if (nodes[keep].Height < nodes[hand].Height)
            (keep, hand) = (hand, keep);
        Replace(nodes[parent].Parent, parent, child);
        nodes[child].Parent = nodes[parent].Parent;
        Replace(parent, child, hand);
        nodes[hand].Parent = parent;
        nodes[parent].Parent = child;
        (nodes[child].Left, nodes[child].Right) = (parent, keep);
        // The parent is now below the child, so it must be fitted first.
        Fit(parent);
        Fit(child);
        return child;
    }

    void Fit(int at)
    {
        ref var node = ref nodes[at];
        ref readonly var left = ref nodes[node.Left];
        ref readonly var right = ref nodes[node.Right];
        node.Min = Vector2.Min(left.Min, right.Min);
        node.Max = Vector2.Max(left.Max, right.Max);
        node.Height = 1 + Math.Max(left.Height, right.Height);
    }

    int Take()
    {
        if (free != None)
        {
            // Still carries its former values; callers overwrite the whole node.
            var taken = free;
            free = nodes[taken].Parent;
            return taken;
        }

        if (used == nodes.Length)
        {
            Array.Resize(ref nodes, 2 * used);
            Array.Resize(ref entries, 2 * used);
        }

        return used++;
    }

    void Give(int node)
    {
        // Lets go of the collider, which the array would otherwise keep alive.
        entries[node] = default;
        nodes[node].Parent = free;
        free = node;
    }

    static bool Holds(in Node node, Vector2 min, Vector2 max) =>
        node.Min.X <= min.X && node.Min.Y <= min.Y && node.Max.X >= max.X && node.Max.Y >= max.Y;

    static float Joined(in Node node, Vector2 min, Vector2 max) => Size(Vector2.Min(node.Min, min), Vector2.Max(node.Max, max));

    static float Size(Vector2 min, Vector2 max) => max.X - min.X + max.Y - min.Y;

    public readonly record struct Entry(Collider2D Collider, int Piece);

    struct Node
    {
        public Vector2 Min;
        public Vector2 Max;
        /// <summary>
        /// In a free node, the next free one.
        /// </summary>
        public int Parent;
        /// <summary>
        /// None marks a leaf.
        /// </summary>
        public int Left;
        public int Right;
        /// <summary>
        /// Zero for a leaf.
        /// </summary>
        public int Height;
    }

    /// <summary>A line with a width. Rectangles are measured along it and across it, so it may be endless.</summary>
    readonly struct Way(Vector2 origin, Vector2 half, Vector2 direction)
    {
        const float Tolerance = 1e-4f;

        readonly float steepX = MathF.Abs(direction.X);
        readonly float steepY = MathF.Abs(direction.Y);

        /// <summary>No later than where the rectangle begins on the way; infinite when it lies beside or behind.</summary>
        public float Start(in Node node)
        {
            var x = (node.Min.X + node.Max.X) / 2 - origin.X;
            var y = (node.Min.Y + node.Max.Y) / 2 - origin.Y;
            var width = (node.Max.X - node.Min.X) / 2 + half.X;
            var height = (node.Max.Y - node.Min.Y) / 2 + half.Y;
            var along = direction.X * x + direction.Y * y;
            var aside = MathF.Abs(direction.X * y - direction.Y * x);
            // Half the rectangle's extent along the way, widened by the moving box. From 0 along
            // (1, 0) without width, a rectangle centred at (5, 0) and 2 wide has along 5 and reach
            // 1.0001, so it starts at 3.9999. This needs a unit direction.
            var reach = steepX * width + steepY * height + Tolerance;
            return aside > steepY * width + steepX * height + Tolerance || along + reach < 0 ? float.PositiveInfinity : along - reach;
        }
    }
}
