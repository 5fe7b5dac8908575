/*
 * Splits a sprite into a solid and a clear mesh that share one newly packed texture. Cut sorts the
 * picture into cells by their alpha, Rectangles joins cells of one kind, Pack copies the pixels of
 * each rectangle into the new texture, and Join builds quads that show them at their old place.
 * Parts and places are matched by index, so their order must stay the same from packing to
 * joining.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// Cuts a picture into what is solid and what has clear pixels, so that only edges are blended. Empty parts are left out.
/// </summary>
static class SceneryMesh
{
    /// <summary>Side of the pieces in pixels.</summary>
    const int Cell = 16;

    /// <summary>In cells. Parts of few heights lie close together in the texture.</summary>
    const int HighestPart = 4;

    /// <summary>
    /// Decided per cell by KindOf. Empty cells are never asked for in Cut, so they get neither
    /// pixels nor vertices.
    /// </summary>
    enum Kind
    {
        Empty,
        Clear,
        Solid,
    }

    /// <returns>Two meshes in the place of the sprite, and the texture that holds the parts of both.</returns>
    public static (Texture Texture, Mesh Solid, Mesh Clear) Cut(Sprite sprite)
    {
        var from = sprite.Texture;
        // Rounded up, so that a rest gets a cell too: 100 pixels make 7 columns, the last 4 pixels
        // wide.
        var (columns, rows) = ((from.Width + Cell - 1) / Cell, (from.Height + Cell - 1) / Cell);
        var kinds = new Kind[columns, rows];
        for (var y = 0; y < rows; y++)
            for (var x = 0; x < columns; x++)
                kinds[x, y] = KindOf(from, x * Cell, y * Cell);

        // Tall parts come first so that parts of like height are placed together. The array fixes
        // the order, since Rectangles is lazy and would run again at each pass.
        var parts = new[] { Kind.Solid, Kind.Clear }.SelectMany(kind =>
            Rectangles(kinds, kind).Select(cells => (Kind: kind, Area: InPixels(from, cells))))
            .OrderByDescending(part => part.Area.Height).ToArray();
        var (texture, places) = Pack(from, [.. parts.Select(part => part.Area)]);
        return (texture, Build(Kind.Solid), Build(Kind.Clear));

        Mesh Build(Kind kind) => Join(
            sprite, texture, $"{sprite.Name} {kind}",
            [.. parts.Zip(places).Where(part => part.First.Kind == kind).Select(part => (part.First.Area, part.Second))]);
    }

    static RectInt InPixels(Texture texture, RectInt cells)
    {
        // Cells at the right and upper end may reach past the texture, so the size is cut to what
        // is there.
        var (x, y) = (cells.X * Cell, cells.Y * Cell);
        return new RectInt
        {
            X = x, Y = y, Width = System.Math.Min(cells.XMax * Cell, texture.Width) - x,
                Height = System.Math.Min(cells.YMax * Cell, texture.Height) - y,
        };
    }

    /// <summary>Each part keeps a rim of its neighbours' pixels, so that no seam shows.</summary>
    static (Texture Texture, (int X, int Y)[] Places) Pack(Texture from, RectInt[] parts)
    {
        // The 2 leaves room for the rim of a part as wide as the picture. The height is only a
        // generous guess, and unused rows are cut off at the end.
        var (width, height) = (from.Width + 2, from.Height * 2 + 10 * Cell);
        var page = new SpritePage(new Texture("page", width, height, new Color32[width * height]));
        // Starting at 1 keeps the texture one row high even if there are no parts.
        var (places, top) = (new (int X, int Y)[parts.Length], 1);
        for (var i = 0; i < parts.Length; i++)
        {
            var part = parts[i];
            if (!page.TryPlace(part.Width + 2, part.Height + 2, out var place))
                throw new WorldException($"{from.Name} is too jagged to be cut.");
            // The place points past the rim, to the first pixel of the part itself, as Join needs
            // it.
            places[i] = (place.X + 1, place.Y + 1);
            top = System.Math.Max(top, place.Y + part.Height + 2);
            for (var y = -1; y <= part.Height; y++)
            {
                // Rows -1 and Height are the rim. At the border of the picture there is no
                // neighbour, so the clamp repeats the outermost row.
                var row = from.Pixels.Slice(System.Math.Clamp(part.Y + y, 0, from.Height - 1) * from.Width, from.Width);
                var copy = page.Texture.Pixels.Slice((places[i].Y + y) * width + place.X, part.Width + 2);
                row.Slice(part.X, part.Width).CopyTo(copy[1..]);
                (copy[0], copy[^1]) = (row[System.Math.Max(part.X - 1, 0)], row[System.Math.Min(part.XMax, from.Width - 1)]);
            }
        }

        // Only rows are dropped. The width stays, so the pixels remain in line and the places
        // valid.
        return (new Texture(from.Name, width, top, page.Texture.Pixels[..(width * top)].ToArray()), places);
    }

    static Kind KindOf(Texture texture, int left, int bottom)
    {
        var (isEmpty, isSolid) = (true, true);
        var width = System.Math.Min(Cell, texture.Width - left);
        for (var y = bottom; y < System.Math.Min(bottom + Cell, texture.Height); y++)
            foreach (var pixel in texture.Pixels.Slice(y * texture.Width + left, width))
            {
                isEmpty &= pixel.A == 0;
                isSolid &= pixel.A == 255;
            }

        // One half-clear pixel, or opaque and empty ones side by side, is enough to make a cell
        // Clear.
        return isEmpty ? Kind.Empty : isSolid ? Kind.Solid : Kind.Clear;
    }

    static Mesh Join(Sprite sprite, Texture texture, string name, (RectInt Area, (int X, int Y) Place)[] parts)
    {
        List<Vector3> vertices = [];
        List<Vector2> uv = [];
        List<int> indices = [];
        // Size of one pixel in the sprite's units, so positions come from the old place while uv
        // comes from the new one.
        var unit = sprite.Area.Size / new Vector2(sprite.Texture.Width, sprite.Texture.Height);
        foreach (var (area, place) in parts)
        {
            var first = vertices.Count;
            foreach (var corner in (ReadOnlySpan<Vector2>)[Vector2.Zero, Vector2.UnitY, Vector2.One, Vector2.UnitX])
            {
                var inside = corner * new Vector2(area.Width, area.Height);
                vertices.Add(new Vector3(sprite.Area.Min + (new Vector2(area.X, area.Y) + inside) * unit, 0));
                uv.Add((new Vector2(place.X, place.Y) + inside) / new Vector2(texture.Width, texture.Height));
            }

            // Two triangles for the four corners: the second quad gets 4, 5, 6 and 4, 6, 7.
            indices.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }

        // Both meshes get the bounds of the whole sprite, however little of it they cover.
        var (low, high) = (sprite.Area.Min, sprite.Area.Max);
        return new Mesh(name)
        {
            Vertices = [.. vertices], Uv = [.. uv], Indices = [[.. indices]],
                Bounds = new Bounds(new Vector3(low, 0), new Vector3(high, 0)),
        };
    }

    /// <summary>Covers the cells of a kind with as few rectangles as going up from the lowest row gives.</summary>
    static IEnumerable<RectInt> Rectangles(Kind[,] kinds, Kind kind)
    {
        var (columns, rows) = (kinds.GetLength(0), kinds.GetLength(1));
        var isTaken = new bool[columns, rows];
        for (var y = 0; y < rows; y++)
            for (var x = 0; x < columns; x++)
            {
                if (!IsFree(x, y))
                    continue;
                var (right, top) = (x + 1, y + 1);
                // Grows to the right first and then up, as long as the full width is free. An area
                // of 10 by 6 cells gives one part of 10 by 4 and one of 10 by 2.
                while (right < columns && IsFree(right, y))
                    right++;
                while (top < rows && top - y < HighestPart && IsRowFree(x, right, top))
                    top++;
                // Cells are marked before the part is handed out, so no two parts overlap.
                for (var row = y; row < top; row++)
                    for (var column = x; column < right; column++)
                        isTaken[column, row] = true;
                yield return new RectInt { X = x, Y = y, Width = right - x, Height = top - y };
            }

        bool IsFree(int x, int y) => kinds[x, y] == kind && !isTaken[x, y];

        bool IsRowFree(int left, int right, int y)
        {
            for (var x = left; x < right; x++)
                if (!IsFree(x, y))
                    return false;
            return true;
        }
    }
}
