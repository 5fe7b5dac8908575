using System;
using System.Numerics;

namespace Engine;

/// <summary>A flat band whose width and colour change evenly along its way.</summary>
readonly struct Band(Matrix4x4 matrix, float startWidth, float endWidth, Color startColour, Color endColour)
{
    /// <summary>At sharp bends the corner may stand out by this factor.</summary>
    const float LongestCorner = 2;

    /// <summary>Shared by all, since the painter copies what it is given.</summary>
    static CanvasVertex[] corners = new CanvasVertex[256];

    readonly float scale = new Vector3(matrix.M21, matrix.M22, matrix.M23).Length();

    public Bounds BoundsOf(ReadOnlySpan<Vector3> points)
    {
        var bounds = Bounds.Of(points).Transformed(matrix);
        var reach = new Vector3(MathF.Max(startWidth, endWidth) / 2 * LongestCorner * scale);
        return new Bounds(bounds.Min - reach, bounds.Max + reach);
    }

    /// <summary>Four corners for each part of the way; u runs along it and v from its right to its left.</summary>
    public ReadOnlySpan<CanvasVertex> Quads(ReadOnlySpan<Vector3> points, Vector3 forward)
    {
        if (corners.Length < points.Length * 4)
            Array.Resize(ref corners, points.Length * 8);
        var length = MathF.Max(Length(points), 1e-6f);
        var (way, written) = (0f, 0);
        CanvasVertex right = default, left = default;
        var before = Vector3.Zero;
        for (var i = 0; i < points.Length; i++)
        {
            var here = Vector3.Transform(points[i], matrix);
            var ahead = i + 1 < points.Length ? Vector3.Transform(points[i + 1], matrix) - here : Vector3.Zero;
            var share = way / length;
            way += ahead.Length();
            var next = Direction(ahead, before);
            var side = Side(before, next, forward) * (scale * (startWidth + (endWidth - startWidth) * share) / 2);
            before = next;

            var colour = (Color32)Color.Lerp(startColour, endColour, share);
            var (lastRight, lastLeft) = (right, left);
            right = new CanvasVertex(here - side, new Vector2(share, 0), colour);
            left = new CanvasVertex(here + side, new Vector2(share, 1), colour);
            if (i == 0)
                continue;
            (corners[written], corners[written + 1], corners[written + 2], corners[written + 3]) = (lastRight, lastLeft, left, right);
            written += 4;
        }

        return corners.AsSpan(0, written);
    }

    float Length(ReadOnlySpan<Vector3> points)
    {
        var length = 0f;
        for (var i = 1; i < points.Length; i++)
            length += Vector3.TransformNormal(points[i] - points[i - 1], matrix).Length();
        return length;
    }

    /// <summary>Points that coincide keep the direction.</summary>
    static Vector3 Direction(Vector3 way, Vector3 before) => way.LengthSquared() < 1e-12f ? before : Vector3.Normalize(way);

    /// <summary>Half-way between both directions, longer at bends so that the band keeps its width.</summary>
    static Vector3 Side(Vector3 before, Vector3 next, Vector3 forward)
    {
        var middle = before + next;
        if (middle.LengthSquared() < 1e-6f)
            middle = next;
        var side = Vector3.Cross(forward, middle);
        if (side.LengthSquared() < 1e-12f)
            return Vector3.Zero;
        side = Vector3.Normalize(side);
        var along = Vector3.Dot(Vector3.Normalize(middle), next);
        return side / MathF.Max(along, 1 / LongestCorner);
    }
}
