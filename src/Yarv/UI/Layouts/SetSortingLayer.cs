using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Gives the renderers on its object their place in the order of drawing.</summary>
public sealed class SetSortingLayer : BehaviourBase
{
    /// <summary>The highest order within a layer.</summary>
    const float MaxOrder = 32767;

    /// <summary>How much nearer the highest order stands.</summary>
    const float OrderDepth = 0.5f;

    static readonly List<Renderer> Renderers = [];

    /// <summary>Also moves the object to the depth that fits its layer.</summary>
    [Stored] public bool IsAutoZPositionUpdate;

    [Stored] string layerName = "Default";
    [Stored] int orderInLayer;

    public string LayerName
    {
        get => layerName;
        set
        {
            layerName = value;
            ResetSortingLayer();
        }
    }

    /// <summary>A new order leaves the object at its depth.</summary>
    public int OrderInLayer
    {
        get => orderInLayer;
        set
        {
            orderInLayer = value;
            Apply();
        }
    }

    /// <summary>To be called when the object was moved or has got other renderers.</summary>
    public void ResetSortingLayer()
    {
        Apply();
        if (IsAutoZPositionUpdate)
            SetZPosition();
    }

    protected override void OnCreated() => ResetSortingLayer();

    void Apply()
    {
        Renderers.Clear();
        GetAll(Scope.Self, Renderers);
        foreach (var renderer in Renderers)
            (renderer.SortingLayerId, renderer.Order) = (SortingLayer.Id(layerName), orderInLayer);
    }

    void SetZPosition() =>
        Transform.Position = Transform.Position with { Z = orderInLayer / MaxOrder * OrderDepth + LayerToZValue.LayerNameToZValue(layerName) };
}
