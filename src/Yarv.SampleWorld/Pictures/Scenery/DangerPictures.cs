/*
 * Draws the hazards of the fields, each around its own origin and within the bounds given in All.
 * Solid things are assembled as a Cutout, whose parts are stacked in the order they are added, and
 * drawn with the shared Touchable style. The staple, embers, hole and chain are painted straight
 * onto the canvas instead, ink or outline first and colour on top.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What hurts in the fields. What it stands on is at the origin; 52 units are one of the field's.</summary>
static class DangerPictures
{
    static readonly Tone Iron = new(0x5E6E9C, 0x3F4A78);
    static readonly Tone Char = new(0x6B5560, 0x473846);
    static readonly CutoutStyle Touchable = new() { InnerLine = 1.6f };

    public static IEnumerable<Picture> All() =>
    [
        new("danger/pins", new(-30, -50, 30, 4), canvas => Pins().Draw(canvas, style: Touchable)),
        new("danger/pin_plate", new(-30, -20, 30, 5), canvas => Plate().Draw(canvas, style: Touchable)),
        new("danger/stapler", new(-62, -62, 112, 6), canvas => Stapler().Draw(canvas, style: Touchable)),
        new("danger/staple", new(-12, -14, 20, 14), canvas =>
        {
            const string staple = "M-4,-8 H12 M-4,8 H12 M-4,-8 V8";
            // Stroking one path twice, 9 wide and then 4, leaves an ink rim of 2.5 on each side of
            // the steel.
            canvas.Line(staple, Ink, 9);
            canvas.Line(staple, Steel, 4);
        }),
        new("danger/ember_end", new(-26, -18, 26, 12), canvas => DrawEmbers(canvas, Svg("M-22,-6 H26 V8 H-26 Z"))),
        new("danger/ember", new(-26, -18, 26, 12), canvas => DrawEmbers(canvas, Svg("M-26,-6 H26 V8 H-26 Z"))),
        new("danger/pole", new(-22, -30, 22, 30), canvas => new Cutout()
            .Add(Rounded(-5, 0, 10, 26, 3), Steel, shade: 2).Add(Disc(0, -6, 15), Coral, c => c.Dot(-5, -11, 4, Coral.Light), 4)
            .Draw(canvas, style: Touchable)),
        new("danger/hole", new(-52, -52, 52, 52), DrawHole),
        new("danger/dummy", new(-70, -160, 70, 6), canvas => Dummy().Draw(canvas, style: Touchable)),
        new("danger/chain", new(-26, -26, 26, 26), canvas =>
        {
            canvas.Ring(0, 0, 18, Ink, 13);
            canvas.Ring(0, 0, 18, Coral, 7);
        }),
    ];

    /// <summary>
    /// The pins stand at x = -13 and 13, the same places as the golden collars in Plate. The two
    /// are separate pictures, so change both together.
    /// </summary>
    static Cutout Pins()
    {
        var pins = new Cutout();
        foreach (var x in new[] { -13f, 13f })
            pins.Add(Polygon(x - 5, -12, x, -46, x + 5, -12), Steel, shade: 2);
        return pins;
    }

    static Cutout Plate()
    {
        var plate = new Cutout().Add(Rounded(-25, -14, 50, 15, 3), Coral, canvas =>
        {
            // Slanted stripes 8 wide, one every 16, start at x = -26 and stop after 22. The first
            // and last reach past the plate's sides, so the pattern has no gap at either end.
            for (var x = -26; x < 34; x += 16)
                canvas.Fill(Polygon(x - 4, -14, x + 4, -14, x - 4, 2, x - 12, 2), Yuzu);
        }, 0);
        foreach (var x in new[] { -13f, 13f })
            plate.Add(Rounded(x - 9, -18, 18, 6, 3), Gold, shade: 1);
        return plate;
    }

    /// <summary>
    /// The upper arm is a Cutout of its own, with its origin at the hinge, so it can be placed at
    /// (-50, -20) and tilted by 10 degrees as a whole. The yellow disc is added last to cover the
    /// joint.
    /// </summary>
    static Cutout Stapler() => new Cutout()
        .Add(Rounded(-46, -22, 92, 9, 3), Steel, shade: 2)
        .Add("M-54,0 V-8 Q-54,-13 -48,-13 H50 Q56,-13 56,-6 V0 Z", Iron, shade: 4)
        .Add(new Cutout()
            .Add("M-4,0 Q-10,-18 6,-24 L84,-32 Q102,-32 102,-18 V-6 H4 Z", Teal, canvas => canvas.Line(14, -19, 78, -25, Teal.Light, 4), 6)
            .Add(Rounded(88, -12, 14, 13, 2), Steel, shade: 2), -50, -20, 1, -10)
        .Add(Disc(-46, -20, 7), Yuzu, shade: 2);

    static void DrawEmbers(SKCanvas canvas, SKPath paper)
    {
        canvas.Outlined(paper, Char);
        canvas.Within(paper, c =>
        {
            // Flames stand at -24, -12, 0, 12 and 24. Multiples of 24 are coral and the others
            // yellow, so the colours alternate. Their feet, at y = 10, lie below the paper's edge
            // at 8 and are cut off by Within.
            for (var x = -24; x < 30; x += 12)
                c.Fill(Polygon(x - 5, 10, x, -3, x + 5, 10), x % 24 == 0 ? Coral : Yuzu);
        });
    }

    static void DrawHole(SKCanvas canvas)
    {
        // Two jagged discs, with radii 48 and 39, leave a torn rim of about 9 around the dark
        // inside.
        canvas.Outlined(Star(0, 0, 48, 0.82f, 11), Card);
        canvas.Fill(Star(0, 0, 39, 0.84f, 11), Board);
    }

    /// <summary>A rolled exercise book with a bucket for a hat.</summary>
    static Cutout Dummy() => new Cutout()
        .Add(Rounded(-5, -40, 10, 42, 2), Wood, shade: 2)
        .Add(Rounded(-60, -86, 120, 12, 5), Wood, shade: 3)
        .Add(Rounded(-30, -118, 60, 84, 12), Cream, canvas =>
        {
            // Gives three ruled lines, at y = -60, -52 and -44, on the lower part of the book. The
            // bucket, added after the book, covers its upper edge.
            for (var y = -60; y < -36; y += 8)
                canvas.Line(-24, y, 24, y, Sky, 2);
            canvas.Ring(0, -70, 15, Coral, 5);
            canvas.Dot(0, -70, 5, Coral);
            canvas.Line("M-16,-104 l8,7 M-8,-104 l-8,7 M8,-104 l8,7 M16,-104 l-8,7", Ink, 3);
        }, 7)
        .Add("M-30,-116 L-22,-150 H22 L30,-116 Z", Teal, shade: 5);
}
