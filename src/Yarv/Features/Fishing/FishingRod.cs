using Dravik;
using Engine;

namespace Yarv;

/// <summary>The rod in a human's hand.</summary>
public sealed class FishingRod : BehaviourBase
{
    readonly PropertyBlock block = new();
    Renderer? body;

    /// <summary>Bends the rod.</summary>
    public void SetDeflectionPower(float power)
    {
        if (body == null || !GraphicsManager.IsValid)
            return;
        block.Set(GraphicsManager.I.PropertyID.DeflectionPower, power);
        body.SetBlock(block);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        body = Get<MeshRenderer>();
        SetDeflectionPower(0);
    }
}
