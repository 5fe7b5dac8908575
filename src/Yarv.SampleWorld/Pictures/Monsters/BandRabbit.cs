using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ワゴピョン: a rabbit wound from rubber bands; its ears are loops.</summary>
static class BandRabbit
{
    static readonly Tone band = new(0xF7D39A, 0xC98F4E);
    static readonly SKPoint middle = new(8, -56);

    public static Puppet Build() => new("band_rabbit",
    [
        new("ear_far", Ear(24, 16, Coral), new SKPoint(20, -96)),
        new("ear_near", Ear(-10, -12, Coral), new SKPoint(-8, -96)),
        new("foot_far", new Cutout().Add(Rounded(6, -16, 42, 16, 8), Yuzu), new SKPoint(18, -10)),
        new("tail", new Cutout().Add(Disc(-50, -34, 13), Teal), new SKPoint(-42, -36)),
        new("body", Body(), new SKPoint(0, -12)),
        .. MonsterFace.Parts(middle, Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, 4, 36, -64, 6, -44)),
        new("foot_near", new Cutout().Add(Rounded(-40, -16, 46, 16, 8), Yuzu), new SKPoint(-26, -10)),
    ]);

    static SKPath Face() => Rounded(-14, -84, 70, 56, 0);

    static Cutout Ear(float x, float turn, Tone tone) => new Cutout().Add(
        Oval(0, -38, 15, 42).Without(Oval(0, -38, 7, 33)).At(x, -92, 1, turn), tone, shade: 4);

    static Cutout Body() => new Cutout().Add(Disc(0, -56, 50), band, canvas =>
    {
        canvas.Line("M-60,-70 Q-10,-120 44,-96", Coral, 9);
        canvas.Line("M-60,-54 Q-20,-20 56,-18", Teal, 9);
        canvas.Line("M-44,-100 Q-50,-40 -10,0", Yuzu, 9);
        canvas.Line("M-54,-44 Q-14,-6 50,-8", Violet, 7);
        canvas.Fill(Blob("-12,-78 22,-90 52,-74 52,-40 20,-28 -12,-42"), Rgb(0xFFEFD2));
    }, 9);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 4, -64, 6, 9);
        MonsterFace.Eye(canvas, 36, -64, 5.4f, 9);
        canvas.Line("M14,-50 Q18,-45 21,-50 Q25,-45 29,-50", Ink, 3.2f);
        canvas.Fill(Rounded(17, -47, 4, 7, 1), White);
        canvas.Fill(Rounded(22, -47, 4, 7, 1), White);
        MonsterFace.Cheek(canvas, -5, -52, 6);
        MonsterFace.Cheek(canvas, 45, -52, 5);
    }
}
