/*
 * Builds small paper icons from layered shapes and offers them by name through a table of
 * factories. Looking up a name yields a function, and calling it builds a new Cutout, so icons are
 * made on demand. Some drawing methods take tones, so that one shape serves several names. The
 * icons lie around the origin and reach roughly 24 units from it, with y growing downwards and
 * later pieces covering earlier ones.
 */
using System;
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Money, tickets, medals, elements and other things that are only counted.</summary>
static class ValueIcons
{
    /// <summary>
    /// Names are matched exactly, case included. A name written twice would not fail but keep the
    /// later entry, since the initializer assigns through the indexer.
    /// </summary>
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["coin"] = Coin,
        ["gem"] = Gem,
        ["star"] = () => new Cutout().Add(Star(0, 2, 23, 0.54f), Yuzu),
        ["ticket"] = () => Ticket(Coral, Yuzu.Light),
        ["encore_ticket"] = () => Ticket(Violet, Yuzu.Light),
        ["capsule_ticket"] = () => Ticket(Teal, Yuzu.Light),
        ["medal"] = () => Medal(Gold, Coral),
        ["medal_silver"] = () => Medal(Silver, Sky),
        ["title"] = Title,
        ["stamp"] = Stamp,
        ["heart"] = () => Heart(Coral),
        ["heart_off"] = () => Heart(new(0xC9C4D4, 0x9B93AE)),
        ["lock"] = Lock,
        ["crown"] = Crown,
        ["skull"] = Skull,
        ["fire"] = Fire,
        ["water"] = Water,
        ["wood"] = Wooden,
        ["light"] = () => new Cutout().Add(Star(0, 0, 23, 0.6f, 8), Yuzu, canvas => canvas.Dot(0, 0, 8, Yuzu.Light)),
        ["dark"] = () => new Cutout().Add("M6,-21 A21,21 0 1 0 21,8 A17,17 0 0 1 6,-21 Z", Violet, shade: 4),
    };

    static Cutout Coin() => new Cutout().Add(Disc(0, 0, 21), Yuzu, canvas =>
    {
        canvas.Ring(0, 0, 14.5f, Rgb(0xC97A12), 2.6f);
        canvas.Fill(Star(0, 0, 9.5f, 0.5f), Rgb(0xFFF3C4));
    }, 4);

    /// <summary>
    /// The facets paint light and shadow themselves, so the piece's own shade is 0. They meet at y
    /// = -5, so a corner moved there, such as x = -8, has to move in each polygon that shares it.
    /// </summary>
    static Cutout Gem() => new Cutout().Add(Polygon(-14, -18, 14, -18, 23, -5, 0, 22, -23, -5), Sky, canvas =>
    {
        canvas.Fill(Polygon(-14, -18, 0, -18, -8, -5, -23, -5), Rgb(0xBDEBFF));
        canvas.Fill(Polygon(0, -18, 14, -18, 8, -5, -8, -5), Rgb(0x8FD5FA));
        canvas.Fill(Polygon(8, -5, 23, -5, 0, 22), Sky.Shade);
    }, 0);

    /// <summary>
    /// Both arcs run against the clock, so they bite a notch of radius 5 into each short side. The
    /// outline is turned by -12 degrees and the marks are placed at the same angle; change one
    /// alone and they no longer lie square on the ticket.
    /// </summary>
    static Cutout Ticket(Tone tone, SkiaSharp.SKColor star) => new Cutout()
        .Add(Svg("M-22,-13 H22 V-5 A5,5 0 0 0 22,5 V13 H-22 V5 A5,5 0 0 0 -22,-5 Z").Turned(-12), tone,
            canvas => canvas.Place(0, 0, 1, -12, c =>
        {
            c.Dashes(Svg("M9,-12 V12"), Paper, 2.4f, 4, 3);
            c.Fill(Star(-5, 0, 8, 0.5f), star);
        }));

    /// <summary>
    /// The two ribbons cross, the second over the first. The disc comes last because it reaches up
    /// to y = -6.5 and so hides their lower ends at y = 2.
    /// </summary>
    static Cutout Medal(Tone metal, Tone ribbon) => new Cutout()
        .Add("M-13,-24 H-3 L4,-2 L-5,2 Z", ribbon, canvas => canvas.Line(-8, -26, 1, 2, White.Fade(0.7f), 2.6f), 2)
        .Add("M13,-24 H3 L-4,-2 L5,2 Z", ribbon, canvas => canvas.Line(8, -26, -1, 2, White.Fade(0.7f), 2.6f), 2)
        .Add(Disc(0, 8, 14.5f), metal, canvas => canvas.Fill(Star(0, 8, 8, 0.5f), White.Fade(0.75f)), 3);

    static Cutout Title() => new Cutout()
        .Add("M-12,4 L-17,23 L-9,19 L-3,24 L2,8 Z", Coral, shade: 2)
        .Add("M12,4 L17,23 L9,19 L3,24 L-2,8 Z", Coral, shade: 2)
        .Add(Star(0, -4, 20, 0.82f, 12), Yuzu)
        .Add(Disc(0, -4, 11), Paper, canvas => canvas.Fill(Star(0, -4, 7, 0.5f), Coral), 2, 0.8f);

    /// <summary>
    /// The coral strip at the foot is added last: it starts at y = 16 and overlaps the wood, which
    /// ends at 18.
    /// </summary>
    static Cutout Stamp() => new Cutout()
        .Add(Rounded(-17, 6, 34, 12, 3), Wood)
        .Add("M-5,6 Q-3,-4 -9,-9 A11,11 0 1 1 9,-9 Q3,-4 5,6 Z", Coral, shade: 4)
        .Add(Rounded(-19, 16, 38, 5, 2), Coral.Far, shade: 0, line: 0.8f);

    static Cutout Heart(Tone tone) => new Cutout().Add(
        "M0,18 C-30,-2 -19,-22 -7,-19 Q-1,-17 0,-11 Q1,-17 7,-19 C19,-22 30,-2 0,18 Z", tone,
        canvas => canvas.Line("M-13,-6 Q-13,-12 -8,-13", White, 3.4f), 4);

    /// <summary>
    /// The shackle is an open line given a width of 5. Its ends at y = -3 lie under the body, which
    /// starts at -4, so the body has to be added after it.
    /// </summary>
    static Cutout Lock() => new Cutout()
        .Add(Svg("M-9,-3 V-10 Q-9,-19 0,-19 Q9,-19 9,-10 V-3").Inked(5), Steel.Far, shade: 0)
        .Add(Rounded(-15, -4, 30, 23, 5), Yuzu, canvas =>
        {
            canvas.Dot(0, 5, 3.6f, Ink);
            canvas.Line(0, 6, 0, 12, Ink, 3.4f);
        });

    static Cutout Crown() => new Cutout()
        .Add("M-21,14 L-23,-10 L-10,0 L0,-18 L10,0 L23,-10 L21,14 Z", Gold, canvas =>
        {
            canvas.Dot(0, 3, 3.4f, Coral);
            canvas.Dot(-11, 6, 2.6f, Teal);
            canvas.Dot(11, 6, 2.6f, Teal);
        })
        .Add(Rounded(-22, 11, 44, 8, 3), Gold, shade: 2);

    /// <summary>
    /// The jaw comes first, so that the lower edge of the head, down to y = 11, covers its top at y
    /// = 6.
    /// </summary>
    static Cutout Skull() => new Cutout()
        .Add(Rounded(-9, 6, 18, 15, 4), Snow, canvas => canvas.Line("M-3,14 V22 M3,14 V22", Ink.Shade, 2))
        .Add(Blob("-20,-3 -14,-19 14,-19 20,-3 13,11 -13,11"), Snow, canvas =>
        {
            canvas.Dot(-8, -2, 5, 6, Ink);
            canvas.Dot(8, -2, 5, 6, Ink);
            canvas.Fill(Polygon(0, 3, 3, 8, -3, 8), Ink);
        }, 4);

    static Cutout Fire() => new Cutout().Add(
        Blob("0,-23! 12,-8 17,6 8,20 -8,20 -17,6 -12,-4! -6,-4 -4,-12"), Coral,
        canvas => canvas.Fill(Blob("0,-4! 8,8 4,19 -5,19 -8,9"), Yuzu), 4);

    static Cutout Water() => new Cutout().Add(
        Blob("0,-23! 14,0 12,16 0,21 -12,16 -14,0"), Sky, canvas => canvas.Line("M-7,4 Q-8,11 -2,14", White, 3.6f), 4);

    static Cutout Wooden() => new Cutout().Add(
        Blob("18,-20! 20,2 8,17 -8,15 -15,6 -12,-10 2,-18"), Leaf,
        canvas => canvas.Line("M-20,22 Q-4,4 10,-8 M-2,5 L8,6 M-1,4 L-3,-6", Leaf.Shade, 3), 4);
}
