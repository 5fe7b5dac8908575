/*
 * Draws a mountain pass of stationery as four layers, listed far to near as SceneryContent.Build
 * wants them. Each layer holds a drawing that runs when the layer is painted, in units where y
 * runs down and the picture repeats after Width. What stands at one spot goes through Around,
 * which draws it again one Width to either side, so that a peak cut off at one edge goes on at the
 * other. Within a drawing, later shapes cover earlier ones.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.PaperScenery;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The sky is a ruled page, notebooks stand open as peaks, and a pile of dictionaries is a table mountain.</summary>
static class RuledPassScenery
{
    static readonly Tone Blue = new(0x8FB5E6, 0x7796CF), Pink = new(0xF3A89C, 0xD9837F), Green = new(0x9AD0B4, 0x74B199);
    static readonly Tone Yellow = new(0xF2C25B, 0xD99B3E), VioletTone = new(0xB7A6E8, 0x9583CE), Red = new(0xEE7C72, 0xC9585C);

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(1, 1, 0.35f, DrawPage),
        new(0.92f, 0.95f, 0.45f, DrawFar),
        new(0.75f, 0.9f, 0.2f, DrawMiddle),
        new(0.5f, 0.8f, 0.08f, c => RingedHill(c, 694, 12, 3, 0.6f, Rgb(0x6DBE86), ToBottom)),
    ];

    static void DrawPage(SKCanvas canvas)
    {
        // The lines run over the whole width and need no Around; the last one lies at 532.
        for (float y = -224; y < 560; y += 42)
            canvas.Fill(0, y, Width, 2.4f, Rgb(0x6FA9DA).Fade(0.75f));
        // The margins are 576 apart, half of Width, so the gap over the seam is the same: 680 +
        // 576 is 104 + 1152.
        foreach (var x in new[] { 104f, 680f })
            canvas.Fill(x, Top, 3, 600 - Top, Rgb(0xEE7F78).Fade(0.8f));
        Clouds(canvas, (420, 196, 0.8f), (960, 110, 0.7f), (150, 20, 0.7f));
    }

    static void DrawFar(SKCanvas canvas)
    {
        // The first notebook reaches from -35 to 175; its copy at 1222 starts at 1117 and fills
        // the right end of the picture.
        foreach (var (x, width, height, cover, lean) in new[]
                 {
                     (70f, 210f, 196f, Blue, 0.06f), (250f, 270f, 284f, Pink, -0.04f), (452f, 250f, 226f, Green, 0.06f),
                     (690f, 290f, 300f, Blue, -0.05f),
                     (860f, 230f, 210f, Yellow, 0.05f), (1030f, 230f, 250f, VioletTone, 0f),
                 })
            Around(x, at => Notebook(canvas, at, 640, width, height, cover, lean));
    }

    static void DrawMiddle(SKCanvas canvas)
    {
        Around(860, at =>
        {
            // Each book stands on the one below: 690 - 60 is 630, and 630 - 52 is 578. A changed
            // height moves the books above.
            Dictionary(canvas, at, 690, 300, 60, new(0x58B3A8, 0x3C8F88));
            Dictionary(canvas, at - 14, 630, 240, 52, new(0xF2877A, 0xC9605C));
            Dictionary(canvas, at + 10, 578, 180, 46, new(0x7FA9E0, 0x5F86C2));
        });
        Around(1110, at => Notebook(canvas, at, 690, 190, 150, Green, 0.06f));
        Around(150, at => Notebook(canvas, at, 690, 210, 170, Yellow, 0.06f));
        Around(500, at => Notebook(canvas, at, 700, 260, 216, Red, -0.05f));
        RingedHill(canvas, 644, 16, 2, 3.1f, Rgb(0x8FD09A), Foot);
    }

    /// <summary>A ruled page in the light, the cover in the shade.</summary>
    static void Notebook(SKCanvas canvas, float x, float y, float width, float height, Tone cover, float lean)
    {
        // Only the peak leans, the feet stay: a width of 260 and a lean of -0.05 put it 13 to the
        // left.
        var peak = x + width * lean;
        canvas.Cut(Polygon(x - width / 2, y, peak, y - height, x + width / 2, y), Rgb(0xFFFDF4), 0, 0.28f, c =>
        {
            var step = MathF.Max(9, height * 0.072f);
            for (var down = step * 1.6f; down < height; down += step)
                c.Line(x - width, y - height + down, peak + width * 0.3f, y - height + down, Rgb(0xA9CDEB), 2.2f);
            c.Line(peak - width * 0.02f, y - height, x - width * 0.2f, y, Rgb(0xF29C93), 2.6f);
            // The shade goes over the right part of the cover, so the lit strip between 0.1 and
            // 0.36 of the width stays only in this order.
            c.Fill(Polygon(peak, y - height - 4, x + width / 2 + 4, y, x + width * 0.1f, y), cover.Base);
            c.Fill(Polygon(peak, y - height - 4, x + width / 2 + 4, y, x + width * 0.36f, y), cover.Shade);
        });
    }

    static void Dictionary(SKCanvas canvas, float x, float y, float width, float height, Tone cover)
    {
        var left = x - width / 2;
        canvas.Cut(Rounded(left, y - height, width, height, 6), cover, 10, 0.3f);
        canvas.Fill(left + 16, y - height + 12, width - 16, height - 24, Rgb(0xFFFDF4));
        // A height of 46 gives two page lines, at y - 26 and y - 17.
        for (var line = y - height + 20; line < y - 16; line += 9)
            canvas.Fill(left + 16, line, width - 16, 2, Rgb(0xDCD6C8));
        canvas.Fill(left + 16, y - height + 12, width - 16, 5, cover.Shade.Mix(White, 0.3f));
    }

    static void RingedHill(SKCanvas canvas, float y, float height, int waves, float phase, SKColor colour, float depth)
    {
        canvas.Cut(Hill(y, height, waves, phase, depth), colour, 0, 0.4f);
        // 36 rings of 32 make up Width, so the spacing also holds over the seam. Crest needs the
        // same values as Hill, or the rings leave the edge.
        for (var x = 8f; x < Width; x += 32)
        {
            var crest = Crest(x, y, height, waves, phase);
            canvas.Dot(x, crest + 13, 4, colour.Mix(Ink, 0.35f));
            canvas.Line(Svg("M0,13 C-9,8 -9,-11 0,-11 C6,-11 7,-4 5,0").At(x, crest), Rgb(0xF6F8FA), 4);
            canvas.Line(Svg("M0,13 C-9,8 -9,-11 0,-11").At(x + 1.6f, crest), Rgb(0x9FB2C4), 1.6f);
        }
    }
}
