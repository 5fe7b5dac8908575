namespace Engine;

/// <summary>One picture of a glyph. The stroke that makes it bold and the one around it are in 16ths of a pixel.</summary>
readonly record struct GlyphKey(FontFace Face, ushort Number, int Pixels, int Weight, int Outline, bool Slanted);
