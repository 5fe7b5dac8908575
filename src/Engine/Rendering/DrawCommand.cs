using System.Numerics;

namespace Engine;

/// <summary>One call to the device: a run of quads, or a sub-mesh, or a clearing of the depth buffer.</summary>
struct DrawCommand
{
    public Material? Material;
    public Texture? Texture;
    public PropertyBlock? Block;

    /// <summary>First vertex of the run, or the sub-mesh.</summary>
    public int First;
    public int Count;
    public Mesh? Mesh;

    /// <summary>Bones that move the mesh, if any.</summary>
    public Skin? Skin;
    public Matrix4x4 Matrix;
    public DrawState State;

    public readonly bool ClearsDepth => Material is null;
}
