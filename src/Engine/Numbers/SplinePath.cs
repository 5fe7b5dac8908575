/*
 * Walks a curve by distance: the constructor samples ten steps in each segment and stores the
 * distance run up to each step, and At looks a distance up in that table. Steps count along the
 * whole path, so step 25 is the middle of the third segment. The given array is kept, not copied,
 * so a later change to it would not reach the table.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>A smooth way through points (Catmull-Rom), walked at even speed.</summary>
public sealed class SplinePath
{
    const int StepsPerSegment = 10;

    readonly Vector3[] points;
    readonly float[] lengths;

    /// <param name="points">At least two.</param>
    public SplinePath(params Vector3[] points)
    {
        this.points = points;
        lengths = new float[(points.Length - 1) * StepsPerSegment + 1];
        for (var i = 1; i < lengths.Length; i++)
            lengths[i] = lengths[i - 1] + Vector3.Distance(OnStep(i - 1), OnStep(i));
    }

    public float Length => lengths[^1];

    /// <summary>The point after that share of the length, from 0 to 1.</summary>
    public Vector3 At(float share)
    {
        if (share >= 1)
            return points[^1];
        var length = MathF.Max(share, 0) * Length;
        var step = Array.BinarySearch(lengths, length);
        // A miss gives the complement of the first longer entry. With lengths 0, 2, 5 and a length
        // of 3 that is step 2, so the place is step 1 and a third.
        if (step < 0)
            step = ~step;
        if (step == 0)
            return points[0];
        var before = lengths[step - 1];
        return OnStep(step - 1 + (length - before) / (lengths[step] - before));
    }

    /// <summary>Where the way leads there; 0 when it leads nowhere.</summary>
    public Vector3 Direction(float share)
    {
        const float Near = 0.001f;
        var way = At(share + Near) - At(share - Near);
        return way == default ? default : Vector3.Normalize(way);
    }

    Vector3 OnStep(float step)
    {
        var place = step / StepsPerSegment;
        // The last step falls on the end of the last segment, so it is kept there with t = 1.
        var segment = Math.Min((int)place, points.Length - 2);
        var t = place - segment;
        var (a, b) = (points[segment], points[segment + 1]);
        // An end point lacks a neighbour, so one is made by mirroring the next point across it.
        var before = segment > 0 ? points[segment - 1] : 2 * a - b;
        var after = segment + 2 < points.Length ? points[segment + 2] : 2 * b - a;
        return a + t / 2 * (b - before + t * (2 * before - 5 * a + 4 * b - after + t * (3 * (a - b) + after - before)));
    }
}
