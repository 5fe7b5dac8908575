/*
 * Draws the index tabs of a sheet: four coloured ones standing behind it and the chosen one, which
 * joins it. Both kinds take their outline from Divider, but the chosen one is drawn without a line
 * at the bottom.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Index dividers standing behind a sheet; the chosen one is part of the sheet.</summary>
static class TabPictures
{
    public static IEnumerable<Picture> All()
    {
        foreach (var (name, tone) in new[] { ("coral", Coral), ("teal", Teal), ("leaf", Leaf), ("violet", Violet) })
            yield return Picture.Element($"ui/tab_{name}", 120, 53, new(22, 22, 22, 18), canvas => DrawTab(canvas, tone), drop: 0);

        yield return new Picture("ui/tab_chosen", new(-4, -4, 154, 62), DrawChosen)
        {
            Frame = new(0, 0, 150, 58),
            Border = new(26, 26, 26, 12),
            Anchor = new(75, 29),
        };
    }

    static void DrawTab(SKCanvas canvas, Tone tone)
    {
        var tab = Divider(120, 53);
        canvas.Outlined(tab, tone.Base);
        // The darker foot starts at 37 and runs past the tab's end at 53, where the clip cuts it.
        canvas.Within(tab, c => c.Fill(0, 37, 120, 20, tone.Shade));
    }

    // Open below: the sheet's own line ends at both feet.
    static void DrawChosen(SKCanvas canvas)
    {
        var tab = Divider(150, 62);
        // The clip ends at y 59, above the outline's lower line at 62, which is thus left out. The
        // line is doubled because the fill then covers its inner half.
        canvas.Within(Svg("M-4,-4 H154 V59 H-4 Z"), c => c.Line(tab, Ink, PaperPiece.Line * 2));
        canvas.Fill(tab, Paper);
        canvas.Within(tab, c => c.Fill(0, 0, 150, 7, Yuzu));
    }

    /// <summary>
    /// The corners keep their size at any width: 120 gives a straight top from 19 to 101. Widths
    /// under 38 would make the corners cross.
    /// </summary>
    static SKPath Divider(float width, float height) =>
        Svg($"M0,{height} L3,14 Q5,0 19,0 H{width - 19} Q{width - 5},0 {width - 3},14 L{width},{height} Z");
}
