using System;
using SkiaSharp;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>White pieces of paper that effects colour. Their origin is what they turn about and grow from.</summary>
static class PaperPieces
{
    const float Tile = PaperSprites.Tile;

    static readonly Tone Paper = new(0xFFFFFF, 0xCFCFDC);

    /// <summary>Stands upright on its middle.</summary>
    public static readonly Picture Strip = Piece("strip", Polygon(-3, 12, -1.5f, -13, 1.5f, -13, 3, 12), 1);

    public static readonly Picture Scrap = Piece("scrap", Polygon(-5, -3, 5, -3.5f, 4.5f, 3.5f, -4.5f, 3), 1);

    /// <summary>Of something hard.</summary>
    public static readonly Picture Shard = Piece("shard", Polygon(-10, 6, -1, -10, 9, 4), 2.5f);

    /// <summary>A tile in radius.</summary>
    public static readonly Picture Hoop = Piece("hoop", Build(b =>
    {
        b.AddCircle(0, 0, Tile);
        b.AddCircle(0, 0, Tile - 5, SKPathDirection.CounterClockwise);
    }), 1.5f);

    /// <summary>A sunburst of a tile in radius, without a line: it always lies behind something.</summary>
    public static readonly Picture Rays = Plain("rays", new(-Tile - 2, -Tile - 2, Tile + 2, Tile + 2), c =>
    {
        for (var i = 0; i < 12; i++)
            c.Fill(Polygon(0, 0, -7, -Tile, 7, -Tile).Turned(i * 30), SKColors.White);
    });

    /// <summary>Light that falls from a lamp, three tiles deep.</summary>
    public static readonly Picture Beam = Plain("beam", new(-80, 0, 80, 3 * Tile),
        c => c.Fill(Polygon(-14, 0, 14, 0, 78, 3 * Tile - 2, -78, 3 * Tile - 2), SKColors.White));

    /// <summary>Its spot on the ground.</summary>
    public static readonly Picture Spot = Plain("spot", new(-80, -12, 80, 12), c => c.Dot(0, 0, 78, 10, SKColors.White));

    static Picture Piece(string name, SKPath shape, float shade)
    {
        const float Line = 2;
        var area = shape.TightBounds;
        area.Inflate(Line + 1, Line + 1);
        return new($"effect/{name}", area, c => new PaperPiece(shape, Paper, ShadeWidth: shade).Draw(c, Line));
    }

    static Picture Plain(string name, SKRect area, Action<SKCanvas> paint) => new($"effect/{name}", area, paint);
}
