using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Makes visual effects by their number. Each kind is loaded once and its copies are used again and again. What has no template is never
/// made, and then nobody is called back.
/// </summary>
[UpdateOrder(UpdateOrders.EffectManager)]
public sealed class EffectManager : SingletonComponent<EffectManager>
{
    readonly Dictionary<int, EffectInfo> effects = new(100);
    readonly List<EffectInfo> order = new(100);
    Transform cacheRoot = null!;

    /// <summary>Makes an effect that its maker places.</summary>
    public void Create(int id, Action<EffectController> onComplete) => Create(id, Vector3.Zero, Quaternion.Identity, onComplete);

    /// <summary>Makes an effect at a place in the world.</summary>
    /// <param name="onComplete">Gets the effect, in this call if its kind has been loaded.</param>
    public void Create(int id, Vector3 position, Quaternion rotation = default, Action<EffectController>? onComplete = null) =>
        Load(id).WhenLoaded(info =>
        {
            if (info is null)
                return;
            var effect = info.Create(position, rotation, Transform);
            onComplete?.Invoke(effect);
        });

    /// <summary>Makes an effect that goes with an object, and is hidden with it.</summary>
    public void Create(int id, BaseObject? parent, Action<EffectController>? onComplete = null) =>
        Create(id, parent, Vector3.Zero, onComplete);

    /// <inheritdoc cref="Create(int, BaseObject, Action{EffectController})"/>
    public void Create(int id, BaseObject? parent, Vector3 offset, Action<EffectController>? onComplete = null)
    {
        if (parent != null)
            Create(id, parent.Transform, offset, effect =>
            {
                effect.SetVisible(parent.IsVisible);
                onComplete?.Invoke(effect);
            });
    }

    /// <summary>Makes an effect that goes with a part of an object.</summary>
    public void Create(int id, Transform? parent, Action<EffectController>? onComplete = null) =>
        Create(id, parent, Vector3.Zero, onComplete);

    /// <inheritdoc cref="Create(int, Transform, Action{EffectController})"/>
    public void Create(int id, Transform? parent, Vector3 offset, Action<EffectController>? onComplete = null)
    {
        if (parent == null)
            return;
        Load(id).WhenLoaded(info =>
        {
            if (info is null || parent == null)
                return;
            var effect = info.Create(parent.Position, parent.Rotation, Transform);
            (effect.ParentTransform, effect.LocalPosition, effect.LocalRotation) = (parent, offset, Quaternion.Identity);
            effect.UpdatePosition();
            onComplete?.Invoke(effect);
        });
    }

    /// <summary>Makes some that wait for their use.</summary>
    /// <param name="onComplete">Runs also when there is no such effect.</param>
    public void PreInstantiateAsync(int id, int num, Action? onComplete = null) => Load(id).WhenLoaded(info =>
    {
        for (var i = 0; i < num && info is not null; i++)
            info.CreateInvalidate();
        onComplete?.Invoke();
    });

    /// <summary>Loads several kinds.</summary>
    /// <returns>Waits until all have arrived or failed.</returns>
    public IWaitable BulkLoadRequest(IReadOnlyList<int> effectIds)
    {
        var loads = new Task[effectIds.Count];
        for (var i = 0; i < loads.Length; i++)
        {
            var load = loads[i] = new Task();
            Load(effectIds[i]).WhenLoaded(_ => load.Complete());
        }

        return loads.ToTaskSet();
    }

    /// <summary>Takes an effect back; a second time does nothing.</summary>
    public void Destroy(EffectController? effect)
    {
        if (effect != null && effects.TryGetValue(effect.EffectId, out var info))
            info.Cache(effect);
    }

    /// <summary>Takes back all effects of a kind and forgets it.</summary>
    public void Cleanup(int id)
    {
        if (!effects.Remove(id, out var info))
            return;
        order.Remove(info);
        info.Cleanup();
    }

    /// <summary>
    /// Gives up one effect of a kind, and the kind with the last one. Whoever had some made in advance calls this as often when it is done.
    /// </summary>
    public void DestroyAtCacheFromId(int id)
    {
        if (!effects.TryGetValue(id, out var info))
            return;
        info.ReleaseOne();
        if (!info.IsUsed)
            Cleanup(id);
    }

    /// <summary>Unloads a kind that nobody is showing.</summary>
    public void ReleaseUnused(int id)
    {
        if (effects.TryGetValue(id, out var info) && !info.IsPlaying)
            Cleanup(id);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        cacheRoot = new SceneObject("CacheRoot", Transform).Transform;
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < order.Count; i++)
            order[i].OnUpdate((float)Clock.Delta);
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < order.Count; i++)
            order[i].OnLateUpdate();
    }

    EffectInfo Load(int id)
    {
        if (effects.TryGetValue(id, out var known))
            return known;
        var info = new EffectInfo(id, cacheRoot);
        effects.Add(id, info);
        order.Add(info);
        AssetManager.LoadAsync<SceneObject>(
            AssetPath.Effect.Of(id),
            template =>
            {
                if (effects.GetValueOrDefault(id) == info)
                    info.OnLoaded(template);
                else
                    template.Release();
            },
            _ =>
            {
                if (effects.GetValueOrDefault(id) != info)
                    return;
                effects.Remove(id);
                order.Remove(info);
                info.OnFailed();
            });
        return info;
    }
}
