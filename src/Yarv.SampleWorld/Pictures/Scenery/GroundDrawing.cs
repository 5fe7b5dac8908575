/*
 * Paints a strip of ground as cut paper: a card body below the walkable line, then surface paper
 * over its top edge. Draw fills the body through DrawCard and DrawDrips inside a clip and
 * afterwards stacks layers from Band. HeightAt supplies the heights through the local function Y,
 * so body, drips and bands follow the same line. Patterns are counted in canvas coordinates, not
 * from the ground's own left end, which lets neighbouring pieces meet.
 */
using System;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// Ground in tiles of 52. Every pattern repeats after one tile, so that a tile cut from any place fits any other.
/// Line and surface lie inside the tiles.
/// </summary>
static class GroundDrawing
{
    public const float Tile = 52;
    const float Edge = 3;
    const float WallInset = 8;
    const int TeethPerTile = 3;

    /// <param name="surface">Corners of the walkable line from left to right.</param>
    /// <param name="isOpen">It ends in a wall at both sides, instead of running on.</param>
    /// <param name="depth">0 for card near the surface, 1 for the deepest.</param>
    public static void Draw(SKCanvas canvas, GroundPaper paper, SKPoint[] surface, float bottom, bool isOpen, float depth = 0)
    {
        // Needs at least one corner. A surface from 0 to 520 gives a body from 8 to 512 if open,
        // otherwise from -20 to 540, with the end heights continued level.
        float left = surface[0].X + (isOpen ? WallInset : -20), right = surface[^1].X - (isOpen ? WallInset : -20);
        float Y(float x) => HeightAt(surface, x) + Edge;

        var body = Build(b =>
        {
            b.MoveTo(left, bottom);
            b.LineTo(left, Y(left));
            foreach (var corner in surface.Where(p => p.X > left && p.X < right))
                b.LineTo(corner.X, corner.Y + Edge);
            b.LineTo(right, Y(right));
            b.LineTo(right, bottom);
            b.Close();
        });
        // Twice the width, because the clipped card painted next covers the inner half.
        canvas.Line(body, Ink, PaperPiece.Line * 2);
        canvas.Within(body, c =>
        {
            DrawCard(c, paper, SKRect.Create(left, body.Bounds.Top, right - left, bottom - body.Bounds.Top), depth);
            if (paper.HasDrips && depth == 0)
                DrawDrips(c, Y, left, right);
            c.Fill(Band(Y, left - 20, right + 20, 26, paper.Tooth), Ink.Base.Fade(0.2f));
        });

        float from = isOpen ? left - 5 : left, to = isOpen ? right + 5 : right;
        var lower = Band(Y, from, to, 15, paper.Tooth);
        canvas.Outlined(lower, paper.Surface.Shade);
        canvas.Fill(Band(Y, from, to, 7, paper.Tooth * 0.85f), paper.Surface.Base);
        canvas.Fill(Band(Y, from, to, 5, 0), paper.Surface.Light);
        if (paper.HasChalk)
            for (float x = MathF.Floor(from / Tile) * Tile; x < to; x += Tile)
                canvas.Fill(Rounded(x + 6, Y(x + Tile / 2) + 2, 40, 5, 2), White);
    }

    static void DrawCard(SKCanvas canvas, GroundPaper paper, SKRect area, float depth)
    {
        var (card, layer) = (paper.CardAt(depth), paper.LayerAt(depth));
        // Floor rounds down below zero too, where a cast would not: an area starting at -20 begins
        // with column -1.
        for (int row = (int)MathF.Floor(area.Top / Tile); row * Tile < area.Bottom; row++)
            for (int column = (int)MathF.Floor(area.Left / Tile); column * Tile < area.Right; column++)
                canvas.Place(column * Tile, row * Tile, 1, 0, c =>
                {
                    c.Fill(0, 0, Tile, Tile, card);
                    paper.Pattern(c, card, layer, (row + column) % 2 != 0);
                });
    }

    static void DrawDrips(SKCanvas canvas, Func<float, float> surface, float from, float to)
    {
        SKColor[] colours = [Rgb(0xBFE9EE), Rgb(0xFCE9B4), Rgb(0xD9D1F5), Rgb(0xF9CEDA)];
        for (int i = (int)MathF.Floor(from / Tile * 2); i * Tile / 2 < to; i++)
            canvas.Fill(Rounded(i * Tile / 2 + 6, surface(i * Tile / 2 + 13), 13, 32 + (i & 3) * 37 % 17, 6.5f), colours[i & 3]);
    }

    static SKPath Band(Func<float, float> surface, float from, float to, float depth, float tooth) => Build(b =>
    {
        const float step = Tile / TeethPerTile / 2;
        b.MoveTo(from, surface(from));
        for (float x = MathF.Ceiling(from / step) * step; x < to; x += step)
            b.LineTo(x, surface(x));
        b.LineTo(to, surface(to));
        b.LineTo(to, surface(to) + depth);
        // Runs back from right to left to close the outline. Six steps make a tile, an even
        // number, so the odd ones are teeth in every tile. With depth 15 and tooth 13 they reach
        // about 30.3, 28 and 25.7, uneven through the sine.
        for (int i = (int)MathF.Floor(to / step); i * step > from; i--)
        {
            float x = i * step;
            b.LineTo(x, surface(x) + depth + (i % 2 == 0 ? 0 : tooth) + MathF.Sin(x / Tile * MathF.Tau) * tooth * 0.2f);
        }
        b.LineTo(from, surface(from) + depth);
        b.Close();
    });

    static float HeightAt(SKPoint[] surface, float x)
    {
        if (x <= surface[0].X)
            return surface[0].Y;
        // Corners must run from left to right. Between two corners with the same X no x is left to
        // match, so the division by zero is not reached; the first one's height counts there.
        for (int i = 1; i < surface.Length; i++)
        {
            SKPoint a = surface[i - 1], b = surface[i];
            if (x <= b.X)
                return a.Y + (b.Y - a.Y) * (x - a.X) / (b.X - a.X);
        }
        return surface[^1].Y;
    }
}
