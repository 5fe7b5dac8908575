using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>A moved copy in one colour, under the graphic and its outlines.</summary>
public sealed class Shadow : GraphicEffect
{
    /// <summary>In canvas units, y up.</summary>
    [Stored]
    public Vector2 Offset
    {
        get;
        set => Change(ref field, value);
    } = new(0, -3);

    [Stored]
    public Color Colour
    {
        get;
        set => Change(ref field, value);
    } = new(0, 0, 0, 0.5f);

    /// <summary>Adds triangles once more, elsewhere and in one colour that takes over their alpha.</summary>
    internal static void AddCopy(ReadOnlySpan<CanvasVertex> triangles, Vector2 offset, Color colour, List<CanvasVertex> into)
    {
        var tint = (Color32)colour;
        foreach (var corner in triangles)
        {
            var faded = tint with { A = (byte)(tint.A * corner.Colour.A / 255) };
            into.Add(new CanvasVertex(corner.Position + new Vector3(offset, 0), corner.Uv, faded));
        }
    }
}
