using System.Numerics;

namespace Engine;

/// <summary>Part of a texture with a pivot and a size in the world.</summary>
public sealed class Sprite : EngineObject
{
    public Sprite(string name, Texture texture, Rect pixels, Vector2 pivot, float pixelsPerUnit = 100, Vector4 border = default)
    {
        Name = name;
        Texture = texture;
        Pixels = pixels;
        Pivot = pivot;
        PixelsPerUnit = pixelsPerUnit;
        Border = border;
        var size = pixels.Size / pixelsPerUnit;
        Area = new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
    }

    /// <summary>The whole texture, with its pivot in the middle.</summary>
    public Sprite(Texture texture, float pixelsPerUnit = 100)
        : this(texture.Name, texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f), pixelsPerUnit)
    {
    }

    public Texture Texture { get; }

    /// <summary>Rectangle in the texture, from its lower left.</summary>
    public Rect Pixels { get; }

    /// <summary>From 0 to 1 within the rectangle.</summary>
    public Vector2 Pivot { get; }

    public float PixelsPerUnit { get; }

    /// <summary>Widths in pixels that nine-slices leave unstretched: left, bottom, right, top.</summary>
    public Vector4 Border { get; }

    public Rect Uv => new(Pixels.X / Texture.Width, Pixels.Y / Texture.Height, Pixels.Width / Texture.Width, Pixels.Height / Texture.Height);

    /// <summary>Place around the pivot, in units.</summary>
    public Rect Area { get; }
}
