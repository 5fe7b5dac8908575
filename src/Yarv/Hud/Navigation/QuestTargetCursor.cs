using System.Numerics;
using Dravik;

namespace Yarv;

/// <summary>The mark over something that a quest wants.</summary>
public sealed class QuestTargetCursor : CacheableObject
{
    BaseObject? target;

    public void Setup(BaseObject obj)
    {
        target = obj;
        obj.QuestTargetCursor = this;
        Transform.LocalScale = Vector3.One;
    }

    public override void FinalForCache()
    {
        if (target != null)
            target.QuestTargetCursor = null;
        target = null;
        base.FinalForCache();
    }

    protected override void OnLateFrame()
    {
        if (target != null)
            Transform.Position = target.BalloonPositionUI;
    }
}
