using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>フデダヌキ: a raccoon dog whose tail is a brush full of paint.</summary>
static class BrushTanuki
{
    static readonly Tone fur = new(0xB98A62, 0x85593F);
    static readonly Tone dark = new(0x6B4A3C, 0x47302C);
    static readonly SKPoint neck = new(10, -78);

    public static Puppet Build() => new("brush_tanuki",
    [
        new("tail", Tail(), new SKPoint(-34, -24)),
        new("foot_far", new Cutout().Add(Rounded(10, -16, 34, 16, 8), dark), new SKPoint(22, -12)),
        new("arm_far", new Cutout().Add(Limb(32, -62, 10, 52, -48, 10), dark), new SKPoint(32, -62)),
        new("body", Body(), new SKPoint(0, -12)),
        new("foot_near", new Cutout().Add(Rounded(-36, -16, 36, 16, 8), dark), new SKPoint(-20, -12)),
        new("head", Head(), neck),
        .. MonsterFace.Parts(neck, Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, 6, 46, -108, 7, -84)),
        new("arm_near", new Cutout().Add(Limb(-18, -60, 11, -6, -34, 11), dark), new SKPoint(-18, -60)),
    ]);

    static SKPath Face() => Rounded(-16, -128, 88, 58, 0);

    static Cutout Tail() => new Cutout()
        .Add(Limb(-30, -22, 8, -62, -40, 9), dark)
        .Add(Svg("M-13,8 L13,8 L15,-12 L-15,-12 Z").At(-72, -48, 1, -50), Steel, shade: 3)
        .Add(Blob("-15,0! 15,0! 24,-30 4,-74! -22,-34").At(-82, -56, 1, -38), Cream, canvas =>
            canvas.Fill(Svg("M-34,-30 Q-18,-20 -6,-30 T26,-28 V-90 H-34 Z").At(-82, -56, 1, -38), Sky), 6);

    static Cutout Body() => new Cutout().Add(Blob("0,-84 30,-76 42,-40 34,-10 -34,-10 -42,-40 -26,-76"), fur, canvas =>
        canvas.Dot(10, -32, 25, 27, Rgb(0xF6E3C4)), 8);

    static Cutout Head() => new Cutout()
        .Add(Blob("-34,-132! -34,-160 -14,-152 -4,-140!"), dark, shade: 4)
        .Add(Blob("42,-140! 54,-158 70,-152 64,-128!"), dark, shade: 4)
        .Add(Blob("16,-150 54,-136 72,-104! 60,-78 20,-68 -24,-76 -46,-100! -30,-138"), fur, canvas =>
        {
            canvas.Fill(Blob("20,-104 40,-100 56,-84 24,-66 -6,-82 4,-100"), Rgb(0xF6E3C4));
            canvas.Fill(Blob("-28,-104 2,-124 20,-108 6,-94 -14,-90"), dark);
            canvas.Fill(Blob("66,-108 50,-124 32,-108 44,-94 60,-94"), dark);
            canvas.Fill(Blob("10,-152 20,-128 30,-152"), Rgb(0xF6E3C4));
        }, 8)
        .Add(Oval(28, -96, 7, 5), new(0x2B2545, 0x2B2545), shade: 0, line: 0);

    static void DrawFace(SKCanvas canvas)
    {
        foreach (float x in new[] { 3f, 47f })
        {
            canvas.Dot(x, -108, 8, 9, White);
            canvas.Dot(x + 2, -107, 5, 7, Ink);
            canvas.Dot(x + 0.6f, -110, 1.8f, 2, White);
        }
        canvas.Line("M18,-84 Q24,-78 28,-86 Q33,-78 39,-84", Ink, 3.2f);
    }
}
