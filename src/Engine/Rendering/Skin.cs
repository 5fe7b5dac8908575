using System;
using System.Numerics;

namespace Engine;

/// <summary>What one skinned body has for itself: its bones, and its own triangles and colours once somebody asks for them.</summary>
sealed class Skin : DeviceObject
{
    /// <summary>Three columns of each bone's matrix from the mesh to the world.</summary>
    public Vector4[] Bones { get; private set; } = [];

    /// <summary>All sub-meshes in a row; null while they are the mesh's own.</summary>
    public int[]? Indices { get; set; }

    /// <summary>Null for transparent black everywhere.</summary>
    public Color32[]? Colours { get; set; }

    public void Upload() => Changed();

    public void Place(ReadOnlySpan<Transform?> bones, ReadOnlySpan<Matrix4x4> bindPoses, in Matrix4x4 otherwise)
    {
        var count = Math.Min(bindPoses.Length, BoneWeight.MostBones);
        if (Bones.Length != count * 3)
            Bones = new Vector4[count * 3];
        for (var i = 0; i < count; i++)
        {
            var m = i < bones.Length && bones[i] is { } bone ? bindPoses[i] * bone.Matrix : otherwise;
            Bones[i * 3] = new Vector4(m.M11, m.M21, m.M31, m.M41);
            Bones[i * 3 + 1] = new Vector4(m.M12, m.M22, m.M32, m.M42);
            Bones[i * 3 + 2] = new Vector4(m.M13, m.M23, m.M33, m.M43);
        }
    }
}
