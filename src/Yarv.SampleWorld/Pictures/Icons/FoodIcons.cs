/*
 * Builds the icons of food and drink. All maps a key to a function that makes a new Cutout when
 * called; stew and soup share Bowl and differ in its two tones. Pieces are added from back to
 * front, so plates and steam come first and whatever lies on top comes last. Small details are
 * painted on a piece by its callback, again in the order in which they should cover each other.
 */
using System;
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What the school shop sells to eat and drink, and dishes from the craft room.</summary>
static class FoodIcons
{
    static readonly Tone Crust = new(0xF0B25E, 0xBF7434);
    static readonly Tone Fried = new(0xD98F45, 0x9E5A2A);
    /// <summary>
    /// The plate's tone is shared by croquette, pudding and fish, so a change here shows in three
    /// icons.
    /// </summary>
    static readonly Tone Plate = new(0xF3FAFF, 0xB9CBE0);

    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["onigiri"] = Onigiri,
        ["noodle_bread"] = NoodleBread,
        ["milk"] = Milk,
        ["ink"] = InkBottle,
        ["melon_bread"] = MelonBread,
        ["croquette"] = Croquette,
        ["pudding"] = Pudding,
        ["candy"] = Candy,
        ["bread"] = Bread,
        ["stew"] = () => Bowl(new(0xF2A65A, 0xB8632E), Leaf),
        ["soup"] = () => Bowl(new(0xFFE58F, 0xE8961E), Coral),
        ["grilled_fish"] = GrilledFish,
        ["lunch_box"] = LunchBox,
        ["feast"] = Feast,
    };

    /// <summary>
    /// The dark sheet ends at 21, one below the rice, so it seems to fold under.
    /// </summary>
    static Cutout Onigiri() => new Cutout()
        .Add(Blob("0,-22 13,-8 22,12 14,20 -14,20 -22,12 -13,-8", 0.17f), Snow, shade: 4)
        .Add("M-9,5 H9 V21 H-9 Z", new(0x3E5A55, 0x27403F), shade: 3, line: 0.8f);

    static Cutout NoodleBread() => new Cutout()
        .Add(Blob("-24,6 -17,-8 0,-12 17,-8 24,6 16,17 -16,17"), Crust, shade: 4)
        .Add(Blob("-18,-3 -10,-9 0,-5 9,-10 18,-4 14,4 0,7 -14,4"), new(0xB8693A, 0x7E4226), canvas =>
        {
            // T continues a curve with the last control point mirrored: (-8,-8) about (-3,-1)
            // gives (2,6), which makes the noodles wave up and down without more points.
            canvas.Line("M-14,-2 Q-8,-8 -3,-1 T8,-3 T15,-2 M-12,3 Q-5,-3 1,3 T13,1", Rgb(0xF3C77B), 2.4f);
            canvas.Dot(-6, -5, 2, Leaf);
            canvas.Dot(7, 1, 2, Coral);
        }, 1, 0.8f);

    /// <summary>
    /// Body, shoulder and top flap meet at y = -6 and -17, so moving one of these edges means
    /// changing two pieces. The blue band is 2 wider than the carton on both sides and so reaches
    /// its rims.
    /// </summary>
    static Cutout Milk() => new Cutout()
        .Add(Polygon(-12, -6, 12, -6, 12, 22, -12, 22), Snow, canvas => canvas.Fill(-14, 4, 28, 10, Sky), 4)
        .Add(Polygon(-12, -6, -7, -17, 7, -17, 12, -6), new(0xE8F4FB, 0xB9CBE0), shade: 2)
        .Add(Polygon(-8, -24, 8, -24, 8, -17, -8, -17), Sky, shade: 0);

    static Cutout InkBottle() => new Cutout()
        .Add(Rounded(-8, -22, 16, 9, 3), new(0x5E5679, 0x2B2545), shade: 2)
        .Add(Blob("-9,-14! 9,-14! 12,-7 21,2 19,20! -19,20! -21,2 -12,-7", 0.14f), new(0xCDEBFA, 0x8FC0DD), canvas =>
        {
            // The ink's surface is a wave around y = 3, and its sides and bottom run past the
            // glass so that no gap shows. The darker side and the white gleam must follow, or the
            // ink would cover them.
            canvas.Fill(Svg("M-24,3 Q-12,-1 0,3 T24,3 V24 H-24 Z"), Violet);
            canvas.Fill(Svg("M10,0 H24 V24 H13 Z"), Violet.Shade.Fade(0.8f));
            canvas.Line("M-13,-2 V6", White.Fade(0.9f), 3.4f);
        }, 4);

    /// <summary>
    /// Two sets of slanting lines cross into a lattice. They are longer than the bread is wide at
    /// those heights, so that they run out at its edge.
    /// </summary>
    static Cutout MelonBread() => new Cutout().Add(
        Blob("-22,8 -16,-10 0,-17 16,-10 22,8 15,16 -15,16"), new(0xE6E07A, 0xB39B3C),
        canvas => canvas.Line("M-20,-12 L14,18 M-8,-18 L24,10 M20,-12 L-14,18 M8,-18 L-24,10", Rgb(0xB39B3C), 2.4f), 4);

    static Cutout Croquette() => new Cutout()
        .Add(Oval(0, 14, 24, 8), Plate, shade: 2)
        .Add(Blob("-23,6 -17,-6 -4,-9 3,4 -4,14 -18,14"), Leaf, shade: 2, line: 0.8f)
        .Add(Blob("-15,6 -12,-8 1,-15 15,-11 21,0 17,11 3,15 -10,14"), Fried, canvas =>
        {
            // Crumbs are placed by hand and painted before the sauce, which may cover some of
            // them.
            foreach (var (x, y) in new[] { (-8f, 6f), (-4f, -6f), (14f, -4f), (16f, 5f), (2f, 11f), (-1f, 2f) })
                canvas.Dot(x, y, 1.7f, Rgb(0xF3C77B));
            canvas.Line("M-5,-9 L1,8 M2,-12 L8,9 M9,-11 L14,7", Rgb(0x6B3524), 3);
        }, 4);

    /// <summary>
    /// The sauce starts above the body's top edge, at -12 against -10, and hides it; its lower edge
    /// runs in waves like drips. The ball reaches down to -17 + 5 = -12, into the sauce's curved
    /// top, so it does not float.
    /// </summary>
    static Cutout Pudding() => new Cutout()
        .Add(Oval(0, 17, 23, 6), Plate, shade: 2)
        .Add("M-12,-10 H12 L17,16 Q0,21 -17,16 Z", Yuzu, shade: 4)
        .Add("M-12,-12 Q0,-16 12,-12 L14,0 Q11,4 8,-1 Q4,5 0,0 Q-4,5 -8,-1 Q-11,4 -14,0 Z", new(0x9A5230, 0x6B3524), shade: 2, line: 0.8f)
        .Add(Disc(0, -17, 5), Coral, shade: 1, line: 0.9f);

    /// <summary>
    /// The right wrapper is the left one turned half around: (-24,-3) becomes (24,3). Their inner
    /// points lie about 9 from the middle, hidden under the disc of 13.5.
    /// </summary>
    static Cutout Candy() => new Cutout()
        .Add(Polygon(-8, 4, -24, -3, -20, 15), Violet, shade: 2)
        .Add(Polygon(8, -4, 24, 3, 20, -15), Violet, shade: 2)
        .Add(Disc(0, 0, 13.5f), Violet, canvas => canvas.Line("M-12,6 Q0,4 4,-13 M-2,14 Q12,8 13,-4", Violet.Light, 4.4f), 4);

    static Cutout Bread() => new Cutout().Add(Blob("-22,4 -18,-11 -6,-14 0,-12 8,-15 20,-9 23,5 17,16 -16,16", 0.19f), Crust, canvas =>
    {
        // Each stroke bends to the right and ends below its middle: for x = 2 it goes from (0,-14)
        // past (5,-6) to (2,0).
        foreach (float x in new[] { -9f, 2f, 13f })
            canvas.Line($"M{x - 2},-14 Q{x + 3},-6 {x},0", Rgb(0xFFE0A0), 3.4f);
    }, 4);

    /// <summary>
    /// The bowl is added after the soup and hides its front: the rim dips from -2 at the sides to 4
    /// in the middle. The soup is 22 to either side, one less than the bowl, and so stays inside
    /// the rim.
    /// </summary>
    static Cutout Bowl(Tone soup, Tone topping) => new Cutout()
        .Add(Svg("M-7,-16 Q-11,-20 -7,-24 M5,-16 Q1,-20 5,-24").Inked(3), Paper, shade: 0, line: 0.6f)
        .Add(Oval(0, -3, 22, 9), soup, canvas =>
        {
            // Toppings are flattened, 4.6 by 3, to match the soup seen at a slant.
            canvas.Dot(-8, -4, 4.6f, 3, topping);
            canvas.Dot(3, -6, 4, 2.6f, White);
            canvas.Dot(9, -1, 4.6f, 3, topping.Shade);
        }, 0)
        .Add("M-23,-2 Q0,10 23,-2 Q21,19 8,20 H-8 Q-21,19 -23,-2 Z", Teal, canvas => canvas.Line("M-20,8 Q0,17 20,8", Cream, 2.6f), 4);

    /// <summary>
    /// The fish follows the plate and lies across its upper edge.
    /// </summary>
    static Cutout GrilledFish() => new Cutout()
        .Add(Oval(0, 9, 24, 10), Plate, shade: 3)
        .Add(Blob("-20,2 -8,-9 8,-7 15,0! 23,-8 22,9 15,3! 6,9 -10,9"), new(0xB98A62, 0x7A5240), canvas =>
        {
            canvas.Dot(-12, -1, 2, Ink);
            canvas.Line("M-4,-6 L0,6 M3,-6 L7,5", Rgb(0x5C3A36), 2.6f);
        });

    static Cutout LunchBox() => new Cutout()
        .Add(Rounded(-23, -15, 46, 32, 7), Coral, shade: 4)
        .Add(Rounded(-18, -11, 36, 22, 4), Snow, canvas =>
        {
            // Only the right half is coloured; the left stays the white of the tray. The line at x
            // = 2 is drawn last and covers the seam.
            canvas.Fill(2, -11, 17, 24, Rgb(0xFFE58F));
            canvas.Dot(-8, 0, 3.6f, Coral);
            canvas.Dot(8, -5, 4, Leaf);
            canvas.Dot(14, 3, 4.4f, Rgb(0xD98F45));
            canvas.Line(2, -12, 2, 12, Ink, 1.8f);
        }, 0, 0.8f);

    /// <summary>
    /// The three balls come first, so the upper box hides their lower parts, from y = -11 down. The
    /// lower box starts at 4, one above the upper box's end at 5, which leaves no gap between them.
    /// </summary>
    static Cutout Feast() => new Cutout()
        .Add(Disc(-12, -14, 7.5f), Snow, canvas => canvas.Fill(-16, -13, 8, 8, Ink), 2)
        .Add(Disc(0, -16, 7.5f), Fried, shade: 2)
        .Add(Disc(12, -14, 7.5f), Leaf, shade: 2)
        .Add(Rounded(-22, -11, 44, 16, 4), Coral, canvas => canvas.Line("M-18,-4 H18", Yuzu, 2.6f), 3)
        .Add(Rounded(-22, 4, 44, 16, 4), Coral, canvas => canvas.Line("M-18,12 H18", Yuzu, 2.6f), 4);
}
