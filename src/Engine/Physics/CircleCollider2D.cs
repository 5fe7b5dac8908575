using System;

namespace Engine;

public sealed class CircleCollider2D : Collider2D
{
    /// <summary>Grows with the larger scale of the two axes; a circle stays round.</summary>
    [Stored]
    public float Radius
    {
        get;
        set => Change(ref field, value);
    } = 0.5f;

    private protected override Hull MakePiece(int index, in Placement2D at)
    {
        var radius = MathF.Abs(Radius) * MathF.Max(at.Right.Length(), at.Up.Length());
        return radius > 0 ? Hull.Of([at.Point(Offset)], radius) : default;
    }
}
