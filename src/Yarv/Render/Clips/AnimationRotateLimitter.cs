using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps an animated bone in the plane of the picture: it turns there as it likes, but never out of it.</summary>
[UpdateOrder(UpdateOrders.AnimationRotateLimitter)]
public sealed class AnimationRotateLimitter : BehaviourBase
{
    AnimationRotateLimitter? parentLimitter;
    bool isCalculated;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Transform.Parent.Alive() is { } parent)
            parentLimitter = parent.Object.Get<AnimationRotateLimitter>(Scope.Parents);
    }

    protected override void OnFrame() => isCalculated = false;

    protected override void OnLateFrame() => Limit();

    /// <summary>What it hangs on comes first.</summary>
    void Limit()
    {
        if (isCalculated)
            return;
        isCalculated = true;
        if (parentLimitter != null)
            parentLimitter.Limit();
        var (right, up) = (Transform.Right, Transform.Up);
        if (right.Z == 0 && up.Z == 0)
            return;
        right.Z = up.Z = 0;
        var forward = Vector3.Cross(right, up);
        if (forward != Vector3.Zero)        // seen from its edge there is no way back
            Transform.Rotation = Rotations.Look(Vector3.Normalize(forward), Vector3.Normalize(Vector3.Cross(forward, right)));
    }
}
