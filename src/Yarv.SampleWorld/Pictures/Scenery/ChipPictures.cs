using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.GroundDrawing;

namespace Yarv.SampleWorld;

/// <summary>The ground's tiles, cut out of one sample landscape for each location.</summary>
static class ChipPictures
{
    /// <summary>Steps from the card under the surface to the deepest.</summary>
    public const int Depths = 5;

    // Columns:  1 left end, 2–3 flat, 4 slope up, 5–6 high, 7 slope down, 8–9 flat, 10 right end; row 2 is the lower level.
    static readonly SKPoint[] hill = Tiles((1, 2), (4, 2), (5, 1), (7, 1), (8, 2), (11, 2));
    static readonly SKPoint[] shelf = Tiles((1, 0), (4, 0));

    static readonly (string Name, int Column, int Row)[] hillChips =
    [
        ("top_left", 1, 2), ("top", 2, 2), ("top_right", 10, 2),
        ("slope_up", 4, 1), ("slope_up_below", 4, 2), ("slope_down", 7, 1), ("slope_down_below", 7, 2),
    ];

    public static IEnumerable<Picture> All() => GroundPaper.All.SelectMany(Chips);

    static IEnumerable<Picture> Chips(GroundPaper paper)
    {
        foreach (var (name, column, row) in hillChips)
            yield return Cut($"chip/{paper.Name}_{name}", column, row, c => Draw(c, paper, hill, 8 * Tile, true));

        for (int i = 0; i < 3; i++)
            yield return Cut($"chip/{paper.Name}_platform{new[] { "_left", "", "_right" }[i]}", i + 1, 0,
                c => Draw(c, paper, shelf, Tile * 0.78f, true));

        for (int i = 0; i < Depths; i++)
        {
            float depth = i / (Depths - 1f);
            yield return Cut($"chip/{paper.Name}_inside_{i}", 5, 5, c => Draw(c, paper, hill, 8 * Tile, true, depth));
            yield return Cut($"chip/{paper.Name}_wall_left_{i}", 1, 5, c => Draw(c, paper, hill, 8 * Tile, true, depth));
            yield return Cut($"chip/{paper.Name}_wall_right_{i}", 10, 5, c => Draw(c, paper, hill, 8 * Tile, true, depth));
        }
        yield return Cut($"chip/{paper.Name}_ceiling", 5, 7, c => Draw(c, paper, hill, 8 * Tile - PaperPiece.Line, true));
    }

    static Picture Cut(string name, int column, int row, Action<SKCanvas> landscape) =>
        new(name, SKRect.Create(column * Tile, row * Tile, Tile, Tile),
            landscape) { Anchor = new((column + 0.5f) * Tile, (row + 0.5f) * Tile) };

    static SKPoint[] Tiles(params (int Column, int Row)[] corners) =>
        corners.Select(c => new SKPoint(c.Column * Tile, c.Row * Tile)).ToArray();
}
