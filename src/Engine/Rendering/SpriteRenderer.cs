/*
 * Turns a sprite into one world-space quad and hands it to the painter for each shared material.
 * Setters only mark the quad stale through placedAt; Place then rebuilds corners and bounds
 * together. Bounds and Draw both call Place first, so whichever is asked first does the work and
 * the other reuses it.
 */
using System.Numerics;

namespace Engine;

/// <summary>Shows a sprite. Its corners are worked out only after it has moved or changed.</summary>
public sealed class SpriteRenderer : Renderer
{
    readonly CanvasVertex[] corners = new CanvasVertex[4];
    Sprite? sprite;
    Color colour = Color.White;
    bool flipX;
    bool flipY;
    Bounds bounds;
    /// <summary>
    /// The Transform.Version that corners and bounds were built for; −1 forces a rebuild.
    /// </summary>
    int placedAt = -1;

    [Stored]
    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            sprite = value;
            placedAt = -1;
        }
    }

    [Stored]
    public Color Colour
    {
        get => colour;
        set
        {
            if (colour == value)
                return;
            colour = value;
            placedAt = -1;
        }
    }

    [Stored]
    public bool FlipX
    {
        get => flipX;
        set
        {
            flipX = value;
            placedAt = -1;
        }
    }

    [Stored]
    public bool FlipY
    {
        get => flipY;
        set
        {
            flipY = value;
            placedAt = -1;
        }
    }

    public override Bounds Bounds
    {
        get
        {
            Place();
            return bounds;
        }
    }

    /// <summary>
    /// Zero parts without a sprite is what lets Draw dereference it unchecked.
    /// </summary>
    internal override int Parts => sprite is null ? 0 : SharedMaterials.Length;

    internal override void Draw(Painter painter, int part)
    {
        Place();
        painter.Quads(SharedMaterials[part], sprite!.Texture, Block, corners);
    }

    void Place()
    {
        var matrix = Transform.Matrix;
        if (placedAt == Transform.Version)
            return;
        placedAt = Transform.Version;
        if (sprite is null)
        {
            // Without a sprite the bounds shrink to the transform's position; the old corners
            // stay, but Parts is 0.
            bounds = new Bounds(matrix.Translation, matrix.Translation);
            return;
        }

        var area = sprite.Area;
        var uv = sprite.Uv;
        // Mirrors about the local origin, not the area's middle: edges −1 and 3 become 1 and −3,
        // while the uv stay put.
        var (left, right) = flipX ? (-area.X, -area.Right) : (area.X, area.Right);
        var (low, high) = flipY ? (-area.Y, -area.Top) : (area.Y, area.Top);
        var centre = matrix.Translation;
        // The first two matrix rows are the local axes in world space, with rotation and scale.
        var x = new Vector3(matrix.M11, matrix.M12, matrix.M13);
        var y = new Vector3(matrix.M21, matrix.M22, matrix.M23);
        // Only the vertical terms include centre, so each corner's sum counts it once.
        var (atLeft, atRight, atLow, atHigh) = (x * left, x * right, centre + y * low, centre + y * high);
        var tint = (Color32)colour;
        var lowerLeft = new CanvasVertex(atLow + atLeft, uv.Min, tint);
        var upperLeft = new CanvasVertex(atHigh + atLeft, new Vector2(uv.X, uv.Top), tint);
        var upperRight = new CanvasVertex(atHigh + atRight, uv.Max, tint);
        var lowerRight = new CanvasVertex(atLow + atRight, new Vector2(uv.Right, uv.Y), tint);
        (corners[0], corners[1], corners[2], corners[3]) = (lowerLeft, upperLeft, upperRight, lowerRight);
        bounds = new Bounds(
            Vector3.Min(Vector3.Min(lowerLeft.Position, upperLeft.Position), Vector3.Min(upperRight.Position, lowerRight.Position)),
            Vector3.Max(Vector3.Max(lowerLeft.Position, upperLeft.Position), Vector3.Max(upperRight.Position, lowerRight.Position)));
    }
}
