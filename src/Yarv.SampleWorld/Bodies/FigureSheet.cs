using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.InteropServices;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>All pieces of a figure on one texture, with room for the ink line round each.</summary>
sealed class FigureSheet
{
    public const float Scale = 1.5f;

    /// <summary>How far outside and inside a piece distances are known, in units of the drawing.</summary>
    public const float Reach = 12;
    public const float Depth = 2;
    const float Step = 0.25f;
    const int Width = 1024;

    readonly Dictionary<string, (SKRect Drawing, SKPointI Corner)> places = [];

    public FigureSheet(string name, IEnumerable<BodyPart> parts)
    {
        int x = 0, y = 0, row = 0;
        var sorted = parts.OrderByDescending(p => AreaOf(p).Height).ToArray();
        foreach (var part in sorted)
        {
            var area = AreaOf(part);
            int width = Pixels(area.Width), height = Pixels(area.Height);
            if (x + width > Width)
                (x, y, row) = (0, y + row, 0);
            places[part.Name] = (area, new(x, y));
            x += width;
            row = Math.Max(row, height);
        }

        var pixels = new Color32[Width * (y + row)];
        foreach (var part in sorted)
            Draw(part, pixels);
        Texture = new Texture(name, Width, y + row, pixels);
    }

    public Texture Texture { get; }

    /// <summary>The part of the drawing that a piece covers, with its line.</summary>
    public SKRect Area(string part) => places[part].Drawing;

    public System.Numerics.Vector2 Uv(string part, SKPoint point)
    {
        var (area, corner) = places[part];
        return new(
            (corner.X + (point.X - area.Left) * Scale) / Texture.Width, (corner.Y + (area.Bottom - point.Y) * Scale) / Texture.Height);
    }

    static int Pixels(float length) => (int)MathF.Ceiling(length * Scale) + 1;

    /// <summary>What is only drawn on other pieces has no line and so needs no room for one.</summary>
    static SKRect AreaOf(BodyPart part) => SKRect.Inflate(part.Art.Bounds, Room(part), Room(part));

    static float Room(BodyPart part) => IsDetail(part) ? 1 : Reach;

    static bool IsDetail(BodyPart part) => part.Art.Pieces.All(p => p.IsClear);

    void Draw(BodyPart part, Color32[] sheet)
    {
        var (area, corner) = places[part.Name];
        var info = new SKImageInfo(Pixels(area.Width), Pixels(area.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        var colours = Paint(info, area, canvas => DrawColours(canvas, part));
        var distances = IsDetail(part) ? null : Paint(info, area, canvas => DrawDistances(canvas, part));
        for (int y = 0; y < info.Height; y++)
            for (int x = 0; x < info.Width; x++)
            {
                // Rows of a texture begin at its lower edge.
                int from = (info.Height - 1 - y) * info.Width + x;
                var colour = colours[from];
                sheet[(corner.Y + y) * Width + corner.X + x] =
                    distances is null ? Solid(colour) : Solid(colour) with { A = distances[from].R };
            }
    }

    static Color32[] Paint(SKImageInfo info, SKRect area, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // The lower edge of the area is the lower edge of the picture.
        canvas.Translate(0, info.Height);
        canvas.Scale(Scale);
        canvas.Translate(-area.Left, -area.Bottom);
        draw(canvas);
        return MemoryMarshal.Cast<byte, Color32>(bitmap.GetPixelSpan()).ToArray();
    }

    /// <summary>Colours run on beyond the edge, so that none of what lies outside mixes in.</summary>
    static void DrawColours(SKCanvas canvas, BodyPart part)
    {
        foreach (var piece in part.Art.Pieces)
            piece.DrawLine(canvas, 3, piece.Tone.Shade);
        part.Art.Draw(canvas, 0, 0, 1, new() { Line = 0, InnerLine = 2 });
    }

    /// <summary>Ever narrower strokes, ever brighter, leave the distance from the outline behind.</summary>
    static void DrawDistances(SKCanvas canvas, BodyPart part)
    {
        using var outline = part.Art.Pieces.Where(p => !p.IsClear).Select(p => p.Shape).Aggregate(new SKPath(), PathExtensions.With);
        canvas.Clear(SKColors.Black);
        for (float away = Reach; away > 0; away -= Step)
            canvas.Line(outline, Grey(-away), away * 2);
        canvas.Fill(outline, SKColors.White);
        canvas.Within(outline, c =>
        {
            for (float away = Depth; away > 0; away -= Step)
                c.Line(outline, Grey(away), away * 2);
        });
    }

    static SKColor Grey(float inside)
    {
        byte level = (byte)MathF.Round((inside + Reach) / (Reach + Depth) * 255);
        return new(level, level, level);
    }

    static Color32 Solid(Color32 c) => c.A == 0
        ? new(Palette.Ink.Base.Red, Palette.Ink.Base.Green, Palette.Ink.Base.Blue, 0)
        : new((byte)(c.R * 255 / c.A), (byte)(c.G * 255 / c.A), (byte)(c.B * 255 / c.A), c.A);
}
