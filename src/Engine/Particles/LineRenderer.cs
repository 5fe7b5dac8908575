using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws a flat band along its points.</summary>
public sealed class LineRenderer : FacingRenderer
{
    /// <summary>May be changed at any time.</summary>
    [Stored] public List<Vector3> Points = [];

    /// <summary>Points are places in the world instead of the object's own space.</summary>
    [Stored] public bool WorldSpace;

    /// <summary>In the units of the points, as is <see cref="EndWidth"/>.</summary>
    [Stored] public float StartWidth = 0.1f;
    [Stored] public float EndWidth = 0.1f;
    [Stored] public Color StartColour = Color.White;
    [Stored] public Color EndColour = Color.White;

    public override Bounds Bounds =>
        Points.Count == 0 ? new Bounds(Transform.Position, Transform.Position) : Band.BoundsOf(CollectionsMarshal.AsSpan(Points));

    internal override int Parts => Points.Count < 2 ? 0 : SharedMaterials.Length;

    Band Band => new(WorldSpace ? Matrix4x4.Identity : Transform.Matrix, StartWidth, EndWidth, StartColour, EndColour);

    internal override void Draw(Painter painter, int part)
    {
        var material = SharedMaterials[part];
        painter.Quads(material, TextureOf(material), Block, Band.Quads(CollectionsMarshal.AsSpan(Points), ViewForward));
    }
}
