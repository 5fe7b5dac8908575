/*
 * Builds a capsule as a segment with a radius, measured along the object's scaled axes.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>A box with round ends: above and below or, lying, left and right.</summary>
public sealed class CapsuleCollider2D : Collider2D
{
    [Stored]
    public Vector2 Size
    {
        get;
        set => Change(ref field, value);
    } = new(1, 2);

    [Stored]
    public bool Lying
    {
        get;
        set => Change(ref field, value);
    }

    private protected override Hull MakePiece(int index, in Placement2D at)
    {
        var (along, across) = Lying ? (at.Right * Size.X, at.Up * Size.Y) : (at.Up * Size.Y, at.Right * Size.X);
        var radius = across.Length() / 2;
        var length = along.Length();
        if (radius == 0 || length == 0)
            return default;
        var centre = at.Point(Offset);
        // Size (1, 2) unscaled has radius 0.5 and reach 0.5, so the round ends close at 1 from the
        // centre. If the width is no less than the length, a circle remains.
        var reach = along * MathF.Max(0, 0.5f - radius / length);
        return reach == Vector2.Zero ? Hull.Of([centre], radius) : Hull.Of([centre - reach, centre + reach], radius);
    }
}
