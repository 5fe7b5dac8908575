using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A colour of paper with the shade at its lower right and the light on its upper edge.</summary>
public readonly record struct Tone(SKColor Base, SKColor Shade, SKColor Light)
{
    /// <summary>From RGB numbers; without a light, the base mixed with white.</summary>
    public Tone(uint color, uint shade)
        : this(Palette.Rgb(color), Palette.Rgb(shade), Palette.Rgb(color).Mix(SKColors.White, 0.45f))
    {
    }

    public Tone(uint color, uint shade, uint light)
        : this(Palette.Rgb(color), Palette.Rgb(shade), Palette.Rgb(light))
    {
    }

    /// <summary>The same paper lying in the shade, as on limbs that are farther away.</summary>
    public Tone Far => new(Shade, Shade, Shade);

    public Tone Flat => new(Base, Base, Base);

    /// <summary>The colours alone: the record's own text would go on with <see cref="Far"/> for ever.</summary>
    public override string ToString() => $"{Base} {Shade} {Light}";

    public static implicit operator SKColor(Tone tone) => tone.Base;

    public static implicit operator Tone(SKColor color) => new(color, color, color);
}
