/*
 * Draws round faces and reused icons as pictures that are named by their place in one array. Names
 * and All both count through Paints and format the number with Name, so the two lists always
 * agree. Face and Icon only return lambdas; nothing is drawn, and no icon looked up, until one of
 * these is run.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Small pictures within texts, which name them by number. Number 0 also stands for what isn't one.</summary>
public static class EmojiPictures
{
    const float Half = 24;

    /// <summary>
    /// The index is the number that texts use, so add at the end: an insertion would change the
    /// meaning of all later numbers.
    /// </summary>
    static readonly Action<SKCanvas>[] Paints =
    [
        Face(Yuzu, "M-7,6 Q0,12 7,6"),
        Face(Yuzu, "M-9,4 Q0,18 9,4 Z", isShut: true),
        Face(Sky, "M-6,11 Q0,5 6,11", c => new PaperPiece(Blob("0,-6! 4,2 3,6 0,7 -3,6 -4,2").At(11, 6), Sky).Draw(c, 1.8f)),
        Face(Coral, "M-6,10 Q0,5 6,10", c => c.Line("M-12,-9 L-4,-6 M12,-9 L4,-6", Ink, 3)),
        Face(Yuzu, "M0,7 A3,4 0 1 1 -0.1,7 Z"),
        Icon("heart"),
        Icon("star"),
        Icon("onigiri"),
        Icon("sword"),
        Icon("coin"),
        Icon("bulb"),
        Icon("taxi"),
    ];

    public static IEnumerable<string> Names => Enumerable.Range(0, Paints.Length).Select(Name);

    public static IEnumerable<Picture> All() => Paints.Select((paint, i) => new Picture(Name(i), new(-Half, -Half, Half, Half), paint));

    static string Name(int number) => $"emoji/{number:00}";

    static Action<SKCanvas> Icon(string icon) => canvas => IconBook.Get(icon).Draw(canvas, 0, 0, 0.84f, new() { Line = 2.6f, InnerLine = 1.9f });

    /// <summary>
    /// Extras such as a tear or brows come last, over the eyes and mouth.
    /// </summary>
    static Action<SKCanvas> Face(Tone paper, string mouth, Action<SKCanvas>? more = null, bool isShut = false) => canvas =>
    {
        new PaperPiece(Disc(0, 0, 19), paper).Draw(canvas);
        if (isShut)
            canvas.Line("M-11,-3 Q-7,-9 -3,-3 M3,-3 Q7,-9 11,-3", Ink, 3);
        else
            foreach (var x in new[] { -7f, 7f })
                canvas.Dot(x, -3, 2.4f, 3.4f, Ink);
        canvas.Line(mouth, Ink, 3);
        more?.Invoke(canvas);
    };
}
