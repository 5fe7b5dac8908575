using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>スタンプダケ: a mushroom with the foot of a stamp, red with ink.</summary>
static class StampMushroom
{
    static readonly SKPoint neck = new(0, -62);

    public static Puppet Build() => new("stamp_mushroom",
    [
        new("foot", Foot(), new SKPoint(0, 0)),
        new("arm_far", new Cutout().Add(Limb(28, -42, 7, 46, -34, 8), Plaster), new SKPoint(28, -42)),
        new("body", new Cutout().Add(Blob("-24,-78! 24,-78! 34,-40 36,-14! -36,-14! -34,-40", 0.14f), Plaster, shade: 7),
            new SKPoint(0, -14)),
        .. MonsterFace.Parts(neck, Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, -6, 24, -46, 6, -28)),
        new("arm_near", new Cutout().Add(Limb(-28, -42, 7, -44, -30, 8), Plaster), new SKPoint(-28, -42)),
        new("cap", Cap(), neck),
    ]);

    static SKPath Face() => Rounded(-28, -62, 64, 46, 0);

    static Cutout Foot() => new Cutout()
        .Add(Rounded(-44, -18, 88, 13, 4), Wood, shade: 3)
        .Add(Rounded(-40, -7, 80, 8, 3), Coral.Far, shade: 0);

    static Cutout Cap() => new Cutout()
        .Add(Blob("-12,-128! -8,-142 -16,-156 0,-172 16,-156 8,-142 12,-128!"), Wood, shade: 5)
        .Add(Blob("-74,-74 -66,-108 -30,-134 30,-134 66,-108 74,-74 40,-64 -40,-64"), Coral, canvas =>
        {
            canvas.Dot(-34, -102, 13, 11, Paper);
            canvas.Dot(12, -114, 15, 11, Paper);
            canvas.Dot(50, -88, 10, 10, Paper);
            canvas.Dot(-4, -80, 9, 6, Paper);
            canvas.Dot(-62, -78, 9, 7, Paper);
        }, 10);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -6, -45, 5.6f, 8);
        MonsterFace.Eye(canvas, 22, -45, 5.2f, 8);
        canvas.Line("M2,-29 Q8,-34 14,-29", Ink, 3.2f);
        MonsterFace.Cheek(canvas, -18, -35, 6);
        MonsterFace.Cheek(canvas, 30, -35, 5);
    }
}
