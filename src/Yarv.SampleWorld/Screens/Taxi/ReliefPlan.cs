using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A province as the taxi's map shows it, laid out on a drawing of <see cref="Width"/> × <see cref="Height"/>, y down.</summary>
sealed record ReliefPlan(int Province)
{
    public const float Width = 576;
    public const float Height = 860;

    /// <summary>Of the drawing in one of the map's.</summary>
    public const float Unit = 160;

    /// <summary>The lowest first. Who hides whom goes by this order, too.</summary>
    public required IReadOnlyList<ReliefSheet> Sheets { get; init; }

    /// <summary>The farthest first.</summary>
    public required IReadOnlyList<ReliefCard> Cards { get; init; }

    /// <summary>From field to field, as SVG.</summary>
    public required string Road { get; init; }

    /// <summary>Where each field is, and where its name stands. A dungeon without a name is the end of the road that leads to its door.</summary>
    public required IReadOnlyList<(int Field, SKPoint Place, SKPoint? Name)> Fields { get; init; }

    /// <summary>On the map, whose middle is that of the drawing.</summary>
    public static Vector2 ToMap(float x, float y) => new Vector2(x - Width / 2, Height / 2 - y) / Unit;

    /// <summary>Seen from above.</summary>
    public void Draw(SKCanvas canvas)
    {
        foreach (var sheet in Sheets)
        {
            canvas.Fill(sheet.Shape.At(4, 8), Palette.Rgb(0x123A5A).Fade(0.2f));
            canvas.Fill(sheet.Shape, sheet.Tone.Base);
            canvas.Within(sheet.Shape, face =>
            {
                sheet.Details?.Invoke(face);
                face.Line(sheet.Shape, Palette.White.Fade(0.4f), 4.4f);
            });
        }

        using var road = Shapes.Svg(Road);
        canvas.Line(road.At(0, 4), Palette.Ink.Base.Fade(0.2f), 20);
        canvas.Line(road, Palette.Cream.Base, 17);
        canvas.Dashes(road, Palette.Yuzu.Shade, 4, 13, 13);
    }
}
