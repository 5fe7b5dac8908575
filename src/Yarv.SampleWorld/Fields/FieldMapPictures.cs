/*
 * Draws a field small, straight from the chips of its plan, so that the pictures follow when a map
 * changes. Map and Sketch both go through Draw and differ in scale, in the colours of the chips
 * and in the air, which Sketch leaves unpainted. Drawing is done in cells, one unit for each.
 */
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>Fields seen from afar.</summary>
static class FieldMapPictures
{
    /// <summary>The picture that stands for a field while it is built is enlarged by that much.</summary>
    const float Enlargement = 12.8f;

    /// <summary>Of the small map's squares, in cells.</summary>
    const int Square = 8;

    public static readonly SKColor Ground = Leaf.Light;

    static readonly SKColor Air = Rgb(0x3E5E7C), Line = Rgb(0x4F6F8C);

    /// <summary>For the small map.</summary>
    public static Texture Map(FieldPlan plan) => Draw(plan, "map", 4, DrawAir, _ => Ground).Texture;

    /// <summary>What shows through the clouds while the field is built.</summary>
    public static Sprite Sketch(FieldPlan plan) => Draw(
        plan, "sketch", 6, static _ => { },
        kind => kind.IsTurf || kind.IsFloor || kind.IsSlope ? plan.Field.Paper.Surface : plan.Field.Paper.Card);

    static Sprite Draw(FieldPlan plan, string name, float scale, System.Action<SKCanvas> drawAir, System.Func<ChipKind, SKColor> colourOf)
    {
        var (width, height) = (plan.Field.Width, plan.Field.Height);
        return SpriteBook.Single(Picture.Sized($"{name}_{plan.Field.Id}", width, height, Paint) with { Scale = scale }, Enlargement);

        void Paint(SKCanvas canvas)
        {
            drawAir(canvas);
            // The canvas counts rows downwards and the plan upwards: in a field 40 high, y 0 shows
            // row 39 and y 39 shows row 0.
            for (var y = 0; y < height; y++)
                for (var x = 0; x < width; x++)
                    if (plan.KindAt(x, height - 1 - y) is { } kind)
                        canvas.Fill(ShapeOf(kind).At(x, y), colourOf(kind));
        }
    }

    /// <summary>
    /// Corners lie within one cell, with y downwards, so SlopeUp rises to the right. Floors fill
    /// the upper three quarters of the cell.
    /// </summary>
    static SKPath ShapeOf(ChipKind kind) =>
        kind == ChipKind.SlopeUp ? Shapes.Polygon(0, 1, 1, 0, 1, 1)
        : kind == ChipKind.SlopeDown ? Shapes.Polygon(0, 0, 1, 1, 0, 1)
        : kind.IsFloor ? Shapes.Polygon(0, 0, 1, 0, 1, 0.75f, 0, 0.75f)
        : Shapes.Polygon(0, 0, 1, 0, 1, 1, 0, 1);

    /// <summary>
    /// The clip bounds give the field's size in cells. Lines start at the left and top edges: 20
    /// cells across have them at 0, 8 and 16.
    /// </summary>
    static void DrawAir(SKCanvas canvas)
    {
        var field = canvas.LocalClipBounds;
        canvas.Fill(0, 0, field.Right, field.Bottom, Air);
        for (var x = 0; x < field.Right; x += Square)
            canvas.Fill(x, 0, 0.25f, field.Height, Line);
        for (var y = 0; y < field.Bottom; y += Square)
            canvas.Fill(0, y, field.Width, 0.25f, Line);
    }
}
