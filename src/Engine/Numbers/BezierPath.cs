using System;
using System.Numerics;

namespace Engine;

/// <summary>Cubic Bézier pieces: an anchor, then two handles and an anchor for each piece.</summary>
public sealed class BezierPath
{
    public BezierPath()
    {
    }

    public BezierPath(params Vector3[] points) => Points = points;

    [Stored]
    public Vector3[] Points { get; set; } = [];

    /// <summary>The point at a place from 0 to 1; each piece takes the same part of it.</summary>
    public Vector3 At(float place)
    {
        var pieces = (Points.Length - 1) / 3;
        if (pieces < 1)
            return Points.Length > 0 ? Points[0] : default;
        place = Math.Clamp(place, 0, 1) * pieces;
        var piece = Math.Min((int)place, pieces - 1);
        var t = place - piece;
        var p = Points.AsSpan(piece * 3, 4);
        var s = 1 - t;
        return s * s * s * p[0] + 3 * s * s * t * p[1] + 3 * s * t * t * p[2] + t * t * t * p[3];
    }
}
