using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.PaperScenery;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Hills of piled paper with pinwheel mills and houses made of milk cartons; the school is far away.</summary>
static class EastHillScenery
{
    static readonly Tone Red = new(0xF2877A, 0xD0655F), Blue = new(0x8FC7E6, 0x6BA6CC), Yellow = new(0xFFD56B, 0xE0A945);
    static readonly SKColor Sail = Rgb(0xFFF1C9);
    static readonly SchoolPaint FarSchool =
        new(Rgb(0xF6F6E6), Rgb(0xBFD8D2), Rgb(0xE58E80), Rgb(0x93C9DA), White.Fade(0.9f), Coral.Base.Fade(0.75f));

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.95f, 0.98f, 0.1f, c => Clouds(c, (120, 214, 0.95f), (452, 300, 0.66f), (720, 180, 0.8f), (980, 270, 1), (280, 30, 0.8f),
            (880, -10, 0.7f))),
        new(0.92f, 0.95f, 0.45f, DrawFar),
        new(0.75f, 0.9f, 0.2f, DrawMills),
        new(0.5f, 0.8f, 0.08f, DrawTrees),
    ];

    static void DrawFar(SKCanvas canvas)
    {
        Around(690, at => PaperBalloon(canvas, at, 330));
        Pile(canvas, 470, 30, 2, 0.4f, Rgb(0xA8DDBE), Rgb(0x8CCDAE));
        Around(236, at => Backdrop.School(canvas, at, 500, 0.8f, FarSchool));
        foreach (var (x, y, scale) in new[] { (800f, 512f, 1f), (858f, 518f, 0.8f), (980f, 508f, 0.9f) })
            Around(x, at => MilkCarton(canvas, at, y, scale, Blue));
        canvas.Cut(Hill(508, 14, 3, 2.2f), Rgb(0x86C9A4), 0);
    }

    static void DrawMills(SKCanvas canvas)
    {
        Around(420, at => Mill(canvas, at, 566, 1.5f, 14, Red, Yellow));
        Around(132, at => Mill(canvas, at, 574, 1.1f, 40, Blue, Sail));
        Around(790, at => Mill(canvas, at, 570, 1.35f, 60, Rgb(0x9ED68C), Sail));
        Around(940, at => MilkCarton(canvas, at, 580, 1.7f, Red));
        Around(1030, at => MilkCarton(canvas, at, 584, 1.3f, Yellow));
        Pile(canvas, 556, 26, 2, 3.9f, Rgb(0x7FCB93), Rgb(0x62B482));
    }

    static void DrawTrees(SKCanvas canvas)
    {
        foreach (var (x, y, scale) in new[] { (52f, 654f, 1.5f), (366f, 664f, 1.6f), (770f, 664f, 1.3f), (1090f, 660f, 1.5f) })
            Around(x, at => RoundTree(canvas, at, y, scale, new(0x5DB97F, 0x43986C)));
        foreach (var (x, y, scale) in new[] { (318f, 668f, 1.25f), (540f, 656f, 1.7f), (690f, 660f, 1.7f), (930f, 660f, 1.8f),
            (985f, 666f, 1.3f) })
            Around(x, at => Fir(canvas, at, y, scale, new(0x4DA876, 0x388A64)));
        Pile(canvas, 650, 14, 4, 1.2f, Rgb(0x52AF74), Rgb(0x3F9867), 2, ToBottom);
    }

    static void Mill(SKCanvas canvas, float x, float y, float scale, float turn, SKColor first, SKColor second)
    {
        canvas.Fill(Polygon(x - 4 * scale, y, x - 2.4f * scale, y - 92 * scale, x + 2.4f * scale, y - 92 * scale, x + 4 * scale, y),
            Rgb(0xE9EFE0));
        for (var i = 0; i < 4; i++)
            canvas.Place(x, y - 92 * scale, scale, turn + i * 90, c =>
            {
                c.Cut(Polygon(0, 0, 0, -46, 30, -30), i % 2 == 0 ? first : second, 0, 0.3f);
                c.Fill(Polygon(0, 0, 30, -30, 12, -20), Ink.Base.Fade(0.13f));
            });
        canvas.Dot(x, y - 92 * scale, 5 * scale, White);
    }

    static void MilkCarton(SKCanvas canvas, float x, float y, float scale, Tone roof) => canvas.Place(x, y, scale, 0, c =>
    {
        c.Cut(Polygon(-20, 14, -20, -34, -10, -52, 14, -52, 22, -34, 22, 14), new(0xFBF7EA, 0xD5DCDD), 9, 0);
        c.Cut(Polygon(-24, -32, -10, -54, 14, -54, 26, -32), roof, 8, 0.3f);
        c.Fill(-10, -62, 24, 9, roof.Shade);
        c.Fill(-12, -22, 10, 11, roof.Base);
        c.Fill(3, -22, 10, 11, roof.Base);
    });

    static void PaperBalloon(SKCanvas canvas, float x, float y)
    {
        canvas.Line(x, Top, x, y - 44, White.Fade(0.7f), 1.6f);
        canvas.Cut(Disc(x, y, 44), Red.Base, 0, 0.3f, c =>
        {
            foreach (var (width, colour) in new[] { (34f, 0xFFF7E2u), (22f, 0x7FC6E4u), (9f, 0xFFD56Bu) })
                c.Dot(x, y, width, 44, Rgb(colour));
            c.Dot(x, y - 42, 10, White);
        });
    }
}
