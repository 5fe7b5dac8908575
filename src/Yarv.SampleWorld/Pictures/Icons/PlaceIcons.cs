/*
 * Builds the icons of places as stacked cutouts and keeps a table of functions that make them by
 * name. IconBook reads this table twice, once along with the other topics and once more to draw
 * the places in grey under names ending in _off, so one entry here yields both looks. Shop and
 * ArtShop share Stall and differ in the awning's tone, while "gacha" borrows its capsule from
 * CapsuleIcons. Parts are added back to front, so a roof or a head comes after what it partly
 * hides.
 */
using System;
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The places of the bottom menu and what stands in the field.</summary>
static class PlaceIcons
{
    static readonly Tone Skin = new(0xFFE0C4, 0xF3AE90);
    static readonly Tone Door = new(0x9C6339, 0x6E4530);

    /// <summary>
    /// IconBook makes picture names by adding endings such as _small and _off to these keys, so a
    /// key that already ends that way could clash with another place's picture.
    /// </summary>
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["school"] = School,
        ["quest"] = Quest,
        ["party"] = Party,
        ["shop"] = Shop,
        ["craft"] = Craft,
        ["coop"] = Coop,
        ["gacha"] = () => CapsuleIcons.Capsule(Teal),
        ["dungeon"] = Dungeon,
        ["stop"] = Stop,
        ["fishing"] = Fishing,
        ["art_shop"] = ArtShop,
        ["home"] = Home,
        ["boss"] = Boss,
    };

    static Cutout School() => new Cutout()
        .Add("M-22,20 L-22,-4 L22,-4 L22,20 Z", Plaster, canvas =>
        {
            // At 7 wide the windows span -16 to -9 and 9 to 16, mirrored about the door.
            foreach (float x in new[] { -16f, 9f })
                canvas.Fill(Rounded(x, 3, 7, 8, 1), Sky);
            canvas.Fill(Rounded(-4.5f, 6, 9, 16, 2), Wood.Shade);
        })
        .Add(Polygon(-25, -3, -18, -12, 18, -12, 25, -3), Coral, shade: 2)
        .Add("M-8,-3 L-8,-17 L8,-17 L8,-3 Z", Plaster, canvas =>
        {
            canvas.Dot(0, -9, 4.6f, White);
            canvas.Ring(0, -9, 4.6f, Ink, 1.6f);
            // The hands turn about (0,-9), the centre of the clock face, and must move with it.
            canvas.Line("M0,-12 L0,-9 L2,-8", Ink, 1.5f);
        }, 2)
        .Add(Polygon(-11, -16, 0, -26, 11, -16), Coral, shade: 2);

    /// <summary>
    /// The pins are added last, to lie over the top edges of the two notes they hold.
    /// </summary>
    static Cutout Quest() => new Cutout()
        .Add(Rounded(-22, -18, 44, 36, 4), Wood, canvas => canvas.Fill(Rounded(-17, -13, 34, 26, 2), Rgb(0x8FCB8C)), 2)
        .Add(Rounded(-13, -11, 15, 19, 1).Turned(-6), Paper, canvas => canvas.Place(0, 0, 1, -6, c =>
        {
            c.Line(-10, -3, -2, -3, Ink.Shade, 2);
            c.Line(-10, 2, -4, 2, Ink.Shade, 2);
        }), 2, 0.7f)
        .Add(Rounded(2, -7, 12, 15, 1).Turned(7), Yuzu, shade: 2, line: 0.7f)
        .Add(Disc(-7, -11, 3.2f), Coral, shade: 0, line: 0.7f)
        .Add(Disc(8, -6, 3.2f), Coral, shade: 0, line: 0.7f);

    /// <summary>
    /// The person behind goes first and has the smaller head, 9.5 against 12.5. The hair is painted
    /// past the head's edge, to y -16 where the rear head ends at -14.5, and counts on being cut to
    /// the disc.
    /// </summary>
    static Cutout Party() => new Cutout()
        .Add(Blob("2,22! 2,10 12,3 22,10 23,22!"), Sky)
        .Add(Disc(12, -5, 9.5f), Skin, canvas => canvas.Fill(Svg("M0,-16 H24 V-6 Q12,-12 0,-3 Z"), Rgb(0x4B5FA8)), 2)
        .Add(Blob("-23,22! -22,8 -8,0 6,8 7,22!"), Teal)
        .Add(Disc(-8, -9, 12.5f), Skin, canvas => canvas.Fill(Svg("M-24,-24 H8 V-8 Q2,-16 -8,-12 Q-16,-14 -24,-4 Z"), Rgb(0xF7A24B)), 2);

    static Cutout Shop() => Stall(Coral);

    static Cutout ArtShop() => Stall(Violet);

    static Cutout Stall(Tone awning) => new Cutout()
        .Add(Rounded(-19, -6, 38, 27, 3), Plaster, canvas =>
        {
            canvas.Fill(Rounded(-13, 4, 12, 18, 1), Wood.Shade);
            canvas.Fill(Rounded(3, 4, 11, 9, 1), Sky);
        })
        .Add("M-20,-20 L20,-20 L25,-5 Q21,1 16.5,-4 Q12,1 8,-4 Q4,1 0,-4 Q-4,1 -8,-4 Q-12,1 -16.5,-4 Q-21,1 -25,-5 Z", awning, canvas =>
        {
            // The two stripes widen from 6 at the top to 9.5 at the bottom, as the awning itself
            // spreads from 40 to 50. They run past it, from y -22 to 4, so that they reach both of
            // its edges.
            foreach (float x in new[] { -12.5f, 4f })
                canvas.Fill(Polygon(x + 2, -22, x + 8, -22, x + 9, 4, x - 0.5f, 4), Paper);
        }, 0);

    /// <summary>
    /// Handle and head are turned by the same 40 degrees, which keeps them square to each other.
    /// </summary>
    static Cutout Craft() => new Cutout()
        .Add(Rounded(-3.6f, -12, 7.2f, 36, 3).Turned(40), Wood, shade: 2)
        .Add(Svg("M-15,-20 L8,-20 Q15,-19 17,-10 L8,-10 L8,-7 L-15,-7 Z").At(3, 1, 1, 40), Steel)
        .Add(Star(-13, 13, 8, 0.46f, 4), Yuzu, shade: 0, line: 0.8f);

    static Cutout Coop()
    {
        var swords = new Cutout();
        // The sign mirrors the angle, -42 and then 42, so the swords cross with the second on top.
        // Blade, guard and grip are written upright and turned about the origin by one angle,
        // which keeps them in line.
        foreach (int side in new[] { -1, 1 })
            swords
                .Add(Svg("M-4,8 L-4,-20 L0,-26 L4,-20 L4,8 Z").Turned(side * 42), Steel, shade: 2)
                .Add(Rounded(-8.5f, 7, 17, 5, 2.5f).Turned(side * 42), Yuzu, shade: 0)
                .Add(Rounded(-3, 11, 6, 12, 3).Turned(side * 42), side < 0 ? Coral : Teal, shade: 0);
        return swords;
    }

    /// <summary>
    /// Both arches are half ellipses whose radius is half their width: 22 for 44 and 13 for 26. To
    /// widen one, change the radius and both ends.
    /// </summary>
    static Cutout Dungeon() => new Cutout()
        .Add("M-22,21 V-4 A22,20 0 0 1 22,-4 V21 Z", new(0xB9A6C9, 0x7C6A99), canvas =>
            canvas.Line("M-22,4 H-14 M-20,-8 L-13,-4 M-10,-20 L-7,-13 M22,4 H14 M20,-8 L13,-4 M10,-20 L7,-13 M0,-24 V-15", Rgb(0x7C6A99),
                2.2f))
        .Add("M-13,21 V-1 A13,13 0 0 1 13,-1 V21 Z", Board, canvas =>
        {
            canvas.Dot(-5, 4, 2.4f, 3.4f, Yuzu);
            canvas.Dot(5, 4, 2.4f, 3.4f, Yuzu);
        }, 0, 0.9f);

    /// <summary>
    /// The round sign reaches down to y 5 and is added last, so it hides the top of the pole at y
    /// -6.
    /// </summary>
    static Cutout Stop() => new Cutout()
        .Add(Rounded(-2.6f, -6, 5.2f, 28, 2), Steel, shade: 1)
        .Add(Rounded(-12, 17, 24, 6, 3), Ink.Shade, shade: 0)
        .Add(Disc(0, -9, 14), Yuzu, canvas =>
        {
            canvas.Fill(Svg("M-8,-5 V-10 Q-8,-14 -4,-14 H3 L8,-9 V-5 Z"), Ink);
            canvas.Dot(-4, -4, 2.4f, Ink);
            canvas.Dot(4, -4, 2.4f, Ink);
        });

    /// <summary>
    /// The line starts at the rod's tip, (17,-21), and the reel at (-10,9) lies on the rod's axis,
    /// so both have to follow if the rod moves.
    /// </summary>
    static Cutout Fishing() => new Cutout()
        .Add(Svg("M17,-21 V4 Q17,8 13,8").Inked(1.6f), Ink.Shade, shade: 0, line: 0)
        .Add(Limb(-20, 20, 3.4f, 17, -21, 1.8f), Wood, shade: 1)
        .Add(Disc(-10, 9, 5), Steel, shade: 1, line: 0.8f)
        .Add(Blob("2,13 9,7 18,13! 23,8 23,18 18,13! 9,19"), Coral, canvas => canvas.Dot(7, 12, 1.6f, Ink), 2);

    /// <summary>
    /// The eaves at y 1 overlap the wall, which starts at y -2, so no seam shows. The door runs to
    /// y 22, past the wall's foot at 20, and so leaves no strip of plaster below it.
    /// </summary>
    static Cutout Home() => new Cutout()
        .Add("M-16,20 V-2 H16 V20 Z", Plaster, canvas => canvas.Fill(Rounded(-5, 6, 10, 16, 2), Door))
        .Add(Polygon(-23, 1, 0, -21, 23, 1), Teal, shade: 4);

    /// <summary>
    /// The horns mirror each other in x and go first, so that the head covers their roots.
    /// </summary>
    static Cutout Boss() => new Cutout()
        .Add(Polygon(-14, -10, -22, -24, -4, -17), Paper, shade: 2)
        .Add(Polygon(14, -10, 22, -24, 4, -17), Paper, shade: 2)
        .Add(Blob("-20,-6 -10,-18 10,-18 20,-6 17,12 0,21 -17,12"), Coral, canvas =>
        {
            canvas.Line("M-14,-8 L-4,-3 M14,-8 L4,-3", Ink, 3.4f);
            canvas.Dot(-8, 0, 3, 3.6f, Yuzu);
            canvas.Dot(8, 0, 3, 3.6f, Yuzu);
            canvas.Fill(Svg("M-10,8 H10 L7,15 H-7 Z"), Ink);
            // The fangs hang from the mouth's upper edge at y 8 and must follow the dark fill, or
            // it would cover them.
            canvas.Fill(Polygon(-8, 8, -4, 8, -6, 12), White);
            canvas.Fill(Polygon(8, 8, 4, 8, 6, 12), White);
        }, 4);
}
