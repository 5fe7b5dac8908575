using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Digits as the way of a pen, 12 wide and 18 high. Pictures have no other letters, as those come from the player's fonts.</summary>
static class Numerals
{
    const float Step = 17;

    public static readonly IReadOnlyList<string> All =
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

    /// <summary>Writes a number round a point.</summary>
    /// <param name="height">Of the way; the pen adds its own width.</param>
    /// <param name="line">Width of the ink round the digits; 0 for none.</param>
    public static void Number(this SKCanvas canvas, int number, float x, float y, float height, SKColor colour, float pen, float line = 0)
    {
        var (digits, scale) = (number.ToString(), height / 18);
        SKPath[] ways = [.. digits.Select((digit, i) =>
            Shapes.Svg(All[digit - '0']).At(x + (i - (digits.Length - 1) / 2f) * Step * scale, y, scale))];
        foreach (var way in line > 0 ? ways : [])
            canvas.Line(way, Palette.Ink, pen + 2 * line);
        foreach (var way in ways)
            canvas.Line(way, colour, pen);
    }
}
