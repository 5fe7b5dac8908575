/*
 * Queues effects by target and works them off once a frame. Entry collects them in one
 * EffectAndTarget for each target; OnFrame applies them in the order they came and shakes the
 * camera at most once. Entries are reused: Clear empties one but leaves it in datas, where Find
 * offers it to the next new target.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Gathers hits and heals during a frame, and in the next lets them change their targets, be seen and heard.</summary>
[UpdateOrder(UpdateOrders.ParameterEffectManager)]
public sealed class ParameterEffectManager : SingletonComponent<ParameterEffectManager>
{
    const float ShakeSize = 0.2f;
    const float ShakeDuration = 0.5f;

    readonly List<EffectAndTarget> datas = new(10);
    Vector2 shakeDiff;

    /// <summary>Takes an effect for the next frame.</summary>
    public void Entry(BaseObject target, ParameterEffectData effect)
    {
        var entry = Find(target);
        if (entry is null)
            datas.Add(entry = new EffectAndTarget());
        entry.Target = target;
        entry.Effects.Add(effect);
        entry.IsShakeCamera |= effect.IsShakeCamera;
    }

    /// <summary>
    /// Find may return a free entry for a target that has none, so the count has to be checked.
    /// </summary>
    public bool Contains(BaseObject target) => Find(target) is { Effects.Count: > 0 };

    protected override void OnCreated()
    {
        base.OnCreated();
        var (sin, cos) = MathF.SinCos(Random.Float(-MathF.PI, MathF.PI));
        // The direction is drawn once and kept. (-sin, cos) has length 1, so the shake's length is
        // ShakeSize.
        shakeDiff = new Vector2(-sin, cos) * ShakeSize;
    }

    protected override void OnFrame()
    {
        var shakes = false;
        // Goes by index, so an Entry made while effects are applied doesn't break the loop, as
        // adding to the list under foreach would.
        for (var i = 0; i < datas.Count; i++)
            shakes |= Apply(datas[i]);
        if (shakes && CameraManager.I.CachedCharacterCamera != null)
            CameraManager.I.CachedCharacterCamera!.Shake(shakeDiff, ShakeDuration, true);
    }

    /// <returns>The camera is to shake.</returns>
    static bool Apply(EffectAndTarget entry)
    {
        if (entry.Effects.Count == 0)
            return false;
        var target = entry.Target;
        // Settled before the loop, because Clear resets IsShakeCamera.
        var shakes = entry.IsShakeCamera && target != null && target.IsDamageCameraShake();
        try
        {
            for (var i = 0; i < entry.Effects.Count && target != null; i++)
                Apply(entry.Effects[i], target);
        }
        finally
        {
            // Runs even if an effect throws, so the same effects aren't applied again in the next
            // frame.
            entry.Clear();
        }

        return shakes;
    }

    static void Apply(ParameterEffectData effect, BaseObject target)
    {
        // The user's characters other than the main one take the effect without the IsNoHit check,
        // and nothing is seen or heard.
        if (target.CharacterType == CharacterControlType.User && !target.IsMainCharacter)
        {
            effect.Apply(target);
            target.UpdateParameterEffect();
            return;
        }

        if (target.DefenseStateController.IsNoHit)
            return;
        // Applying comes first because it can change what is shown: HealData puts the final points
        // into Value here.
        effect.Apply(target);
        if (!effect.IsPlayableEffect(target))
            return;
        effect.PlayEffectInternal(target);
        effect.PlaySEInternal(target);
    }

    /// <summary>The target's own entry, or one that waits for a new target.</summary>
    EffectAndTarget? Find(BaseObject target)
    {
        EffectAndTarget? free = null;
        foreach (var entry in datas)
        {
            if (ReferenceEquals(entry.Target, target))
                return entry;
            // Only remembered, not returned: the target's own entry may still follow, and a second
            // one would split its effects.
            if (entry.Target == null && entry.Effects.Count == 0)
                free = entry;
        }

        return free;
    }

    sealed class EffectAndTarget
    {
        public BaseObject? Target;
        public readonly List<ParameterEffectData> Effects = new(20);
        public bool IsShakeCamera;

        public void Clear()
        {
            Target = null;
            Effects.Clear();
            IsShakeCamera = false;
        }
    }
}
