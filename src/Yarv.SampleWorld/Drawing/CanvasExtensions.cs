/*
 * Adds short drawing calls to the canvas, in two kinds. The first draw a shape at once, with a
 * paint that lives only for that call; all strokes get theirs from Pen. The others, Within,
 * BothSides and Place, change the clip or the matrix, run the caller's drawing under it and
 * restore the canvas afterwards.
 */
using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Short forms for flat colour and round pens.</summary>
public static class CanvasExtensions
{
    public static void Fill(this SKCanvas canvas, SKPath path, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// Takes width and height, not the right and bottom edges.
    /// </summary>
    public static void Fill(this SKCanvas canvas, float x, float y, float width, float height, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawRect(x, y, width, height, paint);
    }

    public static void Dot(this SKCanvas canvas, float x, float y, float radius, SKColor color) =>
        canvas.Dot(x, y, radius, radius, color);

    /// <summary>
    /// The radii are half the oval's width and height, and x and y are its middle.
    /// </summary>
    public static void Dot(this SKCanvas canvas, float x, float y, float radiusX, float radiusY, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    /// <summary>
    /// The stroke lies half inside and half outside the radius: radius 10 and width 4 cover 8 to
    /// 12.
    /// </summary>
    public static void Ring(this SKCanvas canvas, float x, float y, float radius, SKColor color, float width)
    {
        using var pen = Pen(color, width);
        canvas.DrawCircle(x, y, radius, pen);
    }

    public static void Line(this SKCanvas canvas, float x0, float y0, float x1, float y1, SKColor color, float width)
    {
        using var pen = Pen(color, width);
        canvas.DrawLine(x0, y0, x1, y1, pen);
    }

    public static void Line(this SKCanvas canvas, SKPath path, SKColor color, float width)
    {
        using var pen = Pen(color, width);
        canvas.DrawPath(path, pen);
    }

    /// <summary>
    /// Parses the text at each call and disposes of the path afterwards. For a way drawn often, the
    /// overload with a path saves that work.
    /// </summary>
    public static void Line(this SKCanvas canvas, string svg, SKColor color, float width)
    {
        using var path = Shapes.Svg(svg);
        canvas.Line(path, color, width);
    }

    /// <summary>A flat shape with a line round it.</summary>
    public static void Outlined(
        this SKCanvas canvas, SKPath shape, SKColor color, float line = PaperPiece.Line, SKColor? lineColor = null)
    {
        // A stroke is centred on the edge, so it is drawn at twice the width and the fill then
        // covers the inner half. With a line of 3 the pen is 6 wide and 3 show outside an opaque
        // shape. The order of the two calls matters.
        canvas.Line(shape, lineColor ?? Palette.Ink, line * 2);
        canvas.Fill(shape, color);
    }

    /// <summary>A line of stitches or perforation.</summary>
    public static void Dashes(this SKCanvas canvas, SKPath path, SKColor color, float width, float dash, float gap)
    {
        using var pen = Pen(color, width);
        using var effect = SKPathEffect.CreateDash([dash, gap], 0);
        // Round caps would lengthen each dash by half the width at both ends: at width 4 a gap of
        // 4 would close.
        pen.StrokeCap = SKStrokeCap.Butt;
        pen.PathEffect = effect;
        canvas.DrawPath(path, pen);
    }

    /// <summary>Only skies use it: colours from top to bottom.</summary>
    public static void Sky(this SKCanvas canvas, SKRect area, params SKColor[] colors)
    {
        // Null for the positions spreads the colours evenly: three of them lie at the top, the
        // middle and the bottom.
        using var shader = SKShader.CreateLinearGradient(
            new(area.Left, area.Top), new(area.Left, area.Bottom), colors, null, SKShaderTileMode.Clamp);
        // Dithering hides the bands that a soft gradient would show on a large area.
        using var paint = new SKPaint { IsDither = true, Shader = shader };
        canvas.DrawRect(area, paint);
    }

    public static void Within(this SKCanvas canvas, SKPath path, Action<SKCanvas> draw)
    {
        canvas.Save();
        // The last argument smooths the edge of the clip.
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        draw(canvas);
        canvas.Restore();
    }

    /// <summary>Draws something, and its mirror image on the other side of the middle.</summary>
    public static void BothSides(this SKCanvas canvas, float middle, Action<SKCanvas> draw)
    {
        // Runs before Save, so the drawing must leave matrix and clip as it found them, or its
        // mirror image goes astray. It is called twice.
        draw(canvas);
        canvas.Save();
        // Maps x to 2 * middle - x: with the middle at 50, what was at 30 comes to 70. Heights
        // stay.
        canvas.Concat(SKMatrix.CreateScale(-1, 1, middle, 0));
        draw(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// The drawing works round its own origin, which lands at x, y. Its line widths grow and shrink
    /// with the scale.
    /// </summary>
    public static void Place(this SKCanvas canvas, float x, float y, float scale, float turn, Action<SKCanvas> draw)
    {
        canvas.Save();
        canvas.Concat(PathExtensions.Placed(x, y, scale, turn));
        draw(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// The caller owns the paint and disposes of it. Each call gives a new one, so Dashes can
    /// change its cap and effect without touching other strokes.
    /// </summary>
    static SKPaint Pen(SKColor color, float width) => new()
    {
        IsAntialias = true,
        Color = color,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    /// <inheritdoc cref="CutoutStyle.Thing"/>
    public static void DrawThing(this SKCanvas canvas, Cutout thing) => thing.Draw(canvas, style: CutoutStyle.Thing);
}
