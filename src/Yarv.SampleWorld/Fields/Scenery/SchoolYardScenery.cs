/*
 * Draws a school day in four layers from far to near: clouds, the town, the school, and the yard
 * with its flags, goal and hedge. Buildings are drawn around their own origin on the ground, and
 * Place puts them where they stand, inside Around so that they also show over the seam. The school
 * layer has a second drawing for its lights, which must hit the same windows and clock as the
 * first. Ground and hedge come last in their drawings to cover the feet of what stands there.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.PaperScenery;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The school with its yard, and the town behind.</summary>
static class SchoolYardScenery
{
    static readonly Tone Wall = new(0xFFF4DE, 0xE8CDB0), Roof = new(0xEE7C68, 0xC9584F), Pane = new(0x7FC4DA, 0x5BA3C2),
        Door = new(0x9C6B55, 0x7B4F45);
    static readonly Tone HouseTone = new(0xB7D6DA, 0x93BECB), Blossom = new(0xFFBEC8, 0xEE95AB);

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.95f, 0.98f, 0.1f, c => Clouds(c, (110, 250, 0.8f), (470, 196, 0.62f), (760, 300, 0.9f), (1010, 180, 0.7f), (300, 20, 0.7f),
            (860, -30, 0.8f))),
        new(0.92f, 0.95f, 0.45f, DrawTown),
        new(0.88f, 0.9f, 0.2f, DrawSchool) { Lights = DrawLights },
        new(0.5f, 0.8f, 0.08f, DrawYard),
    ];

    static void DrawTown(SKCanvas canvas)
    {
        canvas.Cut(Hill(560, 24, 2, 2.6f), Rgb(0x8FD0B4), 0);
        // x is the left edge: the house at -14 ends at 52, and its copy at 1138 fills the right
        // end of the picture.
        foreach (var (x, floors) in new[] { (-14f, 3), (52f, 2), (508f, 3), (574f, 1), (800f, 2), (900f, 3) })
            Around(x, at => House(canvas, at, 574 - floors * 22));
        Around(680, at => WaterTower(canvas, at));
        Around(1010, at => WaterTower(canvas, at));
    }

    static void House(SKCanvas canvas, float x, float top)
    {
        // The body is 160 high whatever the floors; they only lift the top, to 508 for three and
        // 552 for one.
        canvas.Cut(Rounded(x, top, 66, 160, 2), HouseTone, 10, 0);
        for (var i = 0; i < 3; i++)
            canvas.Fill(x + 9, top + 14 + i * 24, 40, 9, Rgb(0xE3F3F0));
    }

    static void WaterTower(SKCanvas canvas, float x)
    {
        canvas.Cut(Polygon(x - 3, 640, x + 12, 500, x + 18, 500, x + 33, 640), HouseTone, 6, 0);
        // The tank ends at 502 and the legs begin at 500, so it must be drawn after them to hide
        // their upper end.
        canvas.Cut(Rounded(x - 10, 466, 50, 36, 4).With(Polygon(x - 14, 468, x + 15, 446, x + 44, 468)), new(0xF6C3B4, 0xDE9D93), 9, 0);
    }

    static void DrawSchool(SKCanvas canvas)
    {
        Around(300, at => canvas.Place(at, 664, 1, 0, Schoolhouse));
        Around(760, at => canvas.Place(at, 664, 1, 0, Gym));
        Around(1010, at => canvas.Place(at, 664, 1, 0, ClimbingDome));
        foreach (var (x, scale) in new[] { (92f, 2f), (508f, 2.2f), (600f, 1.8f), (900f, 2.1f), (1110f, 1.7f) })
            Around(x, at => RoundTree(canvas, at, 668, scale, Blossom));
        // Drawn last, because the buildings reach 10 below their origin, down to 674, and the
        // trees stand at 668.
        canvas.Cut(Hill(664, 3, 2, 0), Rgb(0x9ED6A0), 0);
    }

    static void Schoolhouse(SKCanvas canvas)
    {
        // The wings come before the tower, which reaches from -56 to 56 and so covers their inner
        // ends and the eaves that jut out there.
        Wing(canvas, -222, -52);
        Wing(canvas, 52, 222);
        canvas.Cut(Rounded(-56, -232, 112, 242, 0), Wall, 14, 0);
        canvas.Cut(Polygon(-72, -226, 0, -300, 72, -226), Roof, 14, 0.3f);
        canvas.Line(0, -298, 0, -334, Rgb(0xA58A7E), 4);
        canvas.Fill(Polygon(2, -334, 38, -324, 2, -312), Yuzu);
        // The dot is 5 larger than the clock's face and stays visible as its frame.
        canvas.Dot(0, -186, 31, Roof.Shade);
        Clock(canvas, White);
        Window(canvas, -40, -134);
        Window(canvas, 12, -134);
        canvas.Fill(Svg("M-28,10 V-48 A28,28 0 0 1 28,-48 V10 Z"), Door.Base);
        canvas.Fill(-2, -72, 4, 84, Door.Shade);
    }

    static void Wing(SKCanvas canvas, float left, float right)
    {
        canvas.Cut(Rounded(left, -150, right - left, 160, 0), Wall, 10, 0);
        foreach (var y in new[] { -134f, -68f })
            for (var x = left + 14; x < right - 28; x += 38)
            {
                Window(canvas, x, y);
                canvas.Fill(x + 13, y, 3, 38, Wall.Base);
            }

        canvas.Fill(left, -78, right - left, 5, Wall.Shade);
        canvas.Cut(Polygon(left - 8, -146, left + 10, -182, right - 10, -182, right + 8, -146), Roof, 8, 0.3f);
    }

    static void Window(SKCanvas canvas, float x, float y)
    {
        canvas.Fill(x, y, 28, 38, Pane.Base);
        canvas.Fill(x, y, 28, 9, Pane.Base.Mix(White, 0.55f));
    }

    /// <summary>
    /// Used by day and for the lights; only the face differs, so the hands stay in the same place.
    /// </summary>
    static void Clock(SKCanvas canvas, SKColor face)
    {
        canvas.Dot(0, -186, 26, face);
        canvas.Line("M0,-203 V-186 L11,-179", Ink.Shade, 4);
    }

    /// <summary>The windows that somebody forgot.</summary>
    static void DrawLights(SKCanvas canvas) => canvas.Place(300, 664, 1, 0, c =>
    {
        // These are places from Wing and Schoolhouse: -132 is -222 + 14 + 2 * 38, and -40 and 12
        // are the tower's. If windows move there, they must move here.
        foreach (var (x, y) in new[] { (-208f, -134f), (-132f, -134f), (-170f, -68f), (-40f, -134f), (12f, -134f), (104f, -134f),
            (142f, -68f), (180f, -134f) })
        {
            c.Fill(x, y, 28, 38, Rgb(0xFFE08A));
            // The light covers the whole window, so the bar in its middle is drawn again on top.
            c.Fill(x + 13, y, 3, 38, Rgb(0x8A7BB8));
        }

        Clock(c, Rgb(0xFFF3C4));
    });

    static void Gym(SKCanvas canvas)
    {
        // Reaches 10 below the origin, as the wings do, so that the ground hides the lower edge.
        canvas.Cut(Rounded(-110, -100, 220, 110, 0), Wall, 12, 0);
        canvas.Cut(Svg("M-122,-96 Q0,-186 122,-96 Z"), Pane, 12, 0.35f);
        for (var i = 0; i < 5; i++)
            canvas.Fill(Rounded(-94 + i * 39, -82, 28, 22, 2), Pane.Base);
        canvas.Fill(-26, -46, 52, 56, Door.Base);
    }

    static void ClimbingDome(SKCanvas canvas)
    {
        const float radius = 86, height = 74;
        var bars = Build(b =>
        {
            // The upper halves of four ovals of one height, with half widths of 86, 60.2, 34.4 and
            // 8.6, look like hoops seen from the side.
            for (var i = 0; i < 4; i++)
                b.AddArc(new(-radius * (1 - i * 0.3f), -height, radius * (1 - i * 0.3f), height), 180, 180);
            foreach (var y in new[] { 20f, 42f, 60f })
            {
                // Half the width of the outer oval at this height, so that the bar ends on it: 42
                // gives about 70.8. A y above the height would have no root.
                var half = radius * MathF.Sqrt(1 - y * y / height / height);
                b.MoveTo(-half, -y);
                b.LineTo(half, -y);
            }
        });
        canvas.Line(bars, Rgb(0xF5B84D), 6);
    }

    static void DrawYard(SKCanvas canvas)
    {
        // The pegs are 288 apart, a quarter of Width, so the string from 876 ends at 1164, where
        // the copy of the first peg hangs.
        foreach (var x in new[] { 12f, 300f, 588f, 876f })
            Around(x, at =>
            {
                canvas.Line(at, Top, at, 238, White.Fade(0.8f), 1.8f);
                Flags(canvas, at, at + 288);
                canvas.Cut(Rounded(at - 7, 230, 14, 34, 4), new(0xF6D9A8, 0xD3A469), 4, 0.3f);
            });
        Around(800, at => canvas.Place(at, 694, 1, 0, Goal));
        canvas.Cut(Hedge(690), Rgb(0x5FB47E), 0, 0.3f);
    }

    /// <summary>Little flags on a string between two pegs.</summary>
    static void Flags(SKCanvas canvas, float from, float to)
    {
        const int count = 9;
        SKColor[] colours = [Coral, Yuzu, Teal, Rgb(0xFFFDF5), Palette.Sky];
        canvas.Line(Build(b =>
        {
            b.MoveTo(On(0));
            // The curve is made of 20 straight pieces.
            for (var i = 1; i <= 20; i++)
                b.LineTo(On(i / 20f));
        }), White, 2.4f);
        for (var i = 0; i < count; i++)
        {
            // A flag takes the middle 0.64 of its ninth of the string, which leaves gaps between
            // them. Colours start again after the fifth.
            var (a, b, colour) = (On((i + 0.18f) / count), On((i + 0.82f) / count), colours[i % colours.Length]);
            canvas.Cut(Polygon(a.X, a.Y, b.X, b.Y, (a.X + b.X) / 2, (a.Y + b.Y) / 2 + 30), new(colour, colour.Mix(Ink, 0.18f), colour), 4,
                0);
        }

        // Both ends hang at 252, and the middle sags by 208 / 4 = 52 to 304.
        SKPoint On(float share) => new(from + (to - from) * share, 252 + 208 * share * (1 - share));
    }

    static void Goal(SKCanvas canvas)
    {
        for (var i = 0; i < 9; i++)
            canvas.Line(-80 + i * 20, -86, -80 + i * 20, 0, White.Fade(0.6f), 1.8f);
        for (var i = 1; i < 5; i++)
            canvas.Line(-84, -86 + i * 18, 84, -86 + i * 18, White.Fade(0.6f), 1.8f);
        // The frame comes after the net and covers the ends of its strings.
        canvas.Line("M-86,6 V-88 H86 V6", White, 8);
    }

    static SKPath Hedge(float y) => Build(b =>
    {
        b.MoveTo(-32, Bottom + 20);
        b.LineTo(-32, y);
        // The bows are 32 wide and Width holds 36 of them, so the edge fits at the seam. Each
        // starts where the last ended, and false keeps them in one outline that can be filled.
        for (float x = -32; x < Width + 32; x += 32)
            b.ArcTo(new SKRect(x, y - 14, x + 32, y + 14), 180, 180, false);
        b.LineTo(Width + 32, Bottom + 20);
        b.Close();
    });
}
