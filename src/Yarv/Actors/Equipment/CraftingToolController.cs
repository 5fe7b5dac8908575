using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The tools of the craft room in a human's hands; what is made decides which.</summary>
public sealed class CraftingToolController
{
    readonly List<(ItemCategory Type, SceneObject Tool)> tools = new(3);

    public void AttachTools(SceneObject tool, ItemCategory type, Transform? parent)
    {
        HandTools.Mount(tool, parent);
        tools.Add((type, tool));
    }

    public void Activate(ItemCategory type)
    {
        foreach (var (made, tool) in tools)
            tool.Active = made == type;
    }

    public void DeactivateAll() => Activate(ItemCategory.None);

    public void Cleanup()
    {
        foreach (var (_, tool) in tools)
            EngineObject.Destroy(tool);
        tools.Clear();
    }
}
