/*
 * Builds the icons of capsules, their machine and recipe sheets, by key. An entry of All is a
 * function that makes a new Cutout when called; the capsules share one builder and the recipes
 * another, differing in tones alone. Pieces are stacked from back to front. Where a piece is
 * tilted, its paint is tilted by the same angle, so that details can be written as if it stood
 * upright.
 */
using System;
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Capsules, the machine they come from, and the cards inside.</summary>
static class CapsuleIcons
{
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["capsule_red"] = () => Capsule(Coral),
        ["capsule_blue"] = () => Capsule(Sky),
        ["capsule_star"] = () => Capsule(Gold),
        ["capsule_festival"] = () => Capsule(Violet),
        ["capsule_open"] = Open,
        ["capsule_box"] = Box,
        ["machine"] = Machine,
        ["recipe_paper"] = () => Recipe(Paper, Ink.Shade, Coral),
        ["recipe"] = () => Recipe(new(0x4F8FD0, 0x2E62A3), White, Yuzu),
        ["recipe_brown"] = () => Recipe(Wood, Cream, Teal),
        ["recipe_fashion"] = () => Recipe(new(0xF6A6C8, 0xC96A98), White, Violet),
    };

    /// <summary>
    /// The shape is turned by Turned and its paint by Place, so both must keep the same 28 degrees.
    /// The lid, 19 from the middle to either side against the glass's 16.5, covers the glass down
    /// to y = 1; the star's top, at 9 - 8.5 = 0.5, just touches that edge.
    /// </summary>
    public static Cutout Capsule(Tone lid) => new Cutout()
        .Add(Rounded(-16.5f, -23, 33, 46, 16.5f).Turned(28), Glass, canvas => canvas.Place(0, 0, 1, 28, c =>
        {
            c.Fill(Star(0, 9, 8.5f), Yuzu);
            c.Line(Star(0, 9, 8.5f), Ink, 1.8f);
        }), 4)
        .Add(Svg("M-19,1 L-19,-6 A19,19 0 0 1 19,-6 L19,1 Z").Turned(28), lid, canvas => canvas.Place(0, 0, 1, 28, c =>
        {
            c.Dot(-8, -6, 2.7f, lid.Light);
            c.Dot(3, -15, 2.7f, lid.Light);
            c.Dot(10, -5, 2.7f, lid.Light);
        }), 4);

    /// <summary>
    /// The lower half goes on last and hides the bottom of the star, which then seems to rise out
    /// of it.
    /// </summary>
    static Cutout Open() => new Cutout()
        .Add(Svg("M-17,0 A17,17 0 0 1 17,0 Z").At(6, -6, 0.95f, 24), Coral, shade: 3)
        .Add(Star(0, 1, 10), Yuzu, shade: 2)
        .Add(Svg("M-18,0 A18,18 0 0 0 18,0 Z").At(-2, 4), Glass, shade: 4);

    /// <summary>
    /// Ribbon pieces on box and lid are both 10 wide from x = -5, so they line up.
    /// </summary>
    static Cutout Box() => new Cutout()
        .Add(Rounded(-20, -8, 40, 29, 3), Card, canvas =>
        {
            canvas.Fill(-5, -8, 10, 30, Coral);
            canvas.Line("M-18,8 H-10 M10,8 H18", Card.Shade, 2.4f);
        })
        .Add(Rounded(-23, -16, 46, 11, 3), Card, canvas => canvas.Fill(-5, -16, 10, 12, Coral), 2)
        .Add("M0,-16 Q-12,-28 -12,-19 Q-11,-15 0,-16 Q12,-28 12,-19 Q11,-15 0,-16 Z", Coral, shade: 1, line: 0.8f);

    static Cutout Machine() => new Cutout()
        .Add(Rounded(-17, 4, 34, 20, 4), Coral, canvas => canvas.Fill(Rounded(-11, 14, 13, 10, 2), Ink))
        .Add(Rounded(-19, -23, 38, 29, 8), Glass, canvas =>
        {
            // Neighbouring balls overlap, so those drawn later, the upper row, lie in front. The
            // white gleam comes after them to stay on top.
            Ball(canvas, -10, -1, Yuzu);
            Ball(canvas, 1, 0, Teal);
            Ball(canvas, 11, -1, Coral);
            Ball(canvas, -5, -10, Violet);
            Ball(canvas, 6, -10, Leaf);
            canvas.Line("M-13,-13 Q-12,-18 -7,-19", White, 3);
        })
        .Add(Disc(9, 14, 5), Yuzu, canvas => canvas.Line(6, 14, 12, 14, Ink, 2), 0, 0.8f);

    static void Ball(SkiaSharp.SKCanvas canvas, float x, float y, Tone tone)
    {
        // The larger dot leaves a ring 6 - 4.6 = 1.4 wide as the outline. The pale lower half has
        // radius 5 and so narrows the ring to 1 there.
        canvas.Dot(x, y, 6, Ink);
        canvas.Dot(x, y, 4.6f, tone);
        canvas.Fill(Svg($"M{x - 5},{y} A5,5 0 0 0 {x + 5},{y} Z"), Paper);
    }

    static Cutout Recipe(Tone sheet, SkiaSharp.SKColor lines, Tone clip) => new Cutout()
        .Add(Rounded(-17, -21, 34, 42, 3).Turned(6), sheet, canvas => canvas.Place(0, 0, 1, 6, c =>
        {
            // Five lines each way: across at -16 to 16 in steps of 8, down at -14 to 14 in steps
            // of 7. They are faint and drawn first, so the figure stands out over them.
            for (int i = -2; i < 3; i++)
            {
                c.Line(-17, i * 8, 17, i * 8, lines.Fade(0.28f), 1.4f);
                c.Line(i * 7, -21, i * 7, 21, lines.Fade(0.28f), 1.4f);
            }
            c.Line("M-4,12 V-6 L0,-13 L4,-6 V12 Z M-8,8 H8", lines, 2.6f);
        }))
        .Add(Rounded(-9, -25, 18, 7, 2).At(2, 0, 1, 6), clip, shade: 0, line: 0.8f);
}
