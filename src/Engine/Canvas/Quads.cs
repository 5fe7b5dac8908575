using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Adds rectangles to triangle lists: lower left, upper left, upper right, upper right, lower right, lower left.</summary>
public static class Quads
{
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
}
