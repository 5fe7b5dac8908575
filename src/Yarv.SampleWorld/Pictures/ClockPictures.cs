using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The clock's digits, its window and what crosses it, and the strip that warns of danger.</summary>
static class ClockPictures
{
    static readonly string[] Digits =
    [
        "M0,-9 Q6,-9 6,0 Q6,9 0,9 Q-6,9 -6,0 Q-6,-9 0,-9 Z",
        "M-4,-6 L1,-9 V9",
        "M-5.5,-4.5 Q-5,-9 0,-9 Q5.5,-9 5.5,-4.5 Q5.5,-1 -5.5,9 H6",
        "M-5,-7 Q-3,-9 0,-9 Q5,-9 5,-5 Q5,-1 -1,-1 Q6,-1 6,4 Q6,9 0,9 Q-4,9 -6,6",
        "M3,9 V-9 L-6,4 H7",
        "M5,-9 H-4 L-5,-1 Q-2,-3 1,-3 Q6,-2.5 6,3 Q6,9 0,9 Q-4,9 -6,6",
        "M4,-9 Q-6,-5 -6,3 Q-6,9 0,9 Q6,9 6,3 Q6,-2 0,-2 Q-5,-2 -6,3",
        "M-6,-9 H6 Q0,0 -1.5,9",
        "M0,-1 Q-5,-1 -5,-5 Q-5,-9 0,-9 Q5,-9 5,-5 Q5,-1 0,-1 Q6,-1 6,4 Q6,9 0,9 Q-6,9 -6,4 Q-6,-1 0,-1 Z",
        "M-4,9 Q6,5 6,-3 Q6,-9 0,-9 Q-6,-9 -6,-3 Q-6,2 0,2 Q5,2 6,-3",
    ];

    public static IEnumerable<Picture> All() =>
    [
        .. Digits.Select((svg, i) => Digit($"clock/{i}", 9, svg)),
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

    static Picture Digit(string name, float half, string svg) => new(name, new(-half, -13, half, 13), canvas => canvas.Line(svg, Ink, 4));

    static void DrawWindow(SKCanvas canvas)
    {
        var window = new PaperPiece(Rounded(0, 0, 140, 92, 18), Paper, c =>
        {
            c.Fill(0, 0, 140, 48, Sky.Light);
            c.Fill(0, 46, 140, 3, Ink);
        });
        window.DrawShadow(canvas);
        window.Draw(canvas);
    }
}
