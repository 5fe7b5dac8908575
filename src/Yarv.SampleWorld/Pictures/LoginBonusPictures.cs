/*
 * Draws the parts of a daily stamp card: heads, day cards with their labels, a ribbon, the stamped
 * flower and the host in a round picture. All yields them one by one, and the painting happens in
 * callbacks. The host and the ribbon fetch icons from PictureBook while they are being painted, so
 * those icons have to be available by then. Heads and labels clip to a rounded shape taller than
 * the picture, which leaves their lower edges straight.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The stamp card for those who come back, and the headmaster with his stamp.</summary>
static class LoginBonusPictures
{
    public const float HeadHeight = 76;
    public const float DayWidth = 116;
    public const float LabelHeight = 30;
    const float CardWidth = 540;

    static readonly SKColor Glow = Rgb(0xFFD58A);
    static readonly SKColor Ray = Rgb(0xFFE7B0);

    /// <summary>
    /// Day reads only Base and Shade of the tones made here: Base for the face, Shade for the
    /// outline and the lower edge.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("daily/host", new(-172, -172, 172, 172), DrawHost);
        yield return new Picture("daily/stamp", new(-52, -52, 52, 52), canvas => DrawFlower(canvas, 1.5f));
        yield return Head("teal", Teal);
        yield return Head("coral", Coral);
        yield return Day("plain", new(White, Paper.Shade, White));
        yield return Day("gold", new(Yuzu.Light, Yuzu.Shade, White));
        yield return Day("festival", new(Violet.Light.Mix(White, 0.6f), Violet.Shade, White));
        yield return Label("festival", Violet);
        yield return Label("plain", Teal);
        yield return Label("gold", Coral);
        yield return Picture.Sized("daily/ribbon", 420, 92, DrawRibbon) with { Scale = 1.25f };
    }

    static void DrawHost(SKCanvas canvas)
    {
        var ground = Disc(0, 0, 165);
        canvas.Outlined(ground, Glow, 6);
        canvas.Within(ground, c =>
        {
            // Fourteen rays, each filling the first half of its slice, about 12.9 degrees, so that
            // rays and gaps are equally wide. Their length of 400 goes well beyond the disc's 165,
            // and the clip trims them to the circle.
            for (var i = 0; i < 14; i++)
            {
                var (from, to) = (i * MathF.Tau / 14, (i + 0.5f) * MathF.Tau / 14);
                c.Fill(Polygon(0, 0, 400 * MathF.Cos(from), 400 * MathF.Sin(from), 400 * MathF.Cos(to), 400 * MathF.Sin(to)), Ray);
            }

            // Placed at y = 304, far below the disc's edge at 165, so the clip cuts the figure off
            // and leaves the upper part.
            HumanDrawing.Build(Cast.Washi, Pose.Counter, Mood.Joy).Draw(c, -16, 304, 1.26f);
        });
        // Painted after the clip has ended, so the stamp lies over the figure and is not cut by
        // the disc.
        canvas.Place(80, 18, 1.3f, 24, PictureBook.Get("icon/stamp").Paint);
    }

    /// <summary>The flower that teachers draw on good work.</summary>
    static void DrawFlower(SKCanvas canvas, float size)
    {
        const float width = 4.6f;
        canvas.Save();
        canvas.Scale(size);
        canvas.RotateDegrees(-12);
        // A spiral of 60 short lines. The angle grows to 4.4 pi, which is 2.2 turns, while the
        // radius grows from 3 to 18. The start at (3, 0) is what i = 0 would give.
        canvas.Line(Build(path =>
        {
            path.MoveTo(3, 0);
            for (var i = 1; i <= 60; i++)
            {
                var (angle, radius) = (i / 60f * 4.4f * MathF.PI, 3 + i / 4f);
                path.LineTo(radius * MathF.Cos(angle), radius * MathF.Sin(angle));
            }
        }), Coral, width);
        // Eight petals around the spiral, each a curve between points on a circle of radius 21.
        // The control point at 39 is not reached: a petal's top lies at about 29, or 44 at size
        // 1.5, which with the stroke stays within the stamp's bounds of 52.
        canvas.Line(Build(path =>
        {
            path.MoveTo(21, 0);
            for (var i = 0; i < 8; i++)
            {
                var (tip, end) = ((i + 0.5f) * MathF.PI / 4, (i + 1) * MathF.PI / 4);
                path.QuadTo(39 * MathF.Cos(tip), 39 * MathF.Sin(tip), 21 * MathF.Cos(end), 21 * MathF.Sin(end));
            }

            path.Close();
        }), Coral, width);
        canvas.Restore();
    }

    /// <summary>The upper part of a card, with its round corners.</summary>
    static Picture Head(string name, Tone tone) => Picture.Sized($"daily/head_{name}", CardWidth, HeadHeight + 3, canvas =>
    {
        // The extra 60 units push the lower round corners out of the picture.
        canvas.Within(Rounded(0, 0, CardWidth, HeadHeight + 60, 26), c =>
        {
            c.Fill(0, 0, CardWidth, HeadHeight, tone);
            // Starts left of the card because the stripes lean right by 49 units on their way up.
            for (float x = -40; x < CardWidth; x += 26)
                c.Fill(Polygon(x, HeadHeight, x + 11, HeadHeight, x + 60, 0, x + 49, 0), tone.Light.Fade(0.4f));
            c.Fill(0, HeadHeight, CardWidth, 3, Ink);
        });
    });

    static Picture Day(string name, Tone tone) => Picture.Element($"daily/day_{name}", DayWidth, 80, new(18, 34, 18, 22), canvas =>
    {
        // The shadow goes past the nominal size, 2 units at the sides and 6 below.
        canvas.Fill(Rounded(-2, 5, DayWidth + 4, 81, 17), Ink.Base.Fade(0.16f));
        canvas.Outlined(Rounded(0, 0, DayWidth, 80, 15), tone.Shade);
        // Five units shorter than the outlined shape beneath, so a strip of the shade remains
        // below as the card's thickness.
        canvas.Fill(Rounded(0, 0, DayWidth, 75, 15), tone.Base);
    });

    /// <summary>
    /// Uses the same rounded shape as Day, so that the label's upper corners fit those of the card
    /// it lies on. The 3 units added to the height hold the ink line.
    /// </summary>
    static Picture Label(string name, Tone tone) => Picture.Sized($"daily/label_{name}", DayWidth, LabelHeight + 3, canvas =>
        canvas.Within(Rounded(0, 0, DayWidth, 80, 15), c =>
        {
            c.Fill(0, 0, DayWidth, LabelHeight, tone);
            c.Fill(0, LabelHeight, DayWidth, 3, Ink);
        }));

    static void DrawRibbon(SKCanvas canvas)
    {
        canvas.Outlined(Polygon(6, 30, 70, 30, 70, 84, 6, 84, 24, 57), Violet.Shade);
        canvas.Outlined(Polygon(414, 30, 350, 30, 350, 84, 414, 84, 396, 57), Violet.Shade);
        canvas.Outlined(Rounded(44, 12, 332, 60, 8), Violet);
        canvas.Fill(44, 20, 332, 3, Violet.Light);
        canvas.Fill(44, 62, 332, 3, Violet.Light);
        // Icons stand at x = 90, 150, 210, 270 and 330, evenly about the middle of the 420 wide
        // ribbon. Medals at even places lean left, stars at odd ones right.
        for (var i = 0; i < 5; i++)
            canvas.Place(90 + i * 60, 42, 0.72f, i % 2 == 0 ? -8 : 8, PictureBook.Get(i % 2 == 0 ? "icon/medal" : "icon/star").Paint);
    }
}
