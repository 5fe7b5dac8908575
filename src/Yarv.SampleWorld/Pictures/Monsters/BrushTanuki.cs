/*
 * Builds a raccoon dog whose tail and brush tuft are drawn upright and then tilted together by one
 * matrix. Build lists the parts from far to near, and Tail, Tuft, Head and Splash cut the larger
 * ones. The head carries the dark patches, the muzzle and the nose, while the face routines add
 * only eyes and mouth and therefore depend on where the head has its patches.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>フデダヌキ: a raccoon dog whose tail is a brush full of paint.</summary>
static class BrushTanuki
{
    static readonly Tone Fur = new(0xB98A62, 0x85593F);
    static readonly Tone Dark = new(0x6B4A3C, 0x47302C);
    /// <summary>
    /// Shared by the head and its faces, so that they turn about one point.
    /// </summary>
    static readonly SKPoint Neck = new(10, -70);

    /// <summary>
    /// Must stay above Leaning, which reads it: static fields are set from top to bottom, and
    /// further down it would still be (0, 0) at that time. As the centre of the tilt it doesn't
    /// move, so it serves unmapped as the tail's joint. The tuft's joint has to be mapped, from
    /// (-26, -76) to about (-55, -67).
    /// </summary>
    static readonly SKPoint Hip = new(-26, -24);

    /// <summary>The tail is drawn upright.</summary>
    static readonly SKMatrix Leaning = SKMatrix.CreateRotationDegrees(-34, Hip.X, Hip.Y);

    /// <summary>
    /// The splash hangs on the floor and not on the tail, and is an alternative part rather than
    /// one of the standing figure.
    /// </summary>
    public static Puppet Build() => new("brush_tanuki",
    [
        new("tail", Tail().Through(Leaning), Hip),
        new("tuft", Tuft().Through(Leaning), Leaning.MapPoint(-26, -76)) { On = "tail" },
        new("foot_far", new Cutout().Add(Rounded(10, -15, 36, 15, 7.5f), Dark), new(26, -8)),
        new("arm_far", new Cutout().Add(Limb(32, -54, 9, 48, -38, 10), Dark), new(30, -56)),
        new("body", new Cutout().Add(Blob("0,-82 28,-74 42,-38 34,-8 -34,-8 -42,-38 -26,-74"), Fur, canvas => canvas.Dot(12, -30, 24, 27, Cream), 7),
            new(0, -8)),
        new("foot_near", new Cutout().Add(Rounded(-38, -15, 36, 15, 7.5f), Dark), new(-18, -8)),
        new("head", Head(), Neck),
        .. MonsterFace.On("head", Neck, Rounded(-18, -124, 90, 64, 0), DrawFace, ("angry", DrawAngry), ("hurt", DrawHurt)),
        new("arm_near", new Cutout().Add(Limb(-18, -54, 10, -10, -32, 10), Dark), new(-16, -56)),
        new("splash_hit", Splash(), new(20, -60)) { IsAlternative = true, On = BodyPart.Floor },
        MonsterFace.Ticks(100, -128, 66),
    ])
    {
        Middle = new(0, 0),
    };

    static Cutout Tail() => new Cutout()
        .Add(Limb(-26, -24, 9, -26, -60, 9), Dark)
        .Add("M-40,-56 L-12,-56 L-10,-76 L-42,-76 Z", Steel, canvas => canvas.Line(-44, -66, -8, -66, Steel.Shade, 3));

    /// <summary>
    /// The bristles start at -74, 2 inside the metal collar that Tail ends with. The paint fills
    /// everything above a wavy line near -104, up to -190 and so beyond the tip at -178.
    /// </summary>
    static Cutout Tuft() => new Cutout().Add(Blob("-41,-74! -11,-74! 4,-106 -2,-140 -26,-178! -48,-140 -56,-106"), Cream, canvas =>
        canvas.Fill(Svg("M-70,-104 Q-56,-92 -42,-106 T-14,-104 T20,-108 V-190 H-70 Z"), Sky), 8);

    static Cutout Head() => new Cutout()
        .Add(Oval(-28, -138, 17, 18), Dark, shade: 4)
        .Add(Oval(56, -136, 15, 17), Dark, shade: 4)
        .Add(Blob("14,-150 54,-138 74,-104! 62,-76 18,-66 -30,-76 -50,-104! -30,-138"), Fur, canvas =>
        {
            canvas.Fill(Blob("-36,-100 -8,-122 16,-112 18,-90 -10,-82"), Dark);
            canvas.Fill(Blob("70,-102 52,-120 36,-112 34,-90 58,-84"), Dark);
            canvas.Dot(28, -80, 24, 17, Cream);
            // The blaze starts at -154, above the top of the head, so that it reaches the edge. It
            // comes after the patches and runs between them.
            canvas.Fill(Blob("8,-154 17,-122 28,-122 36,-154"), Cream);
            canvas.Dot(28, -91, 8, 6, Ink);
        }, 8);

    /// <summary>What the brush leaves in the air, and two drops.</summary>
    static Cutout Splash() => new Cutout()
        .Add("M20,-140 Q104,-150 130,-40 Q134,-16 122,-14 Q112,-98 20,-140 Z", Sky, shade: 5)
        .Add(Drop(142, -104, 0.6f, 30), Sky)
        .Add(Drop(112, -152, 0.7f, 20), Sky);

    /// <summary>
    /// Drawn around the origin, from the tip at -22 to the base at 10, so that it can be scaled and
    /// turned before it is put in place. A scale of 0.6 makes it about 19 long.
    /// </summary>
    static SKPath Drop(float x, float y, float scale, float turn) => Blob("0,10 -10,4 -9,-6 0,-22! 9,-6 10,4").At(x, y, scale, turn);

    static void DrawEyes(SKCanvas canvas)
    {
        MonsterFace.RoundEye(canvas, 2, -103, 9.4f);
        MonsterFace.RoundEye(canvas, 49, -103, 9.4f);
    }

    static void DrawFace(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M17,-80 Q23,-73 28,-81 Q33,-73 39,-80", Ink, 3.8f);
    }

    /// <summary>
    /// Only the mouth differs from the plain face; the eyes come from DrawEyes, so both moods
    /// follow a change there.
    /// </summary>
    static void DrawAngry(SKCanvas canvas)
    {
        DrawEyes(canvas);
        MonsterFace.Mouth(canvas, "M12,-82 Q28,-78 45,-82 Q40,-66 28,-66 Q16,-66 12,-82 Z");
    }

    static void DrawHurt(SKCanvas canvas)
    {
        // The shut eyes are white because they lie on the dark patches, where ink would hardly
        // show. Both point towards the nose.
        canvas.Line("M-7,-111 L7,-103 L-7,-95 M58,-111 L45,-103 L58,-95", White, 5.6f);
        canvas.Dot(28, -76, 7, 6, Ink);
    }
}
