/*
 * Paints the night backdrop in separate pictures: a full sky of 576 by 1024 units, and a moon, two
 * clouds and a snail that can be placed over it. All builds the list and hands each picture the
 * method that paints it. DrawSky and DrawMoon work from back to front, so a later call covers an
 * earlier one and the order of the calls is part of the drawing.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The stage at night, with nobody on it: what stands behind the waits of the game.</summary>
static class NightPictures
{
    const float Width = 576;

    /// <summary>Where the ground begins.</summary>
    public const float GroundY = 862;

    static readonly SKColor Cloud = Rgb(0x6A5CA8);
    static readonly SKColor CloudShade = Rgb(0x4F4488);
    static readonly SKColor Far = Rgb(0x4C4184);
    static readonly SKColor Near = Rgb(0x3A3270);
    static readonly SKColor Dark = Rgb(0x2E2759);

    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("night/sky", Width, 1024, DrawSky) with { Scale = 1.5f },
        new("night/moon", new(-60, -290, 60, 64), DrawMoon),
        Backdrop.HangingCloud("night/cloud", 0.9f, Cloud, CloudShade, 490),
        Backdrop.HangingCloud("night/cloud_small", 0.55f, Cloud, CloudShade, 380),
        TitlePictures.Snail("night/snail"),
    ];

    static void DrawSky(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, GroundY), Rgb(0x28224C), Rgb(0x3E3574), Rgb(0x6B56A0));
        Backdrop.HangingStars(
            canvas, Yuzu.Light, 0.22f, (46, 214, 8), (118, 96, 6), (214, 168, 9), (300, 70, 7), (346, 226, 6), (540, 180, 8));
        // The remainders scatter the dots without a random source, so the sky is the same at each
        // drawing. For i = 5 the dot lies at x = 745 % 576 = 169 and y = 30 + 1055 % 560 = 525.
        for (var i = 0; i < 40; i++)
            canvas.Dot(i * 149 % 576, 30 + i * 211 % 560, 1.2f + i % 3 * 0.5f, White.Fade(0.3f));

        Backdrop.Layer(canvas, Backdrop.Hills(Width, 1024, 700, 26, 1, 0.6f), Far, 0.16f);
        Backdrop.School(canvas, 176, 756, 1.1f, new(Rgb(0x5A4C92), Rgb(0x43387A), Rgb(0x342B63), Yuzu, Yuzu.Light, Coral));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, 1024, 772, 14, 2, 3.1f), Near, 0.14f);
        // Only the tree at x = 398 falls between 380 and 500 and gets a point; the other three are
        // round.
        foreach (var (x, y, scale) in new[] { (24f, 790f, 1.5f), (336f, 786f, 1.3f), (398f, 778f, 1.7f), (520f, 772f, 1.5f) })
            if (x > 380 && x < 500)
                Backdrop.PointedTree(canvas, x, y, scale, Dark, Rgb(0x262050));
            else
                Backdrop.RoundTree(canvas, x, y, scale, Dark, Rgb(0x262050));

        canvas.Fill(0, GroundY, Width, 1024 - GroundY, Board.Shade);
        canvas.Fill(0, GroundY - 4, Width, 4, Ink);
        canvas.Fill(0, GroundY, Width, 7, Board.Light);
        for (var row = 0; row < 3; row++)
            canvas.Line(Wave(-10, Width + 10, GroundY + 40 + row * 50, 7, 52, row), Board.Base, 4);
    }

    // It hangs from one thread, turned a little.
    static void DrawMoon(SKCanvas canvas)
    {
        canvas.Line(0, -290, 0, -40, White.Fade(0.5f), 1.8f);
        canvas.Dot(0, 0, 58, Yuzu.Light.Fade(0.1f));
        var moon = Disc(0, 0, 42).Without(Disc(20, -10, 34));
        canvas.Fill(moon.At(3, 7), Ink.Base.Fade(0.3f));
        canvas.Fill(moon, Yuzu.Shade);
        // The lighter copy is shifted up and left inside the crescent, which leaves the darker
        // tone showing along its lower right edges.
        canvas.Within(moon, c => c.Fill(moon.At(-2, -5), Yuzu.Light));
    }
}
