using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>A box for the rays of a camera, such as the one under a finger. Bodies don't feel it.</summary>
public sealed class BoxCollider3D : Component
{
    static readonly MemberList<BoxCollider3D> Boxes = new();
    static readonly List<(float Distance, BoxCollider3D Box)> Met = [];

    [Stored] public Vector3 Centre;
    [Stored] public Vector3 Size = Vector3.One;

    /// <summary>
    /// Puts the boxes that a ray enters into the buffer, nearest first, and returns how many. A box that holds the ray's origin is none of them.
    /// </summary>
    public static int Raycast(Ray ray, Span<BoxCollider3D> hits, int mask = -1)
    {
        Met.Clear();
        foreach (var box in Boxes.Span)
            if (box.Live && (mask & 1 << box.Object.Layer) != 0 && box.Meet(ray) is { } distance)
                Met.Add((distance, box));
        Met.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        var count = Math.Min(Met.Count, hits.Length);
        for (var i = 0; i < count; i++)
            hits[i] = Met[i].Box;
        return count;
    }

    protected override void OnEnabled() => Boxes.Add(this);

    protected override void OnDisabled() => Boxes.Remove(this);

    float? Meet(Ray ray)
    {
        if (!Transform.TryGetInverse(out var toLocal))
            return null;
        var origin = Vector3.Transform(ray.Origin, toLocal) - Centre;
        var direction = Vector3.TransformNormal(ray.Direction, toLocal);
        var (enters, leaves) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            var half = MathF.Abs(Size[axis]) / 2;
            if (direction[axis] == 0)
            {
                if (MathF.Abs(origin[axis]) > half)
                    return null;
                continue;
            }

            var (a, b) = ((-half - origin[axis]) / direction[axis], (half - origin[axis]) / direction[axis]);
            enters = MathF.Max(enters, MathF.Min(a, b));
            leaves = MathF.Min(leaves, MathF.Max(a, b));
        }

        return enters >= 0 && enters <= leaves ? enters : null;
    }
}
