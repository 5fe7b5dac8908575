using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>A sub-mesh with its place in the world, and the new numbers of its bones.</summary>
sealed record CombineInstance(Mesh Mesh, int SubMesh, Matrix4x4 Matrix, int[] Bones)
{
    public IEnumerable<Vector3> Vertices() => Mesh.Vertices.Select(v => Vector3.Transform(v, Matrix));

    public IEnumerable<BoneWeight> Weights() =>
        Mesh.Weights.Select(w => w with { A = Bone(w.A), B = Bone(w.B), C = Bone(w.C), D = Bone(w.D) });

    byte Bone(byte old) => (byte)Bones[old];
}
