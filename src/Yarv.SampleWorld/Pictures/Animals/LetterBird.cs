/*
 * Builds the picture of a small bird from folded shapes. Build lists the parts from back to front:
 * tail and feet are behind the body, and the wing comes last and lies over it. Each part is drawn
 * in the coordinates of the whole bird and has its own anchor to turn around.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>フミドリ: a sparrow folded from an airmail letter that never left.</summary>
static class LetterBird
{
    static readonly Tone Grey = new(0xC3D0E6, 0x8FA0C4);
    static readonly Tone Cap = new(0x4C5680, 0x333B60);
    static readonly SKPoint Neck = new(14, -46);

    public static Puppet Build() => new("letter_bird",
    [
        new("tail", Tail(), new(-22, -26)),
        new("foot_far", Foot(8), new(8, -12)),
        new("foot_near", Foot(-4), new(-4, -12)),
        new("body", Body(), new(0, -28)),
        new("head", Head(), Neck),
        new("wing", Wing(), new(4, -36)),
    ])
    {
        Middle = new(0, -26),
    };

    static Cutout Tail() => new Cutout().Add(Polygon(-16, -34, -54, -30, -48, -18, -14, -20), Cap, shade: 2);

    /// <summary>
    /// The leg and the toes are open lines, widened to 4 by Inked. The leg starts at -12, about
    /// where the body ends, so raising the body would part them.
    /// </summary>
    static Cutout Foot(float x) => new Cutout().Add(Svg($"M{x},-12 L{x + 1},-1 M{x - 6},-1 H{x + 9}").Inked(4), Coral, shade: 0, line: 0.8f);

    /// <summary>
    /// The pale belly and both creases meet at (6,-28). Move that point in all three, or the fold
    /// falls apart.
    /// </summary>
    static Cutout Body() => new Cutout().Add(Polygon(-26, -30, -10, -52, 20, -54, 32, -34, 20, -14, -8, -10), Grey, canvas =>
    {
        canvas.Fill(Polygon(-8, -10, 20, -14, 32, -34, 6, -28), Snow);
        canvas.Line("M6,-28 L-10,-52 M6,-28 L32,-34", Grey.Shade, 1.8f);
    });

    /// <summary>
    /// The beak is cut first, so the head covers its root.
    /// </summary>
    static Cutout Head() => new Cutout()
        .Add(Polygon(30, -66, 50, -56, 32, -48), Coral, canvas => canvas.Line(32, -57, 50, -56, Coral.Shade, 2), 2)
        .Add(Polygon(0, -50, 2, -72, 18, -82, 34, -74, 38, -54, 24, -42), Cap, canvas =>
        {
            canvas.Fill(Polygon(6, -58, 20, -66, 28, -54, 18, -42), Snow);
            canvas.Dot(24, -67, 4.6f, 5, Coral.Light);
            canvas.Dot(24, -67, 3, 3.6f, Ink);
            canvas.Dot(23, -68.4f, 1.1f, 1.1f, White);
        });

    /// <summary>A folded envelope with its stamp and the stripes of airmail.</summary>
    static Cutout Wing() => new Cutout().Add(Polygon(10, -44, 12, -24, -34, -18, -26, -42), Paper, canvas =>
    {
        // Runs four times, for x -34, -22, -10 and 2. Each round paints a red and a blue stripe, 5
        // wide with 1 between them. They are drawn on a level line, though the wing's edge rises
        // from -18 to -24, and count on the outline to cut them.
        for (float x = -34; x < 12; x += 12)
        {
            canvas.Fill(Polygon(x, -18, x + 5, -18, x + 7, -25, x + 2, -25), Coral);
            canvas.Fill(Polygon(x + 6, -18, x + 11, -18, x + 13, -25, x + 8, -25), Sky);
        }

        canvas.Line("M-26,-42 L-6,-31 L10,-44", Paper.Shade, 2);
        canvas.Fill(Rounded(0, -36, 8, 8, 1), Leaf);
    }, 2);
}
