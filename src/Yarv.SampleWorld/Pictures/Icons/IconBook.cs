using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>All icons by name. Each is drawn round the origin in a box of 48.</summary>
public static class IconBook
{
    const float Box = 48;

    static readonly Dictionary<string, Func<Cutout>> Icons = new[]
    {
        PlaceIcons.All, HudIcons.All, ValueIcons.All, CapsuleIcons.All, EquipmentIcons.All, FoodIcons.All, MaterialIcons.All, AppIcons.All,
    }.SelectMany(topic => topic).ToDictionary();

    // Lines don't grow with a picture, so icons have one for rows of text, one for tiles, one with a paper margin for the field, and one for details.
    static readonly (string Suffix, float Size, CutoutStyle Style)[] Versions =
    [
        ("", 64, new() { Line = 2.6f, InnerLine = 1.9f }),
        ("_small", 30, new() { Line = 2, InnerLine = 1.4f }),
        ("_sticker", 72, CutoutStyle.Sticker),
        ("_large", 112, new() { Line = 3.2f, InnerLine = 2.3f }),
    ];

    public static Cutout Get(string name) => Icons[name]();

    public static IEnumerable<Picture> All()
    {
        foreach (var (name, icon) in Icons)
            foreach (var (suffix, size, style) in Versions)
                yield return Version(name + suffix, icon, size, style);

        foreach (var (name, icon) in PlaceIcons.All)
            foreach (var (suffix, size, style) in Versions)
            {
                var picture = Version($"{name}{suffix}_off", icon, size, style);
                yield return picture with { Paint = canvas => DrawGrey(canvas, picture.Paint) };
            }
    }

    static Picture Version(string name, Func<Cutout> icon, float size, CutoutStyle style)
    {
        float half = MathF.Ceiling(size * 0.57f + style.Line + style.Border + 1);
        return new($"icon/{name}", new(-half, -half, half, half), canvas => icon().Draw(canvas, 0, 0, size / Box, style))
        {
            Frame = new(-size / 2, -size / 2, size / 2, size / 2),
        };
    }

    // Locked places are a cold grey.
    static void DrawGrey(SKCanvas canvas, Action<SKCanvas> draw)
    {
        using var filter = SKColorFilter.CreateColorMatrix(
        [
            0.25f, 0.3f, 0.1f, 0, 0.25f,
            0.25f, 0.3f, 0.1f, 0, 0.24f,
            0.25f, 0.3f, 0.1f, 0, 0.3f,
            0, 0, 0, 1, 0,
        ]);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        draw(canvas);
        canvas.Restore();
    }
}
