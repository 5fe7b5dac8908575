/*
 * Draws a toadstool with the props of its attack. Stem, cap and base are the standing figure;
 * clouds, flower and torn hole are alternatives that lie on the floor rather than on the stem.
 * Faces for "tell", "hit" and "hurt" take the place of the usual one, and the props use "hit" and
 * "under" as endings in the same way. DrawFlower builds its path by calculation, the rest are
 * fixed shapes.
 */
using System;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>スタンプダケ: a rubber stamp that grew into a toadstool. Under the ground it has torn a hole in the card.</summary>
static class StampMushroom
{
    static readonly Tone InkCloud = new(0xFF8F80, 0xF2655A);
    static readonly SKPoint Foot = new(0, -24);

    /// <summary>
    /// The two clouds are merged into one part, so they show together. The hole stands in for the
    /// base alone, hence InPlaceOf.
    /// </summary>
    public static Puppet Build() => new("stamp_mushroom",
    [
        new("cloud_hit", Cloud(-78, 1.2f).Add(Cloud(80, 1.3f)), new(0, 0)) { IsAlternative = true, On = BodyPart.Floor },
        new("base", Base(), new(0, 0)),
        new("stem", new Cutout().Add(Blob("-35,-84! 35,-84! 33,-52 41,-24! -41,-24! -33,-52", 0.16f), Plaster, shade: 7), Foot),
        .. MonsterFace.On("stem", Foot, Rounded(-32, -74, 72, 50, 0), DrawFace, ("tell", DrawPeeping), ("hit", DrawBlowing), ("hurt", DrawHurt)),
        new("cap", Cap(), new(0, -72)),
        new("hole_under", new Cutout().Add("M-72,0 L-62,-17 L-44,-7 L-28,-20 L-9,-8 L10,-20 L27,-7 L46,-19 L58,-7 L72,0 Z", Card), new(0, 0))
        {
            IsAlternative = true, On = BodyPart.Floor, InPlaceOf = "base",
        },
        new("flower_hit", new Cutout().Draw(Disc(100, -88, 48), DrawFlower), new(40, -80)) { IsAlternative = true, On = BodyPart.Floor },
        MonsterFace.Ticks(0, -104, 0),
    ]);

    /// <summary>
    /// The wood reaches down to -27 + 19 = -8 and the rubber up to -9, so they overlap by 1 and
    /// leave no gap.
    /// </summary>
    static Cutout Base() => new Cutout()
        .Add(Rounded(-45, -9, 90, 9, 3), Coral, shade: 0)
        .Add(Rounded(-51, -27, 102, 19, 5), Wood, canvas => canvas.Line(-50, -18, 50, -18, Wood.Shade.Fade(0.5f), 2.6f), 4);

    static Cutout Cap() => new Cutout().Add(Blob("-80,-72! -72,-112 -34,-140 34,-140 72,-112 80,-72! 40,-62 -40,-62", 0.22f), Coral, canvas =>
    {
        canvas.Dot(-38, -108, 17, 14, Paper);
        canvas.Dot(16, -118, 19, 14, Paper);
        canvas.Dot(58, -86, 13, 13, Paper);
        canvas.Dot(-10, -76, 11, 8, Paper);
        canvas.Dot(-74, -78, 10, 9, Paper);
    }, 10);

    /// <summary>
    /// The ovals are joined into one path around x = 0 before it is scaled and moved, so the puff
    /// gets a single outline. The shade grows with it: 7.2 at scale 1.2.
    /// </summary>
    static Cutout Cloud(float x, float scale) => new Cutout().Add(
        Oval(-18, -8, 15, 13).With(Oval(0, -16, 18, 17)).With(Oval(19, -8, 14, 13)).With(Oval(2, -4, 24, 10)).At(x, 0, scale), InkCloud, shade: 6 * scale);

    /// <summary>The flower that teachers draw on good work: a spiral with petals.</summary>
    static void DrawFlower(SKCanvas canvas)
    {
        // Spiral and petals are laid out around 0,0 and moved to 100,-88 afterwards, the centre of
        // the disc that Build reserves for them.
        using var flower = Shapes.Build(path =>
        {
            path.MoveTo(3, 0);
            // Radius and angle grow together: from 3 at the start to 10.5 after 30 steps and 18
            // after 60, by then 2.2 turns. The petals begin outside that, at 21.
            for (var step = 1; step <= 60; step++)
                path.LineTo(OnCircle(default, 3 + step / 4f, step / 60f * 4.4f * MathF.PI));
            path.MoveTo(21, 0);
            // Every petal starts where the last one ended, so the MoveTo must lie at radius 21 and
            // angle 0. Eight steps of a quarter of pi close the ring. The control point at 39 only
            // pulls the curve, which reaches about 29.
            for (var petal = 0; petal < 8; petal++)
                path.QuadTo(OnCircle(default, 39, (petal + 0.5f) * MathF.PI / 4), OnCircle(default, 21, (petal + 1) * MathF.PI / 4));
        });
        using var placed = flower.At(100, -88, 0.95f);
        // The wide white line goes first; the red one over it leaves a white rim of (9 - 4.4) / 2
        // = 2.3 on each side.
        canvas.Line(placed, White, 9);
        canvas.Line(placed, Coral.Shade, 4.4f);
    }

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -8, -50, 6.8f);
        MonsterFace.Eye(canvas, 21, -50);
        MonsterFace.Cheek(canvas, -21, -36, 6);
        MonsterFace.Cheek(canvas, 33, -36, 5);
        canvas.Line("M2,-35 Q7,-39 12,-35", Ink, 3.8f);
    }

    static void DrawPeeping(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -9, -46, 6.4f, 11);
        MonsterFace.Eye(canvas, 18, -46, 6.4f, 11);
    }

    /// <summary>
    /// The red of the mouth sits 3 below the dark round, so the dark lip is thicker at the top.
    /// </summary>
    static void DrawBlowing(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -8, -56, 6, 7);
        MonsterFace.Eye(canvas, 18, -56, 6, 7);
        canvas.Dot(5, -38, 8, Ink);
        canvas.Dot(5, -35, 5, 3.6f, Coral);
    }

    static void DrawHurt(SKCanvas canvas) => MonsterFace.Hurt(canvas, -9, 19, -52, 6, -35);
}
