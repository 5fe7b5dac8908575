using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>How a text looks.</summary>
/// <param name="Size">Height of an em, in canvas units.</param>
/// <param name="Weight">A round stroke added to the letters, in em.</param>
public sealed record Lettering(float Size, float Weight, SKColor Colour)
{
    const float Light = 0.018f;
    const float Normal = 0.045f;
    const float Heavy = 0.067f;

    /// <summary>The least size that is still easy to read; longer texts are broken instead.</summary>
    public const int Smallest = 18;

    public static readonly Lettering ScreenTitle = new(38, Heavy, Palette.White) { Outline = Palette.Ink, OutlineWidth = 4, Spacing = 0.03f };
    public static readonly Lettering Heading = new(30, Heavy, Palette.Ink);
    public static readonly Lettering Dialog = new(30, Normal, Palette.Ink);
    public static readonly Lettering Button = new(28, Heavy, Palette.Ink) { Spacing = 0.04f };
    public static readonly Lettering Body = new(24, Normal, Palette.Ink);
    public static readonly Lettering Second = new(20, Light, Palette.Ink.Shade);
    public static readonly Lettering Note = new(18, Normal, Palette.Ink.Shade);
    public static readonly Lettering Price = new(26, Heavy, Palette.Ink);

    /// <summary>How many there are of a thing, over its picture.</summary>
    public static readonly Lettering Count = new(23, Heavy, Palette.White) { Outline = Palette.Ink, OutlineWidth = 3 };
    public static readonly Lettering Gauge = new(20, Normal, Palette.White) { Outline = Palette.Ink, OutlineWidth = 2.6f, Spacing = 0.05f };
    public static readonly Lettering Damage = new(56, 0.11f, Palette.White) { Outline = Palette.Ink, OutlineWidth = 4 };

    /// <summary>Line around the letters.</summary>
    public SKColor? Outline { get; init; }

    public float OutlineWidth { get; init; } = 2;

    /// <summary>Added between letters, as a share of each.</summary>
    public float Spacing { get; init; }

    /// <summary>White with a line in the ground's shade, as texts on colour are; on paper and yuzu it stays ink.</summary>
    public Lettering On(Tone ground) =>
        ground == Palette.Paper || ground == Palette.Yuzu ? this : this with { Colour = Palette.White, Outline = ground.Shade };
}
