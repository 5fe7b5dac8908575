using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// A shape that blocks bodies or, as a trigger, only notices what overlaps it. It follows its object in the plane and
/// belongs to the nearest body on its object or above it.
/// </summary>
public abstract class Collider2D : Component
{
    Piece[] pieces = [];
    List<Collider2D>? ignored;

    [Stored]
    public Vector2 Offset
    {
        get;
        set => Change(ref field, value);
    }

    [Stored]
    public bool Trigger { get; set; }

    /// <summary>Meets others without a body too, also those that it passed since the last tick.</summary>
    [Stored]
    public bool Sweeps
    {
        get;
        set
        {
            field = value;
            if (Present)
                Simulation.KeepSweeper(this, value);
        }
    }

    public Body2D? Body
    {
        get
        {
            Anchor2D.Sync();
            return Anchor?.Body;
        }
    }

    /// <summary>The smallest rectangle in the world that holds the shape.</summary>
    public Rect Bounds
    {
        get
        {
            Anchor2D.Sync();
            if (!Present)
                Place(Placement2D.Of(Transform.Matrix));
            Vector2 min = new(float.PositiveInfinity), max = new(float.NegativeInfinity);
            foreach (ref readonly var piece in Pieces)
            {
                min = Vector2.Min(min, piece.Min);
                max = Vector2.Max(max, piece.Max);
            }

            return min.X <= max.X ? Rect.Between(min, max) : new Rect(Transform.Position.X, Transform.Position.Y, 0, 0);
        }
    }

    internal Anchor2D? Anchor { get; set; }

    /// <summary>Place in the anchor's list.</summary>
    internal int Slot { get; set; }

    /// <summary>In the simulation, from the enabling to the end of the call that disables.</summary>
    internal bool Present => Anchor is not null;

    internal bool Changed { get; set; }

    /// <summary>Counts every change of the shape's place or form.</summary>
    internal int Version { get; private set; }

    /// <summary>How many pairs the collider is part of.</summary>
    internal int Pairs { get; set; }

    /// <summary>Where the object stood at the last tick, for colliders that sweep.</summary>
    internal Vector2? Passed { get; set; }

    internal ReadOnlySpan<Piece> Pieces => pieces;

    /// <summary>Whether the shape has an inside.</summary>
    internal virtual bool Closed => true;

    private protected virtual int PieceCount => 1;

    internal bool Ignores(Collider2D other) => ignored is not null && ignored.Contains(other);

    internal void Ignore(Collider2D other, bool on)
    {
        if (!on)
            ignored?.Remove(other);
        else if (!Ignores(other))
            (ignored ??= []).Add(other);
    }

    internal void Place(in Placement2D at)
    {
        Changed = false;
        Version++;
        if (pieces.Length != PieceCount)
            SetPieceCount(PieceCount);
        for (var i = 0; i < pieces.Length; i++)
            Place(i, MakePiece(i, at));
    }

    protected override void OnEnabled()
    {
        Anchor2D.Of(Object).Add(this);
        if (Sweeps)
            Simulation.KeepSweeper(this, true);
    }

    private protected override void OnLeaving()
    {
        Contacts.End(this);
        if (!Present)
            return;
        for (var i = ignored?.Count - 1 ?? -1; i >= 0; i--)
            ignored![i].Ignore(this, false);
        ignored = null;
        if (Sweeps)
            Simulation.KeepSweeper(this, false);
        SetPieceCount(0);
        Anchor!.Remove(this);
    }

    private protected abstract Hull MakePiece(int index, in Placement2D at);

    private protected void Change<T>(ref T field, T value)
    {
        if (Replace(ref field, value))
            Anchor?.Renew(this);
    }

    void SetPieceCount(int count)
    {
        foreach (ref readonly var piece in Pieces)
            if (piece.Leaf >= 0)
                Simulation.Tree.Remove(piece.Leaf);
        pieces = count == 0 ? [] : new Piece[count];
        foreach (ref var piece in pieces.AsSpan())
            piece.Leaf = -1;
    }

    void Place(int index, in Hull hull)
    {
        ref var piece = ref pieces[index];
        piece.Hull = hull;
        if (hull.Count > 0)
            hull.GetBounds(out piece.Min, out piece.Max);
        else
            (piece.Min, piece.Max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));

        if (hull.Count == 0 || !Present)
        {
            if (piece.Leaf >= 0)
                Simulation.Tree.Remove(piece.Leaf);
            piece.Leaf = -1;
        }
        else if (piece.Leaf < 0)
            piece.Leaf = Simulation.Tree.Add(piece.Min, piece.Max, new BoundsTree.Entry(this, index));
        else
            Simulation.Tree.Move(piece.Leaf, piece.Min, piece.Max, Anchor!.Body is null ? 0 : 0.1f);
    }

    internal struct Piece
    {
        public Hull Hull;
        public Vector2 Min;
        public Vector2 Max;

        /// <summary>In the tree of bounds, or −1.</summary>
        public int Leaf;
    }
}
