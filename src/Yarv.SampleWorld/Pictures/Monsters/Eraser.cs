/*
 * Builds a rubber block with feet, arms and a paper sleeve as one puppet. Build lists the far
 * limbs before the body and the near arm after it, and hands DrawFace and a hurt face to
 * MonsterFace.Parts. The face belongs on the bare rubber, so Face ends at -76, just above the
 * sleeve that Body puts on from about -74 down.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ケシゴロン: a rubber block in its paper sleeve.</summary>
static class Eraser
{
    static readonly Tone Rubber = new(0xFFF7F2, 0xE8C4C4);
    static readonly Tone Foot = new(0xF6B7AE, 0xBC3B48);

    public static Puppet Build() => new("eraser",
    [
        new("foot_far", new Cutout().Add(Rounded(14, -18, 30, 18, 9), Foot, shade: 4), new SKPoint(29, -14)),
        new("foot_near", new Cutout().Add(Rounded(-48, -18, 30, 18, 9), Foot, shade: 4), new SKPoint(-33, -14)),
        new("arm_far", new Cutout().Add(Limb(60, -52, 10, 82, -66, 11), Rubber, shade: 4), new SKPoint(60, -52)),
        new("body", Body(), new SKPoint(0, -14)),
        .. MonsterFace.Parts(new SKPoint(24, -104), Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, 3, 44, -104, 8, -83)),
        new("arm_near", new Cutout().Add(Limb(-40, -50, 10, -58, -30, 11), Rubber, shade: 4), new SKPoint(-40, -50)),
    ]);

    /// <summary>
    /// Covers -24 to 62 across and -130 to -76 down; the brows, eyes, mouth and cheek of DrawFace
    /// are placed inside it.
    /// </summary>
    static SKPath Face() => Rounded(-24, -130, 86, 54, 0);

    static Cutout Body() => new Cutout()
        .Add(Blob("-62,-14! 62,-14! 66,-60 62,-128! 44,-146 6,-142 -30,-150 -56,-138 -66,-112 -64,-60", 0.16f), Rubber, canvas =>
        {
            // The worn corner is filled out past the block's outline, and the ink line then
            // follows only its inner edge.
            canvas.Fill(Svg("M-66,-118 L-46,-126 L-40,-152 L-80,-152 Z"), Rgb(0xD9A9AE));
            canvas.Line("M-66,-117 L-47,-125 L-40,-150", Ink, 2.4f);
        }, 10)
        .Add("M-67,-74 L67,-70 L64,-10 L-64,-10 Z", Teal, canvas =>
        {
            // The stripe runs to 70 on both sides, past the sleeve's 67, so it reaches the edges.
            // The ink lines lie on its borders, at -44 and at -44 + 15 = -29.
            canvas.Fill(-70, -44, 140, 15, Yuzu);
            canvas.Line(-70, -44, 70, -44, Ink, 2);
            canvas.Line(-70, -29, 70, -29, Ink, 2);
        }, 7);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 6, -104, 7.5f, 11);
        MonsterFace.Eye(canvas, 42, -104, 7, 11);
        // Both brows fall towards the middle, which makes the look grim.
        canvas.Line("M-6,-122 L14,-115 M52,-120 L36,-115", Ink, 5);
        canvas.Line("M16,-86 Q24,-93 33,-86", Ink, 3.6f);
        MonsterFace.Cheek(canvas, -12, -90);
    }
}
