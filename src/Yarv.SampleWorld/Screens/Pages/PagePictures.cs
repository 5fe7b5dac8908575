/*
 * Draws the two footers of the web page window, which differ in their tone. PageScreens loads them
 * by name and reckons its layout with FooterHeight.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What frames web pages.</summary>
static class PagePictures
{
    public const float FooterHeight = 116;

    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("page/footer_news", 576, FooterHeight, canvas => DrawFooter(canvas, Yuzu)),
        Picture.Sized("page/footer_help", 576, FooterHeight, canvas => DrawFooter(canvas, Teal)),
    ];

    /// <summary>A strip whose upper edge is pinked and stitched.</summary>
    static void DrawFooter(SKCanvas canvas, Tone tone)
    {
        // The mirror at half the height turns y into 116 - y. The strip from -4 to 104 comes to
        // lie from 12 to 120, past the picture's lower edge.
        var strip = Pinked(-4, -4, 584, 108, 24).Through(SKMatrix.CreateScale(1, -1, 0, FooterHeight / 2));
        canvas.Fill(strip.At(0, -6), Ink.Base.Fade(0.2f));
        new PaperPiece(strip, tone.Flat).Draw(canvas);
        canvas.Dashes(Svg("M0,24 H576"), White.Fade(0.7f), 2.4f, 11, 8);
    }
}
