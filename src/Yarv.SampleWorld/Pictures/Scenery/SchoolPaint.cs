using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>The school's colours at a time of day.</summary>
sealed record SchoolPaint(SKColor Wall, SKColor Shade, SKColor Roof, SKColor Window, SKColor Clock, SKColor Flag)
{
    public static readonly SchoolPaint Day =
        new(Rgb(0xF1F8EF), Rgb(0xB3D9D6), Rgb(0x86C1CB), Rgb(0x9BD0DE), White.Fade(0.9f), Coral.Base.Fade(0.75f));

    /// <summary>After school, with lights in the windows.</summary>
    public static readonly SchoolPaint Evening =
        new(Rgb(0xFFE3BE), Rgb(0xC88E9C), Rgb(0x6B4B9A), Rgb(0xFFD35C), Rgb(0xFFF3C4), Yuzu);
}
