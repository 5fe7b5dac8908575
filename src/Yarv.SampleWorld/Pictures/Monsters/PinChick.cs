using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ガビョコ: a chick that hatched under a drawing pin and still wears it.</summary>
static class PinChick
{
    static readonly Tone down = new(0xFFE27A, 0xE8A93A);
    static readonly SKPoint middle = new(0, -40);

    public static Puppet Build() => new("pin_chick",
    [
        new("foot_far", Foot(16), new SKPoint(14, -14)),
        new("foot_near", Foot(-12), new SKPoint(-14, -14)),
        new("body", Body(), new SKPoint(0, -12)),
        .. MonsterFace.Parts(middle, Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, 2, 36, -52, 6)),
        new("beak", Beak(), new SKPoint(22, -40)),
        new("wing", new Cutout().Add(Blob("-30,-46! -12,-44 -10,-30 -26,-20 -48,-26!"), down, shade: 4),
            new SKPoint(-16, -40)),
        new("pin", Pin(), new SKPoint(0, -70)),
    ]);

    static SKPath Face() => Rounded(-18, -66, 70, 44, 0);

    static Cutout Foot(float x) =>
        new Cutout().Add(Svg("M0,-14 V-3 M0,-3 L-8,0 M0,-3 L9,0 M0,-3 L2,1").At(x, -2).Inked(5), Yuzu.Far, shade: 0);

    static Cutout Body() => new Cutout().Add(Blob("0,-88 34,-76 44,-42 30,-12 -30,-12 -44,-42 -34,-76"), down, canvas =>
        canvas.Fill(Blob("6,-34 30,-28 24,-6 -10,-6 -14,-24"), Rgb(0xFFF3C4)), 8);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 4, -50, 6.4f, 9);
        MonsterFace.Eye(canvas, 36, -50, 5.6f, 9);
        canvas.Line("M-4,-64 L9,-60 M43,-63 L33,-60", Ink, 4);
        MonsterFace.Cheek(canvas, -8, -38, 7);
    }

    static Cutout Beak() => new Cutout().Add(Polygon(12, -42, 33, -42, 25, -29), Coral, shade: 3);

    static Cutout Pin() => new Cutout()
        .Add(Polygon(-5, -92, 5, -92, 1, -132, -1, -132), Steel, shade: 2)
        .Add("M-48,-66 A48,32 0 0 1 48,-66 Q0,-54 -48,-66 Z", Gold, canvas => canvas.Line("M-32,-78 Q-22,-90 -4,-92", White.Fade(0.8f), 5),
            6);
}
