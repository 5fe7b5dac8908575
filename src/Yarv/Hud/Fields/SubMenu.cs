using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps its object over something of the field.</summary>
public sealed class SubMenu : BehaviourBase
{
    [Stored] public Transform? TargetTrans;

    /// <summary>From where the followed object is seen, in the world of the interface.</summary>
    [Stored] public Vector3 Offset;

    public void SetTarget(Transform trans)
    {
        TargetTrans = trans;
        UpdatePosition();
    }

    /// <summary>Without a camera it stays where it is.</summary>
    public void UpdatePosition()
    {
        if (TargetTrans != null && IBattleScene.Running is { } field && field.TryGet2DPosition(TargetTrans.Position, out var place))
            Transform.Position = place + Offset;
    }

    protected override void OnLateFrame() => UpdatePosition();
}
