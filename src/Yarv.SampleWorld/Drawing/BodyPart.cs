using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A part of a figure that moves by itself.</summary>
/// <param name="Name">Unique in its figure.</param>
/// <param name="Art">The part where it lies in the whole figure, feet at the origin.</param>
/// <param name="Joint">Where a monster's part hangs and turns. Those of people are in their <see cref="Pose"/>.</param>
public sealed record BodyPart(string Name, Cutout Art, SKPoint Joint = default)
{
    /// <summary>In <see cref="On"/>: it stays where the figure stands, whatever the figure does.</summary>
    public const string Floor = "floor";

    /// <summary>Hidden while the figure rests: another eye or mouth, or the face of one that was hit.</summary>
    public bool IsAlternative { get; init; }

    /// <summary>The part that is hidden as long as this one shows.</summary>
    public string InPlaceOf { get; init; } = "";

    /// <summary>What the game shows and hides by itself while the figure moves. Pictures of the whole figure leave it out, unless they say so.</summary>
    public string Group { get; init; } = "";

    /// <summary>The part that carries this one. Without it the whole figure does.</summary>
    public string On { get; init; } = "";
}
