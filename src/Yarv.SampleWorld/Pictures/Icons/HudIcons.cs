/*
 * Builds icons as layered cutouts and offers them by name through a table of functions. IconBook
 * merges this table with those of the other topics and calls a function when it needs the icon, so
 * each call makes a new Cutout. Within a method the order of the Add calls is the stacking order,
 * with later parts lying over earlier ones. Mark, Status, Shield and Arrow serve several entries,
 * which pass in the tone or the direction.
 */
using System;
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Stickers of the field display, and marks that hang over people and things.</summary>
static class HudIcons
{
    static readonly Tone PhoneCase = new(0x51478A, 0x352C63);
    static readonly Tone Screen = new(0xBDEBFF, 0x5AB7EE);

    /// <summary>
    /// A name must not occur in another topic's table either: IconBook joins them with
    /// ToDictionary, which throws on a duplicate key.
    /// </summary>
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["phone"] = Phone,
        ["taxi"] = Taxi,
        ["chat"] = Chat,
        ["bulb"] = Bulb,
        ["bag"] = Bag,
        ["map"] = Map,
        ["flag"] = Flag,
        ["mark_quest"] = () => Mark("M0,-15 V4", 13, Yuzu),
        ["mark_done"] = () =>
            new Cutout().Add(Star(0, 0, 24, 0.82f, 12), Leaf).Add(Svg("M-9,0 L-3,7 L10,-7").Inked(6), White, shade: 0, line: 0.7f),
        ["mark_talk"] = Talk,
        ["mark_alarm"] = () => Mark("M0,-15 V4", 13, Coral),
        ["attack_up"] = () => Status("sword", Coral, true),
        ["defence_up"] = () => Shield(true),
        ["attack_down"] = () => Status("sword", Sky, false),
        ["defence_down"] = () => Shield(false),
        ["poison"] = Poison,
        ["stun"] = Stun,
        ["sleep"] = Sleep,
        ["blindfold"] = Blindfold,
        ["swapped"] = Swapped,
    };

    static Cutout Phone() => new Cutout()
        .Add(Rounded(-13.5f, -24, 27, 48, 6), PhoneCase, shade: 2)
        .Add(Rounded(-9.5f, -18, 19, 32, 2), Screen, canvas =>
        {
            SkiaSharp.SKColor[] apps = [Coral, Yuzu, Leaf, White, Violet, Teal];
            // Two columns and three rows: i % 2 picks the column, the whole-number division i / 2
            // the row. For i = 3 that gives x 1 * 9 - 7.5 = 1.5 and y 1 * 8 - 16 = -8. A fourth
            // row would start at y 8 and end right on the screen's lower edge at 14.
            for (int i = 0; i < apps.Length; i++)
                canvas.Fill(Rounded(i % 2 * 9 - 7.5f, i / 2 * 8 - 16, 6, 6, 1.6f), apps[i]);
        }, 0, 0.6f)
        .Add(Disc(0, 18.4f, 2.2f), Paper.Flat, shade: 0, line: 0);

    static Cutout Taxi()
    {
        var taxi = new Cutout().Add(Blob("-23,12! -23,0 -15,-3 -10,-14! 9,-14! 16,-3 23,1 23,12!", 0.14f), Yuzu, canvas =>
        {
            canvas.Fill(Polygon(-11, -3, -7, -10.5f, -1, -10.5f, -1, -3), Rgb(0xBDEBFF));
            canvas.Fill(Polygon(2, -3, 2, -10.5f, 7, -10.5f, 12, -3), Rgb(0xBDEBFF));
            // Gives four checks, at x -23, -11, 1 and 13, with gaps as wide as the checks.
            for (float x = -23; x < 20; x += 12)
                canvas.Fill(x, 2, 6, 4, Ink);
        });
        // Add changes the cutout in place, so its result can be dropped here. The wheels come
        // after the body because its lower edge at y 12 runs through their centres and has to be
        // covered.
        foreach (float x in new[] { -12f, 12f })
            taxi.Add(Disc(x, 12, 6), new(0x5E5679, 0x2B2545), shade: 2, line: 0.7f).Add(Disc(x, 12, 2), Paper.Flat, shade: 0, line: 0);
        return taxi.Add(Rounded(-5, -20, 10, 6, 2), Coral, shade: 0, line: 0.8f);
    }

    static Cutout Chat() => new Cutout().Add(
        "M-16,-19 H16 Q23,-19 23,-12 V4 Q23,11 16,11 H0 L-10,21 L-9,11 H-16 Q-23,11 -23,4 V-12 Q-23,-19 -16,-19 Z", Paper, canvas =>
        {
            // Without its tail the balloon runs from y -19 to 11, so -4 is its middle.
            foreach (float x in new[] { -10f, 0, 10 })
                canvas.Dot(x, -4, 3, Teal);
        });

    /// <summary>
    /// The balloon of Chat, but with the tip of the tail at x 0, so that it points straight down.
    /// </summary>
    static Cutout Talk() => new Cutout().Add(
        "M-16,-19 H16 Q23,-19 23,-12 V4 Q23,11 16,11 H6 L0,21 L-6,11 H-16 Q-23,11 -23,4 V-12 Q-23,-19 -16,-19 Z", Yuzu, canvas =>
        {
            canvas.Dot(-7, -6, 2.6f, 3.4f, Ink);
            canvas.Dot(7, -6, 2.6f, 3.4f, Ink);
            canvas.Line("M-5,2 Q0,7 5,2", Ink, 2.6f);
        });

    /// <summary>
    /// The glass goes on last and covers the top 2 units of the socket, which starts at y 10.
    /// </summary>
    static Cutout Bulb() => new Cutout()
        .Add(Rounded(-7, 10, 14, 12, 4), Steel, canvas => canvas.Line(-9, 16, 9, 16, Ink, 2), 2)
        .Add(Blob("0,-23 15,-15 17,-2 8,8 7,12! -7,12! -8,8 -17,-2 -15,-15", 0.19f), Yuzu, canvas =>
        {
            canvas.Line("M-4,11 V2 L0,-3 L4,2 V11", Rgb(0xA85C12), 2.2f);
            canvas.Line("M-10,-8 Q-8,-15 -2,-16", White, 3.2f);
        }, 4);

    /// <summary>
    /// The strap goes first so that body and flap cover its ends. The flap's curve is lowest at y
    /// 4, and the buckle, from y -1 to 7, sits across that edge.
    /// </summary>
    static Cutout Bag() => new Cutout()
        .Add(Svg("M-8,-12 Q-8,-22 0,-22 Q8,-22 8,-12").Inked(4), Wood.Far, shade: 0)
        .Add(Blob("-18,-12! 18,-12! 22,14 16,21 -16,21 -22,14", 0.16f), Wood, shade: 4)
        .Add("M-20,-12 H20 V0 Q0,8 -20,0 Z", new(0xE8B57A, 0x9C6339), shade: 2, line: 0.8f)
        .Add(Rounded(-5, -1, 10, 8, 2), Yuzu, shade: 0, line: 0.8f);

    static Cutout Map() => new Cutout()
        .Add("M-22,-14 L-8,-19 L8,-13 L22,-18 V13 L8,18 L-8,12 L-22,17 Z", new(0xF6E3B8, 0xCFA96C), canvas =>
        {
            canvas.Fill(Svg("M-24,4 Q-10,-2 2,6 T24,4 V24 H-24 Z"), Leaf);
            // A thin veil of ink sets off the right-hand panel. It follows the land, which it has
            // to darken too, and precedes the route and the cross, which it must not dim.
            canvas.Fill(Svg("M8,-13 L22,-18 V13 L8,18 Z"), Ink.Base.Fade(0.12f));
            canvas.Dashes(Svg("M-15,8 Q-6,-8 12,-4"), Coral.Shade, 2.6f, 4, 3);
            canvas.Line("M10,-8 L16,-2 M16,-8 L10,-2", Coral.Shade, 2.8f);
        }, 0);

    /// <summary>
    /// The cloth starts at x -10, inside the pole's right edge at -9.6, so no gap shows between
    /// them.
    /// </summary>
    static Cutout Flag() => new Cutout()
        .Add(Rounded(-14, -22, 4.4f, 45, 2), Wood, shade: 1)
        .Add("M-10,-20 Q2,-24 9,-17 T22,-18 V0 Q12,4 6,-1 T-10,0 Z", Coral, shade: 3);

    /// <summary>
    /// The tone decides the look of the sign: ink without an outline on Yuzu, white with an outline
    /// otherwise. The test is for Yuzu itself and not for brightness, so another pale tone would
    /// get a white sign.
    /// </summary>
    static Cutout Mark(string stroke, float dot, Tone tone) => new Cutout()
        .Add(Star(0, 0, 24, 0.82f, 12), tone)
        .Add(Svg(stroke).Inked(7), tone == Yuzu ? Ink.Flat : White, shade: 0, line: tone == Yuzu ? 0 : 0.8f)
        .Add(Disc(0, dot, 3.8f), tone == Yuzu ? Ink.Flat : White, shade: 0, line: tone == Yuzu ? 0 : 0.8f);

    /// <summary>
    /// The caller picks the arrow's tone, whereas Shield picks its own, so a new colour for up or
    /// down has to be set in the table and in Shield.
    /// </summary>
    static Cutout Status(string weapon, Tone arrow, bool isUp) => new Cutout()
        .Add(WeaponCutouts.Get(weapon), -17, 16, 0.32f, 38)
        .Add(Arrow(isUp), arrow, shade: 2);

    /// <summary>
    /// The shield's axis lies at x -4, which leaves room for the arrow at the lower right. The
    /// darker fill starts at that axis, so it has to move with the outline.
    /// </summary>
    static Cutout Shield(bool isUp) => new Cutout()
        .Add("M-20,-17 Q-10,-17 -4,-22 Q2,-17 12,-17 V0 Q10,14 -4,21 Q-18,14 -20,0 Z", Steel,
            canvas => canvas.Fill(-4, -24, 20, 48, Steel.Shade.Fade(0.5f)), 3)
        .Add(Arrow(isUp), isUp ? Coral : Sky, shade: 2);

    /// <summary>
    /// A half turn makes the down arrow. The path's tip is 13 from its origin, so at scale 0.95 and
    /// y 10 it lands at about -2.4 for up and 22.4 for down, inside the box both ways.
    /// </summary>
    static SkiaSharp.SKPath Arrow(bool isUp) =>
        Svg("M0,-13 L11,0 H5 V11 H-5 V0 H-11 Z").At(13, 10, 0.95f, isUp ? 0 : 180);

    static Cutout Poison() => new Cutout().Add(Blob("0,-23! 14,0 12,16 0,21 -12,16 -14,0"), Violet, canvas =>
    {
        canvas.Dot(-5, 4, 3, 3.8f, Ink);
        canvas.Dot(5, 4, 3, 3.8f, Ink);
        // The curve's middle is higher than its ends, so the mouth turns down.
        canvas.Line("M-4,13 Q0,10 4,13", Ink, 2.4f);
    }, 4);

    /// <summary>
    /// Cutting the inner oval out leaves a flat ring. The star at y 14 is the largest and added
    /// last, so it seems nearest.
    /// </summary>
    static Cutout Stun() => new Cutout()
        .Add(Oval(0, 6, 22, 10).Without(Oval(0, 6, 15, 5)), Paper, shade: 0)
        .Add(Star(-15, -3, 9), Yuzu, shade: 2)
        .Add(Star(14, 0, 8), Yuzu, shade: 2)
        .Add(Star(0, 14, 10), Yuzu, shade: 2);

    static Cutout Blindfold() => new Cutout().Add(Polygon(-19, -18, 19, -20, 20, 18, -17, 20), Yuzu,
        canvas => canvas.Line("M-12,-3 Q0,9 12,-3 M-8,2 L-12,8 M0,4 V12 M8,2 L12,8", Ink, 3), 4);

    /// <summary>Left is right.</summary>
    static Cutout Swapped() => new Cutout()
        .Add(Svg("M-23,-10 L-9,-22 V-15 H20 V-5 H-9 V2 Z"), Violet, shade: 2)
        .Add(Svg("M23,10 L9,22 V15 H-20 V5 H9 V-2 Z"), Yuzu, shade: 2);

    /// <summary>
    /// Inked turns the open strokes into shapes, which can then carry a shade like any other part.
    /// The smaller letter has the thinner stroke, 5 against 6.5, to keep its gaps open.
    /// </summary>
    static Cutout Sleep() => new Cutout()
        .Add(Svg("M-18,-2 H-2 L-18,18 H-2").Inked(6.5f), Sky, shade: 1)
        .Add(Svg("M6,-19 H17 L6,-6 H17").Inked(5), Sky, shade: 1);
}
