using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Adds rectangles to triangle lists: lower left, upper left, upper right, upper right, lower right, lower left.</summary>
public static class Quads
{
    static CanvasVertex[] joined = new CanvasVertex[1024];

    public static void AddQuad(this List<CanvasVertex> mesh, Rect area, Rect uv, Color32 colour)
    {
        var lowerLeft = new CanvasVertex(new Vector3(area.X, area.Y, 0), uv.Min, colour);
        var upperRight = new CanvasVertex(new Vector3(area.Right, area.Top, 0), uv.Max, colour);
        mesh.Add(lowerLeft);
        mesh.Add(new CanvasVertex(new Vector3(area.X, area.Top, 0), new Vector2(uv.X, uv.Top), colour));
        mesh.Add(upperRight);
        mesh.Add(upperRight);
        mesh.Add(new CanvasVertex(new Vector3(area.Right, area.Y, 0), new Vector2(uv.Right, uv.Y), colour));
        mesh.Add(lowerLeft);
    }

    /// <summary>
    /// Writes triangles as painters take them: four corners for two neighbours that make up a quad, and a lone one with its last corner twice.
    /// The result holds until the next call.
    /// </summary>
    internal static ReadOnlySpan<CanvasVertex> Join(ReadOnlySpan<CanvasVertex> triangles)
    {
        if (joined.Length < triangles.Length / 3 * 4)
            joined = new CanvasVertex[triangles.Length / 3 * 8];
        var count = 0;
        for (var i = 0; i + 2 < triangles.Length; i += 3)
        {
            triangles.Slice(i, 3).CopyTo(joined.AsSpan(count));
            var isQuad = i + 5 < triangles.Length && IsSame(triangles[i + 3], triangles[i + 2]) && IsSame(triangles[i + 5], triangles[i]);
            joined[count + 3] = triangles[isQuad ? i + 4 : i + 2];
            count += 4;
            if (isQuad)
                i += 3;
        }

        return joined.AsSpan(0, count);
    }

    static bool IsSame(in CanvasVertex a, in CanvasVertex b) => a.Position == b.Position && a.Uv == b.Uv && a.Colour == b.Colour;
}
