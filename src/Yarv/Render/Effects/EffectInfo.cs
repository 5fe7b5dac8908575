using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>One kind of effect: its template, and all that play or wait.</summary>
sealed class EffectInfo(int id, Transform cacheRoot)
{
    readonly List<EffectController> playings = new(10);
    readonly CachedObjectPool<EffectController> pool = new(1, 10);
    List<Action<EffectInfo?>>? waiting;

    /// <summary>Null while it is being loaded.</summary>
    public AssetRef<SceneObject>? Template { get; private set; }

    public bool IsPlaying => playings.Count > 0;

    public bool IsUsed => IsPlaying || pool.GetInvalidateObjectCount() > 0;

    /// <summary>Calls at once, or when the template has arrived; with null if it doesn't. At a restart it goes before the field.</summary>
    public void WhenLoaded(Action<EffectInfo?> action)
    {
        if (Template is null)
            (waiting ??= []).Add(action);
        else
            action(Template.Asset != null ? this : null);
    }

    public void OnLoaded(AssetRef<SceneObject> template)
    {
        Template = template;
        pool.CreateHangingRootObject(cacheRoot);
        Tell(this);
    }

    public void OnFailed() => Tell(null);

    public EffectController Create(Vector3 position, Quaternion rotation, Transform parent)
    {
        var effect = CacheableObject.InstantiateOrDequeue<EffectController>(pool, Template!.Asset, parent, position, rotation)!;
        (effect.EffectId, effect.LocalPosition, effect.LocalRotation) = (id, position, Rotations.Normalized(rotation));
        playings.Add(effect);
        return effect;
    }

    /// <summary>Makes one more that waits.</summary>
    public void CreateInvalidate()
    {
        var effect = CacheableObject.Instantiate<EffectController>(Template!.Asset)!;
        effect.EffectId = id;
        pool.Enqueue(effect);
    }

    /// <summary>Takes back what plays. Others are left alone.</summary>
    public void Cache(EffectController effect)
    {
        if (playings.Remove(effect))
            effect.Cache();
    }

    /// <summary>Destroys one that waits, or else takes back the one that has played longest.</summary>
    public void ReleaseOne()
    {
        if (pool.GetInvalidateObjectCount() > 0)
            pool.DestroyInvalidateObject(Template!.Asset.Id, 1);
        else if (playings.Count > 0)
            Cache(playings[0]);
    }

    public void Cleanup()
    {
        while (playings.Count > 0)
            Cache(playings[^1]);
        pool.DestroyHangingRootObject();
        Template.SafeRelease();
        Template = null;
        Tell(null);
    }

    public void OnUpdate(float deltaTime)
    {
        for (var i = playings.Count - 1; i >= 0; i--)
            if (i >= playings.Count)
                continue;       // the last one has taken others along
            else if (playings[i] == null)
                playings.RemoveAt(i);
            else if (playings[i].EnableUpdate)
                playings[i].OnUpdate(deltaTime);
    }

    public void OnLateUpdate()
    {
        for (var i = playings.Count - 1; i >= 0; i--)
            if (playings[i] != null && playings[i].EnableUpdate)
                playings[i].OnLateUpdate();
    }

    void Tell(EffectInfo? result)
    {
        var actions = waiting;
        waiting = null;
        for (var i = 0; i < actions?.Count; i++)
            actions[i](result);
    }
}
