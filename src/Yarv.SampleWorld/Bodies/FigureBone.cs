using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A joint of a figure, where it lies in the drawing.</summary>
/// <param name="Path">Below the figure's own object.</param>
sealed record FigureBone(string Path, float X, float Y)
{
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    public SKPoint Place => new(X, Y);

    public float Scale { get; init; } = 1;
}
