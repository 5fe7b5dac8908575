using System;
using System.Numerics;

namespace Engine;

/// <summary>Shows nothing below it outside of its rectangle. A turned one clips to the box around it.</summary>
[Needs(typeof(RectTransform))]
public sealed class ClipRect : Component
{
    /// <summary>The clip around this one; canvases find it.</summary>
    internal ClipRect? Above { get; set; }

    /// <summary>Of the picture that is drawn next, from the lower left; null without a limit, of no size where nothing is left.</summary>
    internal Rect? Pixels { get; private set; }

    /// <summary>Box in the world, seen from the front.</summary>
    internal (Vector2 Min, Vector2 Max) Extent { get; private set; }

    /// <summary>Whether a world point lies in this rectangle and all around it.</summary>
    internal bool Contains(Vector3 world)
    {
        if (Above is { } above && !above.Contains(world))
            return false;
        if (!Live)
            return true;
        var local = Transform.InversePoint(world);
        return ((RectTransform)Transform).Rect.Contains(new Vector2(local.X, local.Y));
    }

    /// <summary>Works out the pixels for a camera and the box in the world; true when the box has changed.</summary>
    internal bool Measure(Camera camera)
    {
        var changed = Above?.Measure(camera) ?? false;
        var former = Extent;
        Pixels = Above?.Pixels;
        Extent = Above?.Extent ?? (new Vector2(float.MinValue), new Vector2(float.MaxValue));
        if (!Live)
            return changed || former != Extent;

        Span<Vector3> corners = stackalloc Vector3[4];
        ((RectTransform)Transform).WorldCorners(corners);
        var world = Bounds.Of(corners);
        foreach (ref var corner in corners)
            corner = camera.WorldToScreen(corner);
        var seen = Bounds.Of(corners);
        var (min, max) = (Round(seen.Min), Round(seen.Max));
        var rect = Rect.Between(min, max);
        Pixels = Pixels is { } limit ? rect.Cut(limit) : rect.Cut(new Rect(0, 0, camera.PixelWidth, camera.PixelHeight));
        Extent = (
            Vector2.Max(Extent.Min, new Vector2(world.Min.X, world.Min.Y)),
            Vector2.Min(Extent.Max, new Vector2(world.Max.X, world.Max.Y)));
        return changed || former != Extent;
    }

    static Vector2 Round(Vector3 v) => new(MathF.Round(v.X), MathF.Round(v.Y));
}
