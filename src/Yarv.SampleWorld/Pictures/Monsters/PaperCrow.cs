/*
 * Cuts the crow from flat polygons, each plane in one plain colour, so that light and folds come
 * from the choice of four violets and not from shading. Build calls one method for each limb and
 * gives the result a joint in the same coordinates the outlines use, where up is negative y. The
 * faces come from MonsterFace.On, which hangs them on the part called "head"; rename that part and
 * the carrier must follow.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>オリガラス: a crow folded from one sheet. It hovers above the origin.</summary>
static class PaperCrow
{
    static readonly SKColor Light = Rgb(0xB9A8F5);
    static readonly SKColor Front = Rgb(0x8E78E0);
    static readonly SKColor Side = Rgb(0x6B55BE);
    static readonly SKColor Back = Rgb(0x4A3A94);
    /// <summary>
    /// Joint of the head and of both its faces, so that they keep one common point when it moves.
    /// </summary>
    static readonly SKPoint Neck = new(48, -94);

    public static Puppet Build() => new("paper_crow",
    [
        new("wing_far", WingFar(), new(20, -90)),
        new("tail", Tail(), new(-36, -66)),
        new("legs", Legs(), new(4, -44)),
        new("body", Body(), new(4, -70)),
        new("head", Head(), Neck),
        .. MonsterFace.On("head", Neck, Rounded(54, -138, 32, 36, 0), DrawFace, ("hurt", canvas => canvas.Line("M63,-124 L76,-117 L63,-110", Ink, 5))),
        new("wing_near", WingNear(), new(0, -80)),
        MonsterFace.Ticks(128, -62, 125),
    ])
    {
        Middle = new(4, -76),
    };

    /// <summary>
    /// The lighter triangle shares the root and tip of the wing, so its third corner at 28,-92
    /// alone decides where the fold runs.
    /// </summary>
    static Cutout WingFar() => new Cutout().Add(Polygon(4, -90, 16, -196, 50, -176, 36, -92), Back, canvas =>
        canvas.Fill(Polygon(4, -90, 16, -196, 28, -92), Side), 0);

    static Cutout Tail() => new Cutout().Add(Polygon(-36, -74, -104, -98, -92, -70, -108, -52, -34, -56), Side, canvas =>
        canvas.Fill(Polygon(-36, -74, -104, -98, -92, -74), Front), 0);

    /// <summary>
    /// Open strokes enclose no area, so Inked gives them a width before they are added as a shape.
    /// </summary>
    static Cutout Legs() => new Cutout().Add(
        Svg("M-8,-42 L-14,-18 M-14,-18 L-24,-14 M-14,-18 L-6,-12 M12,-42 L10,-18 M10,-18 L0,-14 M10,-18 L20,-12").Inked(4.4f), Yuzu,
            shade: 0, line: 0.8f);

    static Cutout Body() => new Cutout().Add(Polygon(-42, -70, 0, -96, 50, -104, 60, -78, 30, -46, -8, -38), Front, canvas =>
    {
        canvas.Fill(Polygon(-42, -70, 30, -46, -8, -38), Side);
        canvas.Fill(Polygon(30, -46, 60, -78, 14, -70), Back.Fade(0.45f));
    }, 0);

    static Cutout Head() => new Cutout()
        .Add(Polygon(34, -100, 44, -134, 78, -140, 92, -116, 76, -92, 48, -88), Front, canvas =>
        {
            canvas.Fill(Polygon(44, -134, 78, -140, 66, -112), Light);
            canvas.Fill(Polygon(66, -112, 76, -92, 48, -88, 34, -100), Side);
        }, 0)
        .Add(Polygon(88, -126, 124, -108, 84, -101), Yuzu, canvas => canvas.Fill(Polygon(88, -112, 124, -108, 84, -101), Yuzu.Shade), 0)
        .Add(Polygon(52, -136, 38, -160, 70, -139), Light, shade: 0);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 72, -117, 6, 8);
        canvas.Line(60, -131, 76, -126, Ink, 4);
    }

    /// <summary>
    /// The two triangles leave a strip of Front between them. The creases come last because they
    /// run along the triangles' edges, which would otherwise cover half of each line.
    /// </summary>
    static Cutout WingNear() => new Cutout().Add(Polygon(-20, -84, -54, -170, -12, -186, 26, -150, 24, -76), Front, canvas =>
    {
        canvas.Fill(Polygon(-20, -84, -54, -170, -12, -186), Light);
        canvas.Fill(Polygon(-20, -84, 26, -150, 24, -76), Side);
        canvas.Line("M-20,-84 L-12,-186 M-20,-84 L26,-150", Ink, 2);
    }, 0);
}
