using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>How one person looks.</summary>
public sealed record Look(string Name, HairCut HairCut, Outfit Outfit)
{
    public bool IsGirl { get; init; }
    public Tone Skin { get; init; } = new(0xFFE0C4, 0xF3AE90);
    public Tone Hair { get; init; }
    public SKColor Eyes { get; init; }
    public FaceMark Mark { get; init; }

    /// <summary>Name of what is worn on the head, or none.</summary>
    public string? Hat { get; init; }
}
