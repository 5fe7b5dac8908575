/*
 * Turns SkiaSharp colours, and the base colour of a tone, into engine colours.
 */
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

public static class ColourExtensions
{
    public static Color ToColor(this SKColor colour) => new Color32(colour.Red, colour.Green, colour.Blue, colour.Alpha);

    public static Color ToColor(this Tone tone) => tone.Base.ToColor();
}
