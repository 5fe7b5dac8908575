using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A body to make copies of, and the parts that can be shown and hidden in each.</summary>
public sealed record Figure(SceneObject Template, IReadOnlyList<FigurePart> Parts)
{
    /// <summary>Shows one of several parts whose names begin alike, such as "mouth_joy" of all mouths, and hides the others.</summary>
    public void Show(SkinnedRenderer body, string kind, string variant)
    {
        foreach (var part in Parts.Where(p => p.Name.StartsWith(kind + "_", StringComparison.Ordinal)))
            if (part.Name == $"{kind}_{variant}")
                part.Indices.CopyTo(body.Indices, part.Start);
            else
                Array.Clear(body.Indices, part.Start, part.Indices.Length);
        body.Upload();
    }
}
