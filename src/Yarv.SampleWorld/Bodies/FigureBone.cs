using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A joint of a figure.</summary>
/// <param name="Path">Below the figure's own object.</param>
/// <param name="Place">In the drawing.</param>
sealed record FigureBone(string Path, SKPoint Place)
{
    public FigureBone(string path, float x, float y) : this(path, new(x, y))
    {
    }

    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>What hangs on the joint is so much larger than drawn. It holds for the joints below too, which have to repeat it.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The joint that carries this one, if it doesn't hang on the figure's own object.</summary>
    public FigureBone? Above(FigureBone[] bones) => Array.Find(bones, b => Path == $"{b.Path}/{Name}");

    /// <summary>From the joint above.</summary>
    public SKPoint Offset(FigureBone[] bones) => Place - (Above(bones)?.Place ?? default);
}
