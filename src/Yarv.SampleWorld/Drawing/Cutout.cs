using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A figure of several pieces, back to front, with one ink line round all of them and thinner ones between.</summary>
public sealed class Cutout
{
    readonly List<PaperPiece> pieces = [];

    public IReadOnlyList<PaperPiece> Pieces => pieces;

    public SKRect Bounds => pieces.Select(p => p.Shape.TightBounds).Aggregate(SKRect.Union);

    public Cutout Add(SKPath shape, Tone tone, Action<SKCanvas>? details = null, float shade = 3, float line = 1, string tag = "")
    {
        pieces.Add(new(shape, tone, details, shade, line, tag));
        return this;
    }

    public Cutout Add(string svg, Tone tone, Action<SKCanvas>? details = null, float shade = 3, float line = 1, string tag = "") =>
        Add(Shapes.Svg(svg), tone, details, shade, line, tag);

    /// <summary>Something drawn on the pieces below, such as a face that can be exchanged.</summary>
    public Cutout Draw(SKPath area, Action<SKCanvas> details, string tag = "") =>
        Add(area, SKColors.Transparent, details, 0, 0, tag);

    public Cutout Add(Cutout other, float x = 0, float y = 0, float scale = 1, float turn = 0) =>
        Add(other, PathExtensions.Placed(x, y, scale, turn));

    public Cutout Add(Cutout other, SKMatrix matrix)
    {
        pieces.AddRange(other.pieces.Select(p => p.Through(matrix)));
        return this;
    }

    public Cutout Through(SKMatrix matrix) => new Cutout().Add(this, matrix);

    /// <summary>All of it belongs to one part of a figure.</summary>
    public Cutout As(string tag)
    {
        var result = new Cutout();
        result.pieces.AddRange(pieces.Select(p => p with { Tag = tag }));
        return result;
    }

    /// <summary>The pieces of the given parts only.</summary>
    public Cutout Only(params string[] tags) => Where(p => tags.Contains(p.Tag));

    public Cutout Where(Func<PaperPiece, bool> isWanted)
    {
        var result = new Cutout();
        result.pieces.AddRange(pieces.Where(isWanted));
        return result;
    }

    /// <summary>Draws the figure. Lines keep their width at every scale.</summary>
    public void Draw(SKCanvas canvas, float x = 0, float y = 0, float scale = 1, CutoutStyle? style = null)
    {
        style ??= CutoutStyle.Figure;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(style.Turn);
        canvas.Scale(style.IsMirrored ? -scale : scale, scale);

        if (style.Border > 0)
            DrawBorder(canvas, style, scale);
        if (style.Line > 0)
            foreach (var piece in pieces)
                piece.DrawLine(canvas, style.Line / scale);
        foreach (var piece in pieces)
        {
            if (piece.LineFactor > 0 && style.InnerLine > 0)
                piece.DrawLine(canvas, style.InnerLine * piece.LineFactor / scale);
            piece.DrawFace(canvas);
        }
        canvas.Restore();
    }

    // Stickers: the icon was cut out of white paper with a margin.
    void DrawBorder(SKCanvas canvas, CutoutStyle style, float scale)
    {
        float width = (style.Line + style.Border) / scale;
        using (var faded = new SKPaint { Color = SKColors.White.WithAlpha(52) })
        {
            canvas.SaveLayer(faded);
            canvas.Translate(0, 3 / scale);
            foreach (var piece in pieces)
            {
                piece.DrawLine(canvas, width);
                canvas.Fill(piece.Shape, Palette.Ink);
            }
            canvas.Restore();
        }
        foreach (var piece in pieces)
            piece.DrawLine(canvas, width, Palette.Paper);
    }
}
