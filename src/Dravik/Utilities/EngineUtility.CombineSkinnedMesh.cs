using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Dravik;

public static partial class EngineUtility
{
    /// <summary>
    /// Makes one skinned mesh of several, on the given object: one sub-mesh for each material, every bone once. It stands where its sources
    /// stand now; they stay as they are.
    /// </summary>
    public static bool CombineSkinnedMesh(SkinnedRenderer[] skinnedMeshRenderers, SceneObject outputObject)
    {
        var bones = new List<Transform>();
        var infos = new List<CombineInfo>();
        foreach (var source in skinnedMeshRenderers)
            for (var subMesh = 0; subMesh < source.Mesh!.Indices.Length; subMesh++)
            {
                var material = source.SharedMaterials[subMesh];
                var info = infos.Find(i => i.Mat == material);
                if (info is null)
                    infos.Add(info = new CombineInfo(material));
                info.Add(source, subMesh, bones);
            }

        var parts = infos.SelectMany(i => i.Parts).ToArray();
        var mesh = new Mesh("CombinedMesh")
        {
            Vertices = [.. parts.SelectMany(p => p.Vertices())],
            Normals = Whole(parts, m => m.Normals, Vector3.UnitZ, (p, n) => Vector3.TransformNormal(n, p.Matrix)),
            Uv = Whole(parts, m => m.Uv, Vector2.Zero, (_, uv) => uv),
            Colours = Whole(parts, m => m.Colours, Color32.White, (_, c) => c),
            Weights = [.. parts.SelectMany(p => p.Weights())],
            BindPoses = [.. bones.Select(ToLocal)],
            Indices = new int[infos.Count][],
        };
        var first = 0;
        for (var i = 0; i < infos.Count; i++)
            mesh.Indices[i] = infos[i].Indices(ref first);
        mesh.Apply();

        var renderer = outputObject.Add<SkinnedRenderer>();
        renderer.Mesh = mesh;
        renderer.Bones = [.. bones];
        renderer.SharedMaterials = [.. infos.Select(i => i.Mat)];
        renderer.LocalBounds = mesh.Bounds.Transformed(ToLocal(outputObject.Transform));
        return true;
    }

    static Matrix4x4 ToLocal(Transform transform) => transform.TryGetInverse(out var toLocal) ? toLocal : Matrix4x4.Identity;

    /// <summary>One kind of vertex data of all parts; those that lack it get the filler, unless all do.</summary>
    static T[] Whole<T>(CombineInstance[] parts, Func<Mesh, T[]> data, T filler, Func<CombineInstance, T, T> place) =>
        parts.All(p => data(p.Mesh).Length == 0) ? []
        : [.. parts.SelectMany(p =>
            data(p.Mesh) is { Length: > 0 } own ? own.Select(v => place(p, v)) : p.Mesh.Vertices.Select(_ => filler))];
}
