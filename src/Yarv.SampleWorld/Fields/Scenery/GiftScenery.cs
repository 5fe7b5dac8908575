using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>A room in wrapping paper, full of presents that nobody may open yet.</summary>
static class GiftScenery
{
    static readonly Tone Pink = new(0xC98A9C, 0xA56A80), Blue = new(0x8798C8, 0x6878AA), Green = new(0x8FB39A, 0x6C9079), Band = new(0xE6D3B4, 0xC2AB88);

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.92f, 0.95f, 0, DrawWall),
        new(0.75f, 0.9f, 0, DrawPresents),
        new(0.5f, 0.8f, 0, DrawRibbons),
    ];

    static void DrawWall(SKCanvas canvas)
    {
        canvas.Fill(0, Top, Width, Bottom - Top, Rgb(0x8C5A70));
        for (var row = 0; Top + row * 60 < Bottom; row++)
            for (var x = row % 2 * 36; x < Width; x += 72)
                canvas.Fill(Star(x + 18, Top + row * 60, 11, 0.5f), Rgb(0x9C6B80));
    }

    static void DrawPresents(SKCanvas canvas)
    {
        Around(60, at => Present(canvas, at, 724, 190, 150, Blue));
        Around(96, at => Present(canvas, at, 574, 120, 96, Pink));
        Around(330, at => Present(canvas, at, 724, 130, 210, Green));
        Around(560, at => Present(canvas, at, 724, 240, 120, Pink));
        Around(620, at => Present(canvas, at, 604, 130, 130, Blue));
        Around(900, at => Present(canvas, at, 724, 170, 180, Green));
    }

    static void DrawRibbons(SKCanvas canvas)
    {
        for (var x = 0f; x < Width; x += Width / 4)
        {
            canvas.Line($"M{x},130 Q{x + Width / 8},250 {x + Width / 4},130", Coral.Shade, 15);
            canvas.Line($"M{x},126 Q{x + Width / 8},246 {x + Width / 4},126", Coral, 11);
        }

        for (var x = 0f; x <= Width; x += Width / 4)
            Bow(canvas, x, 130, 1.3f, Coral);
    }

    /// <param name="y">Of its foot.</param>
    static void Present(SKCanvas canvas, float x, float y, float width, float height, Tone paper)
    {
        canvas.Cut(Rounded(x, y - height, width, height, 3), paper, 9, 0.22f, c =>
        {
            c.Fill(x + width / 2 - 13, y - height, 26, height, Band);
            c.Fill(x, y - height * 0.55f, width, 22, Band);
        });
        Bow(canvas, x + width / 2, y - height, 1, Band);
    }

    static void Bow(SKCanvas canvas, float x, float y, float scale, Tone ribbon)
    {
        foreach (var side in new[] { -1, 1 })
            canvas.Cut(Polygon(x, y, x + side * 46 * scale, y - 30 * scale, x + side * 40 * scale, y + 16 * scale), ribbon, 5 * scale);
        canvas.Cut(Disc(x, y, 11 * scale), ribbon, 3 * scale);
    }
}
