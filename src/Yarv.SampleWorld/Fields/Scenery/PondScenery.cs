using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>A lake in watercolours: stains for hills, brushes for reeds, and the pot for washing them as an island.</summary>
static class PondScenery
{
    static readonly Tone Pink = new(0xF58A9C, 0xD7637F), Yellow = new(0xFFD067, 0xE9A23C), VioletTone = new(0x9A8BE4, 0x7665C6),
        TealTone = new(0x62C3B4, 0x3E9C95);

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.95f, 0.98f, 0.1f, DrawClouds),
        new(0.92f, 0.95f, 0.45f, DrawHills) { Mist = new(430, 660, 110, 0.6f) },
        new(0.75f, 0.9f, 0.2f, DrawLake),
    ];

    static void DrawClouds(SKCanvas canvas)
    {
        foreach (var (x, y, scale, colour, rim) in new[]
                 {
                     (150f, 252f, 1.1f, 0xFFFFFFu, 0xF7C3D6u), (446f, 330f, 0.8f, 0xFFE6EEu, 0xF3B3C8u),
                     (402f, 180f, 0.55f, 0xFFFFFFu, 0xC3CDF4u),
                     (760f, 220f, 1f, 0xF1ECFFu, 0xC7BCF0u), (1010f, 320f, 0.7f, 0xFFFFFFu, 0xBFE0E6u),
                     (620f, 20f, 0.8f, 0xFFFFFFu, 0xF7C3D6u),
                 })
            Around(x, at => Stain(
                canvas,
                Oval(-70, 10, 44, 24).With(Oval(-26, -8, 48, 36)).With(Oval(34, -2, 44, 30)).With(Oval(78, 12, 38, 20))
                    .With(Oval(0, 16, 80, 20)).At(at, y, scale),
                Rgb(colour), Rgb(rim), 4));
    }

    static void DrawHills(SKCanvas canvas)
    {
        Around(860, at => Rainbow(canvas, at, 650));
        foreach (var (x, width, height, colour, rim) in new[]
                 {
                     (70f, 420f, 226f, 0xB9AAF0u, 0x8C7DD6u), (352f, 470f, 240f, 0xFAACC0u, 0xE87F9Cu),
                     (610f, 440f, 160f, 0xA0DCD0u, 0x6ABDB2u),
                     (1040f, 360f, 170f, 0xFBD58Fu, 0xE8AE57u),
                 })
            Around(x, at => Stain(
                canvas, Stretched("M-50,0 C-40,-40 -26,-100 0,-100 C26,-100 34,-44 50,0 Z", at, 650, width / 100, height / 100),
                    Rgb(colour), Rgb(rim)));
    }

    static void DrawLake(SKCanvas canvas)
    {
        canvas.Cut(Rounded(-20, 596, Width + 40, 420, 0), Rgb(0x8ADBE6), 0, 0.6f);
        foreach (var (x, y, width, colour) in new[]
                 {
                     (40f, 612f, 170f, 0xC9BDF2u), (262f, 622f, 190f, 0xFBC0CFu), (420f, 644f, 120f, 0xBDEFF2u),
                     (700f, 618f, 160f, 0xBDEFF2u),
                     (960f, 634f, 150f, 0xFBDFA9u),
                 })
            Around(x, at => canvas.Fill(Rounded(at, y, width, 8, 4), Rgb(colour)));
        foreach (var (x, height, lean, paint) in new[]
                 {
                     (86f, 118f, -5f, Pink), (118f, 88f, 4f, Yellow), (482f, 130f, 5f, VioletTone), (448f, 92f, -6f, TealTone),
                     (900f, 120f, -4f, Pink),
                     (1130f, 100f, 6f, TealTone),
                 })
            Around(x, at => canvas.Place(at, 664, 1, lean, c => Brush(c, height, paint)));
        Around(680, at => canvas.Place(at, 650, 1.2f, 0, c => Boat(c, new(0xFFFDF6, 0xD7DDEB))));
        Around(1010, at => canvas.Place(at, 632, 0.8f, 0, c => Boat(c, new(0xFFE07A, 0xE5B04C))));
        Around(800, at => canvas.Place(at, 664, 1, 0, Pot));
        foreach (var (x, width) in new[] { (96f, 330f), (560f, 120f) })
            Around(x, at =>
            {
                canvas.Cut(
                    Stretched("M-50,0 C-34,-34 -14,-44 6,-40 C26,-36 40,-16 50,0 Z", at, 684, width / 100, 1), new(0x7CCB9C, 0x5FB389), 10,
                        0.3f);
                canvas.Fill(Rounded(at - width * 0.46f, 686, width * 0.92f, 6, 3), White.Fade(0.5f));
            });
    }

    /// <summary>Pale inside, with a dark rim where the paint has dried.</summary>
    static void Stain(SKCanvas canvas, SKPath shape, SKColor colour, SKColor rim, float width = 5)
    {
        canvas.Fill(shape, colour);
        canvas.Within(shape, c =>
        {
            c.Line(shape, rim, width * 2);
            c.Line(shape.At(0, width * 1.6f), colour.Mix(White, 0.35f), width * 0.9f);
        });
    }

    static void Rainbow(SKCanvas canvas, float x, float y)
    {
        SKColor[] colours = [Rgb(0xF9B1C1), Rgb(0xFCE0A0), Rgb(0xB5E6D3), Rgb(0xC3BBF2)];
        for (var i = 0; i < colours.Length; i++)
        {
            var radius = 180 - i * 24;
            canvas.Line(Svg($"M{-radius},0 V-60 A{radius},{radius} 0 0 1 {radius},-60 V0").At(x, y), colours[i], 25);
        }
    }

    static void Brush(SKCanvas canvas, float height, Tone paint)
    {
        canvas.Cut(Polygon(-2.6f, 4, -4.5f, -height, 4.5f, -height, 2.6f, 4), new(0xD9B48C, 0xBA9172), 2, 0);
        canvas.Fill(Polygon(-5.5f, 2, -7, -22, 7, -22, 5.5f, 2).At(0, -height), Rgb(0xCFDDE6));
        canvas.Cut(Blob("-7,-22! 7,-22! 10,-40 1,-66! -10,-40").At(0, -height), paint, 5, 0.3f);
    }

    static void Boat(SKCanvas canvas, Tone paper)
    {
        canvas.Cut(Polygon(-20, -18, 0, -52, 20, -18), paper, 12, 0);
        canvas.Cut(Polygon(-50, -26, -16, -16, 16, -16, 50, -26, 30, 2, -30, 2), paper, 10, 0.4f);
    }

    static void Pot(SKCanvas canvas)
    {
        canvas.Cut(Polygon(-62, -74, 62, -74, 50, 0, -50, 0), new(0xFFD96B, 0xE8B045), 14, 0);
        canvas.Dot(0, -74, 62, 13, Rgb(0xFFEDB0));
        canvas.Dot(0, -73, 54, 9, Rgb(0x7FB8E0));
    }

    static SKPath Stretched(string shape, float x, float y, float width, float height) =>
        Svg(shape).Through(SKMatrix.CreateScale(width, height).PostConcat(SKMatrix.CreateTranslation(x, y)));
}
