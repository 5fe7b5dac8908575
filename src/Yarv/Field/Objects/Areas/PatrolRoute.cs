using System;
using System.Linq;
using System.Numerics;

namespace Yarv;

/// <summary>A way from point to point: to and fro, or round and round.</summary>
sealed class PatrolRoute
{
    readonly Vector2[] points;
    readonly float[] lengths;
    readonly float length;
    readonly bool isToAndFro;

    /// <param name="isToAndFro">Turns back at the last point; otherwise the first follows.</param>
    public PatrolRoute(Vector2[] points, bool isToAndFro)
    {
        (this.points, this.isToAndFro) = (points, isToAndFro);
        var ways = points.Length < 2 ? 0 : isToAndFro ? points.Length - 1 : points.Length;
        lengths = [.. Enumerable.Range(0, ways).Select(i => Vector2.Distance(points[i], points[(i + 1) % points.Length]))];
        length = lengths.Sum();
    }

    /// <param name="distance">Gone since the first point.</param>
    public Vector2 At(double distance)
    {
        if (length <= 0)
            return points.Length > 0 ? points[0] : Vector2.Zero;
        var cycle = isToAndFro ? 2 * length : length;
        var gone = (float)(distance - Math.Floor(distance / cycle) * cycle);
        if (gone > length)
            gone = cycle - gone;
        for (var i = 0; i < lengths.Length; gone -= lengths[i++])
            if (gone <= lengths[i] && lengths[i] > 0)
                return Vector2.Lerp(points[i], points[(i + 1) % points.Length], gone / lengths[i]);
        return points[lengths.Length % points.Length];
    }
}
