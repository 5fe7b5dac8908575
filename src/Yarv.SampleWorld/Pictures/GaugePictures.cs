/*
 * Yields 80-wide gauge pictures, 28 high and a thin 12: for both heights an empty trough, five
 * toned fills and a flat one for what was lost, after a white thin trough. All is an iterator, so
 * a picture is made when the caller asks for the next. Trough and Bar use the same rounded
 * outline, so a fill matches its trough.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Troughs of gauges and what fills them. A fill has the trough's full length and is cut off at its value.</summary>
static class GaugePictures
{
    public static IEnumerable<Picture> All()
    {
        yield return Trough("ui/gauge_thin_blank", 12, White, White);       // takes any colour, line and all
        foreach (var (size, height) in new[] { ("", 28f), ("_thin", 12f) })
        {
            yield return Trough($"ui/gauge{size}", height, Palette.Trough, Ink);

            foreach (var (name, tone) in new[] { ("leaf", Leaf), ("sky", new(Sky.Base, Sky.Shade, Rgb(0xA6DDFB))), ("coral", Coral),
                ("yuzu", Yuzu), ("white", new(White, Silver.Base, White)) })
                yield return Bar($"ui/gauge{size}_{name}", height, canvas => DrawFill(canvas, height, tone));
            yield return Bar($"ui/gauge{size}_lost", height, canvas => canvas.Fill(0, 0, 80, height, LostGauge));
        }
    }

    /// <summary>
    /// Painters may fill plain rectangles, since Within cuts them to the rounded outline. The side
    /// borders are the end's radius plus one: 28 / 2 + 1 = 15.
    /// </summary>
    static Picture Bar(string name, float height, System.Action<SKCanvas> paint) =>
        Picture.Sized(name, 80, height, canvas => canvas.Within(Rounded(0, 0, 80, height, height / 2), paint))
            with { Border = new(height / 2 + 1, 0, height / 2 + 1, 0) };

    static Picture Trough(string name, float height, SKColor colour, SKColor line) => Picture.Element(
        name, 80, height, new(height / 2 + 1, height / 2 - 0.5f, height / 2 + 1, height / 2 - 0.5f),
        canvas => canvas.Outlined(Rounded(0, 0, 80, height, height / 2), colour, lineColor: line), drop: 0);

    static void DrawFill(SKCanvas canvas, float height, Tone tone)
    {
        // The bands overlap, so their order counts: at height 28 the base hides the shade down to
        // 20.2, then the light covers 3.9 to 8.4.
        canvas.Fill(0, 0, 80, height, tone.Shade);
        canvas.Fill(0, 0, 80, height * 0.72f, tone.Base);
        canvas.Fill(0, height * 0.14f, 80, height * 0.16f, tone.Light);
    }
}
