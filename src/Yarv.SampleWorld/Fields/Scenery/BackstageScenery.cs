/*
 * Paints a stage seen from behind in three layers, listed from back to front: a wall, cards of
 * scenery under spots, and a curtain. The draw methods are handed over in Layers and run when a
 * layer is painted. DrawScenery sets out the cards and leaves them to Frame, CardMoon, Waves and
 * Spot; DrawCurtain hangs Wing at both sides of each view. Within a method the order of painting
 * is the order of depth, as later shapes cover earlier ones.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Painted scenery from behind, in the light of spots, and the curtain before it.</summary>
static class BackstageScenery
{
    /// <summary>
    /// Half of a layer: a layer's picture is two views wide, so what belongs in each view is
    /// painted at 0 and again at View.
    /// </summary>
    const float View = Width / 2;

    static readonly Tone Velvet = new(0xC63B4C, 0x9C2940, 0xE35B62), Linen = new(0xD8C6A4, 0xB09A7C), GoldTone = new(0xF2B93F, 0xC98A22);

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.92f, 0.95f, 0, DrawWall),
        new(0.75f, 0.9f, 0, DrawScenery),
        new(1, 1, 0, DrawCurtain),
    ];

    static void DrawWall(SKCanvas canvas)
    {
        canvas.Fill(0, Top, Width, Bottom - Top, Rgb(0x332C63));
        // A scatter without chance, the same at each painting. The remainder is taken before the
        // sum, so x stays within 20 to 1109 and y within 100 to 579: the ninth brick, i = 8, lies
        // at 20 + 1096 % 1090 = 26 and 100 + 664 % 480 = 284.
        for (var i = 0; i < 60; i++)
            canvas.Fill(20 + i * 137 % 1090, 100 + i * 83 % 480, 30, 11, Rgb(0x3D3572));
    }

    static void DrawScenery(SKCanvas canvas)
    {
        // The beams come first, so the cards stand before the light.
        foreach (var x in new[] { 0, View })
        {
            Around(x + 216, at => Spot(canvas, at, 214, at + 60, 150));
            Around(x + 384, at => Spot(canvas, at, 204, at - 32, 96));
        }

        // The height given to Frame is that of the card, 724 - 430 = 294; Frame sets its cross bar
        // by it.
        Around(84, at => Frame(canvas, Polygon(at, 724, at, 520, at + 66, 430, at + 132, 520, at + 132, 724), at, 132, 294, Linen));
        Around(324, at => Frame(canvas, Disc(at + 92, 570, 92).With(Rounded(at, 570, 184, 160, 0)), at, 184, 240, new(0xC9BBD6, 0xA392B8)));
        Around(700, at => CardMoon(canvas, at, 470));
        Around(880, at => Waves(canvas, at, 724));
    }

    static void Frame(SKCanvas canvas, SKPath shape, float x, float width, float height, Tone cloth) =>
        canvas.Cut(shape, cloth, 10, 0.25f, c =>
    {
        var wood = Rgb(0x9A6B4A);
        c.Line(shape, wood, 20);
        c.Line(x, 724 - height * 0.46f, x + width, 724 - height * 0.46f, wood, 9);
        c.Line(x, 724, x + width, 724 - height * 0.46f, wood, 9);
    });

    static void CardMoon(SKCanvas canvas, float x, float y)
    {
        // The strings are painted before the card, which hides their ends. At 46 left of the
        // middle the disc reaches 58 up and the string stops at 50; at 4 left it reaches almost 74
        // and the string stops at 68, still outside the bite taken from the moon.
        foreach (var (side, end) in new[] { (-46f, 50), (-4f, 68) })     // both end behind its card
            canvas.Line(x + side, Top, x + side, y - end, Rgb(0x8A86B8), 2.4f);
        canvas.Cut(Disc(x, y, 74).Without(Disc(x + 34, y - 20, 58)), new(0xF6DC8A, 0xD9AE52), 9, 0.35f);
    }

    static void Waves(SKCanvas canvas, float x, float y)
    {
        SKColor[] colours = [Rgb(0x7FA9DC), Rgb(0x5F8CCB), Rgb(0x4873B4)];
        for (var row = 0; row < colours.Length; row++)
        {
            // Each row lies 16 further right and 36 lower than the one before and covers its foot.
            // With y = 724 the tops are 614, 650 and 686.
            var (left, top) = (x - 130 + row * 16, y - 110 + row * 36);
            canvas.Cut(Build(b =>
            {
                b.MoveTo(left, y);
                b.LineTo(left, top);
                // Five crests of 52 make the 260 at which the right side goes down. The bend lies
                // at 34, not at 26, so the crests lean to the right, and they rise 22, half of the
                // 44.
                for (var i = 0; i < 5; i++)
                    b.QuadTo(left + i * 52 + 34, top - 44, left + i * 52 + 52, top);
                b.LineTo(left + 260, y);
                b.Close();
            }), colours[row], 0, 0.4f);
        }
    }

    static void Spot(SKCanvas canvas, float x, float y, float target, float radius)
    {
        canvas.Fill(Polygon(x - 14, y, x + 14, y, target + radius, Ground, target - radius, Ground), Rgb(0x4F478C));
        canvas.Fill(Polygon(x - 7, y, x + 7, y, target + radius * 0.58f, Ground, target - radius * 0.58f, Ground), Rgb(0x635AA6));
        // The lamp is drawn looking straight down, which is 90 degrees where y runs down, so 90 is
        // taken off. A target right below gives 0, one to the right a negative angle. It is
        // painted after the beams and hides where they start.
        canvas.Place(x, y, 1, (MathF.Atan2(Ground - y, target - x) - MathF.PI / 2) * 180 / MathF.PI, c =>
        {
            c.Cut(Svg("M-15,-30 H15 L20,8 H-20 Z"), new(0x8A90C8, 0x5A60A0), 7, 0.3f);
            c.Dot(0, 8, 20, 5, Rgb(0xFFF6D6));
        });
    }

    /// <summary>It stays before the viewer, so it is there twice: the layer repeats after two views.</summary>
    static void DrawCurtain(SKCanvas canvas)
    {
        foreach (var x in new[] { 0, View })
        {
            canvas.Save();
            // Cloth and band begin left of 0, so without the clip they would reach into the
            // neighbouring view. It is set before the canvas moves, while x still counts from the
            // layer's edge.
            canvas.ClipRect(new(x, Top, x + View, Bottom));
            canvas.Translate(x, 0);
            Wing(canvas);
            canvas.Translate(View, 0);
            // From the view's right edge x now runs to the left, so the same wing hangs there
            // mirrored. Restore undoes this and the clip before the next view.
            canvas.Scale(-1, 1);
            Wing(canvas);
            canvas.Restore();
        }

        canvas.Fill(0, Top, Width, 100 - Top, Velvet.Shade);
        for (var x = 0f; x < Width; x += 72)
        {
            // The gold lies 9 lower than the velvet painted over it, so a rim of 9 is left to see.
            // The ovals are 72 wide, as is the step, so they touch.
            canvas.Fill(Oval(x + 36, 109, 36, 26), GoldTone);
            canvas.Fill(Oval(x + 36, 100, 36, 26), Velvet);
            canvas.Fill(x + 9, Top, 54, 102 - Top, Velvet);
            canvas.Fill(x + 40, Top, 9, 118 - Top, Velvet.Light);
        }
    }

    static void Wing(SKCanvas canvas)
    {
        // Narrowest at 48 wide and 533 down, where the band of 18 from 524 has its middle; move
        // both together.
        var cloth = Svg("M-10,-240 H140 V60 C140,333 130,460 48,533 L92,740 H-10 Z");
        canvas.Fill(cloth, Velvet);
        canvas.Within(cloth, c =>
        {
            for (var x = -10f; x < 160; x += 40)
            {
                c.Fill(x, Top, 13, 740 - Top, Velvet.Shade);
                c.Fill(x + 25, Top, 6, 740 - Top, Velvet.Light);
            }
        });
        canvas.Fill(Rounded(-14, 524, 82, 18, 8), GoldTone);
    }
}
