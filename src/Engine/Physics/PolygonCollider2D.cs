using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>A closed outline without crossings, in either direction; it may have notches.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    List<Vector2[]>? parts;

    /// <summary>Assign a new array to change the outline.</summary>
    [Stored]
    public Vector2[] Points
    {
        get;
        set
        {
            parts = null;
            Change(ref field, value);
        }
    } = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0, 0.5f)];

    private protected override int PieceCount => Parts.Count;

    List<Vector2[]> Parts => parts ??= ConvexParts.Of(Points);

    private protected override Hull MakePiece(int index, in Placement2D at)
    {
        var part = Parts[index];
        System.Span<Vector2> corners = stackalloc Vector2[part.Length];
        for (var i = 0; i < part.Length; i++)
            corners[i] = at.Point(part[i] + Offset);
        return Hull.Of(corners);
    }
}
