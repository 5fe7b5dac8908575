using System.Collections.Generic;

namespace Engine;

/// <summary>Rewrites the triangles of a graphic each time they are made. Several run in component order.</summary>
public abstract class MeshEffect : GraphicEffect
{
    /// <summary>Three corners for each triangle; a text has six for each letter.</summary>
    public abstract void Modify(List<CanvasVertex> mesh);
}
