using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What lies far behind a field: layers that follow the camera, the farther the slower.</summary>
public sealed class BGObject : BehaviourBase
{
    readonly List<BGLayerObject> layers = [];

    /// <param name="fieldRect">The field's place in the world.</param>
    public void Setup(Rect fieldRect)
    {
        foreach (var layer in layers)
            layer.Setup(fieldRect);
        var byDepth = new List<BGLayerObject>(layers);
        byDepth.Sort(static (a, b) => a.Transform.LocalPosition.Z.CompareTo(b.Transform.LocalPosition.Z));
        for (var i = 0; i < byDepth.Count; i++)
            byDepth[i].SetDepthInfo(i, byDepth.Count);
    }

    /// <summary>Tints all layers; each looks right at any alpha.</summary>
    public void SetColor(Color color)
    {
        foreach (var layer in layers)
            layer.SetColor(color);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        GetAll(Scope.Children, layers);
    }
}
