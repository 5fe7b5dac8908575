using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The rod in a human's hand.</summary>
public sealed class FishingRod : BehaviourBase
{
    /// <summary>Where the line begins.</summary>
    [Stored] public Transform Tip;

    readonly PropertyBlock block = new();
    Renderer? body;

    /// <summary>Bends the rod: it hangs so low one unit from the hand, and lower by the square of the distance.</summary>
    public void SetDeflectionPower(float power)
    {
        var reach = Tip.LocalPosition.X;
        Tip.LocalPosition = new Vector3(reach, -power * reach * reach, 0);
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
