using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv;

/// <summary>
/// Joins the lines of chips that run on from one into the next, for tools that prepare fields. A line that ends on a side of its cell goes on
/// beyond that side, one that ends in a corner only beyond the corner.
/// </summary>
public static class ConbineMapChipCollider
{
    /// <summary>Half a cell.</summary>
    const float Edge = 0.5f;

    const float Tolerance = 0.00001f;

    public static List<CombineEdgeCollider2DData> CreateCombineEdgeColliderData(IEnumerable<ChipInfo> chips)
    {
        List<ChipInfo> remaining = [.. chips];
        List<CombineEdgeCollider2DData> combined = [];
        while (remaining.Count > 0)
        {
            var chip = remaining[0];
            remaining.RemoveAt(0);
            var line = PointsOf(chip).ToList();
            Extend(line, chip, chip.MapChipData.EdgeColliderPoints[^1], remaining);
            line.Reverse();
            Extend(line, chip, chip.MapChipData.EdgeColliderPoints[0], remaining);
            line.Reverse();
            combined.Add(new CombineEdgeCollider2DData(WithoutStraightPoints(line), chip.MapChipData.Layer));
        }

        return combined;
    }

    static IEnumerable<Vector2> PointsOf(ChipInfo chip) =>
        chip.MapChipData.EdgeColliderPoints.Select(point => point + new Vector2(chip.GetChipPositionX(), chip.GetChipPositionY()));

    /// <summary>Follows the line beyond one end, from chip to chip.</summary>
    /// <param name="end">In the chip, whose other points are in the line already.</param>
    static void Extend(List<Vector2> line, ChipInfo chip, Vector2 end, List<ChipInfo> remaining)
    {
        while (true)
        {
            var (x, y) = (chip.X + StepBeyond(end.X), chip.Y + StepBeyond(end.Y));
            var next = (x, y) == (chip.X, chip.Y) ? -1 : remaining.FindIndex(other => (other.X, other.Y) == (x, y));
            if (next < 0)
                return;

            var found = remaining[next];
            var points = PointsOf(found).ToArray();
            var isReversed = !Meet(points[0], line[^1]);
            if (isReversed)
                Array.Reverse(points);
            if (!Meet(points[0], line[^1]))
                return;

            remaining.RemoveAt(next);
            line.AddRange(points.Skip(1));
            (chip, end) = (found, found.MapChipData.EdgeColliderPoints[isReversed ? 0 : ^1]);
        }
    }

    static int StepBeyond(float place) => place == Edge ? 1 : place == -Edge ? -1 : 0;

    static bool Meet(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < Tolerance * Tolerance;

    static Vector2[] WithoutStraightPoints(List<Vector2> line)
    {
        List<Vector2> bends = [line[0]];
        for (var i = 1; i < line.Count - 1; i++)
            if (!Meet(Vector2.Normalize(line[i] - line[i - 1]), Vector2.Normalize(line[i + 1] - line[i])))
                bends.Add(line[i]);
        bends.Add(line[^1]);
        return [.. bends];
    }
}
