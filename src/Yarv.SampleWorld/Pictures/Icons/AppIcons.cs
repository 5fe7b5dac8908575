/*
 * Builds the phone's icons out of flat pieces around the origin. All maps a key to a function, and
 * nothing is drawn or built until that function is called; longer icons have a method of their
 * own, the rest are written in place. Pieces are added from back to front, so the order of the Add
 * calls decides what covers what. A piece's paint callback often runs past the edge and relies on
 * being kept to the piece's shape.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What the phone's apps show on their tiles and headers, as far as no other topic has it.</summary>
static class AppIcons
{
    static readonly Tone Skin = new(0xFFE0C4, 0xF3AE90);

    /// <summary>
    /// The cogwheel joins its eight teeth, 45 degrees apart, to the disc before cutting the hole,
    /// which gives one piece with one outline. The teeth begin 9.5 from the centre, clear of the
    /// hole's 6.6, and end at 22.5. The face is the front drawing of a whole figure, reduced to
    /// face and hair and then scaled to 0.35.
    /// </summary>
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["friends"] = Friends,
        ["face"] = () => HumanDrawing.Build(Cast.Hinata, Pose.Front).Only("face", "hair", "hair_back").Through(PathExtensions.Placed(0, 86, 0.35f, 0)),
        ["card"] = Card,
        ["pin"] = () => new Cutout()
            .Add("M0,23 C-4,12 -18,5 -18,-7 A18,18 0 1 1 18,-7 C18,5 4,12 0,23 Z", Coral, shade: 4)
            .Add(Disc(0, -7, 10), Paper, canvas => canvas.Line("M0,-13 V-7 L4.4,-4", Ink, 2.8f), 0, 0.7f),
        ["notebook"] = Notebook,
        ["frame"] = Frame,
        ["gift"] = Gift,
        ["megaphone"] = () => new Cutout()
            .Add(Rounded(-13, 2, 8, 20, 3), Wood, shade: 2)
            .Add("M-8,-9 L15,-21 Q18,-3 15,15 L-8,5 Z", Coral, canvas => canvas.Line("M-4,-5 L12,-13", Coral.Light, 3.4f), 4)
            .Add(Rounded(-21, -10, 15, 16, 5), Paper)
            .Add(Oval(15, -3, 4.6f, 18), Cream, shade: 2, line: 0.8f),
        ["help_book"] = () => new Cutout()
            .Add(Rounded(-17, -21, 34, 42, 4), Leaf, canvas => canvas.Fill(-12, -25, 3.4f, 60, Leaf.Shade), 4)
            .Add(Svg("M-5,-7 Q-5,-14 2,-14 Q9,-14 9,-7 Q9,-2 2,0 V4 M2,11 V11.4").Inked(5), Paper, shade: 0, line: 0.7f),
        ["trophy"] = () => new Cutout()
            .Add(Svg("M-12,-16 Q-24,-17 -22,-7 Q-19,2 -9,2 M12,-16 Q24,-17 22,-7 Q19,2 9,2").Inked(4.6f), Gold, shade: 0)
            .Add(Rounded(-3.5f, 4, 7, 12, 1).With(Rounded(-12, 13, 24, 9, 2)), Wood)
            .Add("M-14,-21 H14 V-6 Q13,8 0,8 Q-13,8 -14,-6 Z", Gold, canvas => canvas.Fill(Star(0, -7, 8, 0.5f), Rgb(0xFFF3C4)), 4),
        ["cogwheel"] = () => new Cutout().Add(
            Enumerable.Range(0, 8)
                .Select(tooth => Rounded(-5.4f, -22.5f, 10.8f, 13, 2.4f).Through(PathExtensions.Placed(0, 0, 1, tooth * 45)))
                .Aggregate(Disc(0, 0, 16), static (wheel, tooth) => wheel.With(tooth))
                .Without(Disc(0, 0, 6.6f)),
            Steel, shade: 5),
    };

    /// <summary>
    /// The right figure comes first, so the left one's shoulder covers it where they overlap, from
    /// x = 2 to 6. Hair is painted on the head's disc and needs care only along its lower curve.
    /// </summary>
    static Cutout Friends() => new Cutout()
        .Add(Blob("2,22! 2,10 12,3 22,10 23,22!"), Sky)
        .Add(Disc(12, -5, 9.5f), Skin, canvas => canvas.Fill(Svg("M0,-16 H24 V-6 Q12,-12 0,-3 Z"), Rgb(0x4B5FA8)), 2)
        .Add(Blob("-23,22! -22,9 -9,1 4,9 6,22!"), Teal)
        .Add(Disc(-9, -8, 11), Skin, canvas => canvas.Fill(Svg("M-22,-21 H4 V-9 Q-8,-16 -22,-5 Z"), Rgb(0xF7A24B)), 2);

    static Cutout Card() => new Cutout()
        .Add(Rounded(-23, -16, 46, 33, 5), Paper, canvas =>
        {
            // The band starts one unit outside the card on the left and top, so no strip of paper
            // shows at the rim; it ends at y = -8.
            canvas.Fill(-24, -17, 50, 9, Teal);
            canvas.Line("M5,-2 H19 M5,4 H15 M5,10 H18", Ink.Shade, 2.4f);
        })
        .Add(Rounded(-18, -4, 17, 17, 2), new Tone(0xFFC7B8, 0xF2655A), canvas =>
        {
            canvas.Dot(-9.5f, 4, 5.4f, Skin);
            // Hair must follow the skin dot, as it covers the upper part of it.
            canvas.Fill(Svg("M-16,4 Q-16,-4 -9.5,-3.4 Q-3,-4 -3,4 Q-9,-1 -16,4 Z"), Rgb(0xF7A24B));
            canvas.Fill(Svg("M-16,15 Q-9.5,6 -3,15 Z"), Teal);
        }, 0, 0.7f);

    static Cutout Notebook()
    {
        var book = new Cutout()
            .Add(Rounded(-15, -21, 33, 43, 4), Teal, canvas => canvas.Fill(-9, -25, 3.4f, 60, Teal.Shade), 4)
            .Add(Rounded(-3, -13, 16, 11, 2), Cream, canvas => canvas.Line("M0,-9.5 H10 M0,-6 H7", Ink.Shade, 1.8f), 0, 0.7f);
        // Add changes the book itself, so its result can be dropped here. The rings run from x =
        // -20 to -10, half of them outside the cover's left edge at -15.
        foreach (var y in (float[])[-14, -4, 6, 16])
            book.Add(Rounded(-20, y - 2, 10, 4, 2), Steel, shade: 0, line: 0.6f);
        return book;
    }

    /// <summary>
    /// The inner picture leaves 6 units of wood on all four sides. Its hills reach below the lower
    /// edge at 13, so no sky shows beneath them.
    /// </summary>
    static Cutout Frame() => new Cutout()
        .Add(Rounded(-23, -18, 46, 37, 4), Wood)
        .Add(Rounded(-17, -12, 34, 25, 1.5f), new Tone(0xBDEBFF, 0x5AB7EE), canvas =>
        {
            canvas.Dot(8, -5, 4.4f, Yuzu);
            canvas.Fill(Blob("-20,14! -14,2 -4,0 4,6 12,2 20,7! 20,16!"), Leaf);
            canvas.Fill(Blob("-2,16! 6,8 14,7 20,12! 20,18!"), Leaf.Shade);
        }, 0, 0.7f);

    /// <summary>
    /// The lid comes after the box and covers its top 5 units, from -6 to -1. Both ribbons start at
    /// x = -4.5 and are 9 wide, so they read as one band; move them together. The two bows are
    /// mirror images that meet on the lid's top edge at y = -12.
    /// </summary>
    static Cutout Gift() => new Cutout()
        .Add(Rounded(-18, -6, 36, 28, 3), Coral, canvas => canvas.Fill(-4.5f, -10, 9, 40, Yuzu), 4)
        .Add(Rounded(-21, -12, 42, 11, 3), Coral, canvas => canvas.Fill(-4.5f, -14, 9, 16, Yuzu))
        .Add("M0,-12 Q-18,-10 -15,-21 Q-8,-26 0,-12 Z", Yuzu, shade: 2, line: 0.8f)
        .Add("M0,-12 Q18,-10 15,-21 Q8,-26 0,-12 Z", Yuzu, shade: 2, line: 0.8f);
}
