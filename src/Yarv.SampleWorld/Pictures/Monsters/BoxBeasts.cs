/*
 * Builds the puppets of the box monsters out of shared pieces of card, tube and tape. Golem, Arm,
 * Dragon, Bow and Star list their parts themselves, while Small puts together the ones that are a
 * single body with a face. A part hangs on another through On, and Group together with Shown says
 * which of several exchangeable parts are seen at first. The golem's arms and the loose arm go
 * through the same Shoulder, Wrist and Hand, so a change there alters both. Shapes, joints and
 * marks are given in the puppet's own coordinates, with y growing downwards.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// What the craft club has built from parcels to try out how great monsters move: boxes, paper tubes and tape, all by one pattern. Only their
/// heads and hands differ.
/// </summary>
static class BoxBeasts
{
    /// <summary>
    /// Bare card for torn places, the tail stump and the broken hand, and for the rim of the lamp.
    /// Its shade also darkens the dragon's left thigh, which sets it apart from the right one.
    /// </summary>
    static readonly Tone Inside = new(0xB98C5C, 0x8E643C);
    static readonly SKColor Mark = Coral.Base.Fade(0.75f);

    /// <summary>A golem from four parcels. Its arms come off, and its heart is a lamp.</summary>
    public static Puppet Golem() => new("box_golem",
    [
        .. GolemArm(2, 62, -222), .. GolemArm(3, -62, -222),
        new("breast", Box(-78, -222, 156, 132, 0).Draw(Rounded(-78, -222, 156, 132, 0), DrawParcelMarks), new(0, -150)),
        new("skirt", Box(-52, -92, 104, 34, 0), new(0, -92)) { On = "breast" },
        new("core", Lamp(), new(0, -140)) { On = "breast", Group = "core" },
        new("head", Box(-54, -312, 108, 86, 8), new(0, -226)) { On = "breast" },
        Drawn("face", -54, -312, 108, 86, c => DrawGrin(c, false)) with { On = "head", Group = "face" },
        Drawn("face_angry", -54, -312, 108, 86, c => DrawGrin(c, true)) with { On = "head", Group = "face_angry" },
        .. GolemArm(0, 76, -196), .. GolemArm(1, -76, -196),
        MonsterFace.Ticks(0, -350, 0, 1.6f),
    ]) { Middle = new(0, -170), Shown = ["core", "face", "arm0", "arm1", $"arm0/{HandLook.Open}", $"arm1/{HandLook.Open}"] };

    /// <summary>One of its arms, hung up by the shoulder. The upper ones point upwards.</summary>
    public static Puppet Arm(bool isUpper)
    {
        // No extra 40 degrees here, unlike in GolemArm: the loose upper arm keeps the full -95.
        var turn = TurnOf(isUpper);
        // The shoulder is the origin and the arm is a right one. For the upper arm the wrist comes
        // out at about (79, -57), above the shoulder; for the lower one it stays at (50, 84).
        var (place, wrist) = (Shoulder(0, 0, false, turn), Wrist(0, 0, false, turn));
        // Tube and cuff are separate parts here, so this arm has an elbow at (46, 44), whereas
        // GolemArm joins them into one. The elbow and the wrist must go through the same matrix as
        // the art, or the joints would lie beside the drawing. The fist has the same wrist as the
        // open hand, whose place it takes.
        return new(isUpper ? "box_arm_upper" : "box_arm",
        [
            new("arm_1", Tube().Through(place)),
            new("arm_2", Cuff().Through(place), place.MapPoint(new(46, 44))) { On = "arm_1" },
            new("hand", Hand(HandLook.Open).Through(place), wrist) { On = "arm_2" },
            new("hand_fist", Hand(HandLook.Close).Through(place), wrist) { On = "arm_2", IsAlternative = true, InPlaceOf = "hand" },
        ]);
    }

    /// <summary>A dragon on two feet, with a horn that can be exchanged.</summary>
    public static Puppet Dragon() => new("box_dragon",
    [
        new("tail1", new Cutout().Add(Tapered(new(-60, -96), 26, new(-120, -60), 18), Kraft, shade: 6), new(-58, -92)),
        new("tail2", new Cutout().Add(Tapered(new(-122, -62), 20, new(-196, -86), 8), Kraft, shade: 5).AddBow(-164, -78, 1.2f, 20), new(-120, -62)) { On = "tail1", Group = "tail" },
        new("tail_torn", new Cutout().Add(Polygon(-116, -82, -140, -74, -128, -62, -146, -52, -116, -42), Inside, shade: 3), new(-120, -62))
        {
            // The stump has the same joint as tail2, (-120, -62), but a group of its own. Shown
            // names "tail" and not "tail_torn", so the whole tail is seen at first. The two heads
            // are exchanged in the same way, and the snout and the eye hang on f_head alone.
            On = "tail1", Group = "tail_torn",
        },
        new("l_thigh", new Cutout().Add(Limb(22, -70, 18, 30, -34, 14, 24, -12, 13), Kraft.Mix(Inside.Shade, 0.3f), shade: 4), new(22, -72)),
        new("breast", Box(-72, -166, 128, 104, -6).Draw(Rounded(-72, -166, 128, 104, 0), DrawParcelMarks), new(-8, -112)),
        new("r_thigh", new Cutout().Add(Limb(-26, -70, 19, -16, -34, 15, -24, -13, 14), Kraft, shade: 4), new(-26, -72)),
        new("neck", new Cutout().Add(Tapered(new(34, -150), 24, new(70, -196), 20), Kraft, shade: 5), new(34, -148)) { On = "breast" },
        new("f_head", Box(38, -262, 116, 68, 4).Add("M110,-262 L146,-326 L138,-256 Z", Cream, shade: 5).AddBow(122, -264, 0.9f, 0), new(66, -206)) { On = "neck", Group = "head" },
        new("b_head", Box(38, -262, 116, 68, 4).Add("M96,-262 L170,-330 L140,-256 Z", Coral, shade: 6).AddBow(122, -264, 0.9f, 0), new(66, -206)) { On = "neck", Group = "head_back" },
        Drawn("snout", 38, -262, 116, 72, DrawSnout) with { On = "f_head" },
        new("eye", new Cutout().Add(Disc(100, -236, 13), White, c => c.Dot(100, -228, 5, 6.5f, Ink), 0), new(100, -236)) { On = "f_head", Group = "eye" },
        MonsterFace.Ticks(190, -230, 80, 1.5f),
    ]) { Middle = new(0, -104), Shown = ["tail", "head", "eye"] };

    /// <summary>A bow on its tail: whoever tears it off has torn the tail.</summary>
    public static Puppet Bow() => new("box_bow",
    [
        new("bow", new Cutout().AddBow(0, 0, 1, 0), default),
    ]);

    /// <summary>Those who sit on the dragon aren't seen themselves: it wears them.</summary>
    static Cutout AddBow(this Cutout art, float x, float y, float size, float turn) => art
        .Add(Blob("0,0! -34,-22! -30,0 -34,22!").At(x, y, size, turn), Coral, shade: 4).Add(Blob("0,0! 34,-22! 30,0 34,22!").At(x, y, size, turn), Coral, shade: 4)
        .Add(Disc(0, 0, 9).At(x, y, size, turn), Coral);

    /// <summary>A star that floats among its bits.</summary>
    public static Puppet Star() => new("box_star",
    [
        new("rim", new Cutout().Add(Shapes.Star(0, -150, 128, 0.55f), Kraft, shade: 12), new(0, -150)),
        new("body", new Cutout().Add(Shapes.Star(0, -150, 86, 0.6f), Yuzu, shade: 8), new(0, -150)),
        .. MonsterFace.On("body", new(0, -150), Rounded(-50, -190, 100, 80, 0), c => DrawFace(c, 0, -150, 1.5f), Hurting(0, -150, 1.5f), Telling(0, -150, 1.5f)),
        MonsterFace.Ticks(0, -300, 0, 1.4f),
    ]) { Middle = new(0, -150) };

    /// <summary>A bit of the star.</summary>
    public static Puppet Bit() => Small("box_bit", new Cutout().Add(Polygon(0, -34, 30, 0, 0, 34, -30, 0), Kraft, shade: 6), 0, 0, 0.7f);

    /// <summary>She comes out of a box wherever there is one.</summary>
    public static Puppet Witch() => Small("box_witch",
        Box(-44, -70, 88, 70, 0).Add("M-38,-70 Q-30,-128 0,-132 Q30,-128 38,-70 Z", Violet, shade: 7)
            .Add("M-62,-118 Q0,-138 62,-118 L26,-130 L6,-196 L-24,-132 Z", Board, c => c.Line("M-24,-134 Q0,-142 26,-132", Yuzu, 7), 6),
        0, -96, 1);

    /// <summary>A lantern of paper, lit by its element.</summary>
    public static Puppet Lantern() => Small("box_lantern",
        new Cutout().Add(Rounded(-20, -156, 40, 14, 3), Board).Add(Blob("-34,-144 34,-144 52,-100 34,-56 -34,-56 -52,-100"), Cream, c =>
        {
            // Gives four ribs, at -132, -114, -96 and -78, since -60 is no longer below the limit.
            // Each sags by 4 in the middle, half the distance to its control point, and runs to 56
            // on both sides, past the paper's 52.
            for (var y = -132f; y < -60; y += 18)
                c.Line($"M-56,{y} Q0,{y + 8} 56,{y}", Cream.Shade, 2.6f);
        }, 8).Add(Rounded(-20, -58, 40, 12, 3), Board),
        0, -100, 1.1f);

    /// <summary>A hat and two gloves, and nobody in between.</summary>
    public static Puppet Wizard() => Small("box_wizard",
        new Cutout().Add("M-46,-96 Q-52,-40 -34,-22 L-20,-36 L-4,-20 L12,-36 L30,-20 Q50,-44 44,-96 Z", Sky, shade: 8)
            .Add("M-74,-92 Q0,-122 74,-92 Q0,-76 -74,-92 Z", Board, shade: 4)
            .Add("M-40,-98 Q-22,-150 22,-178 Q14,-146 42,-98 Q0,-110 -40,-98 Z", Board, c => c.Fill(Shapes.Star(2, -126, 13), Yuzu), 6),
        0, -70, 1);

    /// <summary>Only its head is ever seen; the neck is drawn by the game.</summary>
    public static Puppet Bird() => Small("box_bird",
        new Cutout().Add(Blob("-44,-6! -38,-34 0,-46 40,-30 46,0 30,30 -10,36 -40,22"), Kraft, shade: 8)
            .Add("M34,-16 L92,2 L36,20 Z", Yuzu, c => c.Line("M38,4 H84", Ink, 4), 5)
            .Add("M-10,-40 L-34,-78 L-2,-62 L10,-88 L22,-42 Z", Coral, shade: 4),
        6, -4, 0.9f,
        new BodyPart("wing", new Cutout().Add(Blob("-30,0! -74,-26 -86,4 -70,26 -34,20!"), Cream, shade: 5), new(-30, 0)) { Group = "wing" });

    /// <summary>How the boxes of a golem's arm end.</summary>
    enum HandLook
    {
        /// <summary>
        /// The names of these values become part of the group names, such as "arm0/Open", which
        /// Golem lists in Shown. Open alone adds nothing to the part's name: "r_und_hand" beside
        /// "r_und_handClose".
        /// </summary>
        Open,
        Close,
        /// <summary>
        /// Only the golem's arms have this one; the loose arm is built with Open and Close.
        /// </summary>
        Break,
    }

    /// <summary>
    /// In degrees, and negative turns counter-clockwise on the canvas, so -95 swings a hanging arm
    /// up to the side.
    /// </summary>
    static float TurnOf(bool isUpper) => isUpper ? -95 : 0;

    /// <summary>An arm as it hangs on the body, with its three hands.</summary>
    /// <param name="slot">In the order in which the golem counts them.</param>
    static IEnumerable<BodyPart> GolemArm(int slot, float x, float y)
    {
        // Odd slots are left and slots 2 and 3 are upper: 0 is r_und, 1 l_und, 2 r_upp and 3
        // l_upp. Golem has to pass an x and y that suit the slot, with a negative x for the odd
        // ones.
        var (isLeft, isUpper) = (slot % 2 == 1, slot > 1);
        var name = $"{(isLeft ? 'l' : 'r')}_{(isUpper ? "upp" : "und")}";
        // An upper arm gets -95 + 40 = -55, which puts the wrist about 97 beside the shoulder and
        // only 7 below it, nearly level. A lower arm stays at 0.
        var turn = TurnOf(isUpper) + (isUpper ? 40 : 0);     // as the golem hangs it up
        var (place, wrist) = (Shoulder(x, y, isLeft, turn), Wrist(x, y, isLeft, turn));
        // The group is the slot alone, so an arm can be shown or hidden apart from its hands.
        // Golem starts with arm0 and arm1, and the upper pair is left out of Shown.
        yield return new($"{name}_arm", Tube().Add(Cuff()).Through(place), new(x, y)) { On = "breast", Group = $"arm{slot}" };
        // All three hands are made at the same wrist, each in its own group, so changing the hand
        // is a matter of which group is shown. A new value in HandLook gets a part here without
        // further work.
        foreach (var look in Enum.GetValues<HandLook>())
            yield return new($"{name}_hand{(look == HandLook.Open ? "" : look)}", Hand(look).Through(place), wrist)
            {
                On = $"{name}_arm", Group = $"arm{slot}/{look}",
            };
    }

    /// <summary>
    /// PreConcat puts the new step before the earlier ones, so a point is first turned, then
    /// mirrored, then moved to the shoulder. Mirroring after the turn makes the left arm a true
    /// reflection; the other way round, the same angle would swing it in the wrong direction.
    /// </summary>
    static SKMatrix Shoulder(float x, float y, bool isLeft, float turn) =>
        SKMatrix.CreateTranslation(x, y).PreConcat(SKMatrix.CreateScale(isLeft ? -1 : 1, 1)).PreConcat(SKMatrix.CreateRotationDegrees(turn));

    /// <summary>
    /// The point (50, 84) lies near the lower end of the cuff in the arm's own space. For slot 0 at
    /// (76, -196) the wrist is (126, -112), and for slot 1 at (-76, -196) it is (-126, -112).
    /// </summary>
    static SKPoint Wrist(float x, float y, bool isLeft, float turn) => Shoulder(x, y, isLeft, turn).MapPoint(new(50, 84));

    /// <summary>
    /// Tube, Cuff and Hand are drawn in one space, a right arm hanging from a shoulder at the
    /// origin. They fit together only as long as all go through the same matrix.
    /// </summary>
    static Cutout Tube() => new Cutout()
        .Add(Tapered(new(0, 0), 24, new(46, 44), 19), Kraft, c => c.Line("M14,34 L34,12 M30,48 L50,28", Kraft.Shade.Fade(0.6f), 3), 6);

    /// <summary>
    /// Starts at (46, 40), a little above the end of the tube at (46, 44) and with the same size of
    /// 19, so the elbow has no gap.
    /// </summary>
    static Cutout Cuff() => new Cutout().Add(Tapered(new(46, 40), 19, new(50, 92), 22), Card, shade: 5);

    /// <summary>
    /// Every look begins at a y of 88 or 90, above the cuff's end point at 92, so that hand and
    /// cuff overlap. The last case serves Break, and would also catch any value added to HandLook
    /// later.
    /// </summary>
    static Cutout Hand(HandLook look) => look switch
    {
        HandLook.Open => new Cutout().Add(Rounded(24, 90, 54, 40, 6), Kraft, shade: 5)
            .Add(Rounded(20, 122, 15, 34, 5), Kraft, shade: 3).Add(Rounded(43, 124, 15, 38, 5), Kraft, shade: 3).Add(Rounded(66, 122, 15, 34, 5), Kraft, shade: 3),
        HandLook.Close => new Cutout().Add(Rounded(16, 88, 70, 62, 9), Kraft, c => c.Line("M34,116 V150 M51,116 V150 M68,116 V150", Kraft.Shade, 4), 8),
        _ => new Cutout().Add(Polygon(30, 88, 72, 88, 74, 106, 64, 98, 56, 112, 46, 98, 36, 110, 28, 102), Inside, shade: 2),
    };

    /// <summary>A parcel: two sides of card, a flap, and a strip of tape over its middle.</summary>
    static Cutout Box(float x, float y, float width, float height, float lean) => new Cutout()
        .Add(Polygon(x + lean, y, x + width - lean, y, x + width, y + height, x, y + height), Kraft, canvas =>
        {
            // The lean moves only the top corners: the golem's head with 8 is 92 wide above and
            // 108 below, while the dragon's breast with -6 is 140 above and 128 below.
            canvas.Fill(x, y, width, 13, White.Fade(0.16f));
            // The tape is 22 wide around the middle and runs 2 past the top and bottom, so it
            // reaches both edges of the card.
            canvas.Fill(x + width / 2 - 11, y - 2, 22, height + 4, Card.Light.Fade(0.85f));
            // These two lines follow the sides of the tape, 11 to either side of the middle, and
            // change with its width.
            canvas.Line(x + width / 2 - 11, y, x + width / 2 - 11, y + height, Kraft.Shade.Fade(0.5f), 2);
            canvas.Line(x + width / 2 + 11, y, x + width / 2 + 11, y + height, Kraft.Shade.Fade(0.5f), 2);
        }, 9);

    /// <summary>
    /// Drawn around (0, -140), the joint that Golem gives the core, so both must move together. The
    /// discs of 34 and 27 leave a rim of 7.
    /// </summary>
    static Cutout Lamp() => new Cutout().Add(Disc(0, -140, 34), Inside, shade: 0).Add(Disc(0, -140, 27), Sky, canvas =>
    {
        canvas.Dot(0, -140, 17, Sky.Light);
        canvas.Dot(-6, -147, 7, White);
    }, 5);

    /// <summary>This side up, and handle with care.</summary>
    static void DrawParcelMarks(SKCanvas canvas)
    {
        // The positions are fixed, yet the golem and the dragon both use them. The marks span -58
        // to 54 across, and the dragon's box ends at 56, so there is hardly room to move them to
        // the right.
        canvas.Line("M-58,-104 H-30 M-51,-112 V-130 M-57,-124 L-51,-131 L-45,-124 M-37,-112 V-130 M-43,-124 L-37,-131 L-31,-124", Mark, 4);
        canvas.Line("M34,-132 H54 L52,-120 Q44,-112 36,-120 Z M44,-114 V-104 M37,-103 H51", Mark, 4);
    }

    /// <summary>
    /// A part with drawing but no card of its own, jointed at the middle of its lower edge. For the
    /// golem's faces that is (0, -226), the same joint as the head, so they turn with it exactly.
    /// </summary>
    static BodyPart Drawn(string name, float x, float y, float width, float height, Action<SKCanvas> draw) =>
        new(name, new Cutout().Draw(Rounded(x, y, width, height, 0), draw), new(x + width / 2, y + height));

    static void DrawGrin(SKCanvas canvas, bool isAngry)
    {
        foreach (var x in new[] { -25f, 25f })
        {
            // The sign of -x makes the angry eyes slant down towards the middle. At -25 the inner
            // corner drops from -284 to -274; at 25 the outer corner rises to -294 instead.
            canvas.Fill(isAngry ? Polygon(x - 15, -284, x + 15, -284 + MathF.Sign(-x) * 10, x + 15, -262, x - 15, -262) : Rounded(x - 13, -288, 26, 26, 4), Ink);
            // The angry light is smaller to stay below the slanted lid: over the middle of the
            // left eye the lid is at -279, and the light reaches up to -278.
            canvas.Dot(x, -272, isAngry ? 6 : 7, isAngry ? Coral : Yuzu);
        }

        canvas.Line(isAngry ? "M-30,-242 L-18,-250 L-6,-242 L6,-250 L18,-242 L30,-250" : "M-26,-246 H26 M-13,-252 V-240 M0,-252 V-240 M13,-252 V-240", Ink, 5);
    }

    /// <summary>
    /// Uses the coordinates of the dragon's head box, 38 to 154 across; the mouth ends at 150, just
    /// inside the right side.
    /// </summary>
    static void DrawSnout(SKCanvas canvas)
    {
        canvas.Line("M84,-208 L98,-214 L110,-206 L122,-214 L134,-206 L150,-212", Ink, 5);
        canvas.Dot(140, -236, 4, 5, Ink);
    }

    /// <summary>One that is a single piece with a face.</summary>
    static Puppet Small(string name, Cutout body, float x, float y, float size, params BodyPart[] behind) => new(name,
    [
        .. behind,
        new("body", body, new(x, y)),
        .. MonsterFace.On("body", new(x, y), Rounded(x - 40 * size, y - 30 * size, 80 * size, 60 * size, 0), c => DrawFace(c, x, y, size), Hurting(x, y, size), Telling(x, y, size)),
        MonsterFace.Ticks(x, body.Bounds.Top - 24, 0),
    ]) { Middle = new(x, y) };

    /// <summary>
    /// Pairs the mood's name with its routine, as MonsterFace.On takes them. The eyes keep the
    /// distance of 16 from the middle that DrawFace uses, so they don't jump aside when it is hit.
    /// </summary>
    static (string, Action<SKCanvas>) Hurting(float x, float y, float size) =>
        ("hurt", c => MonsterFace.Hurt(c, x - 16 * size, x + 16 * size, y - 2 * size, 8 * size, y + 16 * size));

    static (string, Action<SKCanvas>) Telling(float x, float y, float size) => ("tell", c =>
    {
        // The face grows by 15 percent about its centre, so at size 1 the eyes move from 16 to
        // 18.4 off the middle.
        DrawFace(c, x, y, size * 1.15f);
        // The brows take the plain size, not the enlarged one. They sit 17 above the centre, clear
        // of the eyes, which now reach up about 10.
        MonsterFace.Brows(c, x - 16 * size, x + 16 * size, y - 17 * size, 9 * size);
    });

    /// <summary>
    /// Positions and eyes scale with size around (x, y), while the mouth's stroke stays 4 wide on
    /// the small bit as on the large star.
    /// </summary>
    static void DrawFace(SKCanvas canvas, float x, float y, float size)
    {
        MonsterFace.Eye(canvas, x - 16 * size, y, 6 * size, 9 * size);
        MonsterFace.Eye(canvas, x + 16 * size, y, 6 * size, 9 * size);
        // Invariant formatting keeps the decimal point in every culture; a decimal comma would be
        // read as a separator in the path. For the star at size 1.5 the mouth starts at
        // "M-10.5,-130.5".
        canvas.Line(FormattableString.Invariant($"M{x - 7 * size},{y + 13 * size} Q{x},{y + 20 * size} {x + 7 * size},{y + 13 * size}"), Ink, 4);
    }
}
