/*
 * Builds a frog in a glue bottle, with a throat that swells as an alternative part and a face for
 * each mood. Build lists the parts from far to near: the throat comes after the bottle but before
 * the head, and the cap hangs on the head although it is listed ahead of it. DrawFace,
 * DrawSwelling and DrawSpitting share DrawEyes, and DrawHurt replaces the eyes too.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ノリガエル: a frog that lives in a glue bottle. Its throat swells with glue before it spits.</summary>
static class GlueFrog
{
    static readonly Tone Skin = new(0x8CCB62, 0x4B9150);
    static readonly Tone Glue = new(0xFFFDF6, 0xD5DCEA);
    /// <summary>
    /// Joint of the head and of its faces alike; with two different points they would drift apart
    /// when the head turns.
    /// </summary>
    static readonly SKPoint Neck = new(4, -56);

    public static Puppet Build() => new("glue_frog",
    [
        new("leg_far", new Cutout().Add("M26,0 Q24,-18 44,-18 Q66,-16 64,0 Z", new(0x4B9150, 0x33703F)), new(34, -20)),
        new("body", Body(), new(0, -4)),
        new("leg_near", new Cutout().Add(Blob("-56,0! -66,-20 -52,-42 -30,-40 -18,-22 -8,-8 -6,0!"), Skin, shade: 6), new(-34, -22)),
        new("throat_tell", new Cutout().Add(Oval(40, -50, 38, 34), Glue, canvas => canvas.Line("M18,-62 Q24,-74 38,-74", White, 6), 8), new(30, -56))
        {
            IsAlternative = true,
        },
        new("cap", Cap(), new(14, -112)) { On = "head" },
        new("head", Head(), Neck),
        .. MonsterFace.On("head", Neck, Rounded(-44, -136, 124, 88, 0), DrawFace, ("tell", DrawSwelling), ("hit", DrawSpitting), ("hurt", DrawHurt)),
        MonsterFace.Ticks(92, -56, 90),
    ]);

    static Cutout Body() => new Cutout().Add(Blob("-36,-66! 38,-66! 48,-40 44,-3! -44,-3! -48,-40", 0.16f), Cream, canvas =>
    {
        // The label is 20 high, so its ink lines lie at -36 and -16. It runs to 60 on both sides,
        // past the bottle's 48, and so leaves no gap at the edge.
        canvas.Fill(-60, -36, 120, 20, Yuzu);
        canvas.Line("M-60,-36 H60 M-60,-16 H60", Ink, 2.4f);
    }, 7);

    static Cutout Cap() => new Cutout()
        .Add(Polygon(5, -126, 23, -126, 19, -152, 9, -152), Coral)
        .Add(Rounded(-6, -130, 40, 18, 5), Coral, shade: 4);

    /// <summary>
    /// The two eye bumps come first, so the skull covers their lower halves and they seem to grow
    /// out of it. DrawEyes puts its eyes within 2 of their centres, so bumps and eyes have to move
    /// together.
    /// </summary>
    static Cutout Head() => new Cutout()
        .Add(Oval(-14, -112, 18, 18), Skin, shade: 4)
        .Add(Oval(44, -112, 17, 18), Skin, shade: 4)
        .Add(Blob("14,-114 56,-106 70,-78 48,-54 -16,-54 -46,-76 -32,-106"), Skin, canvas =>
            canvas.Fill(Svg("M-60,-78 Q14,-60 80,-80 V-40 H-60 Z"), Rgb(0xDDF0B2)), 7);

    static void DrawEyes(SKCanvas canvas)
    {
        MonsterFace.RoundEye(canvas, -12, -113, 11.5f);
        MonsterFace.RoundEye(canvas, 45, -113, 11.5f);
    }

    static void DrawFace(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M-30,-80 Q14,-62 60,-82", Ink, 4.2f);
        MonsterFace.Cheek(canvas, -26, -90);
    }

    static void DrawSwelling(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M8,-74 Q32,-70 58,-80", Ink, 4.2f);
        MonsterFace.Cheek(canvas, -22, -88);
        // The brows come after the eyes because they reach down over their upper rims.
        canvas.Line("M-26,-128 L-2,-122 M58,-128 L36,-122", Ink, 5.4f);
    }

    static void DrawSpitting(SKCanvas canvas)
    {
        DrawEyes(canvas);
        MonsterFace.Mouth(canvas, "M10,-82 Q40,-92 66,-86 Q74,-62 46,-56 Q18,-56 10,-82 Z");
    }

    static void DrawHurt(SKCanvas canvas)
    {
        // No height for a mouth is passed here, unlike for the other monsters' hurt faces, as the
        // next line draws a wavy one. Each T in it mirrors the bend before, so the line swings up
        // and down by turns.
        MonsterFace.Hurt(canvas, -14, 46, -112, 7);
        canvas.Line("M-22,-74 Q-8,-82 6,-74 T34,-74 T56,-78", Ink, 4.2f);
    }
}
