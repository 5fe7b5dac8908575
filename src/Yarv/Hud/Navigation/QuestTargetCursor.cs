using System.Numerics;
using Dravik;

namespace Yarv;

/// <summary>The mark over something that a quest wants.</summary>
public sealed class QuestTargetCursor : CacheableObject
{
    BaseObject? target;

    /// <summary>Nobody wants a fallen enemy.</summary>
    public bool IsWanted => target != null && target.Object.Active && !(target is Character enemy && enemy.SpawnModel is not null && enemy.IsDead());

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
        if (target != null && CameraManager.I.TryGet2DPosition(target.GetQuestCursorPosition(), Vector3.Zero, out var place))
            Transform.Position = place with { Z = 0 };
    }
}
