using SkiaSharp;
using static Yarv.SampleWorld.GroundDrawing;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>How the ground looks where it is cut. Each draws one tile, which fits its neighbours of the other kind.</summary>
/// <param name="layer">For lines between layers.</param>
/// <param name="isOdd">Tiles take turns like the fields of a chessboard.</param>
delegate void CardPattern(SKCanvas canvas, SKColor card, SKColor layer, bool isOdd);

static class CardPatterns
{
    /// <summary>Corrugated card, two waves a tile.</summary>
    public static void Waves(SKCanvas canvas, SKColor card, SKColor layer, bool isOdd)
    {
        canvas.Line(Wave(-4, Tile + 4, Tile / 2 + 3, 12, Tile / 2), card.Mix(layer, 0.42f), 5);
        canvas.Fill(0, 0, Tile, 6, layer);
    }

    /// <summary>A pile of exercise books.</summary>
    public static void Ruled(SKCanvas canvas, SKColor card, SKColor layer, bool isOdd)
    {
        for (var y = 13; y < Tile; y += 13)
            canvas.Fill(0, y, Tile, 2, card.Mix(layer, 0.6f));
        canvas.Fill(0, 0, Tile, 5, layer);
    }

    /// <summary>Thick sheets of drawing paper.</summary>
    public static void Sheets(SKCanvas canvas, SKColor card, SKColor layer, bool isOdd) => canvas.Fill(0, 0, Tile, 4, layer);

    /// <summary>Cartons, each two tiles wide and taped.</summary>
    public static void Cartons(SKCanvas canvas, SKColor card, SKColor layer, bool isOdd)
    {
        if (isOdd)
            canvas.Fill(0, 0, 4, Tile, layer);
        canvas.Fill(isOdd ? Tile - 7 : 0, 0, 7, 15, card.Mix(Rgb(0xE8C58F), 0.35f));
        canvas.Fill(0, 0, Tile, 5, layer);
    }

    /// <summary>Boards with nails at their ends.</summary>
    public static void Boards(SKCanvas canvas, SKColor card, SKColor layer, bool isOdd)
    {
        canvas.Fill(0, 0, Tile, 5, layer);
        canvas.Fill(0, Tile / 2, Tile, 3, card.Mix(layer, 0.5f));
        if (isOdd)
            canvas.Fill(0, 0, 4, Tile, layer);
        canvas.Dot(isOdd ? 11 : Tile - 8, 14, 2.4f, layer);
    }
}
