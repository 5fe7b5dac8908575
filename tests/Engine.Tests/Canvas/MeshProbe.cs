/*
 * Keeps a copy of the mesh last handed to Modify, so that tests can measure what a graphic draws;
 * On rebuilds at once, so the copy is there on return.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

/// <summary>Sees the triangles of the graphic on its object, as every mesh effect does.</summary>
public class MeshProbe : MeshEffect
{
    public List<CanvasVertex> Mesh { get; } = [];

    public float Area
    {
        get
        {
            var sum = 0f;
            // Corners come in threes; the absolute value keeps opposite windings from cancelling
            // out.
            for (var i = 0; i < Mesh.Count; i += 3)
                sum += MathF.Abs(Vector3.Cross(Mesh[i + 1].Position - Mesh[i].Position, Mesh[i + 2].Position - Mesh[i].Position).Z) / 2;
            return sum;
        }
    }

    public static MeshProbe On(Graphic graphic)
    {
        var probe = graphic.Add<MeshProbe>();
        graphic.RebuildNow();
        return probe;
    }

    public override void Modify(List<CanvasVertex> mesh)
    {
        Mesh.Clear();
        Mesh.AddRange(mesh);
    }
}
