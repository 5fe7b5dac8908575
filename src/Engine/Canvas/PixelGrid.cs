using System;
using System.Numerics;

namespace Engine;

/// <summary>Pixels of the picture on a canvas, so that texts can be made for them and stand on whole ones.</summary>
readonly struct PixelGrid
{
    readonly Vector2 axes;
    readonly Vector2 origin;
    readonly float pixel;

    /// <summary>Without places of pixels.</summary>
    public PixelGrid(float scale) => Scale = scale;

    /// <summary>Of a canvas that fills the picture from its lower left.</summary>
    public PixelGrid(float scale, in Matrix4x4 canvas, Vector2 lowerLeft) : this(scale)
    {
        if (canvas.M12 != 0 || canvas.M21 != 0)
            return;
        axes = new Vector2(canvas.M11, canvas.M22);
        origin = lowerLeft;
        pixel = canvas.M11 / scale;
    }

    /// <summary>Pixels for each unit of the canvas.</summary>
    public float Scale { get; }

    /// <summary>Moves a placement by less than a pixel, unless it is turned or scaled against the canvas.</summary>
    public void Snap(ref Matrix4x4 matrix)
    {
        if (pixel <= 0 || matrix.M12 != 0 || matrix.M21 != 0
            || MathF.Abs(matrix.M11 - axes.X) > axes.X * 1e-4f || MathF.Abs(matrix.M22 - axes.Y) > axes.Y * 1e-4f)
            return;
        matrix.M41 = origin.X + MathF.Round((matrix.M41 - origin.X) / pixel) * pixel;
        matrix.M42 = origin.Y + MathF.Round((matrix.M42 - origin.Y) / pixel) * pixel;
    }
}
