using System.Collections.Generic;
using System.Runtime.InteropServices;
using Engine;

namespace Yarv;

/// <summary>Lays a gradient from top to bottom over a graphic, most often a text. The gradient's alpha takes the place of the graphic's.</summary>
public sealed class GradationColor : MeshEffect
{
    [Stored]
    public Color TopColor
    {
        get;
        set => Change(ref field, value);
    }

    [Stored]
    public Color BottomColor
    {
        get;
        set => Change(ref field, value);
    }

    /// <remarks>It reaches at least to the height of the graphic's pivot.</remarks>
    public override void Modify(List<CanvasVertex> mesh)
    {
        var corners = CollectionsMarshal.AsSpan(mesh);
        var (bottom, top) = (0f, 0f);
        foreach (var corner in corners)
            (bottom, top) = (System.MathF.Min(bottom, corner.Position.Y), System.MathF.Max(top, corner.Position.Y));
        if (top == bottom)
            return;
        foreach (ref var corner in corners)
        {
            var gradient = Color.Lerp(BottomColor, TopColor, (corner.Position.Y - bottom) / (top - bottom));
            corner.Colour = (Color32)(corner.Colour * gradient).Faded(gradient.A);
        }
    }
}
