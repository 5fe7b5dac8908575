/*
 * Builds the corners of letters from an arranged TextLayout, with pictures from the glyph atlas.
 * Add writes the letters; AddOutline later takes that mesh and writes strokes to lie under it.
 * Both rely on quad i belonging to letter i, which is why blanks get quads as well. The scale has
 * to be the one that the layout was arranged with, because the letters' pixel sizes come from it.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Turns a set text into triangles: six corners for each letter that is shown, blanks too. Glyphs stand on whole pixels, unless the text
/// isn't bound to the picture's pixels.
/// </summary>
readonly ref struct TextMesh(TextLayout layout, float scale, float weight, bool whole)
{
    /// <summary>Stroke that makes a text bold, in em.</summary>
    const float BoldStroke = 0.06f;

    /// <summary>
    /// A view of the layout's own list, so the mesh has to be finished before the layout is
    /// arranged again.
    /// </summary>
    readonly ReadOnlySpan<Letter> letters = layout.Letters;

    public void Add(Rect area, TextAlignment alignment, Color colour, int visible, List<CanvasVertex> mesh)
    {
        var plain = (Color32)colour;
        var top = layout.Top(area, alignment);
        foreach (var line in layout.Lines)
        {
            var left = TextLayout.Left(line, area, alignment);
            // The index runs through the whole text: with 5 visible and a second line from 3 to 8,
            // that line shows letters 3 and 4.
            for (var i = line.First; i < line.End && (visible < 0 || i < visible); i++)
            {
                ref readonly var letter = ref letters[i];
                // A colour from markup still fades with the text: alpha 128 under 128 gives 64.
                var tint = letter.Mark.Colour is { } own ? own with { A = (byte)(own.A * plain.A / 255) } : plain;
                var glyph = Picture(letter, 0);
                // Multiplied into pixels, so that rounding lands on whole ones; the corner is
                // divided back into canvas units.
                var pen = new Vector2(left + letter.X + letter.Glyph.Shift * letter.Pixels / scale, top + letter.Baseline) * scale;
                if (whole)
                    pen = new Vector2(MathF.Round(pen.X), MathF.Round(pen.Y));
                var corner = (pen + new Vector2(glyph.Left, glyph.Bottom)) / scale;
                mesh.AddQuad(new Rect(corner.X, corner.Y, glyph.Width / scale, glyph.Height / scale), Uv(glyph), tint);
            }
        }
    }

    /// <summary>
    /// Adds each letter of a finished mesh once more, with a stroke around it. The letters may have been moved, turned and faded since.
    /// </summary>
    public void AddOutline(ReadOnlySpan<CanvasVertex> mesh, float width, Color colour, List<CanvasVertex> into)
    {
        // Goes by the mesh, which is shorter when letters are hidden. It must not hold more quads
        // than there are letters.
        for (var i = 0; i * 6 + 5 < mesh.Length; i++)
        {
            var inner = Picture(letters[i], 0);
            if (inner.IsBlank)
                continue;
            var outer = Picture(letters[i], width);
            var uv = Uv(outer);
            var corners = mesh.Slice(i * 6, 6);
            var origin = corners[0].Position;
            // One glyph pixel along the letter's edge as it now stands, so that the stroke turns
            // and stretches with it.
            var right = (corners[4].Position - origin) / inner.Width;
            var up = (corners[1].Position - origin) / inner.Height;
            // If Left is 1 for the letter and −2 with its stroke, the corner moves three such
            // steps back.
            var lowerLeft = origin + right * (outer.Left - inner.Left) + up * (outer.Bottom - inner.Bottom);
            var upperLeft = lowerLeft + up * outer.Height;
            var across = right * outer.Width;
            into.Add(new CanvasVertex(lowerLeft, uv.Min, Tint(colour, corners[0])));
            into.Add(new CanvasVertex(upperLeft, new Vector2(uv.X, uv.Top), Tint(colour, corners[1])));
            into.Add(new CanvasVertex(upperLeft + across, uv.Max, Tint(colour, corners[2])));
            // Two triangles share the upper right and lower left corners; the latter is copied
            // from five places back.
            into.Add(into[^1]);
            into.Add(new CanvasVertex(lowerLeft + across, new Vector2(uv.Right, uv.Y), Tint(colour, corners[4])));
            into.Add(into[^5]);
        }
    }

    /// <summary>
    /// Taken corner by corner, so a fade across a letter carries over to its stroke.
    /// </summary>
    static Color32 Tint(Color colour, in CanvasVertex under) => (Color32)colour.Faded(colour.A * under.Colour.A / 255);

    static Rect Uv(in Glyph glyph)
    {
        var area = glyph.InAtlas;
        var size = new Vector2(GlyphAtlas.Texture.Width, GlyphAtlas.Texture.Height);
        return new Rect(area.X / size.X, area.Y / size.Y, area.Width / size.X, area.Height / size.Y);
    }

    Glyph Picture(in Letter letter, float outline)
    {
        var bold = (weight + (letter.Mark.Bold ? BoldStroke : 0)) * letter.Pixels;
        var (face, number) = (letter.Glyph.Face, letter.Glyph.Number);
        // Strokes are rounded to 16ths so that nearly equal ones share a picture: bold at 32
        // pixels is 1.92, or 31.
        return GlyphAtlas.Get(new GlyphKey(face, number, letter.Pixels, Sixteenths(bold), Sixteenths(2 * outline * scale), letter.Mark.Slanted));

        static int Sixteenths(float stroke) => (int)(stroke * 16 + 0.5f);
    }
}
