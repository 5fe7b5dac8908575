using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>A night sky of card. One of its stars has lost its thread.</summary>
static class FallenStarScenery
{
    static readonly Tone Hill = new(0x5B5FA8, 0x454887), Near = new(0x494C8F, 0x35386F), Gold = new(0xF6DC8A, 0xD9AE52);

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.92f, 0.95f, 0, DrawSky),
        new(0.8f, 0.9f, 0, DrawStars),
        new(0.65f, 0.85f, 0, DrawHills),
    ];

    static void DrawSky(SKCanvas canvas)
    {
        canvas.Fill(0, Top, Width, Bottom - Top, Rgb(0x2E3170));
        for (var i = 0; i < 110; i++)
            canvas.Dot(12 + i * 137 % 1128, Top + i * 83 % 1000, 2 + i % 3, Rgb(0x8C92D8));
        Around(250, at => canvas.Cut(Disc(at, 190, 76).Without(Disc(at + 36, 168, 60)), Gold, 9, 0.35f));
    }

    /// <summary>Each hangs by a thread. One thread has nothing to hold.</summary>
    static void DrawStars(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (70f, 300f, 30f), (420f, 210f, 38f), (600f, 380f, 26f), (930f, 250f, 34f), (1070f, 400f, 24f) })
            Around(x, at =>
            {
                canvas.Line(at, Top, at, y - size, Rgb(0x8A86B8), 2.4f);
                canvas.Cut(Star(at, y, size, 0.55f), Gold, 5, 0.35f);
            });
        Around(770, at => canvas.Line($"M{at},{Top} V300 q-10,14 4,24 t-4,22", Rgb(0x8A86B8), 2.4f));
    }

    static void DrawHills(SKCanvas canvas)
    {
        PaperScenery.Pile(canvas, 560, 40, 2, 0.6f, Hill.Base, Hill.Shade);
        PaperScenery.Pile(canvas, 660, 26, 3, 2, Near.Base, Near.Shade, depth: PaperScenery.ToBottom);
    }
}
