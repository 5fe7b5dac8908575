/*
 * Builds a lizard low on the ground, with a sharpener block on its back. One Leg method serves
 * four legs, the far pair in the darker skin.Far. The faces come from MonsterFace.Parts, which
 * names no carrier, so they follow the head only by having the same joint, neck. Both are cut from
 * the one area that Face returns.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ケズリトカゲ: a lizard with a pencil sharpener on its back and shavings for a tail.</summary>
static class SharpenerLizard
{
    static readonly Tone skin = new(0xF08A5A, 0xB8493C);
    static readonly Tone shaving = new(0xF8D9A8, 0xC98A4E);
    static readonly SKPoint neck = new(52, -44);

    /// <summary>
    /// Each leg's x is given twice, to Leg for the drawing and to the joint, and the two must
    /// agree. The joint's -24 is the height at which the limb starts.
    /// </summary>
    public static Puppet Build() => new("sharpener_lizard",
    [
        new("tail", Tail(), new SKPoint(-56, -30)),
        new("leg_far_back", Leg(-24, skin.Far), new SKPoint(-24, -24)),
        new("leg_far_front", Leg(50, skin.Far), new SKPoint(50, -24)),
        new("body", new Cutout().Add(Blob("-64,-26 -40,-50 30,-54 64,-44 62,-20 20,-12 -44,-12"), skin,
            canvas => canvas.Fill(Blob("-50,-18 50,-20 40,-4 -40,-4"), Rgb(0xFFDFB8)), 6), new SKPoint(0, -30)),
        new("block", Block(), new SKPoint(-4, -46)),
        new("leg_back", Leg(-44, skin), new SKPoint(-44, -24)),
        new("leg_front", Leg(28, skin), new SKPoint(28, -24)),
        new("head", Head(), neck),
        .. MonsterFace.Parts(neck, Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, 66, 94, -68, 6, -50)),
    ]);

    /// <summary>
    /// Both faces have to fit between 50 and 122 across and -88 and -38 down. The brows come
    /// closest: from -85, half of their 4.6 pen reaches -87.3.
    /// </summary>
    static SKPath Face() => Rounded(50, -88, 72, 50, 0);

    /// <summary>
    /// The x is that of the hip. The limb leans 4 forward and the foot runs from x - 6 to x + 18,
    /// so it points ahead; with x = 28 it covers 22 to 46. Its lower edge is -9 + 9 = 0, the
    /// ground.
    /// </summary>
    static Cutout Leg(float x, Tone tone) => new Cutout()
        .Add(Limb(x, -24, 10, x + 4, -7, 7), tone)
        .Add(Rounded(x - 6, -9, 24, 9, 4.5f), tone, shade: 2);

    static Cutout Tail() => new Cutout()
        .Add(Limb(-54, -28, 13, -84, -26, 8), skin, shade: 4)
        .Add("M-78,-36 Q-104,-46 -112,-22 Q-112,-2 -90,-4 L-92,-14 Q-102,-14 -101,-24 Q-96,-34 -78,-24 Z", shaving, canvas =>
            canvas.Line("M-78,-35 Q-103,-45 -111,-22 Q-111,-3 -90,-5", Teal, 5), 0);

    static Cutout Block() => new Cutout()
        .Add("M-50,-46 L-44,-98 H30 L38,-46 Q-6,-40 -50,-46 Z", Steel, canvas =>
        {
            canvas.Fill(Svg("M-60,-60 H50 V-40 H-60 Z"), Steel.Shade);
            // Nine ridges, at -40, -31 and so on up to 32. They start at -57, 3 below the top of
            // the dark band, which leaves a dark rim above them.
            for (float x = -40; x < 40; x += 9)
                canvas.Line(x, -57, x, -40, Steel, 2.4f);
        }, 6)
        .Add(Polygon(-36, -92, 26, -84, 22, -68, -34, -70), Snow, canvas => canvas.Line("M-36,-74 L24,-72", Sky, 3), 3)
        .Add(Disc(-6, -80, 6), Yuzu, canvas => canvas.Line(-9, -83, -3, -77, Ink, 2), 0, 0.8f);

    static Cutout Head() => new Cutout()
        .Add(Polygon(50, -84, 40, -100, 62, -92), Yuzu, shade: 2)
        .Add(Polygon(64, -92, 62, -110, 78, -94), Yuzu, shade: 2)
        .Add(Blob("46,-64 58,-90 88,-94 116,-70 122,-50 96,-36 60,-36"), skin, canvas =>
            canvas.Fill(Blob("60,-46 118,-52 110,-30 64,-30"), Rgb(0xFFDFB8)), 7);

    /// <summary>
    /// The eye further ahead is a little smaller, which turns the head slightly towards the viewer.
    /// </summary>
    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 74, -70, 6.4f, 9);
        MonsterFace.Eye(canvas, 100, -70, 5.2f, 8.4f);
        canvas.Line("M64,-85 L81,-79 M108,-83 L97,-79", Ink, 4.6f);
        canvas.Line("M70,-48 L78,-52 L86,-47 L94,-52 L102,-47 L111,-52", Ink, 3.2f);
        canvas.Dot(113, -62, 1.8f, Ink);
    }
}
