/*
 * Holds the building blocks of the far scenery: hills, clouds, stars, trees and a school. The
 * methods keep no state; they paint on the canvas they are given or return a path or picture.
 * Layer is the common way to put a sheet such as Hills before what is already there, so callers
 * must paint from far to near. Trees and the school stand on the point they are given, and their
 * shade lies on the right.
 */
using System;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Far things: flat tones without ink lines, only with a lit edge.</summary>
static class Backdrop
{
    static readonly SKColor Haze = Rgb(0x1F5A6B);

    /// <summary>A sheet that stands in front of what was drawn before.</summary>
    public static void Layer(SKCanvas canvas, SKPath shape, SKColor color, float lit = 0.3f)
    {
        // A copy raised by 7 leaves a faint band of haze above the sheet's edge. It has to come
        // first, or it would tint the sheet itself.
        canvas.Fill(shape.At(0, -7), Haze.Fade(0.07f));
        canvas.Fill(shape, color);
        // The line runs along the edge and is cut to the shape, so just its inner half, 2.6 units,
        // shows.
        canvas.Within(shape, c => c.Line(shape, White.Fade(lit), 5.2f));
    }

    /// <summary>Hills whose right edge meets their left one.</summary>
    /// <param name="waves">Hills in the whole width.</param>
    public static SKPath Hills(float width, float bottom, float y, float height, int waves, float phase) => Build(b =>
    {
        const float margin = 12;
        b.MoveTo(-margin, bottom);
        // Both waves go round a whole number of times in the width, which makes the ends meet;
        // that is why waves is an int. The path runs 12 units past both sides to keep its upright
        // edges out of view. The rise stays within 1.35 times the height.
        for (float x = -margin; x <= width + margin; x += 6)
        {
            float angle = x / width * MathF.Tau;
            float rise = MathF.Sin(angle * waves + phase) + 0.35f * MathF.Sin(angle * (waves * 2 + 1) + phase * 1.7f);
            b.LineTo(x, y - rise * height);
        }
        b.LineTo(width + margin, bottom);
        b.Close();
    });

    public static void Cloud(SKCanvas canvas, float x, float y, float scale, SKColor color, SKColor shade, float threadTop = 0)
    {
        // No threads when their top isn't above the cloud's middle, as with a thread length of 0
        // in HangingCloud. They end inside the cloud, which is painted over them.
        if (threadTop < y)
            foreach (float offset in new[] { -26f, 34f })
                canvas.Line(x + offset * scale, threadTop, x + offset * scale, y - 16 * scale, White.Fade(0.75f), 1.6f);
        var cloud = Oval(-42, 4, 24, 20).With(Oval(-14, -12, 30, 28)).With(Oval(22, -6, 26, 24)).With(Oval(48, 6, 20, 17))
            .With(Rounded(-64, 4, 132, 20, 10)).At(x, y, scale);
        canvas.Fill(cloud.At(3, 7), Ink.Base.Fade(0.09f));
        canvas.Fill(cloud, shade);
        // The light copy is moved up and left and cut to the cloud, so the shade stays visible
        // along the lower right edge.
        canvas.Within(cloud, c => c.Fill(cloud.At(-4 * scale, -9 * scale), color));
    }

    /// <summary>A cloud as a picture of its own, which can swing from threads of that length.</summary>
    public static Picture HangingCloud(string name, float scale, SKColor color, SKColor shade, float thread) =>
        new(name, new(-70 * scale - 4, -MathF.Max(thread, 50 * scale), 74 * scale + 4, 32 * scale + 8),
            canvas => Cloud(canvas, 0, 0, scale, color, shade, -thread));

    /// <param name="thread">How much of the threads shows.</param>
    public static void HangingStars(SKCanvas canvas, SKColor color, float thread, params ReadOnlySpan<(float X, float Y, float Radius)> stars)
    {
        foreach (var (x, y, radius) in stars)
        {
            // Starts above the upper edge of the canvas and ends at the star's upper tip.
            canvas.Line(x, -5, x, y - radius, White.Fade(thread), 1.4f);
            canvas.Fill(Star(x, y, radius, 0.5f), color);
        }
    }

    public static void RoundTree(SKCanvas canvas, float x, float y, float scale, SKColor color, SKColor shade) =>
        Tree(canvas, x, y, scale, color, shade, Oval(x, y - 34 * scale, 17 * scale, 22 * scale));

    public static void PointedTree(SKCanvas canvas, float x, float y, float scale, SKColor color, SKColor shade) =>
        Tree(canvas, x, y, scale, color, shade, Polygon(x - 18 * scale, y - 12 * scale, x + 18 * scale, y - 12 * scale, x, y - 66 * scale));

    static void Tree(SKCanvas canvas, float x, float y, float scale, SKColor color, SKColor shade, SKPath crown)
    {
        // The trunk reaches 2 units below the foot and up behind the crown, which begins 12 above
        // the foot and hides the trunk's end.
        canvas.Fill(x - 2.5f * scale, y - 20 * scale, 5 * scale, 22 * scale, shade);
        canvas.Fill(crown, color);
        canvas.Within(crown, c => c.Fill(x, y - 80 * scale, 40 * scale, 80 * scale, shade.Fade(0.55f)));
    }

    /// <summary>The school with its clock tower, standing at the given point.</summary>
    public static void School(SKCanvas canvas, float x, float y, float scale, SchoolPaint paint) => canvas.Place(x, y, scale, 0, c =>
    {
        c.Fill(Svg("M-120,0 V-56 H-34 V-104 H34 V-56 H120 V0 Z"), paint.Wall);
        // This shade and the tower's meet at x = 34 without overlapping. Both are translucent, so
        // an overlap would show as a darker strip.
        c.Fill(34, -56, 86, 56, paint.Shade.Fade(0.55f));
        c.Fill(12, -104, 22, 104, paint.Shade.Fade(0.55f));
        c.Fill(Polygon(-128, -54, -116, -70, -34, -70, -34, -54), paint.Roof);
        c.Fill(Polygon(34, -54, 34, -70, 116, -70, 128, -54), paint.Roof);
        c.Fill(Polygon(-42, -102, 0, -138, 42, -102), paint.Roof);
        c.Line(0, -136, 0, -160, paint.Roof, 3);
        c.Fill(Polygon(1, -160, 26, -153, 1, -146), paint.Flag);
        for (int i = 0; i < 4; i++)
            foreach (int side in new[] { -1, 1 })
                foreach (float top in new[] { -46f, -24f })
                    c.Fill(Rounded(side * (48 + i * 19) - 6, top, 12, 14, 1.5f), paint.Window);
        c.Dot(0, -82, 13, paint.Clock);
        c.Line("M0,-90 V-82 L6,-79", paint.Shade.Mix(Ink, 0.5f), 2.6f);
        c.Fill(Svg("M-12,0 V-26 A12,12 0 0 1 12,-26 V0 Z"), paint.Window);
    });
}
