using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>What the ground of a field is made of: card below, another paper glued on top.</summary>
/// <param name="Surface">The upper paper in three tones.</param>
/// <param name="Card">Top and deepest card; the light is for its layer lines.</param>
/// <param name="Tooth">How deep the surface's lower edge is cut.</param>
sealed record GroundPaper(string Name, Tone Surface, Tone Card, float Tooth, CardPattern Pattern)
{
    static readonly Tone Book = new(0xF7F0DF, 0xC9C3CF, 0xA9C4E6), Meadow = new(0xA5D86E, 0x5BA566, 0xE9F7AE);

    public static readonly GroundPaper Plain = new("plain", Leaf, Palette.Card, 13, CardPatterns.Waves) { HasGrass = true };
    public static readonly GroundPaper School =
        new("school", new(0xF4DDA6, 0xCFA468, 0xFFF3CF), new(0xD9B08A, 0x8F6350, 0xB98762), 5, CardPatterns.Waves) { HasChalk = true };
    public static readonly GroundPaper Pond =
        new("pond", new(0x8ED6A8, 0x4FA58B, 0xDDF6D2), new(0xF3EBDD, 0xB7B2C6, 0xD8CDBF), 9, CardPatterns.Sheets) { HasDrips = true,
            HasGrass = true };
    public static readonly GroundPaper Forest =
        new("forest", new(0x58AE74, 0x2F7558, 0x9BD98A), new(0xC49A78, 0x755040, 0xA1775A), 15, CardPatterns.Waves) { HasGrass = true };
    public static readonly GroundPaper Highland = new("highland", Meadow, Book, 10, CardPatterns.Ruled) { HasGrass = true };
    public static readonly GroundPaper Bridge = new("bridge", Meadow, Book, 10, CardPatterns.Ruled) { HasRulers = true, HasGrass = true };
    public static readonly GroundPaper Store =
        new("store", new(0xA58FC2, 0x66528A, 0xD5C6E8), new(0xA98A94, 0x4B3A5E, 0x7B6178), 5, CardPatterns.Cartons);
    public static readonly GroundPaper Stage =
        new("stage", new(0xDDA870, 0x9A6440, 0xF6CF98), new(0xB9825C, 0x5B3A45, 0x8A5A48), 3, CardPatterns.Boards);

    public static readonly GroundPaper[] All = [Plain, School, Pond, Forest, Highland, Bridge, Store, Stage];

    /// <summary>A white line runs along the surface.</summary>
    public bool HasChalk { get; init; }

    public bool HasGrass { get; init; }

    /// <summary>Paint has run down under the surface.</summary>
    public bool HasDrips { get; init; }

    /// <summary>Floors are rulers.</summary>
    public bool HasRulers { get; init; }

    public SKColor CardAt(float depth) => Card.Base.Mix(Card.Shade, depth);

    public SKColor LayerAt(float depth) => Card.Light.Mix(Card.Shade.Mix(Ink, 0.2f), depth);
}
