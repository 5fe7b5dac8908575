using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// One piece of cut paper: ink line outside the shape, flat colour, and a crescent of shade at the lower right.
/// </summary>
/// <param name="Shape">The outline.</param>
/// <param name="Tone">Its colours.</param>
/// <param name="Details">Drawn on the piece and clipped to it.</param>
/// <param name="ShadeWidth">How far the base colour moves up and leaves the shade free.</param>
/// <param name="LineFactor">Share of the figure's inner line that this piece has.</param>
/// <param name="Tag">The part of the figure that it belongs to.</param>
public sealed record PaperPiece(
    SKPath Shape, Tone Tone, Action<SKCanvas>? Details = null, float ShadeWidth = 3, float LineFactor = 1, string Tag = "")
{
    public const float Line = 3;
    public const float ShadowDrop = 5;

    public PaperPiece Through(SKMatrix matrix)
    {
        var details = Details;
        return this with
        {
            Shape = Shape.Through(matrix),
            ShadeWidth = ShadeWidth * matrix.MapRadius(1),
            Details = details is null ? null : canvas =>
            {
                canvas.Save();
                canvas.Concat(matrix);
                details(canvas);
                canvas.Restore();
            },
        };
    }

    public void DrawShadow(SKCanvas canvas, float drop = ShadowDrop)
    {
        using var outline = Shape.With(Shape.Inked(Line * 2));
        using var shadow = outline.At(0, drop);
        canvas.Fill(shadow, Palette.Ink.Base.Fade(0.2f));
    }

    /// <summary>Nothing but details: they lie on other pieces and have no line of their own.</summary>
    public bool IsClear => Tone.Base.Alpha == 0;

    public void DrawLine(SKCanvas canvas, float width = Line, SKColor? color = null)
    {
        if (!IsClear)
            canvas.Line(Shape, color ?? Palette.Ink, width * 2);
    }

    public void DrawFace(SKCanvas canvas)
    {
        canvas.Fill(Shape, Tone.Shade);
        canvas.Within(Shape, c =>
        {
            using var lit = Shape.At(-0.75f * ShadeWidth, -ShadeWidth);
            c.Fill(lit, Tone.Base);
            Details?.Invoke(c);
        });
    }

    /// <summary>Line and face, without a shadow.</summary>
    public void Draw(SKCanvas canvas, float line = Line, SKColor? lineColor = null)
    {
        DrawLine(canvas, line, lineColor);
        DrawFace(canvas);
    }
}
