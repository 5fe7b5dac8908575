/*
 * Assembles a rabbit puppet from paper cutouts that share one coordinate space, with y growing
 * downwards. Build lists the parts from far to near, and Ear and Body cut the less simple ones.
 * The Draw methods are handed over as routines, one for the plain face and one for each named
 * mood, and all place the eyes around x 8 and 38 so that the face stays put when the mood changes.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ワゴピョン: a ball of rubber bands with two loops left over.</summary>
static class BandRabbit
{
    static readonly Tone Rubber = new(0xFFA9B8, 0xD9627F);

    public static Puppet Build() => new("band_rabbit",
    [
        new("ear_far", Ear(22, -90, 14, Yuzu), new(22, -92)),
        new("ear_near", Ear(-10, -94, -10, Coral), new(-10, -96)),
        new("foot_far", new Cutout().Add(Rounded(8, -15, 42, 15, 7.5f), Yuzu), new(24, -8)),
        new("body", Body(), new(0, -8)),
        .. MonsterFace.On("body", new(0, -8), Rounded(-16, -92, 70, 62, 0), DrawFace, ("tell", DrawAiming), ("hit", DrawFlying), ("hurt", DrawHurt)),
        new("foot_near", new Cutout().Add(Rounded(-42, -15, 44, 15, 7.5f), Yuzu), new(-20, -8)),
        MonsterFace.Ticks(48, -84, 45),
    ])
    {
        Middle = new(0, -52),
    };

    /// <summary>
    /// The smaller oval cut out of the larger leaves a loop 10 thick. Its foot lies on the origin,
    /// so the turn swings the ear about its base; both bases lie inside the outline of the body,
    /// where no gap can show.
    /// </summary>
    static Cutout Ear(float x, float y, float turn, Tone tone) =>
        new Cutout().Add(Oval(0, -41, 17, 41).Without(Oval(0, -41, 7, 31)).At(x, y, 1, turn), tone, shade: 4);

    static Cutout Body() => new Cutout()
        .Add(Disc(-52, -32, 13), Teal, shade: 4)
        .Add(Oval(0, -54, 52, 49), Rubber, canvas =>
        {
            foreach (var (band, tone) in new[]
                { ("M-64,-66 Q-20,-106 64,-86", Coral), ("M-14,-112 Q-50,-54 -8,4", Yuzu), ("M-64,-38 Q-6,-8 64,-28", Teal) })
            {
                // Each band is drawn twice, 14 wide in shade and then 10 wide in its own tone,
                // which leaves a rim of 2 on both sides. The ends run past the oval, so no band
                // stops short of its edge.
                canvas.Line(band, Rubber.Shade, 14);
                canvas.Line(band, tone, 10);
            }
        }, 9);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 8, -62);
        MonsterFace.Eye(canvas, 38, -62, 5.8f);
        MonsterFace.Cheek(canvas, -5, -48, 6);
        MonsterFace.Cheek(canvas, 46, -48, 4);
        canvas.Line("M17,-50 Q20,-45 23,-50 Q26,-45 30,-50", Ink, 3.4f);
    }

    static void DrawAiming(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 8, -58);
        MonsterFace.Eye(canvas, 38, -58, 5.8f);
        MonsterFace.Brows(canvas, 8, 38, -74);
        canvas.Line("M16,-44 Q23,-49 30,-44", Ink, 3.8f);
    }

    static void DrawFlying(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 8, -62);
        MonsterFace.Eye(canvas, 38, -62, 5.8f);
        MonsterFace.Brows(canvas, 8, 38, -77);
        canvas.Dot(24, -44, 8, 7, Ink);
        // The tongue must follow the dark mouth, as it lies wholly inside it.
        canvas.Dot(24, -41, 5, 3.4f, Coral);
    }

    static void DrawHurt(SKCanvas canvas) => MonsterFace.Hurt(canvas, 7, 39, -62, 7, -46);
}
