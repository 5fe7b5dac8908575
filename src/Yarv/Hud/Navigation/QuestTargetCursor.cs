/*
 * Keeps a reusable mark at the screen position of one object. Setup links mark and object both
 * ways, and FinalForCache undoes both links before the mark goes back to the cache. IsWanted only
 * reports whether the object still deserves a mark; it removes nothing.
 */
using System.Numerics;
using Dravik;

namespace Yarv;

/// <summary>The mark over something that a quest wants.</summary>
public sealed class QuestTargetCursor : CacheableObject
{
    public BaseObject? Target { get; private set; }

    /// <summary>Nobody wants a fallen enemy.</summary>
    public bool IsWanted => Target != null && Target.Object.Active && !(Target is Character enemy && enemy.SpawnModel is not null && enemy.IsDead());

    public void Setup(BaseObject obj)
    {
        Target = obj;
        obj.QuestTargetCursor = this;
        // A cached mark may come back with the scale of its last use.
        Transform.LocalScale = Vector3.One;
    }

    public override void FinalForCache()
    {
        // Must come before Target is cleared, or the object would keep pointing at a mark that has
        // been given up.
        if (Target != null)
            Target.QuestTargetCursor = null;
        Target = null;
        base.FinalForCache();
    }

    protected override void OnLateFrame()
    {
        // If no screen position is found, the mark stays where it was.
        if (Target != null && CameraManager.I.TryGet2DPosition(Target.GetQuestCursorPosition(), Vector3.Zero, out var place))
            Transform.Position = place with { Z = 0 };
    }
}
