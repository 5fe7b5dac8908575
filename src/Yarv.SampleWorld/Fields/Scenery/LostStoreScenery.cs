using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Shelves full of what nobody has asked for.</summary>
static class LostStoreScenery
{
    static readonly Tone WoodTone = new(0x8B6FA6, 0x6B5288, 0xA78CC0), Post = new(0x9A7FB4, 0x7A6096);
    static readonly Tone Red = new(0xB98A7E, 0x8F665F), Blue = new(0x7F8FC4, 0x5F6CA0), Yellow = new(0xD0A368, 0xA87D4A);
    static readonly Tone TealTone = new(0x7FB0AE, 0x5A8A8B), Pink = new(0xB57BA0, 0x8D587E), Green = new(0x9AA878, 0x74825A);
    static readonly Tone[] Cloths = [Red, Blue, Yellow, TealTone, Pink, Green];

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.92f, 0.95f, 0, DrawWall),
        new(0.75f, 0.9f, 0, DrawShelves),
        new(0.5f, 0.8f, 0, DrawLamps),
    ];

    public static void DrawWall(SKCanvas canvas)
    {
        canvas.Fill(0, Top, Width, Bottom - Top, Rgb(0x5D4A80));
        for (var x = 40; x < Width; x += 48)
            canvas.Fill(x, Top, 4, Bottom - Top, Rgb(0x534173));
        Around(289, at => canvas.Place(at, 204, 1, 0, Window));
        Around(660, at => canvas.Place(at, 300, 1, 0, Poster));
        Around(770, at => canvas.Place(at, 250, 1, 0, Clock));
    }

    static void DrawShelves(SKCanvas canvas)
    {
        Around(62, at => Shelf(canvas, at, 724, 190, 4, 0));
        Around(330, at => Shelf(canvas, at, 724, 190, 3, 3));
        Around(610, at => canvas.Place(at, 724, 1, 0, Rack));
        Around(800, at => Shelf(canvas, at, 724, 250, 5, 5));
    }

    public static void DrawLamps(SKCanvas canvas)
    {
        Around(292, at => Lamp(canvas, at, 322, 150));
        Around(868, at => Lamp(canvas, at, 280, 160));
    }

    static void Window(SKCanvas canvas)
    {
        canvas.Fill(Rounded(-83, -62, 166, 124, 6), Rgb(0x46365F));
        foreach (var x in new[] { -75f, 4 })
            foreach (var y in new[] { -54f, 4 })
                canvas.Fill(x, y, 71, 50, Rgb(0xBFD3F5));
        canvas.Dot(41, -24, 15, Rgb(0xFFF6D6));
    }

    /// <summary>It shows that everything wants a name tag.</summary>
    static void Poster(SKCanvas canvas)
    {
        canvas.Cut(Rounded(-58, -76, 116, 152, 3), new(0xE8DCC6, 0xC9B8A8), 5, 0);
        canvas.Line("M-34,-50 H34 M-34,-36 H20", Rgb(0x7A5A78), 6);
        canvas.Outlined(Rounded(-38, -14, 76, 36, 4), Rgb(0xF6F0E2), 1.6f, Rgb(0xB0705E));
        canvas.Line("M-26,4 H26", Rgb(0xB0705E), 3);
        canvas.Line("M26,62 L44,32 L52,37 L34,66 Z", Rgb(0xD0A368), 6);
    }

    static void Clock(SKCanvas canvas)
    {
        canvas.Cut(Disc(0, 0, 40), WoodTone, 7, 0.2f);
        canvas.Dot(0, 0, 31, Rgb(0xE8DCF0));
        canvas.Line("M0,-20 V0 L13,8", Rgb(0x46365F), 5);
    }

    static void Shelf(SKCanvas canvas, float x, float y, float width, int boards, int first)
    {
        const float step = 92;
        var height = boards * step;
        canvas.Fill(x, y - height, width, height, Rgb(0x4F3C6E));
        for (var row = 0; row < boards; row++)
        {
            var (board, count) = (y - row * step - 12, (int)(width / 62));
            for (var i = 0; i < count; i++)
            {
                var (kind, cloth) = (first + row * 3 + i * 2, Cloths[(first + row * 2 + i) % Cloths.Length]);
                canvas.Place(x + width * (i + 0.5f) / count, board, 1, 0, c => LostThing(c, kind, cloth));
            }

            canvas.Fill(x - 4, board, width + 8, 12, WoodTone.Base);
            canvas.Fill(x - 4, board + 8, width + 8, 4, WoodTone.Shade);
        }

        canvas.Fill(x - 6, y - height - 8, 12, height + 8, Post.Base);
        canvas.Fill(x + width - 6, y - height - 8, 12, height + 8, Post.Shade);
        canvas.Fill(x - 12, y - height - 14, width + 24, 12, WoodTone.Light);
    }

    static void LostThing(SKCanvas canvas, int kind, Tone cloth)
    {
        switch (kind % 7)
        {
            case 0:
                canvas.Cut(Rounded(-24, -34, 48, 34, 3), cloth, 6, 0.2f);
                canvas.Fill(-5, -34, 10, 15, cloth.Shade);
                break;
            case 1:
                canvas.Cut(Disc(0, -19, 19), cloth, 7, 0.2f);
                canvas.Line("M-18,-19 Q0,-31 18,-19 M0,-38 Q-8,-19 0,0", cloth.Shade, 2.6f);
                break;
            case 2:
                Hat(canvas, cloth);
                break;
            case 3:
                Bag(canvas, cloth);
                break;
            case 4:
                canvas.Cut(Svg("M-20,0 V-26 H-6 L0,-12 Q20,-12 22,0 Z"), cloth, 5, 0.2f);
                break;
            case 5:
                canvas.Line(0, 0, 0, -58, cloth.Shade, 4);
                canvas.Cut(Polygon(0, -62, -9, -12, 0, -4, 9, -12), cloth, 4, 0.2f);
                break;
            default:
                for (var i = 0; i < 3; i++)
                    canvas.Cut(Rounded(-22 + i * 3, -11 - i * 11, 42 - i * 4, 10, 2), i == 1 ? cloth : cloth.Far, 3, 0.2f);
                break;
        }
    }

    static void Hat(SKCanvas canvas, Tone cloth)
    {
        canvas.Cut(Svg("M-24,-5 Q-24,-31 0,-31 Q24,-31 24,-5 Z"), cloth, 7, 0.2f);
        canvas.Fill(Rounded(-31, -8, 62, 8, 4), cloth.Shade);
    }

    static void Bag(SKCanvas canvas, Tone cloth)
    {
        canvas.Cut(Svg("M-18,0 L-22,-30 Q0,-42 22,-30 L18,0 Z"), cloth, 6, 0.2f);
        canvas.Line("M-12,-32 Q0,-58 12,-32", cloth.Shade, 3.6f);
    }

    /// <summary>With forgotten hats and umbrellas.</summary>
    static void Rack(SKCanvas canvas)
    {
        canvas.Cut(Rounded(-4, -250, 8, 250, 4).With(Rounded(-46, -10, 92, 10, 4)), Post, 3, 0);
        foreach (var (x, y) in new[] { (-36f, -236f), (36f, -228f), (-30f, -180f), (30f, -172f) })
            canvas.Line(0, y + 16, x, y, Post.Base, 6);
        canvas.Place(-34, -222, 1, 0, c => Hat(c, Yellow));
        canvas.Place(40, -168, 1, 0, c => Bag(c, TealTone));
        canvas.Place(36, -216, 1, 0, c => Hat(c, Red));
        foreach (var (x, cloth) in new[] { (-30f, Pink), (30f, Blue) })
        {
            canvas.Cut(Polygon(x, -106, x - 13, -22, x, -10, x + 13, -22), cloth, 6, 0.2f);
            canvas.Line(Svg("M0,-106 V-122 Q0,-132 8,-130").At(x, 0), cloth.Shade, 5);
        }
    }

    static void Lamp(SKCanvas canvas, float x, float y, float reach)
    {
        canvas.Fill(Polygon(x - 26, y, x + 26, y, x + reach, Ground, x - reach, Ground), Rgb(0xFFD98A).Fade(0.2f));
        canvas.Line(x, Top, x, y - 24, Rgb(0x2A1F42), 5);
        canvas.Dot(x, y, 17, 9, Rgb(0xFFF3C4));
        canvas.Cut(Svg("M-34,2 Q-30,-28 0,-30 Q30,-28 34,2 Z").At(x, y), new(0xE08B4E, 0xB4613F), 8, 0.3f);
    }
}
