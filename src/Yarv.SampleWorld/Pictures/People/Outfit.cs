/*
 * Describes clothes as two cuts, for top and bottom, plus a tone for each coloured region, and
 * holds the ready-made outfits. Variants are copies of an earlier outfit with a few values
 * replaced, so whatever they don't name follows the outfit they come from.
 */
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>Clothes from neck to feet.</summary>
public sealed record Outfit(TopKind Top, BottomKind Bottom)
{
    /// <summary>
    /// Static fields are initialised from top to bottom, so Night and Earth must stay above the
    /// outfits that read them.
    /// </summary>
    static readonly Tone Night = new(0x51478A, 0x352C63);
    static readonly Tone Earth = new(0x8A5E46, 0x5C3A36);

    /// <summary>The school's uniform, as ひなた wears it.</summary>
    public static readonly Outfit Uniform = new(TopKind.Blazer, BottomKind.Skirt)
    {
        Cloth = Teal, Tie = Yuzu, Lower = Night, LowerLine = Yuzu, Shoes = Coral,
    };

    /// <summary>
    /// Copies Uniform, which must therefore be declared earlier; its teal cloth, night-coloured
    /// lower part and yuzu line carry over.
    /// </summary>
    public static readonly Outfit UniformTrousers = Uniform with { Bottom = BottomKind.Trousers, Tie = Coral, Shoes = Earth };

    public static readonly Outfit Hoodie = new(TopKind.Hoodie, BottomKind.Shorts)
    {
        Cloth = Yuzu, Tie = Coral, Lower = Earth, LowerLine = Cream, Shoes = Leaf,
    };

    /// <summary>With wings, which are no part of the picture.</summary>
    public static readonly Outfit PlaneHoodie = Hoodie with { Cloth = Sky, Tie = Cream, Lower = Night, Shoes = Coral };

    public static readonly Outfit Apron = new(TopKind.Apron, BottomKind.Trousers)
    {
        Cloth = Cream, Tie = new(0x4F78B8, 0x34508C), Lower = Earth, LowerLine = Cream, Shoes = Coral,
    };

    public static readonly Outfit BoxArmour = new(TopKind.Box, BottomKind.Shorts)
    {
        Cloth = Palette.Card, Tie = Teal, Lower = Night, LowerLine = Yuzu, Shoes = Kraft,
    };

    public static readonly Outfit Coat = new(TopKind.Coat, BottomKind.Trousers)
    {
        Cloth = new(0x6B5AA8, 0x463A7C), Tie = Gold, Lower = Board, LowerLine = Cream, Shoes = Earth,
    };

    /// <summary>
    /// Has no default of its own, unlike Trim and Socks, so a new outfit has to set it.
    /// </summary>
    public Tone Cloth { get; init; }

    /// <summary>Collar and cuffs.</summary>
    public Tone Trim { get; init; } = Cream;

    /// <summary>Bow, apron or belt.</summary>
    public Tone Tie { get; init; }

    public Tone Lower { get; init; }
    public SkiaSharp.SKColor LowerLine { get; init; }
    public Tone Socks { get; init; } = new(0xFFF6E2, 0xDDBF98);
    public Tone Shoes { get; init; }
}
