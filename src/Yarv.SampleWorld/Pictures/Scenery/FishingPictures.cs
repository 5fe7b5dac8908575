/*
 * Draws what fishing needs: the float, fish as shadows and as catches, the bubble and the star
 * that call for a tap, and a crack. Fish and catches come in Sizes steps, with the step in the
 * picture's name, and DrawShadow serves both the fish and the dark guest.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The float, the shadows of fish in the water, and what calls for a tap.</summary>
static class FishingPictures
{
    /// <summary>
    /// Must not exceed the length of Catches, which DrawCatch indexes by size; a fourth size
    /// without a fourth name would throw.
    /// </summary>
    public const int Sizes = 3;

    static readonly string[] Catches = ["fish_red", "fish_blue", "fish_gold"];

    public static IEnumerable<Picture> All() =>
    [
        new("fishing/lure", new(-16, -22, 16, 18), DrawLure),
        .. Enumerable.Range(0, Sizes).Select(size => new Picture(
            $"fishing/fish{size}", new(-60, -40, 60, 40), c => c.Place(0, 0, 1.1f + 0.5f * size, 0, static c => DrawShadow(c, Rgb(0x5A9AE0))))),
        .. Enumerable.Range(0, Sizes).Select(static size => new Picture($"fishing/catch{size}", new(-96, -90, 96, 90), c => DrawCatch(c, size))),
        new("fishing/bite", new(-82, -82, 82, 104), c => new PaperPiece(Svg("M-76,0 A76,74 0 1 1 14,73 L0,98 L-14,73 A76,74 0 0 1 -76,0 Z"), Yuzu).Draw(c, 4)),
        new("fishing/crack", new(0, 0, 332, 20), DrawCrack),
        new("fishing/guest", new(-42, -20, 42, 20), static c => c.Place(0, 0, 1.6f, 0, static c => DrawShadow(c, Ink))),
        new("fishing/pull", new(-100, -100, 100, 100), c => new PaperPiece(Star(0, 0, 96, 0.8f, 14), Coral).Draw(c, 4)),
    ];

    /// <summary>The fish that the player holds up, before a star.</summary>
    static void DrawCatch(SKCanvas canvas, int size)
    {
        canvas.Fill(Star(0, 0, 88, 0.62f, 12), Yuzu.Light);
        canvas.Fill(Star(0, 0, 64, 0.72f, 12), Paper.Base);
        IconBook.Get(Catches[size]).Draw(canvas, 0, 0, 1.5f + 0.25f * size, new() { InnerLine = 1.6f });
    }

    static void DrawCrack(SKCanvas canvas)
    {
        // Nine zigzags, 36 apart, the last from 296 to 308.
        for (var x = 8; x < 330; x += 36)
        {
            canvas.Line(x, 0, x + 7, 8, Ink, 2);
            canvas.Line(x + 7, 8, x + 2, 11, Ink, 2);
            canvas.Line(x + 2, 11, x + 12, 20, Ink, 2);
        }
    }

    static void DrawLure(SKCanvas canvas)
    {
        new PaperPiece(Rounded(-2, -20, 4, 10, 2), Ink).Draw(canvas, 1);
        new PaperPiece(Disc(0, 2, 12), Paper, c => c.Fill(-14, -12, 28, 14, Coral)).Draw(canvas, 2.4f);
    }

    /// <summary>
    /// The fish looks to the left, with its tail as a separate triangle that overlaps the body from
    /// x 10.
    /// </summary>
    static void DrawShadow(SKCanvas canvas, SKColor colour)
    {
        canvas.Fill(Blob("-24,0 -8,-10 8,-7 16,0! 8,7 -8,10"), colour);
        canvas.Fill(Polygon(10, 0, 25, -10, 25, 10), colour);
    }
}
