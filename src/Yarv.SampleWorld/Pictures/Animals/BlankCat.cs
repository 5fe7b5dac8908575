/*
 * Builds the picture of a cat from flat polygons. Build lists the parts from back to front, each
 * with the point it turns around, and a small method cuts each kind of part. The coordinates are
 * those of the whole cat, with the feet at y 0 and negative values above, so a shape and its
 * anchor have to be moved together.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ハクシはくしゃく: a noble cat of blank paper, with a hat of board, a single glass, and a bookmark's ribbon for a tail.</summary>
static class BlankCat
{
    static readonly Tone Vellum = new(0xFFFDF6, 0xD8D3E4);
    static readonly SKPoint Neck = new(30, -72);

    /// <summary>Its parts are called as those of <see cref="ClipCat"/>: it moves like that one.</summary>
    public static Puppet Build() => new("blank_cat",
    [
        new("tail", Tail(), new(-40, -50)),
        new("leg_back_far", Leg(-22), new(-24, -38)),
        new("leg_front_far", Leg(34), new(30, -38)),
        new("body", Body(), new(-4, -48)),
        new("leg_back_near", Leg(-36), new(-36, -40)),
        new("leg_front_near", Leg(20), new(20, -40)),
        new("head", Head(), Neck),
    ])
    {
        Middle = new(0, -44),
    };

    static Cutout Tail() => new Cutout().Add(
        Polygon(-34, -54, -58, -70, -62, -104, -82, -118, -70, -124, -74, -138, -48, -116, -44, -80, -28, -64), Coral, canvas =>
            canvas.Line("M-36,-56 L-52,-74 L-56,-108 L-76,-128", Coral.Shade, 2), shade: 2);

    /// <summary>
    /// The x shifts the whole leg, so one shape serves for four. Its top at -44 lies above the
    /// body's lower edge at -32, and this overlap keeps the hip closed while the leg swings. The
    /// sock is wider than the leg and reaches down to 2; it counts on being kept inside the
    /// outline.
    /// </summary>
    static Cutout Leg(float x) => new Cutout().Add(Polygon(x - 8, -44, x + 9, -44, x + 7, -6, x + 13, 0, x - 6, 0), Vellum, canvas =>
        canvas.Fill(Rounded(x - 10, -12, 26, 14, 0), Board), shade: 2);

    static Cutout Body() => new Cutout().Add(Polygon(-46, -60, -20, -70, 30, -74, 42, -52, 30, -32, -38, -32, -50, -44), Vellum, canvas =>
    {
        canvas.Line("M-46,-60 L-12,-46 L30,-74 M-12,-46 L-38,-32", Vellum.Shade, 2);
    });

    /// <summary>
    /// The order of the pieces matters. The brim comes after the hat and covers its lower edge: it
    /// spans -113 to -105, and the hat ends at -108. The two halves of the bow mirror each other
    /// around x 37, so 18 on the left answers to 56 on the right.
    /// </summary>
    static Cutout Head() => new Cutout()
        .Add(Polygon(8, -88, 2, -120, 26, -106, 48, -106, 72, -120, 68, -88, 58, -66, 38, -58, 18, -66), Vellum, canvas =>
        {
            canvas.Fill(Polygon(8, -111, 19, -105, 11, -99), Coral.Light);
            canvas.Fill(Polygon(66, -111, 56, -105, 64, -99), Coral.Light);
            canvas.Line("M18,-94 Q27,-100 36,-93", Ink, 4);
            canvas.Dot(28, -88, 4.6f, 5.6f, Ink);
            // The rim is what the glass leaves free: 10.6 - 8 = 2.6. The eye comes afterwards, or
            // the glass would cover it.
            canvas.Dot(58, -90, 10.6f, 10.6f, Gold.Shade);
            canvas.Dot(58, -90, 8, 8, Glass);
            canvas.Dot(58, -89, 4.4f, 5.4f, Ink);
            canvas.Dot(56.6f, -91.4f, 1.6f, 1.6f, White);
            canvas.Line("M66,-84 Q70,-72 62,-62", Gold.Shade, 2);
            canvas.Fill(Polygon(40, -82, 48, -82, 44, -77), Coral);
            canvas.Line("M44,-76 Q36,-68 25,-75 M44,-76 Q52,-68 62,-75", Board, 4.4f);
        }, 4)
        .Add(Polygon(18, -62, 36, -56, 36, -48, 20, -42), Violet, shade: 2)
        .Add(Polygon(56, -62, 38, -56, 38, -48, 54, -42), Violet, shade: 2)
        .Add(Polygon(20, -108, 24, -150, 56, -150, 54, -108), Board, canvas => canvas.Fill(Rounded(10, -122, 60, 9, 0), Violet), 3)
        .Add(Rounded(8, -113, 60, 8, 3), Board, shade: 2);
}
