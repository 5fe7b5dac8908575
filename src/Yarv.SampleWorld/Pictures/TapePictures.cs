/*
 * Yields one picture for each pairing of a roll, which gives the colours, with a cut, which gives
 * size and turn. Each picture keeps a callback to Draw with its pair's values. Draw works around
 * the origin: the shadow first, then the turned tape with its stripes clipped to the outline.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// Strips of patterned sticky tape, already turned a little. Their stripes can't be stretched, so each width has its picture.
/// </summary>
static class TapePictures
{
    static readonly (string Name, Tone Tone, SKColor Stripe)[] Rolls =
    [
        ("teal", Teal, Rgb(0x3FB3AA)), ("yuzu", Yuzu, Rgb(0xFFDC7A)), ("coral", Coral, Rgb(0xF98579)), ("violet", Violet, Rgb(0xB39BF0)),
        .. QuestPaper.All.Select(paper => (paper.Name, paper.Tone, paper.Tone.Base.Mix(White, 0.35f))),
    ];

    static readonly (string Name, float Width, float Height, float Turn)[] Cuts =
        [("", 240, 50, -2), ("_short", 182, 38, -5), ("_long", 330, 54, -1.5f), ("_wide", 470, 60, -1)];

    public static IEnumerable<Picture> All()
    {
        // Roll and cut make up the name, as in ui/tape_teal_short. The 14 of spare height holds
        // the swing of that cut's ends, about 8, and the shadow's drop of 4.
        foreach (var (roll, tone, stripe) in Rolls)
            foreach (var (cut, width, height, turn) in Cuts)
                yield return new Picture(
                    $"ui/tape_{roll}{cut}",
                    SKRect.Inflate(new(-width / 2, -height / 2, width / 2, height / 2), 4, 14),
                    canvas => Draw(canvas, width, height, turn, tone, stripe));
    }

    static void Draw(SKCanvas canvas, float width, float height, float turn, Tone tone, SKColor stripe)
    {
        var tape = Tape(width, height);
        canvas.Fill(tape.Turned(turn).At(0, 4), Ink.Base.Fade(0.2f));
        canvas.Place(0, 0, 1, turn, c =>
        {
            c.Fill(tape, tone.Base);
            c.Within(tape, inner =>
            {
                float x = width / 2, y = height / 2;
                // Stripes lean right by 0.6 of the height, so they start a full height before the
                // left edge to reach the top corner too: at 240 by 50, from -170.
                for (float i = -x - height; i < x + height; i += 22)
                    inner.Fill(Polygon(i, y, i + 9, y, i + 9 + height * 0.6f, -y, i + height * 0.6f, -y), stripe);
                inner.Fill(-x, -y, width, 3, White.Fade(0.35f));
            });
        });
    }
}
