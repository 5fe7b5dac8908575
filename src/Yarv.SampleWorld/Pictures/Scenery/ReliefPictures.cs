/*
 * Draws the small landmarks of the taxi's map in flat colours, mostly with plain fills and without
 * ink outlines. All gives each one its bounds and its paint. The trees and the school come from
 * Backdrop with colours chosen here, the pinwheel borrows its sails from PropPictures, and the
 * rest have methods of their own.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What stands on the taxi's map, with its foot at the origin.</summary>
static class ReliefPictures
{
    static readonly SchoolPaint School = new(Rgb(0xFFF4DE), Rgb(0xE8CDB0), Rgb(0xEE7C68), Rgb(0x7FC4DA), White, Yuzu);

    public static IEnumerable<Picture> All() =>
    [
        new("relief/tree", new(-20, -60, 20, 4), canvas => Backdrop.RoundTree(canvas, 0, 0, 1, Rgb(0x5DB285), Rgb(0x459573))),
        new("relief/fir", new(-20, -68, 20, 4), canvas => Backdrop.PointedTree(canvas, 0, 0, 1, Rgb(0x5DB285), Rgb(0x459573))),
        new("relief/cherry", new(-20, -60, 20, 4), canvas => Backdrop.RoundTree(canvas, 0, 0, 1, Rgb(0xF9BBD0), Rgb(0xD98FB0))),
        new("relief/school", new(-130, -164, 130, 2), canvas => Backdrop.School(canvas, 0, 0, 1, School)),
        new("relief/pinwheel", new(-42, -114, 42, 4), canvas =>
        {
            // The stick has the same measures as the prop's, so the sails fit at the same hub, 74
            // above the foot.
            canvas.Fill(Rounded(-2.4f, -74, 4.8f, 76, 2), Cream.Shade);
            canvas.Place(0, -74, 1, 18, PropPictures.DrawSails);
        }),
        new("relief/pencils", new(-76, -170, 76, 6), DrawPencils),
        new("relief/brushes", new(-20, -70, 40, 4), DrawBrushes),
        new("relief/peak", new(-62, -136, 62, 4), DrawPeak),
        new("relief/markers", new(-26, -50, 26, 4), DrawMarkers),
    ];

    static void DrawPencils(SKCanvas canvas)
    {
        foreach (var (x, y, height, tone) in new[]
            { (-42f, -32f, 66f, Teal), (-4f, -48f, 92f, Coral), (34f, -36f, 74f, Yuzu), (60f, -8f, 56f, Violet), (-64f, 0f, 52f, Sky) })
        {
            // Here x is the middle of a pencil and y its foot. The second one stands at -48 and is
            // 92 high, so its body ends at -140 and its tip at -155.
            canvas.Fill(x - 7, y - height, 14, height, tone.Base);
            canvas.Fill(x + 2, y - height, 5, height, tone.Shade);
            canvas.Fill(Polygon(x - 7, y - height, x, y - height - 15, x + 7, y - height), Rgb(0xFFE3B4));
            // The lead takes the last 5 of the 15 units of the point, where the cone is 7 * 5 / 15
            // = 2.33 to each side; 2.4 covers that.
            canvas.Fill(Polygon(x - 2.4f, y - height - 10, x, y - height - 15, x + 2.4f, y - height - 10), tone.Shade);
        }
    }

    static void DrawBrushes(SKCanvas canvas)
    {
        foreach (var (x, y, tone) in new[] { (-6f, -12f, Coral), (12f, 0f, Yuzu) })
        {
            canvas.Line(x, y, x + 3, y - 40, tone.Base, 6);
            canvas.Fill(Blob("-5,0! -7,-10 0,-24! 7,-10 5,0!").At(x + 3, y - 38), tone.Base);
        }
    }

    /// <summary>A sheet of ruled paper, folded.</summary>
    static void DrawPeak(SKCanvas canvas)
    {
        var lit = Polygon(-58, 0, 0, -130, 8, 0);
        canvas.Fill(lit, Rgb(0xFFFDF4));
        canvas.Within(lit, paper =>
        {
            // Ten rules from -120 to -12, longer than the sheet is wide and cut to the lit side.
            for (var y = -120f; y < 0; y += 12)
                paper.Line(-60, y, 60, y, Rgb(0xB9D3EA), 1.6f);
        });
        canvas.Fill(Polygon(0, -130, 58, 0, 8, 0), Rgb(0xF3A79B));
    }

    static void DrawMarkers(SKCanvas canvas)
    {
        foreach (var (x, height, tone) in new[] { (-18f, 40f, Sky), (-4f, 30f, Coral), (10f, 44f, Yuzu) })
        {
            // Unlike with the pencils, x is the left edge, so the dark strip fills the last 4 of
            // the 10 units.
            canvas.Fill(x, -height, 10, height, tone.Base);
            canvas.Fill(x + 6, -height, 4, height, tone.Shade);
        }
    }
}
