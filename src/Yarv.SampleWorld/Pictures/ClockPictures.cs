/*
 * Builds the pictures of the clock and the warning strip as one list, with most shapes given as
 * lines or paper pieces in place. Digits are numbered by their position in Numerals.All, so the
 * order there decides which name shows which sign.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The clock's digits, its window and what crosses it, and the strip that warns of danger.</summary>
static class ClockPictures
{
    public static IEnumerable<Picture> All() =>
    [
        .. Numerals.All.Select((svg, i) => Digit($"clock/{i}", 9, svg)),
        Digit("clock/colon", 5, "M0,-4 v0.1 M0,5 v0.1"),
        new("clock/sun", new(-18, -18, 18, 18), canvas =>
        {
            new PaperPiece(Star(0, 0, 16, 0.72f, 10), Yuzu).Draw(canvas, 2);
            canvas.Dot(0, 0, 7.5f, Yuzu.Light);
        }),
        new("clock/moon", new(-18, -18, 18, 18), canvas => new PaperPiece(Svg("M4,-13 A13,13 0 1 0 13,5 A10.5,10.5 0 0 1 4,-13 Z"), Violet).Draw(canvas, 2)),
        Picture.Element("clock/window", 140, 92, default, DrawWindow),
        Picture.Sized("ui/warning", 576, 22, canvas => canvas.Fill(Pinked(0, 0, 576, 20, 36), White)),
    ];

    /// <summary>
    /// Centred on the origin and 26 high whatever the width: digits take 18 and the colon 10.
    /// </summary>
    static Picture Digit(string name, float half, string svg) => new(name, new(-half, -13, half, 13), canvas => canvas.Line(svg, Ink, 4));

    static void DrawWindow(SKCanvas canvas)
    {
        var window = new PaperPiece(Rounded(0, 0, 140, 92, 18), Paper, c =>
        {
            c.Fill(0, 0, 140, 48, Sky.Light);
            // Covers the sky's lower edge at 48 with a line from 46 to 49.
            c.Fill(0, 46, 140, 3, Ink);
        });
        // The shadow goes first, or it would lie over the window.
        window.DrawShadow(canvas);
        window.Draw(canvas);
    }
}
