using System;
using System.Collections.Generic;
using System.IO;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A body to make copies of, and the parts that can be shown and hidden in each.</summary>
public sealed record Figure(SceneObject Template, IReadOnlyList<FigurePart> Parts)
{
    /// <summary>
    /// Leaves one of all the eyes, brows and mouths that a person's face has. Those whom the game steers see to it by themselves.
    /// </summary>
    public void ShowFace(SkinnedRenderer body)
    {
        foreach (var part in Parts)
            if (Path.GetFileName(part.Name) is var name && (name.Contains("_eye") || name.Contains("_mouth"))
                && name is not ("s_eye_R" or "s_eyebrow" or "s_mouth_R"))
                Array.Clear(body.Indices, part.Start, part.Indices.Length);
        body.Upload();
    }
}
