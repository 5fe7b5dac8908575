/*
 * Cuts square ground tiles for each kind of paper out of landscapes laid on a grid of tiles. All
 * collects what Chips yields for each paper; Chips hands Cut a grid cell and a delegate that
 * paints the whole landscape, so neighbouring cells show parts of one continuous drawing. Hill
 * supplies surface, slopes, walls, insides and ceiling, and Shelf the platforms, unless the paper
 * has rulers.
 */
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

    /// <summary>Ground is drawn without any filter but the texture's own, so it mustn't be much finer than the view.</summary>
    const float Scale = 1.25f;

    // Columns:  1 left end, 2–3 flat, 4 slope up, 5–6 high, 7 slope down, 8–9 flat, 10 right end; row 2 is the lower level.
    static readonly SKPoint[] Hill = Tiles((1, 2), (4, 2), (5, 1), (7, 1), (8, 2), (11, 2));
    static readonly SKPoint[] Shelf = Tiles((1, 0), (4, 0));

    /// <summary>
    /// Column and Row name the cell to cut and must keep to Hill: its slope from corner (4, 2) to
    /// (5, 1) crosses cell (4, 1), and cell (4, 2) lies right below it.
    /// </summary>
    static readonly (string Name, int Column, int Row)[] HillChips =
    [
        ("top_left", 1, 2), ("top", 2, 2), ("top_odd", 3, 2), ("top_right", 10, 2),
        ("slope_up", 4, 1), ("slope_up_below", 4, 2), ("slope_down", 7, 1), ("slope_down_below", 7, 2),
    ];

    public static IEnumerable<Picture> All() => GroundPaper.All.SelectMany(Chips);

    static IEnumerable<Picture> Chips(GroundPaper paper)
    {
        foreach (var (name, column, row) in HillChips)
            yield return Cut($"chip/{paper.Name}_{name}", column, row, c => Draw(c, paper, Hill, 8 * Tile, true));

        for (int i = 0; i < 3; i++)
            yield return Cut($"chip/{paper.Name}_platform{new[] { "_left", "", "_right" }[i]}", i + 1, 0,
                paper.HasRulers ? DrawRuler : c => Draw(c, paper, Shelf, Tile * 0.78f, true));

        for (int i = 0; i < Depths; i++)
        {
            // Runs from 0 to 1 in steps of 0.25. It is declared inside the loop so that each
            // delegate captures its own value; capturing i would share one variable between them.
            float depth = i / (Depths - 1f);
            yield return Cut($"chip/{paper.Name}_inside_{i}", 5, 5, c => Draw(c, paper, Hill, 8 * Tile, true, depth));
            yield return Cut($"chip/{paper.Name}_inside_{i}_odd", 6, 5, c => Draw(c, paper, Hill, 8 * Tile, true, depth));
            yield return Cut($"chip/{paper.Name}_wall_left_{i}", 1, 5, c => Draw(c, paper, Hill, 8 * Tile, true, depth));
            yield return Cut($"chip/{paper.Name}_wall_right_{i}", 10, 5, c => Draw(c, paper, Hill, 8 * Tile, true, depth));
        }
        // The bottom is raised by one PaperPiece.Line above 8 * Tile, the lower edge of row 7, so
        // that the landscape's lower edge falls inside this cut.
        yield return Cut($"chip/{paper.Name}_ceiling", 5, 7, c => Draw(c, paper, Hill, 8 * Tile - PaperPiece.Line, true));
    }

    static Picture Cut(string name, int column, int row, Action<SKCanvas> landscape) =>
        new(name, SKRect.Create(column * Tile, row * Tile, Tile, Tile),
            landscape) { Anchor = new((column + 0.5f) * Tile, (row + 0.5f) * Tile), Scale = Scale };

    /// <summary>
    /// Covers columns 1 to 3 as Shelf does, so the three platform cuts join into one ruler. The
    /// long marks, at i = 5 and 10, lie on the seams between tiles, half in each cut.
    /// </summary>
    static void DrawRuler(SKCanvas canvas)
    {
        var ruler = Shapes.Rounded(Tile + PaperPiece.Line, PaperPiece.Line, 3 * Tile - 2 * PaperPiece.Line, 44, 5);
        canvas.Outlined(ruler, Palette.Rgb(0xFFD96B));
        canvas.Within(ruler, c =>
        {
            c.Fill(Tile, 36, 3 * Tile, 12, Palette.Rgb(0xE3A43C));
            c.Fill(Tile, 0, 3 * Tile, 8, Palette.Rgb(0xFFF0B8));
            for (int i = 1; i < 15; i++)
                c.Fill(Tile + i * Tile / 5 - 1.3f, 8, 2.6f, i % 5 == 0 ? 16 : 9, Palette.Rgb(0x7A4B2E));
        });
    }

    static SKPoint[] Tiles(params (int Column, int Row)[] corners) =>
        corners.Select(c => new SKPoint(c.Column * Tile, c.Row * Tile)).ToArray();
}
