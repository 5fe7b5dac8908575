namespace Engine;

/// <summary>Place of a picture in the atlas and, in pixels with y up, around the glyph's origin on the baseline.</summary>
readonly record struct Glyph(Rect InAtlas, float Left, float Bottom)
{
    public float Width => InAtlas.Width;

    public float Height => InAtlas.Height;

    public bool IsBlank => InAtlas.Width == 0;
}
