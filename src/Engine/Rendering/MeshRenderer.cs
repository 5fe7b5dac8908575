/*
 * Offers the render queue one part for each material that has a sub-mesh to go with it, so three
 * materials on a mesh of two sub-meshes give two parts, drawn one by one.
 */
using System;

namespace Engine;

/// <summary>Shows a mesh, one material for each sub-mesh.</summary>
public sealed class MeshRenderer : Renderer
{
    [Stored] public Mesh? Mesh;

    public override Bounds Bounds => Mesh is null ? new Bounds(Transform.Position, Transform.Position) : Mesh.Bounds.Transformed(Transform.Matrix);

    internal override int Parts => Mesh is null ? 0 : Math.Min(SharedMaterials.Length, Mesh.Indices.Length);

    internal override void Draw(Painter painter, int part)
    {
        var matrix = Transform.Matrix;
        // Only the first part brings these along, so they are drawn once.
        if (part == 0)
            foreach (var (subMesh, material) in Under)
                painter.Mesh(material, Mesh!, subMesh, Block, matrix);
        painter.Mesh(SharedMaterials[part], Mesh!, part, Block, matrix);
    }
}
