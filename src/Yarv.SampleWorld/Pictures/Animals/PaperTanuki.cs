/*
 * Builds two characters on one body, and the small picture of the ink that goes into a flask.
 * Boxer and Doctor call the shared Build with a cloth, a scarf and their own parts, which it
 * places among the common ones at the right depth. Stall makes a glove and Flask a hand with its
 * flask, both fixed to an arm by name. The faces for glad and hurt are alternatives to the plain
 * one.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Raccoon dogs of grey board. The game expects the head and both arms on their neck.</summary>
static class PaperTanuki
{
    /// <summary>The flasks by the names under which stories hide them.</summary>
    const string RedFlask = "Skin/water_red";

    const string BlueFlask = "Skin/water_blue";

    static readonly Tone Fur = new(0xA79C96, 0x786C70);
    static readonly Tone Dark = new(0x5A4E5C, 0x3E3446);
    static readonly Tone Lens = new(0x76879C, 0x5A6A80);
    /// <summary>
    /// The anchor of neck, head and faces alike. As they turn around one point, the scarf and the
    /// face stay in place when the head nods.
    /// </summary>
    static readonly SKPoint Collar = new(6, -72);
    static readonly SKPoint Hip = new(-30, -22);

    /// <summary>What a flask holds. The game gives it its colour.</summary>
    public static Picture Water { get; } = new("animal/ink", new(-16, -10, 16, 10), canvas =>
        canvas.Fill(Polygon(-9, -8, 9, -8, 14, 8, -14, 8), White));

    /// <summary>ポンチ: a boxer with finger stalls for gloves, and a note that is a leaf on its head.</summary>
    public static Puppet Boxer() => Build("punch_tanuki", Fur, _ => { }, Coral,
    [
        new("leaf", Note(), new(16, -142)) { On = "head" },
    ], [Stall("r_hand", "r_arm", -4, -36)], [Stall("l_hand", "l_arm", 52, -48)]);

    /// <summary>スポイト先生: in a white coat, with a mirror on the brow and a flask of ink in each hand.</summary>
    public static Puppet Doctor() => Build("ink_tanuki", Snow, DrawCoat, Teal,
    [
        new("mirror", new Cutout().Add(Svg("M-34,-122 Q10,-142 60,-124").Inked(6), Dark, shade: 0, line: 0.8f)
            .Add(Disc(28, -136, 15), Steel, canvas => canvas.Dot(28, -136, 4, Ink)), new(28, -130)) { On = "head" },
    ], Flask('r', RedFlask, "redwater", -4, -36), Flask('l', BlueFlask, "bluewater", 60, -44));

    /// <summary>
    /// The list runs from back to front, and the three sequences enter it where their depth is: far
    /// after the left arm but behind the body, onHead over the head but under the face, near on top
    /// of the right arm. The parts in them must name a part from this list, or one of their own, in
    /// On. Only arms and body take the cloth; tail, feet and head keep their fur.
    /// </summary>
    static Puppet Build(
        string name, Tone cloth, Action<SKCanvas> drawCloth, Tone scarf,
        IEnumerable<BodyPart> onHead, IEnumerable<BodyPart> near, IEnumerable<BodyPart> far) => new(name,
    [
        new("tail", Tail(), Hip),
        new("foot_far", Foot(10), new(26, -8)),
        new("l_arm", new Cutout().Add(Limb(30, -62, 9, 52, -46, 9), cloth), new(28, -62)) { On = "neck" },
        .. far,
        new("body", new Cutout().Add(Blob("0,-84 28,-74 42,-38 34,-8 -34,-8 -42,-38 -26,-74"), cloth, canvas =>
        {
            canvas.Dot(14, -32, 24, 27, Cream);
            // After the belly, so that a coat lies over the cream and not beneath it.
            drawCloth(canvas);
        }, 7), new(0, -8)),
        new("foot_near", Foot(-38), new(-18, -8)),
        new("neck", new Cutout().Add(Rounded(-28, -77, 64, 17, 8), scarf), Collar),
        new("head", Head(), Collar) { On = "neck" },
        .. onHead,
        .. MonsterFace.On("head", Collar, Rounded(-18, -122, 90, 62, 0), DrawFace, ("glad", DrawGlad), ("hurt", DrawHurt)),
        new("r_arm", new Cutout().Add(Limb(-18, -60, 10, -6, -38, 10), cloth), new(-16, -60)) { On = "neck" },
        .. near,
    ])
    {
        Middle = new(0, -40),
    };

    static Cutout Note() => new Cutout().Add(Blob("12,-140! 20,-160 44,-170 62,-164! 50,-146 30,-138"), Leaf, canvas =>
        canvas.Line("M12,-140 Q36,-148 58,-162", Leaf.Shade, 2.4f));

    static Cutout Tail() => new Cutout().Add(Blob("-26,-16 -40,-38 -66,-66 -92,-62 -94,-36 -70,-14 -40,-6"), Fur, canvas =>
    {
        canvas.Fill(Blob("-78,-76 -66,-50 -78,-14 -110,-20 -110,-70"), Dark);
        canvas.Line("M-52,-56 Q-44,-34 -54,-10", Dark, 9);
    }, 6);

    static Cutout Foot(float x) => new Cutout().Add(Rounded(x, -15, 36, 15, 7.5f), Dark);

    /// <summary>
    /// The ears come first, and the head covers their roots. Inside it the order counts as well:
    /// muzzle and nose are painted over the dark patches.
    /// </summary>
    static Cutout Head() => new Cutout()
        .Add(Oval(-26, -136, 15, 16), Dark, shade: 4)
        .Add(Oval(54, -134, 13, 15), Dark, shade: 4)
        .Add(Blob("14,-148 54,-136 76,-100! 62,-74 18,-64 -32,-74 -54,-98! -32,-136"), Fur, canvas =>
        {
            canvas.Fill(Blob("-60,-96 -34,-84 -20,-60 18,-58 56,-60 68,-82 84,-98 60,-52 0,-48 -50,-56"), Cream);
            canvas.Fill(Blob("-34,-96 -12,-118 14,-110 16,-90 -10,-82"), Dark);
            canvas.Fill(Blob("68,-98 52,-116 36,-110 34,-90 56,-84"), Dark);
            canvas.Dot(27, -80, 20, 14, Cream);
            canvas.Dot(27, -90, 8, 6, Ink);
        }, 8);

    /// <summary>As one wears it for leafing through paper.</summary>
    static BodyPart Stall(string name, string arm, float x, float y)
    {
        var glove = new Cutout().Add(Blob("-14,-8 0,-17 17,-10 19,8 2,15 -14,8"), Coral, canvas =>
        {
            // A collection expression has no type of its own here, so the cast supplies one; it
            // also turns the whole numbers into floats.
            foreach (var (dotX, dotY) in ((float, float)[])[(2, -7), (11, -3), (3, 3), (12, 6)])
                canvas.Dot(dotX, dotY, 2.2f, Coral.Light);
        });
        // The glove is drawn around its own origin and then shifted to the hand. Its anchor is 6
        // to the left of that, towards the wrist.
        return new(name, new Cutout().Add(glove, x, y), new(x - 6, y)) { On = arm };
    }

    /// <summary>A hand, the flask in it, and what shines through its glass.</summary>
    static BodyPart[] Flask(char side, string group, string water, float x, float y)
    {
        // Glass and lens are drawn around the hand, at (0, 0), and shifted by x and y on being
        // added, so one drawing serves for both sides.
        var glass = new Cutout().Add(Polygon(-5, -40, 7, -40, 7, -26, 21, 2, -19, 2, -5, -26), Glass, canvas =>
            canvas.Line(-8, -38, 10, -38, Steel.Shade, 4));
        var lens = new Cutout().Draw(Rounded(-17, -18, 36, 20, 0), canvas => canvas.Fill(Polygon(-8, -16, 10, -16, 15, 0, -13, 0), Lens));
        // A chain: the hand is on the arm, the flask on the hand, the water on the flask, so
        // moving the arm carries them all. Flask and water share a group and are hidden together,
        // while the hand stays. The water's anchor, (x + 1, y - 8), is the middle of the lens. The
        // picture Water has the same outline around (0, 0), so at this anchor it covers the lens
        // exactly: its corner (-9,-8) falls on (-8,-16).
        return
        [
            new($"{side}_hand", new Cutout().Add(Disc(x, y, 11), Dark), new(x, y)) { On = $"{side}_arm" },
            new($"{side}_flask", new Cutout().Add(glass, x, y), new(x, y)) { On = $"{side}_hand", Group = group },
            new($"{side}_{water}", new Cutout().Add(lens, x, y), new(x + 1, y - 8)) { On = $"{side}_flask", Group = group },
        ];
    }

    static void DrawCoat(SKCanvas canvas)
    {
        canvas.Line("M14,-84 L10,-8", Snow.Shade, 3);
        canvas.Fill(Rounded(-28, -34, 20, 18, 2), Snow.Shade);
        canvas.Line(-22, -42, -22, -26, Coral, 4);
    }

    static void DrawEyes(SKCanvas canvas)
    {
        MonsterFace.RoundEye(canvas, 2, -100, 9);
        MonsterFace.RoundEye(canvas, 48, -100, 9);
    }

    static void DrawFace(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M17,-78 Q22,-72 27,-79 Q32,-72 37,-78", Ink, 3.4f);
    }

    static void DrawGlad(SKCanvas canvas)
    {
        // White, because the arcs lie on the dark patches of the face, where ink would hardly
        // show. The crosses in DrawHurt are white for the same reason.
        canvas.Line("M-7,-97 Q2,-109 11,-97 M39,-97 Q48,-109 57,-97", White, 5);
        MonsterFace.Mouth(canvas, "M14,-80 Q27,-77 41,-80 Q37,-66 27,-66 Q17,-66 14,-80 Z");
    }

    static void DrawHurt(SKCanvas canvas)
    {
        canvas.Line("M-7,-108 L7,-100 L-7,-92 M58,-108 L45,-100 L58,-92", White, 5.4f);
        canvas.Dot(27, -74, 7, 6, Ink);
    }
}
