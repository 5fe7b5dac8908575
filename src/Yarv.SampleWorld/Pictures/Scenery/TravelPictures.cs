/*
 * Draws the scenery for travelling: a stop sign and its rays, arrows, boxes, a cardboard pipe and
 * a swirl. All pairs a name and an area round the origin with a callback, and the painting happens
 * when that callback runs. Stop, Arrow, Box and Pipe return a new cutout, which is drawn in the
 * shared Touchable style, while the rays and the swirl go straight onto the canvas. The pipe is
 * split into DrawMouth and Pipe, which share one origin, so a figure can be drawn between them.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Stops, boxes and pipes, with their foot at the origin. 52 units are one of the field's.</summary>
static class TravelPictures
{
    static readonly Tone Carton = new(0xDDAF74, 0xA8743F);
    static readonly Tone Flap = new(0xEBC88F, 0xA8743F);
    static readonly CutoutStyle Touchable = new() { InnerLine = 1.6f };

    /// <summary>
    /// Areas run left, top, right, bottom with y growing downwards, so a negative top lies above
    /// the foot. The stop's disc ends at -178 - 36 = -214 and its area at -226, which leaves 12
    /// units for the outline. The left arrow takes a changed copy of Touchable; the shared style
    /// stays as it is.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        new("travel/stop", new(-80, -226, 80, 6), canvas => Stop().Draw(canvas, style: Touchable)),
        new("travel/stop_light", new(-70, -70, 70, 70), DrawRays),
        new("travel/arrow_right", new(-68, -20, 68, 20), canvas => Arrow().Draw(canvas, style: Touchable)),
        new("travel/arrow_left", new(-68, -20, 68, 20), canvas => Arrow().Draw(canvas, style: Touchable with { IsMirrored = true })),
        new("travel/box", new(-72, -76, 72, 6), canvas => Box(isOpen: false).Draw(canvas, style: Touchable)),
        new("travel/box_open", new(-72, -160, 72, 6), DrawOpenBox),
        new("travel/pipe_mouth", new(-98, -178, -20, 8), DrawMouth),
        new("travel/pipe", new(-80, -178, 84, 8), canvas => Pipe().Draw(canvas, style: Touchable)),
        new("travel/swirl", new(-46, -18, 46, 18), DrawSwirl),
    ];

    static Cutout Stop() => new Cutout()
        .Add(Rounded(-5, -160, 10, 160, 3), Steel, shade: 2)
        .Add(Rounded(-26, -9, 52, 11, 5), new(0x5E5679, 0x2B2545), shade: 3)
        .Add(Rounded(-72, -134, 144, 36, 6), Paper, canvas => canvas.Line(-64, -103, 64, -103, Teal, 3), 4)
        .Add(Disc(0, -178, 36), Yuzu, canvas =>
        {
            canvas.Ring(0, -178, 29, Yuzu.Shade, 2.6f);
            IconBook.Get("taxi").Draw(canvas, 0, -177, 0.9f, new() { Line = 2, InnerLine = 1.4f });
        }, 5);

    static Cutout Arrow() => new Cutout()
        .Add(Svg("M-60,-13 H44 L62,0 L44,13 H-60 Z"), Wood, canvas => canvas.Line("M46,-6 L53,0 L46,6", Cream, 3), 3);

    static void DrawRays(SKCanvas canvas)
    {
        // Twelve rays stand 30 degrees apart and begin 46 units out, which leaves the middle
        // empty. Even ones end at 64, odd ones at 57.
        for (var i = 0; i < 12; i++)
        {
            SKPoint from = OnCircle(default, 46, i * MathF.Tau / 12), to = OnCircle(default, i % 2 == 0 ? 64 : 57, i * MathF.Tau / 12);
            canvas.Line(from.X, from.Y, to.X, to.Y, Yuzu, 5);
        }
    }

    /// <summary>
    /// The first piece is the inside seen over the front's upper edge at y -54, so it must stay
    /// behind the front: white when open, plain board when closed.
    /// </summary>
    static Cutout Box(bool isOpen) => new Cutout()
        .Add(Polygon(-42, -54, -30, -68, 30, -68, 42, -54), isOpen ? White : Board, shade: 0)
        .Add(Rounded(-42, -54, 84, 55, 3), Carton, canvas =>
            canvas.Line("M0,-26 m-2,2 a4,4 0 0 1 8,-2 a10,10 0 0 1 -18,6 a16,16 0 0 1 28,-14", isOpen ? Violet : Violet.Shade, 5), 7)
        .Add(Polygon(-42, -54, -64, -40, -66, -48, -34, -66), Flap)
        .Add(Polygon(42, -54, 64, -40, 66, -48, 34, -66), Flap);

    static void DrawOpenBox(SKCanvas canvas)
    {
        // The light goes on before the box, so the box's rim hides where the beams start. The
        // stars come last and lie on the light.
        canvas.Fill(Polygon(-34, -54, 34, -54, 54, -146, -54, -146), Violet.Light.Fade(0.75f));
        canvas.Fill(Polygon(-16, -54, 16, -54, 26, -146, -26, -146), White.Fade(0.8f));
        Box(isOpen: true).Draw(canvas, style: Touchable);
        foreach (var (x, y, radius) in new[] { (-24f, -92f, 9f), (20f, -112f, 12f), (-6f, -136f, 7f) })
            canvas.Outlined(Star(x, y, radius, 0.5f), Yuzu, 2.2f);
    }

    /// <summary>The far half of the opening, behind whoever goes in.</summary>
    static void DrawMouth(SKCanvas canvas) => new Cutout()
        .Add(Oval(-58, -84, 30, 86), Carton, shade: 0)
        .Add(Oval(-57, -84, 23, 78), Board, shade: 0, line: 0.8f)
        .Draw(canvas, style: Touchable);

    /// <summary>The rest of the cardboard roll. It hides whoever is inside.</summary>
    static Cutout Pipe() => new Cutout().Add(
        Svg("M-58,-170 H48 A30,86 0 0 1 48,2 H-58 A30,86 0 0 0 -28,-84 A30,86 0 0 0 -58,-170 Z"), Carton, canvas =>
        {
            // Each stripe slants 60 units to the left on its way down. The x values are whole
            // numbers, so no culture's decimal comma can get into the path text.
            foreach (var x in new[] { -20f, 30f, 80f })
                canvas.Line($"M{x},-176 L{x - 60},10", Flap, 9);
            canvas.Line("M-2,-84 m-4,4 a8,8 0 0 1 16,-4 a20,20 0 0 1 -36,12 a32,32 0 0 1 56,-28", Violet, 8);
        }, 10);

    static void DrawSwirl(SKCanvas canvas)
    {
        canvas.Outlined(Oval(0, 0, 40, 13), Violet);
        canvas.Line("M2,1 m-6,1 a8,3 0 0 1 14,-1 a16,5 0 0 1 -28,4 a26,8 0 0 1 44,-9", White, 3);
    }
}
