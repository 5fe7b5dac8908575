using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Pictures as sprites of the field, each made once.</summary>
static class PaperSprites
{
    /// <summary>Units of the stage that a tile of the field takes.</summary>
    public const float Tile = 52;

    static readonly Dictionary<string, Sprite> Made = [];

    public static Sprite Get(string name) => Get(PictureBook.Get(name));

    public static Sprite Get(Picture picture)
    {
        if (!Made.TryGetValue(picture.Name, out var sprite))
            Made[picture.Name] = sprite = Make(picture);
        return sprite;
    }

    static Sprite Make(Picture picture)
    {
        using var bitmap = picture.Render();
        var (width, height) = (bitmap.Width, bitmap.Height);
        var pixels = new Color32[width * height];
        using (var drawn = bitmap.PeekPixels())
            unsafe
            {
                fixed (Color32* start = pixels)
                    drawn.ReadPixels(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)start, width * 4);
            }

        ColourEdges(pixels, width);
        TurnOver(pixels, width);
        var texture = new Texture(picture.Name, width, height, pixels);
        var pivot = new Vector2(picture.Pivot.X, picture.Pivot.Y);
        return new Sprite(picture.Name, texture, new Rect(0, 0, width, height), pivot, Tile * picture.Scale);
    }

    /// <summary>Clear pixels take the colour beside them, or the edge of every piece would be mixed with black.</summary>
    static void ColourEdges(Color32[] pixels, int width)
    {
        for (var i = 0; i < pixels.Length; i++)
            foreach (var beside in new[] { i - 1, i + 1, i - width, i + width })
                if (pixels[i].A == 0 && beside >= 0 && beside < pixels.Length && pixels[beside].A > 0)
                    pixels[i] = pixels[beside] with { A = 0 };
    }

    /// <summary>Textures begin with their lowest row.</summary>
    static void TurnOver(Span<Color32> pixels, int width)
    {
        var height = pixels.Length / width;
        var row = new Color32[width];
        for (var low = 0; low < height / 2; low++)
        {
            var lower = pixels.Slice(low * width, width);
            var upper = pixels.Slice((height - 1 - low) * width, width);
            lower.CopyTo(row);
            upper.CopyTo(lower);
            row.CopyTo(upper);
        }
    }
}
