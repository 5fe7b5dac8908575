using System;
using System.Linq;

namespace Engine;

/// <summary>
/// Shows a mesh that follows bones. All copies of a body share the mesh; triangles and colours are each one's own, so that parts can be
/// shown, hidden and tinted alone. A shader gets those colours, transparent black at first, and decides what they mean.
/// </summary>
public sealed class SkinnedRenderer : Renderer
{
    readonly Skin skin = new();
    Mesh? mesh;

    [Stored]
    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            skin.Indices = null;
            skin.Colours = null;
            skin.Upload();
        }
    }

    /// <summary>In the order of the mesh's <see cref="Engine.Mesh.BindPoses"/>.</summary>
    [Stored]
    public Transform[] Bones { get; set; } = [];

    /// <summary>Room that the body may take up around its object while it moves. Empty, it is the mesh's.</summary>
    [Stored]
    public Bounds LocalBounds { get; set; } = Bounds.Empty;

    /// <summary>This body's triangles, all sub-meshes in a row. Zeros hide a part; <see cref="Upload"/> shows the change.</summary>
    public int[] Indices => skin.Indices ??= mesh is null ? [] : mesh.Indices.SelectMany(static list => list).ToArray();

    /// <summary>This body's colours, one for each vertex.</summary>
    public Color32[] Colours => skin.Colours ??= new Color32[mesh?.Vertices.Length ?? 0];

    public override Bounds Bounds
    {
        get
        {
            var place = Transform.Matrix;
            return mesh is null ? new Bounds(place.Translation, place.Translation)
                : (LocalBounds.IsEmpty ? mesh.Bounds : LocalBounds).Transformed(place);
        }
    }

    internal override int Parts => mesh is null ? 0 : Math.Min(SharedMaterials.Length, mesh.Indices.Length);

    /// <summary>Has the device take over triangles and colours before it next draws the body, however often it is called.</summary>
    public void Upload() => skin.Upload();

    internal override void Draw(Painter painter, int part)
    {
        var place = Transform.Matrix;
        skin.Place(Bones, mesh!.BindPoses, place);
        if (part == 0)
            foreach (var (subMesh, material) in Under)
                painter.Mesh(material, mesh, subMesh, Block, place, skin);
        painter.Mesh(SharedMaterials[part], mesh, part, Block, place, skin);
    }
}
