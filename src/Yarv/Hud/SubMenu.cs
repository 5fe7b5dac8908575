using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Stays over a thing of the field.</summary>
public sealed class SubMenu : BehaviourBase
{
    [Stored] public Transform? TargetTrans;

    /// <summary>From the thing's place, on the main canvas.</summary>
    [Stored] public Vector3 Offset;

    /// <summary>Moves there at once.</summary>
    public void SetTarget(Transform? trans)
    {
        TargetTrans = trans;
        UpdatePosition();
    }

    /// <summary>Stays where it is while no camera shows the thing.</summary>
    public void UpdatePosition()
    {
        if (TargetTrans != null && CameraManager.I.TryGet2DPosition(TargetTrans.Position, Vector3.Zero, out var place))
            Transform.Position = place + Offset;
    }

    protected override void OnLateFrame() => UpdatePosition();
}
