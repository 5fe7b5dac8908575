/*
 * Collects the renderers of an ornament into one list when it is created, so that readers get them
 * later without searching again.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Something that is only there to be seen.</summary>
public sealed class DecorationObject : PlacementBehaviour
{
    readonly List<Renderer> renderers = [];

    public IReadOnlyList<Renderer> Renderers => renderers;

    public override PlacementType GetEventType() => PlacementType.Decoration;

    protected override void OnCreated()
    {
        base.OnCreated();
        GetAll(Scope.Children, renderers);
    }
}
