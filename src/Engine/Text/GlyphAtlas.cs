using System;
using System.Collections.Generic;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The one texture that holds the shapes of all glyphs in use. It fills in shelves from below, grows upwards and, when it can't grow any more,
/// starts anew.
/// </summary>
static class GlyphAtlas
{
    const int Width = 2048;
    const int FirstHeight = 1024;
    const int LargestHeight = 4096;

    /// <summary>Transparent rim of each picture, so that turned and scaled glyphs have smooth edges.</summary>
    const int Rim = 1;

    /// <summary>Of a glyph's outline, in em, up to which it is as bold as it is asked to be.</summary>
    const float FullWeightLength = 9;

    const float LeastShare = 0.3f;

    static readonly Dictionary<GlyphKey, Glyph> Glyphs = [];
    static readonly List<Shelf> Shelves = [];
    static int top;

    public static ShapeTexture Texture { get; } = new("Glyphs", Width, FirstHeight);

    /// <summary>Changes when all texture coordinates handed out before are void.</summary>
    public static int Version { get; private set; }

    public static Glyph Get(in GlyphKey key)
    {
        if (!Glyphs.TryGetValue(key, out var glyph))
            Glyphs[key] = glyph = Draw(key);
        return glyph;
    }

    static Glyph Draw(in GlyphKey key)
    {
        using var path = key.Face.Outline(key.Number, key.Pixels, key.Slanted);
        if (path is null)
            return default;
        var stroke = (key.Weight * Share(path, key.Pixels) + key.Outline) / 16f;
        var ink = path.TightBounds;
        ink.Inflate(stroke / 2, stroke / 2);
        var left = (int)MathF.Floor(ink.Left) - Rim;
        var upper = (int)MathF.Floor(ink.Top) - Rim;
        var width = Math.Min((int)MathF.Ceiling(ink.Right) + Rim - left, Width);
        var height = Math.Min((int)MathF.Ceiling(ink.Bottom) + Rim - upper, LargestHeight / 2);

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { IsAntialias = true, Color = SKColors.White })
        {
            (paint.StrokeWidth, paint.StrokeJoin) = (stroke, SKStrokeJoin.Round);
            paint.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            canvas.Clear();
            canvas.Translate(-left, -upper);
            canvas.DrawPath(path, paint);
        }

        var (x, y) = Place(width, height);
        Write(bitmap, x, y);
        return new Glyph(new Rect(x, y, width, height), left, -upper - height);
    }

    /// <summary>How much of its weight a glyph bears: that of many lines would clog.</summary>
    static float Share(SKPath path, int pixels)
    {
        var length = 0f;
        using var measure = new SKPathMeasure(path);
        do
            length += measure.Length;
        while (measure.NextContour());
        return Math.Clamp(FullWeightLength * pixels / length, LeastShare, 1);
    }

    static void Write(SKBitmap bitmap, int x, int y)
    {
        var alphas = bitmap.GetPixelSpan();
        for (var row = 0; row < bitmap.Height; row++)
            alphas.Slice((bitmap.Height - 1 - row) * bitmap.RowBytes, bitmap.Width).CopyTo(Texture.Alphas[((y + row) * Width + x)..]);
        Texture.Apply(y, y + bitmap.Height);
    }

    /// <summary>Finds room on the shelf that fits best, or on a new one.</summary>
    static (int X, int Y) Place(int width, int height)
    {
        var best = -1;
        for (var i = 0; i < Shelves.Count; i++)
            if (Shelves[i].Height >= height && Shelves[i].Height <= height * 5 / 4 + 2 && Shelves[i].Used + width <= Width
                && (best < 0 || Shelves[i].Height < Shelves[best].Height))
                best = i;
        if (best < 0)
        {
            if (top + height > Texture.Height)
                MakeRoom(top + height);
            best = Shelves.Count;
            Shelves.Add(new Shelf(top, height, 0));
            top += height;
        }

        var shelf = Shelves[best];
        Shelves[best] = shelf with { Used = shelf.Used + width };
        return (shelf.Used, shelf.Y);
    }

    static void MakeRoom(int height)
    {
        Version++;
        if (height > LargestHeight)
        {
            Glyphs.Clear();
            Shelves.Clear();
            top = 0;
            Texture.Alphas.Clear();
            Texture.Apply();
            return;
        }

        var taller = Texture.Height;
        while (taller < height)
            taller *= 2;
        Texture.Heighten(taller);
    }

    readonly record struct Shelf(int Y, int Height, int Used);
}
