using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>The colours that all pictures share.</summary>
public static class Palette
{
    public static readonly SKColor White = SKColors.White;

    /// <summary>Lines and text; the shade is for second texts, the light for hints.</summary>
    public static readonly Tone Ink = new(0x2B2545, 0x5E5679, 0x9B93AE);

    /// <summary>Cards; the shade is their edge, the light the ground of a screen.</summary>
    public static readonly Tone Paper = new(0xFFFBF0, 0xD9C197, 0xF8EDD6);

    public static readonly Tone Yuzu = new(0xFFC93C, 0xE8961E, 0xFFE58F);
    public static readonly Tone Teal = new(0x1B9C96, 0x0F6B6C, 0x5CC7BC);
    public static readonly Tone Coral = new(0xF2655A, 0xBC3B48, 0xFFB8A8);
    public static readonly Tone Sky = new(0x5AB7EE, 0x2B79C2, 0xC2E8FF);
    public static readonly Tone Leaf = new(0x77C150, 0x3D8C49, 0xC9EC95);
    public static readonly Tone Violet = new(0x9A7CE6, 0x664AB3, 0xD9CCFF);
    public static readonly Tone Board = new(0x3A3160, 0x2B2545, 0x574B8A);
    public static readonly Tone Card = new(0xE9C594, 0xA87550, 0xD0A36D);
    public static readonly Tone Off = new(0xDDD3C6, 0xC6BAAC, 0x8F8799);

    public static readonly Tone Snow = new(0xFFFFFF, 0xCBD3E6);
    public static readonly Tone Cream = new(0xFFF6E2, 0xE3C9A0);
    public static readonly Tone Plaster = new(0xFFF1D2, 0xE2BE8C);
    public static readonly Tone Steel = new(0xD9E6EE, 0x97ADBF);
    public static readonly Tone Glass = new(0xDDF4FB, 0xA5CFE3);
    public static readonly Tone Wood = new(0xD79A5B, 0x9C6339);
    public static readonly Tone Kraft = new(0xD2A876, 0xA87B4C);
    public static readonly Tone Gold = new(0xFFD75A, 0xD98A14);
    public static readonly Tone Silver = new(0xC9D6E4, 0x8E9FB6);

    /// <summary>Ruled lines, and the borders of wells.</summary>
    public static readonly SKColor Rule = Rgb(0xE8D6B2);

    public static readonly SKColor OffLine = Rgb(0xA79EAF);
    public static readonly SKColor Trough = Rgb(0x4A4268);
    public static readonly SKColor LostGauge = Rgb(0xFFD9CE);
    public static readonly SKColor ChosenRow = Rgb(0xFFF3C9);

    /// <summary>The line round plants that stand near the road.</summary>
    public static readonly SKColor PlantLine = Rgb(0x2C6650);

    /// <summary>Grounds behind items: plain, then fire, water, wood, light, dark.</summary>
    public static readonly Tone[] ItemGrounds =
    [
        new(0xF3E3C3, 0xE2CB9E), new(0xFFC7B8, 0xF29C8C), new(0xBFE5FF, 0x8CC6EE),
        new(0xD2EFA6, 0xA5D274), new(0xFFEBA3, 0xF3CB5C), new(0xDACDFB, 0xB39FE6),
    ];

    /// <summary>The weapon types' own colours: sword, glove, large sword, spear, bow, rod.</summary>
    public static readonly SKColor[] WeaponColors =
        [Rgb(0xFE0000), Rgb(0xF5B400), Rgb(0x008EF0), Rgb(0x00D723), Rgb(0xFF8400), Rgb(0xC000FF)];

    public static SKColor Rgb(uint rgb) => new(0xFF000000 | rgb);

    public static SKColor Fade(this SKColor color, float alpha) => color.WithAlpha((byte)Math.Clamp(alpha * 255, 0, 255));

    public static SKColor Mix(this SKColor from, SKColor to, float share)
    {
        byte Between(byte a, byte b) => (byte)(a + (b - a) * share);
        return new(Between(from.Red, to.Red), Between(from.Green, to.Green), Between(from.Blue, to.Blue), Between(from.Alpha, to.Alpha));
    }

    public static Tone Mix(this Tone from, SKColor to, float share) =>
        new(from.Base.Mix(to, share), from.Shade.Mix(to, share), from.Light.Mix(to, share));
}
