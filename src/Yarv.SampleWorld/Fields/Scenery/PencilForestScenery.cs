using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.PaperScenery;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Pencils for trees, with leaves of shavings, and a sharpener for a rock.</summary>
static class PencilForestScenery
{
    static readonly Tone Green = new(0x4FAF97, 0x37877C, 0x83CDB5), Yellow = new(0xF0B95E, 0xCB8A48, 0xFFDC97),
        Red = new(0xE98377, 0xBF5B5E, 0xF9B3A5);
    static readonly Tone Blue = new(0x6FB7DC, 0x4A8FBC, 0xA6D8EE), VioletTone = new(0x9C8BE0, 0x7463BC, 0xC4B8F4),
        Trunk = new(0x3B9180, 0x286A68, 0x5DB39B);

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.92f, 0.95f, 0.45f, DrawFar),
        new(0.75f, 0.9f, 0.2f, DrawMiddle) { Mist = new(470, 760, 90, 0.5f) },
        new(0.5f, 0.8f, 0.08f, DrawNear),
    ];

    static void DrawFar(SKCanvas canvas)
    {
        SKColor[] colours = [Rgb(0x7CC7A8), Rgb(0x8FCFE0), Rgb(0xF0C98A), Rgb(0x86CDB0), Rgb(0xE9A9A0), Rgb(0x7CC7A8), Rgb(0xA9B7E6)];
        for (var i = 0; i < 13; i++)
        {
            var (top, paint) = (360 + i * 53 % 110, new Tone(colours[i % colours.Length], Rgb(0x5FA99A), Rgb(0xA9DEC8)));
            Around(24 + i * Width / 13, at => Pencil(canvas, at, 760, 36, top, paint));
        }

        canvas.Cut(Hill(610, 10, 3, 1), Rgb(0x77BFA0), 0);
    }

    static void DrawMiddle(SKCanvas canvas)
    {
        foreach (var (x, width, top, paint) in new[]
                 {
                     (112f, 58f, 352f, Green), (262f, 52f, 446f, Yellow), (474f, 60f, 386f, Red), (690f, 56f, 420f, Blue),
                     (800f, 50f, 330f, Green),
                     (1040f, 58f, 400f, VioletTone),
                 })
            Around(x, at => Pencil(canvas, at, 780, width, top, paint));
        Around(920, at => canvas.Place(at, 672, 1, 0, Sharpener));
        canvas.Cut(Hill(664, 12, 3, 2.4f), Rgb(0x4FA587), 0);
    }

    static void DrawNear(SKCanvas canvas)
    {
        foreach (var (x, width) in new[] { (16f, 92f), (566f, 104f), (900f, 88f) })
            Around(x, at => Pencil(canvas, at, 1000, width, Top - 200, Trunk));

        // The roof of leaves hangs lower where there is a trunk; two rows close the view above.
        for (var i = 0; i < 12; i++)
        {
            var x = i * Width / 12;
            Around(x + 48, at => Leaves(canvas, at, -150 - i % 3 * 20, 140, 180 + i * 37 % 40 - 20, i % 2 == 0));
        }

        foreach (var (x, y, radius, turn, isLight) in new[]
                 {
                     (292f, -10f, 120f, 180f, true), (20f, -10f, 130f, 160f, false), (560f, -10f, 130f, 200f, false),
                     (1100f, 0f, 120f, 180f, true),
                     (214f, 50f, 110f, 172f, false), (372f, 46f, 112f, 190f, false), (790f, 40f, 112f, 190f, false),
                     (1010f, 50f, 112f, 196f, false),
                     (660f, 60f, 112f, 168f, true), (70f, 126f, 120f, 150f, true), (506f, 136f, 124f, 214f, true),
                     (900f, 110f, 124f, 176f, true),
                 })
            Around(x, at => Leaves(canvas, at, y, radius, turn, isLight));
        canvas.Cut(Hill(704, 9, 4, 0.4f, ToBottom), Rgb(0x3C8F72), 0);
    }

    static void Pencil(SKCanvas canvas, float x, float bottom, float width, float top, Tone paint)
    {
        var (half, cone) = (width / 2, width * 1.15f);
        canvas.Cut(Polygon(x - half, top, x, top - cone, x + half, top), new(0xF3D9AE, 0xD9B384), width * 0.22f, 0);
        canvas.Fill(Polygon(x - half * 0.3f, top - cone * 0.7f, x, top - cone, x + half * 0.3f, top - cone * 0.7f), paint.Shade);
        var body = Build(b =>
        {
            b.MoveTo(x - half, bottom);
            b.LineTo(x - half, top);
            for (var i = 0; i < 3; i++)
                b.ArcTo(new SKRect(x - half + i * width / 3, top - width * 0.13f, x - half + (i + 1) * width / 3, top + width * 0.13f),
                    180, -180, false);
            b.LineTo(x + half, bottom);
            b.Close();
        });
        canvas.Cut(body, paint, 0, 0, c =>
        {
            c.Fill(x - half, top - 40, width * 0.3f, bottom - top + 40, paint.Light);
            c.Fill(x + half * 0.36f, top - 40, half, bottom - top + 40, paint.Shade);
        });
    }

    /// <summary>A pleated fan with a coloured edge.</summary>
    static void Leaves(SKCanvas canvas, float x, float y, float radius, float turn, bool isLight) => canvas.Place(x, y, 1, turn, c =>
    {
        var (leaf, fold, edge) = isLight ? (0x5DB77Fu, 0x43986Cu, 0xF2C56Au) : (0x47A077u, 0x36866Au, 0xEE9078u);
        c.Fill(Fan(radius), Rgb(edge));
        c.Fill(Fan(radius * 0.93f), Rgb(leaf));
        for (var i = 1; i < 9; i++)
        {
            var end = OnCircle(default, radius * 0.84f, (170 + 200 * i / 9f) * MathF.PI / 180);
            c.Line(0, 0, end.X, end.Y, Rgb(fold), radius * 0.035f);
        }
    });

    static SKPath Fan(float radius) => Build(b =>
    {
        b.MoveTo(0, 0);
        for (var i = 0; i <= 18; i++)
            b.LineTo(OnCircle(default, i % 2 == 0 ? radius : radius * 0.88f, (170 + 200 * i / 18f) * MathF.PI / 180));
        b.Close();
    });

    static void Sharpener(SKCanvas canvas)
    {
        canvas.Cut(Polygon(-80, 0, -66, -74, 66, -74, 80, 0), new(0xF2D27A, 0xD1A54E), 12, 0.3f);
        canvas.Cut(Polygon(-58, -62, 40, -66, 50, -48, -50, -40), new(0xDCE6EE, 0xA9BBCB), 6, 0.4f);
        canvas.Dot(-4, -53, 6, Rgb(0x7E92A8));
        canvas.Dot(30, -18, 18, 13, Rgb(0x9A7436));
    }
}
