/*
 * Draws what conversations are shown on: stretchable balloons, their tips, the name plate, the
 * stage's front board, a progress ruler and two backdrops. All yields the pictures one at a time,
 * and their callbacks paint later. The light from above is built by hand in several places, with a
 * shifted copy of a shape as its shadow or lower edge, so the offsets belong to the drawing and
 * not to the caller.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What talks are told on: balloons with their tips, the front board of the stage, and the ruler that shows how far they have come.</summary>
static class TalkPictures
{
    public const float RulerWidth = 30, RulerHeight = 434;
    /// <summary>
    /// This counts the gaps, not the marks: DrawRuler draws 27 marks, the last at 434 - 12.5 - 26 *
    /// 16 = 5.5 from the top.
    /// </summary>
    const int Notches = 26;
    const float Notch = 16, FirstNotch = 12.5f;

    static readonly SKColor Wood = new(0xC8, 0x98, 0x5F), Light = new(0xE9, 0xC5, 0x94), Dark = new(0xC2, 0x92, 0x5F);

    public static IEnumerable<Picture> All()
    {
        // The slice borders are wider than the corner radius, 40 against 34 here, so the curves
        // stay out of the part that stretches. A larger radius needs a larger border.
        yield return Balloon("talk/balloon", Rounded(0, 0, 120, 120, 34), Paper.Base, new(40, 40, 40, 46), hasEdge: true);
        yield return Balloon("talk/whisper", Rounded(0, 0, 120, 120, 56), Paper.Light, new(58, 58, 58, 60), hasEdge: true);
        yield return Balloon("talk/narration", Rounded(0, 0, 120, 120, 12), Board.Base, new(20), hasEdge: false);
        yield return Picture.Element("talk/shout", 520, 180, default, DrawShout, drop: 8);
        // Runs through -1, 0 and 1 for the left, middle and right tip.
        for (var side = -1; side <= 1; side++)
            yield return Tip(side);
        yield return Picture.Element("talk/name", 80, 40, new(22, 4, 22, 4), DrawName, drop: 0);
        yield return new Picture("talk/next", new(-22, -16, 22, 20), DrawNext);
        yield return Picture.Sized("talk/front", 576, 476, DrawFront) with { Scale = 1 };
        yield return Picture.Element("talk/ruler", RulerWidth, RulerHeight, default, DrawRuler, drop: 5);
        // As wide as the ruler it lies on. The dark upper edge is 3 high and fits in the top
        // border of 4, so stretching the strip does not thicken it.
        yield return Picture.Sized("talk/ruler_passed", RulerWidth, 8, canvas =>
        {
            canvas.Fill(0, 0, RulerWidth, 8, Teal.Base.Fade(0.8f));
            canvas.Fill(0, 0, RulerWidth, 3, Ink.Base.Fade(0.6f));
        }) with { Border = new(0, 4, 0, 2) };
        yield return Scenery("talk/pond", static canvas => GalleryScenes.Pond(canvas, isNight: false));
        yield return Scenery("talk/backstage", GalleryScenes.Backstage);
    }

    /// <summary>What lies behind the people, wider than the screen.</summary>
    static Picture Scenery(string name, Action<SKCanvas> paint)
    {
        const float width = 1038, height = 804;
        // The scale comes from the width alone, so the scene keeps its proportions and its height
        // has to suffice for 804.
        return Picture.Sized(name, width, height, canvas => canvas.Place(0, 0, width / GalleryScenes.Width, 0, paint)) with { Scale = 1 };
    }

    static Picture Balloon(string name, SKPath shape, SKColor face, SliceBorder slice, bool hasEdge) => Picture.Element(name, 120, 120, slice, canvas =>
    {
        canvas.Fill(shape.Through(SKMatrix.CreateTranslation(0, 7)), Ink.Base.Fade(0.22f));
        canvas.Outlined(shape, face);
        // Taking away the same shape moved up by 7 leaves a rim along the bottom, up to 7 high,
        // which looks like the thickness of the card.
        if (hasEdge)
            canvas.Within(shape, c => c.Fill(shape.Without(shape.Through(SKMatrix.CreateTranslation(0, -7))), new SKColor(0xE6, 0xD9, 0xBD)));
    }, drop: 8);

    /// <summary>A star with blunt points, as wide as the balloon can be.</summary>
    static void DrawShout(SKCanvas canvas)
    {
        const int points = 34;
        var star = Polygon([.. Enumerable.Range(0, points * 2).SelectMany(static i =>
        {
            // There are 68 corners, alternating between full reach and 0.9 of it. The fifth powers
            // turn the circle into a rounded box: reach is 1 along the axes and grows to about
            // 1.23 towards 45 degrees. Sine and cosine are not both zero, so the power has a
            // finite result.
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / points);
            var reach = MathF.Pow(MathF.Pow(MathF.Abs(cosine), 5) + MathF.Pow(MathF.Abs(sine), 5), -0.2f) * (i % 2 == 0 ? 1 : 0.9f);
            return (float[])[260 + cosine * reach * 260, 90 + sine * reach * 90];
        })]);
        canvas.Fill(star.Through(SKMatrix.CreateTranslation(0, 7)), Ink.Base.Fade(0.22f));
        canvas.Outlined(star, Paper.Base);
    }

    /// <summary>Comes out from behind the name and leans towards the speaker.</summary>
    static Picture Tip(int side)
    {
        var name = side < 0 ? "talk/tip_left" : side > 0 ? "talk/tip_right" : "talk/tip_middle";
        // The sideways shift grows towards the point: with side 1 the point is at x 20 and the
        // feet stay at -30 and 30, so the three tips fit the same place.
        var shape = Svg(FormattableString.Invariant(
            $"M-30,16 Q{-4 + side * 10},-20 {side * 20},-54 Q{14 + side * 14},-22 30,16 Z"));
        return new Picture(name, new(-44, -62, 44, 18), canvas =>
        {
            // The fill covers the inner half of the line, which leaves 3 units of ink outside the
            // shape.
            canvas.Line(shape, Ink, 6);
            canvas.Fill(shape, Paper.Base);
        }) { Frame = new(-30, -54, 30, 16) };
    }

    static void DrawName(SKCanvas canvas)
    {
        var shape = Rounded(0, 0, 80, 40, 20);
        canvas.Outlined(shape, Teal.Shade);
        // The lighter plate is 4 units shorter than the dark one, which shows below it as an edge.
        canvas.Fill(Rounded(0, 0, 80, 36, 18), Teal.Base);
    }

    static void DrawNext(SKCanvas canvas)
    {
        var shape = Polygon(-15, -8, 15, -8, 0, 11);
        canvas.Line(shape, Ink, 7);
        canvas.Fill(shape, Yuzu.Shade);
        // The light copy sits 3 units higher, so the darker one stays visible along the lower
        // sides.
        canvas.Fill(shape.Through(SKMatrix.CreateTranslation(0, -3)), Yuzu.Base);
    }

    /// <summary>Corrugated card, darker with each layer.</summary>
    static void DrawFront(SKCanvas canvas)
    {
        const float layer = 52, top = 8;
        canvas.Fill(0, 0, 576, top, Ink.Base.Fade(0.2f));
        canvas.Fill(0, 5, 576, 476, Ink);
        for (var row = 0; row < 10; row++)
        {
            var y = top + 14 + row * layer;
            // The mix goes from 0 in the first row to 1 in the tenth. The extra unit of height
            // overlaps the next row, so no seam shows between them.
            canvas.Fill(0, y, 576, layer + 1, Light.Mix(Dark, row / 9f));
            canvas.Line(Build(wave =>
            {
                wave.MoveTo(-10, y + 26);
                // The sine repeats every 26 units, twice per layer height, and swings 12 either
                // way. Starting at -10 and going past 576 keeps the ends of the line out of sight.
                for (var x = -10; x < 590; x += 4)
                    wave.LineTo(x, y + 29 + MathF.Sin(x / layer * MathF.PI * 4) * 12);
            }), Wood.Fade(0.5f), 5);
            canvas.Fill(0, y, 576, 5, Wood.Fade(0.7f));
        }

        // The top edge is painted after the rows because it runs down to y 24 and overlaps the
        // first row, which starts at 22.
        canvas.Fill(0, top, 576, 16, new SKColor(0xF0, 0xCF, 0x9C));
        canvas.Fill(0, top + 12, 576, 5, Wood);
    }

    static void DrawRuler(SKCanvas canvas)
    {
        var shape = Rounded(0, 0, RulerWidth, RulerHeight, 6);
        canvas.Fill(shape.Through(SKMatrix.CreateTranslation(0, 5)), Ink.Base.Fade(0.2f));
        canvas.Outlined(shape, Paper.Base);
        for (var i = 0; i <= Notches; i++)
        {
            // Counts upwards from the foot: mark 0 is at 421.5 and mark 5, a long one, at 341.5.
            // Every fifth mark is 16 long, the others 9.
            var y = RulerHeight - FirstNotch - i * Notch;
            canvas.Line(0, y, i % 5 == 0 ? 16 : 9, y, Ink.Shade, 2);
        }
    }
}
