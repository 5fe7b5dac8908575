using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>A copy of a template that goes back to its pool instead of being destroyed.</summary>
public class CacheableObject : BehaviourBase
{
    /// <summary>Stands for no template.</summary>
    public const int ErrorId = -1;

    /// <summary>Id of the template. Only the first one counts.</summary>
    public int BaseInstanceId
    {
        get;
        set => field = field == ErrorId ? value : field;
    } = ErrorId;

    public ICachedObjectPool? ParentPool { get; private set; }

    /// <summary>Out of the pool and in use.</summary>
    public bool Initialized { get; private set; }

    /// <summary>A copy without a pool.</summary>
    public static T? Instantiate<T>(SceneObject? src) where T : CacheableObject =>
        src == null ? null : Bind<T>(Instantiate(src, null as Transform), src);

    /// <summary>A new copy at a place of the world, bound to the pool.</summary>
    public static T InstantiateSceneObject<T>(
        ICachedObjectPool pool, SceneObject src, Vector3 pos = default, Quaternion? rot = null, Transform? parent = null)
        where T : CacheableObject
    {
        var copy = Bind<T>(Instantiate(src, pos, rot ?? Quaternion.Identity, parent), src);
        copy.SetParentPool(pool);
        copy.InitForDecache();
        return copy;
    }

    /// <summary>A parked copy if there is one, else a new one; null without pool or template.</summary>
    public static T? InstantiateOrDequeue<T>(
        ICachedObjectPool? pool, SceneObject? src, Transform? parent, Vector3 pos = default, Quaternion? rot = null)
        where T : CacheableObject
    {
        if (pool is null || src == null)
            return null;
        if (pool.Dequeue(src.Id) is not T parked)
            return InstantiateSceneObject<T>(pool, src, pos, rot, parent);
        parked.Transform.SetParent(parent);
        parked.Transform.Position = pos;
        parked.Transform.Rotation = rot ?? Quaternion.Identity;
        return parked;
    }

    /// <summary>The same for a template that is known by its component.</summary>
    public static T? InstantiateOrDequeue<T>(
        ICachedObjectPool? pool, T? src, Transform? parent, Vector3 pos = default, Quaternion? rot = null)
        where T : CacheableObject => src == null ? null : InstantiateOrDequeue<T>(pool, src.Object, parent, pos, rot);

    public void SetParentPool(ICachedObjectPool parent) => ParentPool = parent;

    /// <summary>Goes back to the pool. Without one it stays where it is.</summary>
    public virtual void Cache()
    {
        FinalForCache();
        ParentPool?.Enqueue(this);
    }

    /// <summary>Runs when the object is taken into use. Subclasses set their state up after the base.</summary>
    public virtual void InitForDecache()
    {
        Object.Active = true;
        Initialized = true;
    }

    /// <summary>Runs when the object goes back. Subclasses let go of others before the base.</summary>
    public virtual void FinalForCache() => Initialized = false;

    static T Bind<T>(SceneObject copy, SceneObject src) where T : CacheableObject
    {
        var found = copy.Get<T>();
        var bound = found == null ? (T)copy.Add(typeof(T)) : found;
        bound.BaseInstanceId = src.Id;
        return bound;
    }
}
