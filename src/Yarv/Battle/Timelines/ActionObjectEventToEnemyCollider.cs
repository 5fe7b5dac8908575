using Engine;

namespace Yarv;

/// <summary>Lets the character pass through its enemies.</summary>
public sealed class ActionObjectEventToEnemyCollider : ActionObjectEvent
{
    /// <summary>In seconds; 0 lasts until something else puts an end to it.</summary>
    [Stored] public float Duration;

    public override float Length => Duration;

    public override void OnReach(ActionEventParam param)
    {
        var collider = param.Owner.ToEnemyColliderController;
        collider.SetEnabledForce(false);
        collider.Lock();
    }

    public override void OnEnd(ActionEventParam param)
    {
        var collider = param.Owner.ToEnemyColliderController;
        collider.Unlock();
        if (!collider.TrySetEnabledEventInternal())
            collider.TrySetEnabled(true);
    }
}
