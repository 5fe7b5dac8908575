/*
 * Cuts, joins and moves outlines without changing the path passed in. At and Turned make a matrix
 * and hand it to Through, which fills a new path, while With, Without and Inked build theirs from
 * Skia's path operations. The caller owns each result.
 */
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>What scissors and glue do to an outline. Each gives a new one.</summary>
public static class PathExtensions
{
    public static SKPath At(this SKPath path, float x, float y, float scale = 1, float turn = 0) =>
        path.Through(Placed(x, y, scale, turn));

    public static SKPath Turned(this SKPath path, float degrees) => path.Through(SKMatrix.CreateRotationDegrees(degrees));

    public static SKPath Through(this SKPath path, SKMatrix matrix)
    {
        var result = new SKPath();
        path.Transform(in matrix, result);
        return result;
    }

    public static SKPath With(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union);

    public static SKPath Without(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Difference);

    /// <summary>The strip that a pen leaves along the path.</summary>
    public static SKPath Inked(this SKPath path, float width, SKStrokeCap cap = SKStrokeCap.Round)
    {
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = cap, StrokeJoin = SKStrokeJoin.Round,
        };
        using var strip = pen.GetFillPath(path);
        // The raw strip may overlap itself where the path bends; Simplify turns it into plain
        // contours.
        return strip.Simplify();
    }

    /// <summary>
    /// The order counts: scaling and turning happen round the origin, so the move comes last and x
    /// and y stay unscaled.
    /// </summary>
    public static SKMatrix Placed(float x, float y, float scale, float turn) =>
        SKMatrix.CreateScale(scale, scale)
            .PostConcat(SKMatrix.CreateRotationDegrees(turn))
            .PostConcat(SKMatrix.CreateTranslation(x, y));
}
