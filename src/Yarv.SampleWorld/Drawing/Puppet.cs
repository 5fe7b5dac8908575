using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A figure cut into parts that a skeleton moves, back to front.</summary>
public sealed record Puppet(string Name, IReadOnlyList<BodyPart> Parts)
{
    /// <summary>Where the whole figure turns.</summary>
    public SKPoint Middle { get; init; }

    /// <summary>Groups of parts that belong to a picture of the whole figure.</summary>
    public IReadOnlyCollection<string> Shown { get; init; } = [];

    /// <summary>All parts in their places as one figure.</summary>
    public Cutout Whole => Parts.Where(p => !p.IsAlternative && (p.Group.Length == 0 || Shown.Contains(p.Group))).Aggregate(new Cutout(), (whole, part) => whole.Add(part.Art));
}
