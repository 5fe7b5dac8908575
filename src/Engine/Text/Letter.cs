namespace Engine;

/// <summary>A character in its place. Lengths are in canvas units, from the upper left of the text with y up.</summary>
struct Letter
{
    public int Character;

    /// <summary>Index in the whole text.</summary>
    public int At;
    public FontGlyph Glyph;

    /// <summary>Height of its em in pixels.</summary>
    public int Pixels;
    public float Advance;
    public float X;
    public float Baseline;
    public LetterMark Mark;
}
