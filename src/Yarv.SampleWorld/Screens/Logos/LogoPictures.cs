/*
 * Draws the paper parts from which Logos builds its banners: a ribbon and a burst for each colour,
 * and one tag for titles. All lists them as pictures with a name, bounds and a drawing action.
 * Each action works around the point 0, 0 and paints from back to front, shadow first and stitches
 * or highlights last, so the order of its calls matters.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The paper behind the letters of logos.</summary>
static class LogoPictures
{
    /// <summary>
    /// The name ends the picture's name, as in "logo/band_teal", and LogoLook.Paper has to be one
    /// of these.
    /// </summary>
    static readonly (string Name, Tone Tone)[] Papers =
        [("yuzu", Yuzu), ("teal", Teal), ("coral", Coral), ("sky", Sky), ("leaf", Leaf), ("violet", Violet), ("board", Board)];

    public static IEnumerable<Picture> All()
    {
        foreach (var (name, tone) in Papers)
        {
            // The bounds leave room for ink and shadow: the ends reach down to 48, their shadow to
            // 55 before ink, and the picture to 66.
            yield return new Picture($"logo/band_{name}", new(-288, -60, 288, 66), canvas => DrawBand(canvas, tone));
            yield return new Picture($"logo/burst_{name}", new(-150, -150, 150, 150), canvas => DrawBurst(canvas, tone));
        }

        yield return new Picture("logo/tag", new(-206, -34, 206, 40), DrawTag);
    }

    /// <summary>A ribbon with notched ends that are folded behind it.</summary>
    static void DrawBand(SKCanvas canvas, Tone tone)
    {
        // The notch lies at half height, 13 between -22 and 48. The inner edges at 200 hide behind
        // the front, which reaches 236.
        var ends = Polygon(-272, -22, -200, -22, -200, 48, -272, 48, -252, 13).With(Polygon(272, -22, 200, -22, 200, 48, 272, 48, 252, 13));
        var front = Rounded(-236, -44, 472, 80, 8);
        canvas.Fill(front.With(ends).Inked(6).At(0, 7), Ink.Base.Fade(0.2f));
        canvas.Outlined(ends, tone.Shade);
        canvas.Outlined(front, tone.Shade);
        // The face is 72 high on a base of 80, so 8 units of shade remain as a lower edge.
        canvas.Fill(Rounded(-236, -44, 472, 72, 8), tone);
        canvas.Fill(Rounded(-228, -38, 456, 5, 2), White.Fade(0.45f));
        canvas.Dashes(Svg("M-226,18 H226"), White.Fade(0.7f), 2.4f, 11, 8);
    }

    static void DrawBurst(SKCanvas canvas, Tone tone)
    {
        // The shadow is 2 larger and 6 lower than the star, and at 146 still within the bounds of
        // 150.
        canvas.Fill(Star(0, 6, 140, 0.8f, 18), Ink.Base.Fade(0.2f));
        new PaperPiece(Star(0, 0, 138, 0.8f, 18), new(tone.Light, tone, tone.Light), ShadeWidth: 6).Draw(canvas);
        canvas.Dashes(Disc(0, 0, 92), White.Fade(0.8f), 5, 15, 12);
    }

    static void DrawTag(SKCanvas canvas)
    {
        var tag = Rounded(-200, -28, 400, 56, 12);
        canvas.Fill(tag.Inked(6).At(0, 5), Ink.Base.Fade(0.2f));
        canvas.Outlined(tag, Paper.Shade);
        canvas.Fill(Rounded(-200, -28, 400, 51, 12), Paper);
    }
}
