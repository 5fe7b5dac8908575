using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The tools of the field in a human's hand, one at a time.</summary>
public sealed class AttachToolController
{
    readonly Dictionary<ToolType, AttachmentObject> tools = new(4);
    ToolType currentActiveToolType;
    bool isVisible = true;

    public enum ToolType
    {
        None,
        CollectPlant,
        CollectMetal,
        CollectHighPlace,
        Phone,
    }

    /// <summary>The hand isn't free.</summary>
    public bool IsHolding => tools.ContainsKey(currentActiveToolType);

    /// <summary>Hangs the tool into the hand, out of sight. There is one of each type.</summary>
    public void AttachTools(SceneObject tool, ToolType type, Transform? parent)
    {
        if (tools.ContainsKey(type))
        {
            EngineObject.Destroy(tool);
            return;
        }

        HandTools.Mount(tool, parent);
        var attachment = tool.Add<AttachmentObject>();
        attachment.Setup();
        attachment.SetSortingLayerId(SortingLayerID.Character);
        tools.Add(type, attachment);
    }

    /// <summary>Takes what is needed to collect; some things need only the hand.</summary>
    public void Activate(CollectionType type, Character owner) => Activate(
        type switch
        {
            CollectionType.PlantFelling => ToolType.CollectPlant,
            CollectionType.MetalMining => ToolType.CollectMetal,
            CollectionType.HightPlace => ToolType.CollectHighPlace,
            _ => ToolType.None,
        },
        owner);

    /// <summary>Takes the tool in hand; without one the hand is empty.</summary>
    public void Activate(ToolType type, Character owner)
    {
        currentActiveToolType = type;
        if (tools.TryGetValue(type, out var tool))
            tool.SetPositionOffset(owner.WorldDepthOffset);
        Show();
    }

    public void DeactivateAll()
    {
        currentActiveToolType = ToolType.None;
        Show();
    }

    public void SetVisible(bool value)
    {
        isVisible = value;
        Show();
    }

    public void Cleanup()
    {
        foreach (var tool in tools.Values)
            EngineObject.Destroy(tool.Object);
        tools.Clear();
        currentActiveToolType = ToolType.None;
    }

    void Show()
    {
        foreach (var (type, tool) in tools)
            tool.Object.Active = isVisible && type == currentActiveToolType;
    }
}
