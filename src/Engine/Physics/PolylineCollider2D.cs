using System;
using System.Numerics;

namespace Engine;

/// <summary>
/// An open line that blocks and is hit from both sides. Lines whose end points coincide count as joined,
/// on one collider or on many.
/// </summary>
public sealed class PolylineCollider2D : Collider2D
{
    /// <summary>Assign a new array to change the line.</summary>
    [Stored]
    public Vector2[] Points
    {
        get;
        set => Change(ref field, value);
    } = [];

    internal override bool Closed => false;

    private protected override int PieceCount => Math.Max(0, Points.Length - 1);

    private protected override Hull MakePiece(int index, in Placement2D at) =>
        Hull.Of([at.Point(Points[index] + Offset), at.Point(Points[index + 1] + Offset)]);
}
