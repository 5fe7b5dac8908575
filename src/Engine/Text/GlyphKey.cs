namespace Engine;

/// <summary>One picture of a glyph. The stroke around it is in 16ths of a pixel.</summary>
readonly record struct GlyphKey(FontFace Face, ushort Number, int Pixels, int Stroke, bool Slanted);
