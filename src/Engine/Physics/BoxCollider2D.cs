/*
 * Blocks or notices with a rectangle around the offset, handed over as four placed corners.
 */
using System.Numerics;

namespace Engine;

public sealed class BoxCollider2D : Collider2D
{
    [Stored]
    public Vector2 Size
    {
        get;
        set => Change(ref field, value);
    } = Vector2.One;

    private protected override Hull MakePiece(int index, in Placement2D at)
    {
        // Size (2, 1) gives corners (-1, -0.5), (1, -0.5), (1, 0.5), (-1, 0.5).
        var half = Size / 2;
        return Hull.Of([
            at.Point(Offset - half),
            at.Point(Offset + half with { Y = -half.Y }),
            at.Point(Offset + half),
            at.Point(Offset + half with { X = -half.X }),
        ]);
    }
}
