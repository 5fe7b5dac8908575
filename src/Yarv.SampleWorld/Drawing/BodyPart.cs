using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A part of a figure that moves by itself.</summary>
/// <param name="Name">Unique in its figure.</param>
/// <param name="Art">The part where it lies in the whole figure, feet at the origin.</param>
/// <param name="Joints">Where it hangs on its parent, then where it bends: elbow or knee.</param>
public sealed record BodyPart(string Name, Cutout Art, params SKPoint[] Joints)
{
    const float Bleed = 2;

    /// <summary>The part that carries this one; none for the trunk.</summary>
    public string? Parent { get; init; }

    /// <summary>Hidden while the figure rests: another eye or mouth, or the face of one that was hit.</summary>
    public bool IsAlternative { get; init; }

    /// <summary>
    /// The flat picture without the line round it; colours reach a little beyond the edge, so that no gap shows.
    /// Its anchor is the first joint.
    /// </summary>
    public Picture Texture(string name)
    {
        var area = SKRect.Inflate(Art.Bounds, Bleed + 1, Bleed + 1);
        return new(name, area, canvas =>
        {
            foreach (var piece in Art.Pieces)
                piece.DrawLine(canvas, Bleed, piece.Tone.Shade);
            Art.Draw(canvas, 0, 0, 1, new() { Line = 0 });
        }) { Anchor = Joints[0] };
    }

    /// <summary>The outline as a polygon, clockwise on the screen, for a mesh that carries the texture.</summary>
    public SKPoint[] Corners(int most = 40)
    {
        using var outline = Art.Pieces.Where(p => !p.IsClear).Select(p => p.Shape).Aggregate(new SKPath(), PathExtensions.With);
        var points = Longest(outline);
        float tolerance = 0.4f;
        var corners = Simplify(points, tolerance);
        while (corners.Count > most)
            corners = Simplify(points, tolerance *= 1.3f);
        return [.. corners];
    }

    static List<SKPoint> Longest(SKPath outline)
    {
        const float step = 1.5f;
        var longest = new List<SKPoint>();
        using var measure = new SKPathMeasure(outline, true);
        do
        {
            var points = new List<SKPoint>();
            for (float at = 0; at < measure.Length; at += step)
                if (measure.GetPosition(at, out var point))
                    points.Add(point);
            if (points.Count > longest.Count)
                longest = points;
        }
        while (measure.NextContour());
        return SignedArea(longest) < 0 ? [.. Enumerable.Reverse(longest)] : longest;
    }

    static float SignedArea(List<SKPoint> points)
    {
        float sum = 0;
        for (int i = 0; i < points.Count; i++)
        {
            SKPoint a = points[i], b = points[(i + 1) % points.Count];
            sum += a.X * b.Y - b.X * a.Y;
        }
        return sum;
    }

    // Keeps the points that lie farthest from the line between those already kept.
    static List<SKPoint> Simplify(List<SKPoint> points, float tolerance)
    {
        int middle = points.Count / 2;
        var kept = new SortedSet<int> { 0, middle };
        Split(points, 0, middle, tolerance, kept);
        Split(points, middle, points.Count, tolerance, kept);
        return [.. kept.Select(i => points[i])];
    }

    static void Split(List<SKPoint> points, int from, int to, float tolerance, SortedSet<int> kept)
    {
        SKPoint a = points[from], b = points[to % points.Count], way = b - a;
        float length = MathF.Max(way.Length, 0.001f), farthest = tolerance;
        int at = -1;
        for (int i = from + 1; i < to; i++)
        {
            var offset = points[i] - a;
            float distance = MathF.Abs(offset.X * way.Y - offset.Y * way.X) / length;
            if (distance > farthest)
                (farthest, at) = (distance, i);
        }
        if (at < 0)
            return;

        kept.Add(at);
        Split(points, from, at, tolerance, kept);
        Split(points, at, to, tolerance, kept);
    }
}
