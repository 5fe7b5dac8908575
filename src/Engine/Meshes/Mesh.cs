using System;
using System.Numerics;

namespace Engine;

/// <summary>Triangles of a solid surface. Data stay readable; call <see cref="Apply"/> after changing them.</summary>
public sealed class Mesh : DeviceObject
{
    public Mesh(string name) => Name = name;

    public Vector3[] Vertices = [];
    public Vector3[] Normals = [];
    public Vector2[] Uv = [];
    public Color32[] Colours = [];

    /// <summary>Triangles, clockwise seen from the front, one list for each sub-mesh.</summary>
    public int[][] Indices = [];

    /// <summary>For <see cref="SkinnedRenderer"/>: one for each vertex, or none.</summary>
    public BoneWeight[] Weights = [];

    /// <summary>From the mesh to each bone as the bones stood when the mesh was made.</summary>
    public Matrix4x4[] BindPoses = [];

    public Bounds Bounds;

    public static Mesh Quad(string name, Rect area)
    {
        var mesh = new Mesh(name)
        {
            Vertices = [new(area.X, area.Y, 0), new(area.X, area.Top, 0), new(area.Right, area.Top, 0), new(area.Right, area.Y, 0)],
            Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
            Indices = [[0, 1, 2, 0, 2, 3]],
        };
        mesh.Apply();
        return mesh;
    }

    /// <summary>Measures the bounds anew and has the device take over the data.</summary>
    public void Apply()
    {
        Bounds = Bounds.Of(Vertices);
        foreach (var list in Indices)
            foreach (var index in list)
                if ((uint)index >= (uint)Vertices.Length)
                    throw new ArgumentException($"Mesh '{Name}' has {Vertices.Length} vertices, but a triangle asks for number {index}.");
        Changed();
    }

    /// <summary>As <see cref="Apply"/> for data changed every frame by the engine: no check, and the given bounds.</summary>
    internal void Apply(Bounds bounds)
    {
        Bounds = bounds;
        Changed();
    }
}
