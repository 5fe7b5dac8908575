/*
 * Draws set squares, a protractor and a French curve that rise from clouds, as layers listed far
 * to near. The drawings put the tools down first and a sea of clouds over their feet: the set
 * squares stand at 900, lower than the seas at 846 and 884. Around repeats the tools beyond both
 * edges, while Sea makes its own pattern fit the seam.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.PaperScenery;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Set squares for mountains over a sea of clouds, far below the bridge.</summary>
static class RulerBridgeScenery
{
    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.95f, 0.98f, 0.1f, c => Clouds(c, (150, 246, 0.7f), (420, 330, 0.9f), (700, 220, 0.8f), (990, 290, 1), (560, 40, 0.7f),
            (60, -20, 0.8f))),
        new(0.92f, 0.95f, 0.45f, DrawFar),
        new(0.75f, 0.9f, 0.2f, DrawMiddle),
        new(0.5f, 0.8f, 0.08f, c => Sea(c, 884, White, 40)),
    ];

    static void DrawFar(SKCanvas canvas)
    {
        // The widest reaches from 142 to 642 and covers part of the one before it, so the order of
        // the entries shows in the picture.
        foreach (var (x, width, height, colour, shade) in new[]
                 {
                     (60f, 430f, 390f, 0x7FCFCBu, 0x59B0B2u), (392f, 500f, 500f, 0x8CB4E8u, 0x6A90D0u),
                     (760f, 420f, 440f, 0xF3B7A6u, 0xDA9187u),
                     (1010f, 400f, 360f, 0xB7A6E8u, 0x9583CEu),
                 })
            Around(x, at => SetSquare(canvas, at, 900, width, height, new(colour, shade)));
    }

    static void DrawMiddle(SKCanvas canvas)
    {
        Around(214, at => SetSquare(canvas, at, 900, 300, 250, new(0xF9B49A, 0xE08C7B)));
        Around(500, at => Protractor(canvas, at, 830, 150, new(0xFFDD84, 0xE5AE4E)));
        Around(740, at => FrenchCurve(canvas, at, 810));
        Around(960, at => SetSquare(canvas, at, 900, 330, 290, new(0x7FB3E6, 0x5C8FCB)));
        Sea(canvas, 846, Rgb(0xD6E8F7), 0);
    }

    /// <summary>One can look through it.</summary>
    static void SetSquare(SKCanvas canvas, float x, float y, float width, float height, Tone plastic)
    {
        // For a width of 300 and a height of 250 at (214, 900), the hole reaches from 163 to 265
        // across and from 850 up to 765.
        var hole = Polygon(x - width * 0.17f, y - height * 0.2f, x, y - height * 0.54f, x + width * 0.17f, y - height * 0.2f);
        canvas.Cut(Polygon(x - width / 2, y, x, y - height, x + width / 2, y).Without(hole), plastic, 0, 0.5f, c =>
        {
            // The shaded side runs along the right edge of the hole and repeats its factors, so
            // both must change together.
            c.Fill(
                Polygon(
                    x, y - height, x + width / 2, y, x + width * 0.2f, y, x + width * 0.17f, y - height * 0.2f, x, y - height * 0.54f),
                        plastic.Shade);
            for (var i = 2; i < 22; i++)
            {
                var (share, length) = (i / 24f, i % 5 == 0 ? 0.09f : 0.05f);
                // The marks start on the slanted left edge, which nears the middle with height: at
                // a share of 0.5 it is a quarter of the width away. Each fifth mark is longer.
                var left = x - width / 2 * (1 - share);
                c.Line(left, y - height * share, left + width * length, y - height * share, White.Fade(0.75f), 2.4f);
            }
        });
    }

    static void Protractor(SKCanvas canvas, float x, float y, float radius, Tone plastic)
    {
        // A ring without all that lies lower than y leaves the upper half.
        var half = Disc(x, y, radius).Without(Disc(x, y, radius * 0.46f)).Without(Rounded(x - radius, y, radius * 2, radius, 0));
        canvas.Cut(half, plastic, 0, 0.5f, c =>
        {
            for (var i = 1; i < 24; i++)
            {
                // Marks stand 7.5 degrees apart, and the angle is negative because y runs down. 0
                // and 24 would fall on the flat edge and are left out.
                var angle = -i * MathF.PI / 24;
                var (from, to) = (OnCircle(new(x, y), radius, angle), OnCircle(new(x, y), radius * (i % 3 == 0 ? 0.84f : 0.91f), angle));
                c.Line(from.X, from.Y, to.X, to.Y, plastic.Shade, 2.4f);
            }
        });
    }

    static void FrenchCurve(SKCanvas canvas, float x, float y)
    {
        var holes = Oval(-18, -146, 17, 24).With(Oval(-28, -40, 26, 22)).With(Oval(46, 6, 18, 13));
        var curve = Svg("M-90,40 C-110,-40 -60,-70 -64,-130 C-66,-190 10,-206 26,-150 C36,-110 0,-96 12,-64 C30,-20 92,-50 96,40 Z");
        // The holes are in the curve's own coordinates, so they are taken out before At moves it.
        canvas.Cut(curve.Without(holes).At(x, y), new(0x8FD7B4, 0x62B391), 9, 0.45f);
    }

    static void Sea(SKCanvas canvas, float y, SKColor colour, float shift)
    {
        var clouds = Rounded(-40, y, Width + 80, Bottom - y, 0);
        for (var i = -1; i < 14; i++)
        {
            // Widths go 84, 62, 96 and start again. 12 puffs of 96 make up Width, and 12 is a
            // multiple of 3, so the same puff meets itself at the seam.
            var width = (i + 3) % 3 == 0 ? 84 : (i + 3) % 3 == 1 ? 62 : 96;
            clouds = clouds.With(Oval(shift + i * 96, y + 8, width, width * 0.42f));
        }

        canvas.Cut(clouds, colour, 0, 0.8f);
    }
}
