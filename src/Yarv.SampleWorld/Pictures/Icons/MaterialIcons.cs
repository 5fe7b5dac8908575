/*
 * Builds icons of goods and finds from layered paper shapes, one table entry per name, which
 * IconBook draws in several sizes. A method stacks parts with Add, back to front, and may pass a
 * callback that paints details on the part being added. The callbacks work in the icon's
 * coordinates and not in the part's, so details of a turned part are wrapped in Place with the
 * same angle. GoldPin, StickyNotes, DrawingPaper, Chopsticks and Letter do so, and there the two
 * angles must change together.
 */
using System;
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What monsters drop, what lies in the field, and what the art shop sells.</summary>
static class MaterialIcons
{
    static readonly Tone Rubber = new(0xFFF7F2, 0xE3B9B8);

    /// <summary>
    /// Fish and Origami take a tone, so their variants are lambdas that bind one. A new entry shows
    /// up in IconBook.All by itself, once for each version listed there.
    /// </summary>
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["eraser_crumbs"] = EraserCrumbs,
        ["gold_pin"] = GoldPin,
        ["brush_hair"] = BrushHair,
        ["ink_pad"] = InkPad,
        ["rubber_band"] = RubberBand,
        ["sticky_notes"] = StickyNotes,
        ["origami"] = () => Origami(Violet),
        ["gold_origami"] = () => Origami(Gold),
        ["tape_core"] = TapeCore,
        ["glue"] = Glue,
        ["shavings"] = Shavings,
        ["crayon_stone"] = CrayonStone,
        ["paper_flower"] = PaperFlower,
        ["drawing_paper"] = DrawingPaper,
        ["cardboard"] = Cardboard,
        ["cloth"] = Cloth,
        ["cord"] = Cord,
        ["chopsticks"] = Chopsticks,
        ["button"] = ClothButton,
        ["paint"] = Paint,
        ["fish_red"] = () => Fish(Coral),
        ["fish_blue"] = () => Fish(Sky),
        ["fish_gold"] = () => Fish(Gold),
        ["letter"] = Letter,
        ["key"] = Key,
        ["parcel"] = Parcel,
    };

    static Cutout EraserCrumbs()
    {
        var crumbs = new Cutout();
        // An entry holds a centre, a width and a turn in degrees. The crumb is built round the
        // origin, so width 17 gives x -8.5 to 8.5, and the turn then leaves its middle at the
        // given centre. Later entries lie over earlier ones.
        foreach (var (x, y, width, turn) in new[] { (-9f, -9f, 17f, -30f), (10f, -7f, 14f, 25f), (-12f, 9f, 14f, 15f), (3f, 4f, 19f, -12f),
            (15f, 13f, 11f, 40f), (-2f, 17f, 11f, -20f) })
            crumbs.Add(Rounded(-width / 2, -4.5f, width, 9, 4.5f).At(x, y, 1, turn), Rubber, shade: 2.4f);
        return crumbs;
    }

    /// <summary>
    /// The parts are written upright and turned by the same 24 degrees about the origin, which
    /// keeps them on one axis. The needle goes first, so the rim hides its blunt end at y 6.
    /// </summary>
    static Cutout GoldPin() => new Cutout()
        .Add(Svg("M-3,6 L3,6 L0,25 Z").Turned(24), Steel, shade: 1)
        .Add(Oval(0, 5, 15, 5).Turned(24), Gold, shade: 2)
        .Add(Svg("M-7,-12 H7 L10,4 Q0,9 -10,4 Z").Turned(24), Gold, shade: 3)
        .Add(Oval(0, -13, 13, 7).Turned(24), Gold, canvas => canvas.Place(0, 0, 1, 24, c => c.Line("M-7,-14 Q-3,-17 3,-16", White, 3)), 2);

    /// <summary>
    /// The hair ends at y 10 and the band starts at y 6, so the band hides the hair's cut edge.
    /// </summary>
    static Cutout BrushHair() => new Cutout()
        .Add(Blob("-14,10! -19,-10 -9,-22! -6,-12 1,-24! 4,-12 12,-20! 18,-6 13,10!"), new(0xB07A4E, 0x74482F), canvas =>
            canvas.Line("M-8,8 Q-12,-6 -9,-14 M0,8 V-14 M7,8 Q11,-4 10,-12", Rgb(0xDDAF82), 2.2f), 4)
        .Add(Rounded(-15, 6, 30, 9, 3), Coral, shade: 2)
        .Add("M-11,15 L-15,23 L-5,19 Z", Coral, shade: 1, line: 0.8f);

    /// <summary>
    /// The lid's highlight is given in final coordinates, without Place, so it does not follow when
    /// the lid's turn of -18 changes. The base begins with half an ellipse: its radius of 22 is
    /// half the distance between the ends at x -22 and 22, so radius and ends must change together.
    /// </summary>
    static Cutout InkPad() => new Cutout()
        .Add(Oval(4, -9, 18, 13).At(0, 0, 1, -18), new(0x5B6FB5, 0x3A4785),
            canvas => canvas.Line("M-8,-14 Q-1,-22 9,-20", White.Fade(0.5f), 3), 3)
        .Add("M-22,4 A22,9 0 0 1 22,4 V12 A22,10 0 0 1 -22,12 Z", Snow, canvas => canvas.Line("M-20,15 Q0,24 20,15", Sky, 3), 3)
        .Add(Oval(0, 4, 17, 6), Coral, canvas => canvas.Line("M-10,3 Q-4,0 3,1", Coral.Light, 2.4f), 2, 0.8f);

    /// <summary>
    /// Inked makes a band of the given width out of a closed curve and leaves the inside open, so
    /// whatever lies behind stays visible.
    /// </summary>
    static Cutout RubberBand() => new Cutout()
        .Add(Svg("M-15,-6 Q-10,-20 5,-15 Q22,-8 15,6 Q8,20 -8,15 Q-22,8 -15,-6 Z").Inked(7), Gold, shade: 2.4f)
        .Add(Svg("M-6,-2 Q0,-12 8,-4 Q12,4 2,8 Q-8,8 -6,-2 Z").Inked(5.4f), Coral, shade: 2);

    /// <summary>
    /// The three sheets fan out at 9, 3 and -4 degrees. The top one is added last and carries the
    /// writing.
    /// </summary>
    static Cutout StickyNotes() => new Cutout()
        .Add(Rounded(-17, -15, 32, 32, 1).At(3, 2, 1, 9), Leaf, shade: 2)
        .Add(Rounded(-17, -15, 32, 32, 1).At(1, 1, 1, 3), Coral, shade: 2)
        .Add(Svg("M-17,-16 H15 V8 L7,16 H-17 Z").Turned(-4), Yuzu, canvas => canvas.Place(0, 0, 1, -4, c =>
        {
            c.Fill(-18, -17, 36, 7, Yuzu.Light);
            // The sheet's outline is cut from (15,8) to (7,16). The triangle shares those two
            // points, so it looks like the corner turned up; move them in both paths.
            c.Fill(Polygon(15, 8, 7, 16, 6, 7), Yuzu.Shade);
            c.Line("M-11,-3 H8 M-11,4 H2", Yuzu.Shade, 2.4f);
        }), 0);

    /// <summary>
    /// The corners already describe a turned square with sides of about 32.6, so the details need
    /// no Place.
    /// </summary>
    static Cutout Origami(Tone tone) => new Cutout()
        .Add(Polygon(-19, -13, 13, -19, 19, 13, -13, 19), tone, canvas =>
        {
            // Half of the square, split along the diagonal from (13,-19) to (-13,19). The line
            // drawn last retraces that diagonal and must keep the same ends.
            canvas.Fill(Polygon(-19, -13, 13, -19, -13, 19), tone.Light);
            // A folded corner: it starts at the square's corner (19,13), and (3,16) is the middle
            // of the lower edge.
            canvas.Fill(Polygon(19, 13, 3, 16, 16, -2), tone.Shade);
            canvas.Line(13, -19, -13, 19, tone.Shade, 2);
        }, 0);

    /// <summary>
    /// The middle is cut out and not painted, so the background shows through it. The two thin
    /// rings, at 18.5 and 15, have to stay in the band between 12 and 22.
    /// </summary>
    static Cutout TapeCore() => new Cutout()
        .Add(Oval(0, 0, 22, 22).Without(Oval(0, 0, 12, 12)), Kraft, canvas =>
        {
            canvas.Ring(0, 0, 18.5f, Kraft.Shade, 1.8f);
            canvas.Ring(0, 0, 15, Kraft.Shade, 1.8f);
            canvas.Line("M-18,-9 Q-12,-18 -3,-20", Cream, 3);
        }, 4);

    static Cutout Glue() => new Cutout()
        .Add(Polygon(-4, -14, 4, -14, 2, -24, -2, -24), Coral, shade: 0)
        .Add(Rounded(-8, -15, 16, 8, 3), Coral, shade: 2)
        .Add(Blob("-9,-8! 9,-8! 15,2 14,20! -14,20! -15,2", 0.16f), Cream, canvas =>
        {
            // The label is 40 wide, more than the bottle, so that it meets both curved sides; it
            // counts on being cut to the outline.
            canvas.Fill(-20, 1, 40, 11, Yuzu);
            canvas.Line("M-6,4 Q0,12 6,4", Ink, 2.2f);
        }, 4);

    /// <summary>
    /// In both shavings the coloured rim retraces the outer curve about 1 unit further in. If an
    /// outline moves, its rim has to follow.
    /// </summary>
    static Cutout Shavings() => new Cutout()
        .Add("M-20,6 Q-22,-14 -2,-18 Q16,-20 20,-4 L11,2 Q8,-9 -3,-8 Q-11,-6 -9,6 Z", new(0xF8D9A8, 0xC98A4E), canvas =>
            canvas.Line("M-20,4 Q-22,-13 -2,-17 Q15,-19 19,-5", Teal, 4.4f), 0)
        .Add("M-13,18 Q-12,2 4,2 Q19,3 20,15 L12,18 Q10,10 4,10 Q-4,11 -4,20 Z", new(0xF8D9A8, 0xC98A4E), canvas =>
            canvas.Line("M-12,17 Q-11,3 4,3 Q18,4 19,14", Coral, 4.4f), 0);

    /// <summary>
    /// The side stones go first, and the blue one covers their inner edges. A light facet reuses
    /// corners of its outline, such as (2,-23) and (11,-8) on the blue stone, to end flush with the
    /// edge, so a corner has to be moved in both places.
    /// </summary>
    static Cutout CrayonStone() => new Cutout()
        .Add(Polygon(-21, 18, -19, -2, -10, -16, -2, -4, -3, 18), Coral,
            canvas => canvas.Fill(Polygon(-10, -16, -2, -4, -8, 2), Coral.Light), 3)
        .Add(Polygon(4, 18, 6, -4, 14, -12, 22, 0, 21, 18), Leaf, canvas => canvas.Fill(Polygon(14, -12, 22, 0, 15, 4), Leaf.Light), 3)
        .Add(Polygon(-9, 20, -9, -10, 2, -23, 11, -8, 11, 20), Sky, canvas =>
        {
            canvas.Fill(Polygon(2, -23, 11, -8, 2, -3), Sky.Light);
            canvas.Fill(-10, 7, 22, 6, Rgb(0xDDF4FB));
        }, 4);

    static Cutout PaperFlower()
    {
        var flower = new Cutout()
            .Add(Svg("M0,0 Q2,12 -2,23").Inked(4), Leaf, shade: 0)
            .Add(Blob("0,14! 8,6 18,8! 12,18 2,18"), Leaf, shade: 2);
        // Flower adds the bloom to the cutout it is given, so there is no result to keep. It comes
        // last to lie over the top of the stem.
        EquipmentIcons.Flower(flower, 0, -6, 16, Coral);
        return flower;
    }

    static Cutout DrawingPaper() => new Cutout()
        .Add(Rounded(-14, -20, 32, 40, 2).Turned(8), Paper, shade: 2)
        .Add(Svg("M-18,-20 H14 V20 H-8 L-18,10 Z").Turned(-3), White, canvas => canvas.Place(0, 0, 1, -3, c =>
        {
            // The turned-up corner, sharing (-8,20) and (-18,10) with the cut in the sheet's
            // outline.
            c.Fill(Polygon(-8, 20, -18, 10, -8, 10), Paper.Shade);
            c.Fill(Svg("M-14,4 L-6,-6 L0,0 L5,-5 L11,4 Z"), Leaf);
            c.Dot(6, -12, 3.6f, Yuzu);
        }), 0);

    /// <summary>
    /// Three faces of a box meet at (-4,7). The top shares (-20,-8) with the left face and (22,-6)
    /// with the right one, and those two share (-4,21). A corner has to be moved in each face that
    /// uses it, or a gap opens.
    /// </summary>
    static Cutout Cardboard() => new Cutout()
        .Add(Polygon(-20, -8, 6, -19, 22, -6, -4, 7), Card, canvas => canvas.Line("M-12,-9 L10,1 M-3,-13 L16,-4", Card.Light, 2.4f), 0)
        .Add(Polygon(-20, -8, -4, 7, -4, 21, -20, 5), new(0xC08F5F, 0xA87550),
            canvas => canvas.Line("M-18,0 l3,4 l3,0 l3,6 l3,0", Card.Shade, 2), 0)
        .Add(Polygon(-4, 7, 22, -6, 22, 7, -4, 21), new(0xD6AB77, 0xA87550),
            canvas => canvas.Line("M-2,14 l4,0 l2,-4 l4,0 l2,-4 l4,1 l2,-4 l4,0", Card.Shade, 2), 0);

    static Cutout Cloth() => new Cutout().Add(
        "M-20,-15 L-14,-18 L-8,-14 L-1,-18 L6,-14 L13,-18 L20,-13 L18,-6 L21,1 L17,8 L20,16 L12,19 L5,15 L-2,19 L-9,15 L-16,18 L-21,12 L-17,5 L-21,-2 L-17,-8 Z",
        Sky, canvas =>
        {
            // Runs at -24, -12, 0 and 12, with one upright and one level strip each time. Where
            // strips cross, two coats of see-through white lie on each other and come out paler,
            // which makes the check.
            for (int i = -24; i < 24; i += 12)
            {
                canvas.Fill(i, -24, 5, 48, White.Fade(0.45f));
                canvas.Fill(-24, i, 48, 5, White.Fade(0.45f));
            }
        }, 4);

    /// <summary>
    /// The cord is split at (9,-2), where the first path ends and the second begins, so that its
    /// loose end can lie over the loop.
    /// </summary>
    static Cutout Cord() => new Cutout()
        .Add(Svg("M-16,14 Q-26,-10 0,-16 Q24,-16 18,2 Q12,14 -4,10 Q-16,4 -6,-5 Q4,-10 9,-2").Inked(5.4f), new(0xB9734A, 0x7A442E),
            shade: 2)
        .Add(Svg("M9,-2 Q14,10 20,18").Inked(5.4f), new(0xB9734A, 0x7A442E), shade: 2, line: 0.8f);

    /// <summary>
    /// The sleeve is added last to hold both sticks. Its white line has y 1 because that is the
    /// middle of the sleeve's span from -5 to 7.
    /// </summary>
    static Cutout Chopsticks() => new Cutout()
        .Add(Limb(-12, 20, 2.4f, 15, -20, 4), new(0xF3CD93, 0xBF8A4E), shade: 1.6f)
        .Add(Limb(-20, 13, 2.4f, 6, -23, 4), new(0xF3CD93, 0xBF8A4E), shade: 1.6f)
        .Add(Rounded(-15, -5, 30, 12, 2).At(-1, 1, 1, 35), Coral,
            canvas => canvas.Place(-1, 1, 1, 35, c => c.Line(-15, 1, 15, 1, White.Fade(0.7f), 2.4f)), 2);

    static Cutout ClothButton() => new Cutout().Add(Disc(0, 0, 20), Teal, canvas =>
    {
        canvas.Ring(0, 0, 14.5f, Teal.Shade, 2.4f);
        foreach (var (x, y) in new[] { (-4.5f, -4.5f), (4.5f, -4.5f), (-4.5f, 4.5f), (4.5f, 4.5f) })
            canvas.Dot(x, y, 2.7f, Ink);
        // The thread joins the centres of the four holes and is drawn after them, so it seems to
        // come out of them.
        canvas.Line("M-4.5,-4.5 L4.5,4.5 M4.5,-4.5 L-4.5,4.5", Yuzu, 2);
    }, 4);

    /// <summary>
    /// Leaf colours both the label and the running paint, so another paint colour has to be set
    /// twice.
    /// </summary>
    static Cutout Paint() => new Cutout()
        .Add(Svg("M-17,-8 Q0,-30 17,-8").Inked(2.6f), Steel.Far, shade: 0, line: 0.8f)
        .Add("M-18,-9 H18 L16,20 H-16 Z", Steel, canvas => canvas.Fill(-20, -1, 40, 13, Leaf), 4)
        .Add("M-20,-13 H20 V-6 Q14,-6 14,2 Q11,6 8,1 Q7,-5 2,-5 H-20 Z", Leaf, shade: 3, line: 0.8f);

    /// <summary>
    /// The tail goes first, so that the body, which reaches x 15, hides the tail's point at x 10.
    /// </summary>
    static Cutout Fish(Tone tone) => new Cutout()
        .Add(Polygon(10, 0, 24, -13, 24, 13), tone, canvas => canvas.Fill(Polygon(10, 0, 24, 0, 24, 13), tone.Shade), 0)
        .Add(Polygon(-4, -11, 7, -20, 9, -8), tone, shade: 1)
        .Add(Polygon(-24, 1, -9, -13, 6, -12, 15, 0, 5, 12, -9, 13), tone, canvas =>
        {
            // Darkens the belly below a line from nose to tail. The light on the head and then the
            // eye follow, since the eye would be tinted if it came earlier.
            canvas.Fill(Polygon(-24, 1, 15, 0, 5, 12, -9, 13), tone.Shade.Fade(0.55f));
            canvas.Fill(Polygon(-24, 1, -9, -13, -7, 1), tone.Light.Fade(0.8f));
            canvas.Dot(-13, -3, 3, 3.6f, Ink);
            canvas.Dot(-14, -4.4f, 1.1f, White);
        }, 0);

    static Cutout Letter() => new Cutout().Add(Rounded(-22, -15, 44, 31, 3).Turned(-5), Paper, canvas => canvas.Place(0, 0, 1, -5, c =>
    {
        // The flap's two lines meet at y 4, where the seal, drawn next, covers the joint.
        c.Line("M-21,-13 L0,4 L21,-13", Paper.Shade, 3);
        c.Fill(Svg("M0,11 C-10,4 -7,-3 -2,-2 Q0,-1 0,1 Q0,-1 2,-2 C7,-3 10,4 0,11 Z"), Coral);
    }));

    /// <summary>
    /// The bow's loops are mirror images in x and meet above the upright ribbon, so the ribbon and
    /// both loops have to move together.
    /// </summary>
    static Cutout Parcel() => new Cutout()
        .Add(Rounded(-21, -15, 42, 35, 3), Card, canvas =>
        {
            canvas.Fill(-4, -15, 8, 35, Coral);
            canvas.Fill(-21, -2, 42, 7, Coral);
        }, 4)
        .Add(Blob("0,-14! -15,-25 -19,-14! 0,-12"), Coral, shade: 2)
        .Add(Blob("0,-14! 15,-25 19,-14! 0,-12"), Coral, shade: 2);

    /// <summary>
    /// The shank starts under the head, at (-4,2) once moved. That is about 12 from the centre of
    /// the hole, whose radius is 6, so the shank does not show inside it. The hole sits 1 unit off
    /// centre, which makes the ring wider towards the shank.
    /// </summary>
    static Cutout Key() => new Cutout()
        .Add(Svg("M-4,4 L16,24 M9,17 L15,11 M14,22 L20,16").At(0, -2).Inked(6), Gold, shade: 1)
        .Add(Disc(-8, -8, 14).Without(Disc(-9, -9, 6)), Gold, shade: 3);
}
