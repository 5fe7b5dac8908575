using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>フワセン: a sticky note that came loose. It drifts above the origin.</summary>
static class StickyNote
{
    static readonly SKPoint middle = new(8, -92);

    public static Puppet Build() => new("sticky_note",
    [
        new("tail_end", new Cutout().Add(Rounded(-12, -14, 24, 26, 2).At(-38, -22, 1, 24), Coral, shade: 3),
            new SKPoint(-28, -36)),
        new("tail", new Cutout().Add(Rounded(-16, -17, 32, 32, 2).At(-18, -44, 1, 14), Leaf, shade: 3),
            new SKPoint(-8, -58)),
        new("wing_far", Flag(52, -104, 1), new SKPoint(48, -100)),
        new("body", Body(), middle),
        .. MonsterFace.Parts(middle, Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, -6, 30, -94, 7, -72)),
        new("wing_near", Flag(-50, -96, -1), new SKPoint(-46, -94)),
    ]);

    static SKPath Face() => Rounded(-34, -116, 88, 56, 0);

    static Cutout Flag(float x, float y, int side) => new Cutout().Add(
        Svg("M0,-9 H30 L22,0 L30,9 H0 Z").Through(SKMatrix.CreateScale(side, 1)).At(x, y, 1, side * -18), Sky, shade: 3);

    static Cutout Body() => new Cutout()
        .Add("M-50,-142 L52,-146 Q56,-96 50,-62 Q34,-46 12,-44 Q-18,-42 -52,-50 Q-46,-94 -50,-142 Z", Yuzu, canvas =>
        {
            canvas.Fill(Svg("M-60,-150 H60 V-128 L-60,-124 Z"), Yuzu.Light);
            canvas.Line("M-36,-62 H4", Yuzu.Shade, 3);
        }, 8)
        .Add("M50,-62 Q32,-72 20,-66 Q24,-52 12,-44 Q36,-46 50,-62 Z", Yuzu.Light, shade: 0);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -8, -96, 6.6f, 10);
        MonsterFace.Eye(canvas, 30, -97, 6.2f, 10);
        canvas.Dot(11, -78, 4.6f, 5.6f, Ink);
        MonsterFace.Cheek(canvas, -22, -82, 7);
        MonsterFace.Cheek(canvas, 42, -84, 6);
    }
}
