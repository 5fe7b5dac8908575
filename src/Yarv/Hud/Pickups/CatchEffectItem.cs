/*
 * Sends a looping effect up in a short jump and then steers it to a target. SetupCatch starts the
 * jump from the current position, so the object must be placed beforehand. The end of the jump
 * sets isHoming, which lets OnFrame steer until the target is near or gone. Then the object goes
 * back to its pool and the callback runs.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>An effect that jumps up and then finds its way to a character.</summary>
public sealed class CatchEffectItem : CacheableObject
{
    /// <summary>Units of the field a second.</summary>
    const float Speed = 24;

    /// <summary>Share of the turn to the target that a frame makes up.</summary>
    const float Turning = 0.15f;

    const float HitDistance = 0.5f;
    const double JumpTime = 0.5;

    EffectController? effect;
    BaseObject? target;
    Action? onComplete;
    Vector3 direction;
    /// <summary>
    /// Goes up at each setup and each return to the pool, so an effect made for an earlier use is
    /// recognised and cleaned up.
    /// </summary>
    int flight;
    bool isHoming;

    /// <summary>How it sets out.</summary>
    public enum EffectMoveType
    {
        /// <summary>Straight up.</summary>
        EventPot = 0,

        /// <summary>Away from the target first.</summary>
        SPHeal = 1,
    }

    public void SetupCatch(int effectId, BaseObject argTarget, EffectMoveType type, Action? argOnComplete)
    {
        (target, onComplete, isHoming, direction) = (argTarget, argOnComplete, false, Vector3.UnitY);
        var asked = ++flight;
        EffectManager.I.Create(effectId, Transform, made =>
        {
            if (asked != flight)
            {
                made.Cleanup();
                return;
            }

            effect = made;
            made.IsLoop = true;
        });
        JumpUp(type).OnComplete(() => isHoming = true);
    }

    public override void FinalForCache()
    {
        flight++;
        if (effect != null)
            effect.Cleanup();
        (effect, target) = (null, null);
        base.FinalForCache();
    }

    protected override void OnFrame()
    {
        if (!isHoming)
            return;
        if (target != null)
        {
            var way = target.GetCenterPosition() - Transform.Position;
            way.Z = 0;
            // The distance test also keeps a way of zero length from being normalised.
            if (way.Length() >= HitDistance)
            {
                // The mix isn't normalised, so sharp turns slow it: from (0, 1) towards (1, 0) one
                // frame gives (0.15, 0.85), about 0.86 of full speed.
                direction = Vector3.Lerp(direction, Vector3.Normalize(way), Turning);
                Transform.Position += direction * Speed * (float)Clock.Delta;
                return;
            }
        }

        // Reached on arrival and also when the target is gone, so the callback runs either way.
        isHoming = false;
        var told = onComplete;
        onComplete = null;
        Cache();
        told?.Invoke();
    }

    TweenSequence JumpUp(EffectMoveType type)
    {
        var place = Transform.Position;
        if (type == EffectMoveType.EventPot)
            return new TweenSequence().Append(Transform.MoveTo(Axis.Y, place.Y + 2, JumpTime).Ease(Ease.InQuad)).On(this);
        // Points away from the target: from X 5 with the target at 3, the jump ends between 7.4
        // and 9.2.
        var side = place.X >= target!.Transform.Position.X ? 3 : -3;
        return new TweenSequence()
            .Append(Transform.MoveTo(Axis.Y, place.Y + Random.Float(-0.5f, 2), JumpTime).Ease(Ease.InOutQuad))
            .Join(Transform.MoveTo(Axis.X, place.X + side * Random.Float(0.8f, 1.4f), JumpTime).Ease(Ease.InOutQuad))
            .On(this);
    }
}
