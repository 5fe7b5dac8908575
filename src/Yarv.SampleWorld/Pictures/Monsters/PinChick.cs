/*
 * Puts together a round chick whose feet stand on y = 0, with the pin as a separate part on its
 * head. The usual, angry and hurt faces are carried by the body and share its joint. The beak
 * hangs on the body too but is no face, so it remains when another face takes the place of the
 * usual one.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ガビョコ: a chick that hatched under a drawing pin and wears it as a helmet.</summary>
static class PinChick
{
    static readonly Tone Down = new(0xFFEC9E, 0xEDB54A);
    static readonly Tone Brass = new(0xFFBE2E, 0xCF7A14);

    public static Puppet Build() => new("pin_chick",
    [
        new("foot_far", new Cutout().Add("M6,0 Q4,-18 20,-18 Q40,-16 39,0 Z", new(0xE8863A, 0xB85A2A)), new(16, -8)),
        new("foot_near", new Cutout().Add("M-30,0 Q-32,-18 -16,-18 Q4,-16 3,0 Z", new(0xFF9F45, 0xC9652C)), new(-14, -8)),
        new("body", Body(), new(0, -8)),
        .. MonsterFace.On("body", new(0, -8), Rounded(-22, -76, 76, 56, 0), DrawFace, ("angry", DrawAngry), ("hurt", DrawHurt)),
        new("beak", new Cutout().Add(Polygon(14, -42, 36, -42, 27, -26), new(0xFF8A3D, 0xC9552C)), new(25, -38)) { On = "body" },
        new("wing", new Cutout().Add(Blob("-34,-50! -12,-50 -6,-34 -20,-20 -50,-22!"), Down, shade: 4), new(-20, -46)),
        new("pin", Pin(), new(0, -72)),
        MonsterFace.Ticks(86, -104, 56),
    ])
    {
        Middle = new(0, -10),
    };

    /// <summary>
    /// Tail and tuft come before the trunk because their roots lie inside its outline.
    /// </summary>
    static Cutout Body() => new Cutout()
        .Add(Blob("-36,-36! -66,-50 -60,-32! -70,-22 -38,-14!"), Down, shade: 4)
        .Add("M-8,-80 L-18,-106 L-3,-96 L3,-114 L10,-95 L24,-104 L14,-80 Z", Down)
        .Add(Blob("0,-94 37,-82 50,-48 36,-11 -36,-11 -50,-48 -37,-82"), Down, canvas =>
            canvas.Fill(Blob("14,-32 38,-26 30,0 -8,0 -10,-20"), Rgb(0xFFF8D8)), 9);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 6, -48);
        MonsterFace.Eye(canvas, 38, -48, 5.8f);
        MonsterFace.Cheek(canvas, -8, -33);
    }

    /// <summary>
    /// Adds brows to the usual face, so the x values 6 and 38 must stay those of the eyes in
    /// DrawFace. Each brow falls from -67 outside to -59 inside.
    /// </summary>
    static void DrawAngry(SKCanvas canvas)
    {
        DrawFace(canvas);
        MonsterFace.Brows(canvas, 6, 38, -62);
    }

    /// <summary>
    /// No height for a mouth is passed, so Hurt stops after the eyes; the beak is there already.
    /// </summary>
    static void DrawHurt(SKCanvas canvas)
    {
        MonsterFace.Hurt(canvas, 4, 40, -48, 7);
        MonsterFace.Cheek(canvas, -10, -33);
    }

    /// <summary>
    /// The spike ends at -98, below the helmet's top at -110, so the two overlap and no gap can
    /// show between them.
    /// </summary>
    static Cutout Pin() => new Cutout()
        .Add("M-7,-98 L7,-98 L1.5,-156 L-1.5,-156 Z", Steel, shade: 2)
        .Add("M-58,-68 Q-56,-110 0,-110 Q56,-110 58,-68 Q0,-52 -58,-68 Z", Brass, canvas =>
        {
            canvas.Line("M-38,-80 Q-28,-97 -6,-99", White.Fade(0.9f), 6);
            canvas.Line("M-60,-74 Q0,-58 60,-74", Brass.Shade, 3);
        }, 8);
}
