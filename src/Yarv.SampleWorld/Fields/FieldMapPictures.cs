using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>Fields seen from afar.</summary>
static class FieldMapPictures
{
    /// <summary>The picture that stands for a field while it is built is enlarged by that much.</summary>
    const float Enlargement = 12.8f;

    static readonly SKColor Air = Rgb(0x3E5E7C), Ground = Leaf.Light;

    /// <summary>For the small map.</summary>
    public static Texture Map(FieldPlan plan) => Draw(plan, "map", 4, Air, _ => Ground).Texture;

    /// <summary>What shows through the clouds while the field is built.</summary>
    public static Sprite Sketch(FieldPlan plan) => Draw(
        plan, "sketch", 6, SKColors.Transparent,
        kind => kind.IsTurf || kind.IsFloor || kind.IsSlope ? plan.Field.Paper.Surface : plan.Field.Paper.Card);

    static Sprite Draw(FieldPlan plan, string name, float scale, SKColor air, System.Func<ChipKind, SKColor> colourOf)
    {
        var (width, height) = (plan.Field.Width, plan.Field.Height);
        return SpriteBook.Single(Picture.Sized($"{name}_{plan.Field.Id}", width, height, Paint) with { Scale = scale }, Enlargement);

        void Paint(SKCanvas canvas)
        {
            canvas.Fill(0, 0, width, height, air);
            for (var y = 0; y < height; y++)
                for (var x = 0; x < width; x++)
                    if (plan.KindAt(x, height - 1 - y) is { } kind)
                        canvas.Fill(x, y, 1, kind.IsFloor ? 0.75f : 1, colourOf(kind));
        }
    }
}
