using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Dravik;

/// <summary>All that one material will draw in a combined mesh.</summary>
sealed class CombineInfo(Material mat)
{
    readonly List<CombineInstance> parts = [];

    public Material Mat => mat;

    public IReadOnlyList<CombineInstance> Parts => parts;

    /// <summary>Takes over a sub-mesh, and those of its bones that are new to the list.</summary>
    public void Add(SkinnedRenderer source, int subMesh, List<Transform> bones)
    {
        foreach (var bone in source.Bones)
            if (!bones.Contains(bone))
                bones.Add(bone);
        if (bones.Count > BoneWeight.MostBones)
            throw new InvalidOperationException($"A combined mesh can't follow {bones.Count} bones, only {BoneWeight.MostBones}.");
        parts.Add(new CombineInstance(source.Mesh!, subMesh, source.Transform.Matrix, [.. source.Bones.Select(b => bones.IndexOf(b))]));
    }

    /// <summary>Triangles of all parts, whose vertices follow each other from the first on.</summary>
    public int[] Indices(ref int first)
    {
        var all = new List<int>();
        foreach (var part in parts)
        {
            var offset = first;
            all.AddRange(part.Mesh.Indices[part.SubMesh].Select(i => i + offset));
            first += part.Mesh.Vertices.Length;
        }

        return [.. all];
    }
}
