using System;
using System.Collections.Generic;
using System.Text;

namespace Engine;

/// <summary>Names of font families in order of preference. Characters that none of them has come from any font of the system.</summary>
public sealed class Font : DataAsset
{
    const int MostWidths = 4096;

    static readonly Dictionary<(Font, string, float, float, bool), float> Widths = [];
    static readonly TextLayout Ruler = new();

    readonly Dictionary<int, FontGlyph> glyphs = [];
    Material? material;

    public Font()
    {
    }

    public Font(params string[] families) => Families = families;

    [Stored] public string[] Families = [];

    [Stored] public List<FixedAdvance> Advances = [];

    /// <summary>For everything that names no font.</summary>
    public static Font Default { get; set; } = new();

    /// <summary>Draws glyphs as they are; its main texture holds them.</summary>
    public Material Material
    {
        get
        {
            if (material is null)
            {
                material = new Material(Shaders.Flat) { Name = Name };
                material.Set(Shaders.MainTexture, GlyphAtlas.Texture);
            }

            return material;
        }
    }

    /// <summary>Whether one of the families has the character.</summary>
    public bool Has(int character) => OwnFace(character) is not null;

    public bool Has(char character) => Has((int)character);

    /// <summary>Room that a text takes on one line of the interface, in canvas units; its widest line where it has several.</summary>
    public float Width(string text, float size, bool markup = true)
    {
        var key = (this, text, size, Canvas.StageScale, markup);
        if (Widths.TryGetValue(key, out var width))
            return width;
        if (Widths.Count >= MostWidths)
            Widths.Clear();
        Ruler.Arrange(text, new TextStyle(this, size, Canvas.StageScale) { Markup = markup }, float.PositiveInfinity);
        return Widths[key] = Ruler.Width;
    }

    internal FontGlyph Find(int character)
    {
        if (!glyphs.TryGetValue(character, out var glyph))
            glyphs[character] = glyph = Look(character);
        return glyph;
    }

    FontGlyph Look(int character)
    {
        var face = OwnFace(character) ?? FontFace.Having(character);
        var number = face.Glyph(character);
        var (advance, left, width) = face.Measure(number);
        Span<char> text = stackalloc char[2];
        text = text[..new Rune(character).EncodeToUtf16(text)];
        foreach (var rule in Advances)
            if (rule.Characters.AsSpan().IndexOf(text) >= 0)
                return new FontGlyph(face, number, rule.Width, (rule.Width - width) / 2 - left);
        return new FontGlyph(face, number, advance, 0);
    }

    FontFace? OwnFace(int character)
    {
        foreach (var family in Families)
            if (FontFace.Of(family) is { } face && face.Has(character))
                return face;
        return null;
    }
}
