/*
 * Builds the picture of a cat whose two eye colours can change places. Build lists the parts from
 * back to front, with the eyes last, since they lie over the head. The head already has eyes
 * painted on it, and the two groups EyesRight and EyesLeft put the same eyes above them in either
 * order of colours. Whoever shows the cat chooses a group by these names.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ミケガミ: a calico cat folded from letter paper. Its tail is a paper clip, and its eyes differ.</summary>
static class ClipCat
{
    /// <summary>The eyes that are seen while the cat looks right, and those while it looks left.</summary>
    public const string EyesRight = "eyes_right";

    /// <inheritdoc cref="EyesRight"/>
    public const string EyesLeft = "eyes_left";

    static readonly Tone Orange = new(0xF2A65A, 0xC9743A);
    static readonly Tone Dark = new(0x6B5560, 0x473846);
    static readonly SKPoint Neck = new(30, -66);

    public static Puppet Build() => new("clip_cat",
    [
        new("tail", Tail(), new(-40, -46)),
        new("leg_back_far", Leg(-22, Snow), new(-24, -34)),
        new("leg_front_far", Leg(34, Snow), new(30, -34)),
        new("body", Body(), new(-4, -44)),
        new("leg_back_near", Leg(-36, Orange), new(-36, -36)),
        new("leg_front_near", Leg(20, Snow), new(20, -36)),
        new("head", Head(), Neck),
        Eyes(EyesRight, Yuzu, Sky),
        Eyes(EyesLeft, Sky, Yuzu),
    ])
    {
        Middle = new(0, -40),
    };

    /// <summary>Bent wire, as one holds papers with it.</summary>
    static Cutout Tail() => new Cutout().Add(
        Svg("M-38,-44 L-64,-86 A13,13 0 0 1 -42,-100 L-26,-74 A9,9 0 0 1 -41,-64 L-52,-82").Inked(5.4f), Steel, shade: 0, line: 0.8f);

    /// <summary>
    /// The tone is a parameter because one leg, the near one at the back, is orange and the others
    /// are white.
    /// </summary>
    static Cutout Leg(float x, Tone tone) => new Cutout().Add(Polygon(x - 8, -38, x + 10, -38, x + 8, -6, x + 13, 0, x - 6, 0), tone, shade: 2);

    /// <summary>
    /// The patches reach beyond the body, for instance to y -70 where its back is at -66, so that
    /// no white is left along the edge. They count on being kept inside the outline.
    /// </summary>
    static Cutout Body() => new Cutout().Add(Polygon(-46, -56, -20, -66, 30, -68, 42, -46, 30, -26, -38, -26, -50, -40), Snow, canvas =>
    {
        canvas.Fill(Polygon(-50, -70, -8, -70, -20, -40, -54, -36), Orange);
        canvas.Fill(Polygon(2, -72, 24, -72, 14, -48), Dark);
        canvas.Line("M-20,-40 L30,-26 M14,-48 L42,-46", Snow.Shade, 2);
    });

    static Cutout Head() => new Cutout()
        .Add(Polygon(8, -82, 4, -118, 26, -100, 48, -100, 70, -118, 68, -82, 56, -60, 20, -60), Snow, canvas =>
        {
            canvas.Fill(Polygon(0, -124, 30, -102, 22, -80, 2, -76), Orange);
            canvas.Fill(Polygon(74, -124, 48, -102, 54, -86, 74, -80), Dark);
            canvas.Fill(Polygon(9, -108, 19, -99, 11, -94), Coral.Light);
            canvas.Fill(Polygon(65, -108, 56, -99, 64, -94), Coral.Light);
            // The same colours as EyesRight, so the head has its eyes even where neither group is
            // shown.
            DrawEyes(canvas, Yuzu, Sky);
            canvas.Fill(Polygon(40, -76, 48, -76, 44, -71), Coral);
            canvas.Line("M44,-71 V-68 M36,-68 Q40,-64 44,-68 Q48,-64 52,-68", Ink, 2.6f);
            canvas.Line("M18,-74 L6,-77 M18,-70 L7,-68 M64,-74 L76,-77 M64,-70 L75,-68", Ink, 1.8f);
        }, 4);

    /// <summary>
    /// Turns around Neck like the head it is on, so the eyes keep to their sockets. The second
    /// group has the colours exchanged: in a mirrored picture the yellow eye then stays on the same
    /// side of the screen. The area, 18 to 70 by -96 to -76, has room for both eyes, which end at
    /// 65.4 and -94.4.
    /// </summary>
    static BodyPart Eyes(string group, Tone near, Tone far) =>
        new(group, new Cutout().Draw(Rounded(18, -96, 52, 20, 0), canvas => DrawEyes(canvas, near, far)), Neck) { On = "head", Group = group };

    static void DrawEyes(SKCanvas canvas, Tone near, Tone far)
    {
        Eye(28, near);
        Eye(58, far);

        void Eye(float x, Tone tone)
        {
            canvas.Dot(x, -86, 7.4f, 8.4f, Ink);
            canvas.Dot(x, -86, 5.4f, 6.4f, tone);
            canvas.Dot(x + 1, -86, 2.2f, 5.4f, Ink);
            canvas.Dot(x - 1.8f, -89, 1.7f, 1.7f, White);
        }
    }
}
