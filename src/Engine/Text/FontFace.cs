using System;
using System.Collections.Generic;
using SkiaSharp;

namespace Engine;

/// <summary>One installed font.</summary>
sealed class FontFace
{
    const int RulerSize = 1000;

    static readonly Dictionary<string, FontFace?> Known = new(StringComparer.OrdinalIgnoreCase);
    static readonly string[] Languages = ["ja"];

    readonly SKTypeface typeface;
    readonly SKFont ruler;

    FontFace(SKTypeface typeface)
    {
        this.typeface = typeface;
        ruler = new SKFont(typeface, RulerSize) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
    }

    /// <summary>Null where no such family is installed.</summary>
    public static FontFace? Of(string family)
    {
        if (!Known.TryGetValue(family, out var face))
            Known[family] = face = SKFontManager.Default.MatchFamily(family) is { } typeface ? new FontFace(typeface) : null;
        return face;
    }

    /// <summary>Any face that has the character, or one that shows it as missing.</summary>
    public static FontFace Having(int character)
    {
        using var match = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, Languages, character);
        var name = match?.FamilyName ?? SKTypeface.Default.FamilyName;
        return Of(name) ?? (Known[name] = new FontFace(SKTypeface.Default));
    }

    public bool Has(int character) => Glyph(character) != 0;

    public ushort Glyph(int character) => ruler.GetGlyph(character);

    /// <summary>Advance, left edge and width of the ink, in em.</summary>
    public (float Advance, float Left, float Width) Measure(ushort glyph)
    {
        ReadOnlySpan<ushort> one = [glyph];
        var advance = ruler.MeasureText(one, out var ink);
        return (MathF.Round(advance, 1) / RulerSize, ink.Left / RulerSize, ink.Width / RulerSize);
    }

    /// <summary>A fresh outline at a size in pixels, y down from the baseline; null for blanks.</summary>
    public SKPath? Outline(ushort glyph, int pixels, bool slanted)
    {
        using var font = new SKFont(typeface, pixels) { Hinting = SKFontHinting.None, Subpixel = true, SkewX = slanted ? -0.2f : 0 };
        var path = font.GetGlyphPath(glyph);
        if (path is { IsEmpty: false })
            return path;
        path?.Dispose();
        return null;
    }
}
