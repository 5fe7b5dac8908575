using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.InteropServices;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Paints the pieces of a figure onto one texture, with room for the ink line round each. Its alpha tells the distance from the line.
/// </summary>
static class FigureSheet
{
    /// <summary>How far outside and inside a piece distances are known, in units of the drawing.</summary>
    public const float Reach = 12;

    /// <summary>The same for monsters, which may have a border round their line, and a rim round that.</summary>
    public const float WideReach = 30;

    /// <inheritdoc cref="Reach"/>
    public const float Depth = 2;

    const float Step = 0.25f;

    /// <summary>The least alpha that covers what lies below.</summary>
    const byte Painted = 3;

    /// <summary>The part of the drawing that a piece covers. What is only drawn on other pieces has no line and needs no room for one.</summary>
    public static SKRect AreaOf(BodyPart part, float reach = Reach)
    {
        var room = IsDetail(part) ? 1 : reach;
        return SKRect.Inflate(part.Art.Bounds, room, room);
    }

    /// <param name="reduction">2 halves the picture.</param>
    /// <param name="fills">Places that count as painted, also where nothing lies on them.</param>
    public static Texture Paint(
        string name, SheetPlan plan, IEnumerable<BodyPart> parts, int reduction = 1, params IEnumerable<SKRectI> fills)
    {
        var (width, height) = (plan.Width / reduction, plan.Height / reduction);
        var pixels = new Color32[width * height];
        foreach (var part in parts)
            Paint(part, plan, pixels, width, reduction);
        foreach (var place in fills)
            for (var y = place.Top; y < place.Bottom; y++)
                foreach (ref var pixel in pixels.AsSpan((height - 1 - y) * width + place.Left, place.Width))
                    pixel = pixel with { A = Math.Max(pixel.A, Painted) };
        return new Texture(name, width, height, pixels);
    }

    static bool IsDetail(BodyPart part) => part.Art.Pieces.All(p => p.IsClear);

    static void Paint(BodyPart part, SheetPlan plan, Color32[] sheet, int width, int reduction)
    {
        var (area, place) = (plan.Area(part.Name), plan.Place(part.Name));
        var height = sheet.Length / width;
        var (left, top) = (place.Left / reduction, place.Top / reduction);
        var info = new SKImageInfo(
            (place.Right + reduction - 1) / reduction - left, (place.Bottom + reduction - 1) / reduction - top,
            SKColorType.Rgba8888, SKAlphaType.Premul);
        var scale = plan.Scale / reduction;
        var corner = new SKPoint(
            area.Left - (place.Left / (float)reduction - left) / scale, area.Top - (place.Top / (float)reduction - top) / scale);
        var colours = Draw(info, corner, scale, canvas => DrawColours(canvas, part));
        var distances = IsDetail(part) ? null : Draw(info, corner, scale, canvas => DrawDistances(canvas, part, plan.Reach));
        for (var y = 0; y < info.Height; y++)
            for (var x = 0; x < info.Width; x++)
            {
                var from = y * info.Width + x;
                var colour = Solid(colours[from]);
                // Rows of a texture begin at its lower edge.
                sheet[(height - 1 - top - y) * width + left + x] = distances is null ? colour : colour with { A = distances[from].R };
            }
    }

    static Color32[] Draw(SKImageInfo info, SKPoint corner, float scale, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(scale);
        canvas.Translate(-corner.X, -corner.Y);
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
    static void DrawDistances(SKCanvas canvas, BodyPart part, float reach)
    {
        using var outline = part.Art.Pieces.Where(p => !p.IsClear).Select(p => p.Shape).Aggregate(new SKPath(), PathExtensions.With);
        canvas.Clear(SKColors.Black);
        for (float away = reach; away > 0; away -= Step)
            canvas.Line(outline, Grey(-away, reach), away * 2);
        canvas.Fill(outline, SKColors.White);
        canvas.Within(outline, c =>
        {
            for (float away = Depth; away > 0; away -= Step)
                c.Line(outline, Grey(away, reach), away * 2);
        });
    }

    static SKColor Grey(float inside, float reach)
    {
        byte level = (byte)MathF.Round((inside + reach) / (reach + Depth) * 255);
        return new(level, level, level);
    }

    static Color32 Solid(Color32 c) => c.A == 0
        ? new(Palette.Ink.Base.Red, Palette.Ink.Base.Green, Palette.Ink.Base.Blue, 0)
        : new((byte)(c.R * 255 / c.A), (byte)(c.G * 255 / c.A), (byte)(c.B * 255 / c.A), c.A);
}
