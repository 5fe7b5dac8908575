using System.Collections.Generic;

namespace Engine;

/// <summary>Takes pointers in its rectangle and draws nothing.</summary>
public sealed class HitArea : Graphic
{
    protected override void Populate(List<CanvasVertex> into)
    {
    }
}
