using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>What the ground of a location is made of: card below, another paper glued on top.</summary>
/// <param name="Number">The location's number in the field tables.</param>
/// <param name="Surface">The upper paper in three tones.</param>
/// <param name="Card">Top and deepest card; the light is for its layer lines.</param>
/// <param name="Tooth">How deep the surface's lower edge is cut.</param>
sealed record GroundPaper(int Number, string Name, Tone Surface, Tone Card, float Tooth)
{
    public static readonly GroundPaper[] All =
    [
        new(10, "plain", Leaf, Palette.Card, 13),
        new(11, "school", new(0xF0D59A, 0xC79A5A, 0xFFF0C8), new(0xD9B08A, 0x8F6350, 0xB98762), 6),
        new(12, "forest", new(0x58AE74, 0x2F7558, 0x9BD98A), new(0xC49A78, 0x755040, 0xA1775A), 15),
        new(13, "highland", new(0x8FCF6A, 0x4E9A62, 0xE2F3A0), new(0xF7F0DF, 0xB8B4C4, 0xA9C4E6), 10) { IsRuled = true },
        new(14, "dungeon", new(0x9B86B8, 0x66528A, 0xCDBCE2), new(0x8A7396, 0x4B3A5E, 0x6E5A80), 5),
    ];

    /// <summary>The card is a pile of ruled notebooks instead of corrugated board.</summary>
    public bool IsRuled { get; init; }

    public SKColor CardAt(float depth) => Card.Base.Mix(Card.Shade, depth);

    public SKColor LayerAt(float depth) => Card.Light.Mix(Card.Shade.Mix(Ink, 0.2f), depth);
}
