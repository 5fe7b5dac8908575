/*
 * Stores a mesh as a row of arrays, each with its length in front, followed by the number of
 * sub-meshes and their index lists. Reading takes everything in the same order before it returns,
 * so the function it hands back only gives out the finished mesh. Name and bounds aren't written.
 */
using System;
using System.Numerics;

namespace Engine;

sealed class MeshCodec : AssetCodec<Mesh>
{
    protected override void Write(Mesh asset, StoreWriter to)
    {
        Write(asset.Vertices, to);
        Write(asset.Normals, to);
        Write(asset.Uv, to);
        Write(asset.Colours, to);
        Write(asset.Weights, to);
        Write(asset.BindPoses, to);
        to.WriteCount(asset.Indices.Length);
        foreach (var list in asset.Indices)
            Write(list, to);
    }

    protected override Func<Mesh> Read(StoreReader from)
    {
        // Initialisers run from top to bottom, so their order must stay that of Write.
        var mesh = new Mesh("")
        {
            Vertices = Read<Vector3>(from),
            Normals = Read<Vector3>(from),
            Uv = Read<Vector2>(from),
            Colours = Read<Color32>(from),
            Weights = Read<BoneWeight>(from),
            BindPoses = Read<Matrix4x4>(from),
            Indices = new int[from.ReadLength()][],
        };
        for (var i = 0; i < mesh.Indices.Length; i++)
            mesh.Indices[i] = Read<int>(from);
        // Bounds are measured here from the vertices, and an index beyond them throws an
        // ArgumentException.
        mesh.Apply();
        return () => mesh;
    }

    static void Write<T>(T[] values, StoreWriter to) where T : unmanaged
    {
        to.WriteCount(values.Length);
        to.WriteSpan<T>(values);
    }

    static T[] Read<T>(StoreReader from) where T : unmanaged
    {
        var values = new T[from.ReadLength()];
        from.ReadSpan<T>(values);
        return values;
    }
}
