using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What people take in hand beside their weapons. As with those, the hand holds the origin, and the thing points up.</summary>
static class ToolCutouts
{
    /// <summary>For paper flowers.</summary>
    public static Cutout Scissors { get; } = new Cutout()
        .Add("M-3,-18 L5,-18 L12,-60 Q10,-68 4,-66 Z", Steel, shade: 4)
        .Add("M3,-18 L-5,-18 L-12,-60 Q-10,-68 -4,-66 Z", Steel, shade: 4)
        .Add(Disc(0, -22, 4), Yuzu, shade: 1)
        .Add(Oval(-9, 0, 10, 14).Without(Oval(-9, 0, 4.5f, 8)), Coral, shade: 3)
        .Add(Oval(9, 0, 10, 14).Without(Oval(9, 0, 4.5f, 8)), Coral, shade: 3);

    /// <summary>For crayon stones.</summary>
    public static Cutout Hammer { get; } = new Cutout()
        .Add(Limb(0, 18, 4.5f, 0, -62, 4.5f), Wood, shade: 3)
        .Add(Rounded(-24, -80, 44, 24, 5), Steel, shade: 6)
        .Add(Rounded(16, -76, 14, 16, 4), Coral, shade: 3);

    /// <summary>For what hangs high.</summary>
    public static Cutout Net { get; } = new Cutout()
        .Add(Limb(0, 40, 3.6f, 0, -96, 3.6f), Wood, shade: 3)
        .Add(Blob("-22,-112! 22,-112! 16,-78 0,-66 -16,-78"), Paper, canvas =>
        {
            for (var x = -20; x <= 20; x += 8)
                canvas.Line(x, -114, x * 0.5f, -64, Silver, 1.6f);
        }, 4)
        .Add(Oval(0, -112, 24, 7).Without(Oval(0, -112, 18, 3)), Teal, shade: 2);

    /// <summary>Ruler and string, for the pond.</summary>
    public static Cutout Rod { get; } = new Cutout()
        .Add(Limb(0, 26, 5, 0, -150, 2.2f), Wood, canvas =>
        {
            for (var y = -140; y < 0; y += 28)
                canvas.Line(-6, y, 6, y, Coral, 3);
        }, 3)
        .Add(Disc(8, -2, 9), Teal, shade: 3);

    /// <summary>Of a paper plane, for the back. It is held by its root and points up and to the left.</summary>
    public static Cutout Wing { get; } = new Cutout()
        .Add("M6,4 L-96,-58 L-70,-20 L-82,-6 L-50,0 L-54,18 Z", Paper, canvas =>
        {
            canvas.Fill(Polygon(6, 4, -96, -58, -70, -20), Snow.Shade.Fade(0.5f));
            canvas.Line("M6,4 L-70,-20 M6,4 L-50,0", Snow.Shade, 2);
        }, 4);

    public static Cutout Phone { get; } = new Cutout()
        .Add(Rounded(-12, -38, 24, 44, 5), Violet, shade: 3)
        .Add(Rounded(-8.5f, -33, 17, 30, 2), Sky.Light, shade: 0, line: 0.6f);
}
