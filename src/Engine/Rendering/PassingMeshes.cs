/*
 * Keeps the meshes added during a frame and hands them to the render queue, which calls Collect
 * for each camera it draws. A mesh is drawn by every camera whose mask has its layer, until
 * EndFrame sets the count back to zero. To stay visible it must be added again each frame.
 */
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Meshes drawn for one frame without an object of their own.</summary>
static class PassingMeshes
{
    static readonly List<PassingMesh> Waiting = [];
    /// <summary>
    /// Entries from this index on are left over from fuller frames and get overwritten, which saves
    /// allocating new ones.
    /// </summary>
    static int used;

    static PassingMeshes() => RenderQueue.AddSource(Collect);

    public static void Add(Mesh mesh, Matrix4x4 matrix, Material material, int layer)
    {
        if (used == Waiting.Count)
            Waiting.Add(new PassingMesh());
        var passing = Waiting[used++];
        (passing.Mesh, passing.Matrix, passing.Material, passing.Layer) = (mesh, matrix, material, layer);
    }

    public static void EndFrame() => used = 0;

    static void Collect(Camera camera)
    {
        for (var i = 0; i < used; i++)
            if ((camera.Mask & 1 << Waiting[i].Layer) != 0)
                RenderQueue.Add(Waiting[i], camera, 0, 0, Waiting[i].Material.Shader.Opaque, Waiting[i].Matrix.Translation);
    }

    sealed class PassingMesh : IDrawn
    {
        public Mesh Mesh = null!;
        public Material Material = null!;
        public Matrix4x4 Matrix;
        public int Layer;

        public void Draw(Painter painter, int part) => painter.Mesh(Material, Mesh, 0, null, Matrix);
    }
}
