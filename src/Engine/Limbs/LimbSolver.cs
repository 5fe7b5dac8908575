using System;
using System.Numerics;

namespace Engine;

/// <summary>
/// Bends an arm or a leg so that its end reaches the target, or points at it from too far away. The end keeps its turn. The joint stays on
/// its side; a straight limb bends as one that faces right does when the target's z points away from the viewer.
/// </summary>
public sealed class LimbSolver : Solver
{
    const float Straight = 0.01f;

    /// <summary>Thigh or upper arm.</summary>
    [Stored] public Transform? Upper;

    [Stored] public Transform? Middle;

    /// <summary>Foot or hand.</summary>
    [Stored] public Transform? End;

    internal override void Solve()
    {
        if (Target == null || Upper == null || Middle == null || End == null)
            return;
        var space = Upper.Parent;
        if (!TryGetGoal(space, out var goal))
            return;

        var root = Upper.LocalPosition;
        var upper = PlaceIn(space, Middle) - root;
        var whole = PlaceIn(space, End) - root;
        var endRotation = RotationIn(space, End);
        var (upperLength, lowerLength) = (upper.Length(), (whole - upper).Length());
        var way = goal - root;
        if (upperLength == 0 || lowerLength == 0 || way.LengthSquared() < 1e-12f)
            return;

        var reach = Math.Clamp(way.Length(), MathF.Abs(upperLength - lowerLength), upperLength + lowerLength);
        way = Vector3.Normalize(way);
        var along = (upperLength * upperLength + reach * reach - lowerLength * lowerLength) / (2 * reach);
        var aside = MathF.Sqrt(MathF.Max(upperLength * upperLength - along * along, 0));
        var joint = way * along + Side(space, upper, whole, way) * aside;

        Aim(space, Upper, upper, joint);
        Aim(space, Middle, PlaceIn(space, End) - PlaceIn(space, Middle), way * reach - joint);
        SetRotationIn(space, End, endRotation);
    }

    /// <summary>The direction, square to the way, in which the joint leaves it.</summary>
    Vector3 Side(Transform? space, Vector3 upper, Vector3 whole, Vector3 way)
    {
        var normal = Vector3.Cross(whole, upper);
        if (normal.Length() < Straight * upper.Length() * whole.Length())
            normal = Vector3.Transform(Target!.Forward, Quaternion.Conjugate(space?.Rotation ?? Quaternion.Identity));
        var side = Vector3.Cross(normal, way);
        return side.LengthSquared() < 1e-12f ? Vector3.Zero : Vector3.Normalize(side);
    }
}
