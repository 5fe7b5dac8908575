using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ノリガエル: a frog that lives in a bottle of starch glue and spits it.</summary>
static class GlueFrog
{
    static readonly Tone skin = new(0x8CCB62, 0x4B9150);
    static readonly SKPoint neck = new(6, -54);

    public static Puppet Build() => new("glue_frog",
    [
        new("leg_far", new Cutout().Add(Limb(30, -26, 13, 54, -8, 8), skin.Far), new SKPoint(30, -26)),
        new("body", Body(), new SKPoint(0, -6)),
        new("leg_near", Leg(), new SKPoint(-34, -28)),
        new("head", Head(), neck),
        .. MonsterFace.Parts(neck, Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, -8, 42, -116, 7, -76)),
        new("cap", Cap(), new SKPoint(14, -122)),
    ]);

    static SKPath Face() => Rounded(-40, -136, 110, 78, 0);

    static Cutout Body() => new Cutout().Add(Blob("-34,-64! 38,-64! 48,-40 44,-4! -44,-4! -48,-40", 0.16f), Cream, canvas =>
    {
        canvas.Fill(-60, -36, 120, 20, Yuzu);
        canvas.Line("M-60,-36 H60 M-60,-16 H60", Ink, 2);
    }, 8);

    static Cutout Leg() => new Cutout()
        .Add(Limb(-34, -28, 16, -50, -14, 13), skin, shade: 5)
        .Add(Blob("-60,-10 -34,-12 -18,-4! -18,0! -62,0!"), skin, shade: 2);

    static Cutout Head() => new Cutout()
        .Add(Disc(-10, -116, 17), skin, shade: 4)
        .Add(Disc(42, -116, 16), skin, shade: 4)
        .Add(Blob("14,-118 56,-108 68,-78 44,-56 -12,-56 -42,-76 -30,-108"), skin, canvas =>
            canvas.Fill(Blob("14,-76 58,-80 54,-54 10,-50 -30,-56 -34,-78"), Rgb(0xDDF0B2)), 8);

    static void DrawFace(SKCanvas canvas)
    {
        foreach (float x in new[] { -8f, 43f })
        {
            canvas.Dot(x, -117, 11, 11.5f, White);
            canvas.Dot(x + 3, -116, 6, 8, Ink);
            canvas.Dot(x + 1, -119, 2, 2.4f, White);
        }
        canvas.Line("M-26,-80 Q14,-66 56,-82", Ink, 3.6f);
        canvas.Fill(Svg("M34,-77 L48,-79.5 Q50,-66 44,-62 Q37,-64 34,-77 Z"), White);
        canvas.Line("M34,-77 Q37,-64 44,-62 Q50,-66 48,-79.5", Ink, 2.4f);
        MonsterFace.Cheek(canvas, -24, -90, 7);
    }

    static Cutout Cap() => new Cutout()
        .Add(Polygon(10, -138, 22, -138, 19, -158, 13, -158), Coral, shade: 2)
        .Add(Rounded(2, -140, 28, 16, 5), Coral, shade: 4);
}
