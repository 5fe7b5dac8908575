/*
 * Builds the icons of weapons, hats and clothes. All maps a key to a function that makes a new
 * Cutout when called. Weapons are not drawn here: Small takes them from WeaponCutouts and sets
 * them into an icon, while hats and clothes are stacked from pieces, back to front. Hoodie serves
 * two icons, and Flower adds to a cutout that the caller owns.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What pupils hold and wear.</summary>
static class EquipmentIcons
{
    static readonly Tone Felt = new(0x3E8E78, 0x27645A);
    static readonly Tone Denim = new(0x4F78B8, 0x34508C);

    /// <summary>
    /// A weapon and its master form repeat the same placement, so that they sit alike; change the
    /// numbers in pairs. The keys "head" and "body" give the same drawings as "yellow_hat" and
    /// "uniform".
    /// </summary>
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["sword"] = () => Small("sword", -17, 18, 0.42f, 42),
        ["sword_master"] = () => Small("sword", -17, 18, 0.42f, 42, true),
        ["glove"] = () => Small("glove", 0, 12, 0.72f, 8),
        ["glove_master"] = () => Small("glove", 0, 12, 0.72f, 8, true),
        ["large_sword"] = () => Small("large_sword", -16, 17, 0.36f, 42),
        ["large_sword_master"] = () => Small("large_sword", -16, 17, 0.36f, 42, true),
        ["spear"] = () => Small("spear", 0, 0, 0.27f, 42),
        ["spear_master"] = () => Small("spear", 0, 0, 0.27f, 42, true),
        ["bow"] = () => Small("bow", -11, 7, 0.41f, -35),
        ["bow_master"] = () => Small("bow", -11, 7, 0.41f, -35, true),
        ["rod"] = () => Small("rod", -8, 9, 0.34f, 42),
        ["rod_master"] = () => Small("rod", -8, 9, 0.34f, 42, true),
        ["beret"] = Beret,
        ["yellow_hat"] = YellowHat,
        ["paper_helmet"] = PaperHelmet,
        ["flower_crown"] = FlowerCrown,
        ["uniform"] = Uniform,
        ["hoodie"] = () => Hoodie(Yuzu),
        ["plane_hoodie"] = PlaneHoodie,
        ["apron"] = Apron,
        ["box_armour"] = BoxArmour,
        ["head"] = YellowHat,
        ["body"] = Uniform,
    };

    /// <summary>
    /// Position, scale and turn differ by weapon because the drawings differ in size and middle:
    /// the spear is shrunk to 0.27, the glove only to 0.72.
    /// </summary>
    static Cutout Small(string type, float x, float y, float scale, float turn, bool isMaster = false) =>
        new Cutout().Add(WeaponCutouts.Get(type, isMaster), x, y, scale, turn);

    /// <summary>
    /// The stalk goes under the cap, which hides its lower end, and the band comes last to cover
    /// the cap's lower rim.
    /// </summary>
    static Cutout Beret() => new Cutout()
        .Add("M3,-12 Q2,-20 8,-23", Coral.Flat, line: 0)
        .Add(Svg("M2,-12 Q2,-19 7,-22").Inked(4), Felt, shade: 0)
        .Add(Blob("-24,4 -17,-11 4,-15 22,-5 23,8 6,13 -14,13"), Felt, canvas => canvas.Line("M-15,-3 Q-8,-9 2,-9", White.Fade(0.4f), 3.4f),
            5)
        .Add(Rounded(-17, 8, 33, 9, 4.5f), Yuzu, shade: 2);

    /// <summary>
    /// The brim spans y = 3.5 to 18.5 and so hides the straight lower edge of the crown at 8. The
    /// ribbon must follow both, as it lies across the place where they meet.
    /// </summary>
    static Cutout YellowHat() => new Cutout()
        .Add(Blob("-17,8! -17,-8 -9,-19 9,-19 17,-8 17,8!", 0.18f), Yuzu,
            canvas => canvas.Line("M0,-22 V8 M-9,-19 Q-12,-6 -10,8 M9,-19 Q12,-6 10,8", Yuzu.Shade, 2), 4)
        .Add(Oval(0, 11, 24, 7.5f), Yuzu, shade: 3)
        .Add(Svg("M-17,3 Q0,9 17,3 V8 Q0,14 -17,8 Z"), Coral, shade: 0, line: 0.8f);

    /// <summary>
    /// The horns come first, so the triangle covers their inner ends. Half-clear shade on the right
    /// part of the triangle makes a fold from the peak to (4, 14), and the brim hides the lower
    /// edge.
    /// </summary>
    static Cutout PaperHelmet() => new Cutout()
        .Add(Polygon(-10, -4, -22, -24, -2, -12), Gold, shade: 2)
        .Add(Polygon(10, -4, 22, -24, 2, -12), Gold, shade: 2)
        .Add(Polygon(0, -20, 24, 14, -24, 14), new(0xF07F76, 0xBC3B48), canvas =>
            canvas.Fill(Polygon(0, -20, 24, 14, 4, 14), Coral.Shade.Fade(0.5f)), 0)
        .Add(Polygon(-25, 6, 25, 6, 21, 18, -21, 18), Paper, canvas => canvas.Dot(0, 12, 3.6f, Coral), 3);

    static Cutout FlowerCrown()
    {
        // The hole sits 2 higher than the ring, which makes the front thicker: 16 - 8.5 = 7.5
        // below against 8 - 4.5 = 3.5 at the back.
        var crown = new Cutout().Add(Oval(0, 4, 21, 12).Without(Oval(0, 2, 14, 6.5f)), Leaf, shade: 3);
        // The outer flowers are added before the front two, which overlap them and should lie
        // nearer.
        Flower(crown, -17, 3, 7, Coral);
        Flower(crown, 17, 3, 7, Violet);
        Flower(crown, -8, 12, 7.5f, Yuzu);
        Flower(crown, 8, 12, 7.5f, Sky);
        return crown;
    }

    /// <summary>Five petals cut from one piece.</summary>
    public static void Flower(Cutout cutout, float x, float y, float radius, Tone tone, string tag = "")
    {
        // This disc fills the gap between the petals, which are joined to it one by one, so that
        // the flower gets a single outline.
        var flower = Disc(x, y, radius * 0.5f);
        for (int i = 0; i < 5; i++)
        {
            // Petals stand 72 degrees apart, and the quarter turn back puts the first at the top.
            // They reach 0.58 + 0.48 = 1.06 times the radius, so a flower of 7 is really about 7.4
            // from middle to tip.
            var at = OnCircle(new(x, y), radius * 0.58f, i * MathF.Tau / 5 - MathF.PI / 2);
            flower = flower.With(Disc(at.X, at.Y, radius * 0.48f));
        }
        // The heart is yellow, but a yellow flower gets a white one, or it would not show.
        cutout.Add(flower, tone, canvas => canvas.Dot(x, y, radius * 0.33f, tone == Yuzu ? White : Yuzu), 2, tag: tag);
    }

    static Cutout Uniform() => new Cutout()
        .Add(Blob("-12,-18! 12,-18! 24,4 17,9! 13,2! 14,20! -14,20! -13,2! -17,9! -24,4", 0.12f), Teal, canvas =>
        {
            // The tie is added later and covers the seam down to y = 4, leaving the rest visible
            // to the hem.
            canvas.Line(0, -8, 0, 22, Ink, 1.8f);
            canvas.Line("M-15,16 H15", Cream, 3);
        }, 4)
        .Add("M-10,-20 L10,-20 L14,-10 L6,-5 L0,-11 L-6,-5 L-14,-10 Z", Cream, shade: 2)
        .Add("M0,-5 L-8,-9 L-8,0 Z M0,-5 L8,-9 L8,0 Z M-2,-4 L-5,7 L0,4 L5,7 L2,-4 Z", Yuzu, shade: 1, line: 0.8f);

    /// <summary>
    /// Pocket and hood lines use the cloth's own shade, so the garment works in another tone. The
    /// strings come last, over the hood and the body.
    /// </summary>
    static Cutout Hoodie(Tone cloth) => new Cutout()
        .Add(Blob("-12,-16! 12,-16! 24,6 17,11! 13,4! 14,21! -14,21! -13,4! -17,11! -24,6", 0.12f), cloth, canvas =>
        {
            canvas.Line("M-8,18 L-6,9 H6 L8,18", cloth.Shade, 2.4f);
            canvas.Line("M-15,19 H15", Cream, 3.4f);
        }, 4)
        .Add(Blob("-13,-20 0,-23 13,-20 15,-11 0,-5 -15,-11"), cloth, canvas => canvas.Line("M-9,-17 Q0,-8 9,-17", cloth.Shade, 3), 2)
        .Add(Svg("M-4,-5 V3 M4,-5 V3").Inked(2.6f), Cream.Flat, line: 0.6f);

    /// <summary>
    /// One wing drawing serves both sides: the right one is flipped by a scale of -1 and placed at
    /// the mirrored x. Both precede the hoodie, which hides where they join.
    /// </summary>
    static Cutout PlaneHoodie() => new Cutout()
        .Add(ToolCutouts.Wing, -9, -5, 0.2f).Add(ToolCutouts.Wing.Through(SKMatrix.CreateScale(-1, 1)), 9, -5, 0.2f).Add(Hoodie(Sky), 0, 2, 0.85f);

    /// <summary>
    /// Neck loop and side ties go under the cloth: the loop ends at y = -12, below the apron's top
    /// at -14, so its ends do not show.
    /// </summary>
    static Cutout Apron() => new Cutout()
        .Add(Svg("M-9,-12 Q-8,-24 0,-24 Q8,-24 9,-12").Inked(3.6f), Yuzu, shade: 0)
        .Add(Svg("M-14,0 L-24,4 M14,0 L24,4").Inked(3.6f), Yuzu, shade: 0)
        .Add("M-10,-14 H10 L12,-3 Q19,2 18,22 H-18 Q-19,2 -12,-3 Z", Denim, canvas => canvas.Line("M-7,-10 H7", White.Fade(0.5f), 1.8f), 4)
        .Add("M-9,5 H9 V12 Q9,16 5,16 H-5 Q-9,16 -9,12 Z", Denim, canvas => canvas.Line("M-9,8 H9", Yuzu, 2.2f), 2, 0.8f)
        .Add(Rounded(2, -1, 4, 10, 1), Coral, shade: 0, line: 0.7f);

    /// <summary>
    /// Shoulder pieces reach 4 units under the body, from 11 to 15 on either side, so no gap opens.
    /// The belt is wider than the box, 18 against 16, to look wrapped around it.
    /// </summary>
    static Cutout BoxArmour() => new Cutout()
        .Add(Rounded(-24, -14, 13, 17, 3), Kraft, shade: 3)
        .Add(Rounded(11, -14, 13, 17, 3), Kraft, shade: 3)
        .Add("M-15,-18 H-7 Q0,-9 7,-18 H15 L16,21 H-16 Z", Card, canvas =>
        {
            // Gives five ribs, at -12, -6, 0, 6 and 12; the next, 18, fails the test.
            for (float x = -12; x < 16; x += 6)
                canvas.Line(x, -20, x, 24, Card.Light, 2);
        }, 4)
        .Add("M-18,4 H18 V10 H-18 Z", Teal, shade: 2, line: 0.8f)
        .Add(Star(0, -3, 7, 0.5f), Coral, shade: 0, line: 0.8f);
}
