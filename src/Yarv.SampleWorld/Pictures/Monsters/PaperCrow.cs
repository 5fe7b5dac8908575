using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>オリガラス: a crow folded from one sheet. It hovers above the origin.</summary>
static class PaperCrow
{
    static readonly SKColor light = Rgb(0xB9A8F5);
    static readonly SKColor front = Rgb(0x8E78E0);
    static readonly SKColor side = Rgb(0x6B55BE);
    static readonly SKColor back = Rgb(0x4A3A94);

    public static Puppet Build() => new("paper_crow",
    [
        new("wing_far", WingFar(), new SKPoint(20, -90)),
        new("tail", Tail(), new SKPoint(-36, -66)),
        new("legs", Legs(), new SKPoint(4, -44)),
        new("body", Body(), new SKPoint(4, -70)),
        new("head", Head(), new SKPoint(48, -94)),
        new("wing_near", WingNear(), new SKPoint(0, -80)),
    ]);

    static Cutout WingFar() => new Cutout().Add(Polygon(4, -90, 16, -196, 50, -176, 36, -92), back, canvas =>
        canvas.Fill(Polygon(4, -90, 16, -196, 28, -92), side), 0);

    static Cutout Tail() => new Cutout().Add(Polygon(-36, -74, -104, -98, -92, -70, -108, -52, -34, -56), side, canvas =>
        canvas.Fill(Polygon(-36, -74, -104, -98, -92, -74), front), 0);

    static Cutout Legs() => new Cutout().Add(
        Svg("M-8,-42 L-14,-18 M-14,-18 L-24,-14 M-14,-18 L-6,-12 M12,-42 L10,-18 M10,-18 L0,-14 M10,-18 L20,-12").Inked(4.4f), Yuzu,
            shade: 0, line: 0.8f);

    static Cutout Body() => new Cutout().Add(Polygon(-42, -70, 0, -96, 50, -104, 60, -78, 30, -46, -8, -38), front, canvas =>
    {
        canvas.Fill(Polygon(-42, -70, 30, -46, -8, -38), side);
        canvas.Fill(Polygon(30, -46, 60, -78, 14, -70), back.Fade(0.45f));
    }, 0);

    static Cutout Head() => new Cutout()
        .Add(Polygon(34, -100, 44, -134, 78, -140, 92, -116, 76, -92, 48, -88), front, canvas =>
        {
            canvas.Fill(Polygon(44, -134, 78, -140, 66, -112), light);
            canvas.Fill(Polygon(66, -112, 76, -92, 48, -88, 34, -100), side);
            MonsterFace.Eye(canvas, 72, -117, 6, 8);
            canvas.Line(60, -131, 76, -126, Ink, 4);
        }, 0)
        .Add(Polygon(88, -126, 124, -108, 84, -101), Yuzu, canvas => canvas.Fill(Polygon(88, -112, 124, -108, 84, -101), Yuzu.Shade), 0)
        .Add(Polygon(52, -136, 38, -160, 70, -139), light, shade: 0);

    static Cutout WingNear() => new Cutout().Add(Polygon(-20, -84, -54, -170, -12, -186, 26, -150, 24, -76), front, canvas =>
    {
        canvas.Fill(Polygon(-20, -84, -54, -170, -12, -186), light);
        canvas.Fill(Polygon(-20, -84, 26, -150, 24, -76), side);
        canvas.Line("M-20,-84 L-12,-186 M-20,-84 L26,-150", Ink, 2);
    }, 0);
}
