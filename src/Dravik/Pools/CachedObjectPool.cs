using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>Parks objects that are not in use, in order, under the template that they were copied from.</summary>
/// <param name="poolCapacity">Room for that many templates.</param>
/// <param name="defaultQueueCapacity">Room for that many objects of each.</param>
public class CachedObjectPool<T>(int poolCapacity, int defaultQueueCapacity) : ICachedObjectPool where T : CacheableObject
{
    readonly Dictionary<int, Queue<T>> invalidObjects = new(poolCapacity);

    /// <summary>Parked objects rest below it, if there is one.</summary>
    public SceneObject? HangingRootObject { get; private set; }

    public void CreateHangingRootObject(Transform? parent)
    {
        HangingRootObject = new SceneObject("CachedObjectPool_" + typeof(T).FullName);
        var root = HangingRootObject.Transform;
        root.SetParent(parent);
        root.LocalPosition = Vector3.Zero;
        root.LocalRotation = Quaternion.Identity;
        root.LocalScale = Vector3.One;
    }

    /// <summary>The parked objects go with it.</summary>
    public void DestroyHangingRootObject()
    {
        EngineObject.Destroy(HangingRootObject);
        HangingRootObject = null;
    }

    /// <summary>Makes room for objects of a template before they come.</summary>
    public Queue<T> CreateQueue(int instanceId, int capacitySize = -1) =>
        invalidObjects[instanceId] = new Queue<T>(capacitySize < 0 ? defaultQueueCapacity : capacitySize);

    public virtual void Enqueue(CacheableObject obj)
    {
        if (obj == null || obj is not T parked)
            return;
        obj.Object.Active = true;
        if (HangingRootObject != null)
            obj.Transform.SetParent(HangingRootObject!.Transform);
        obj.Object.Active = false;

        if (!invalidObjects.TryGetValue(obj.BaseInstanceId, out var queue))
            queue = CreateQueue(obj.BaseInstanceId);
        if (queue.Contains(parked))
            return;
        obj.SetParentPool(this);
        queue.Enqueue(parked);
    }

    public virtual CacheableObject? Dequeue(int instanceId)
    {
        if (!invalidObjects.TryGetValue(instanceId, out var queue) || !queue.TryDequeue(out var obj) || obj == null)
            return null;
        obj.InitForDecache();
        return obj;
    }

    /// <summary>Destroys all that is parked.</summary>
    public void CleanupInvalidObjects()
    {
        foreach (var queue in invalidObjects.Values)
            Destroy(queue, queue.Count);
        invalidObjects.Clear();
    }

    /// <summary>Destroys the first ones parked of a template.</summary>
    public void DestroyInvalidateObject(int instanceId, int num)
    {
        if (invalidObjects.TryGetValue(instanceId, out var queue))
            Destroy(queue, num);
    }

    public void DestroyAllInvalidatedObject(int instanceId)
    {
        if (invalidObjects.Remove(instanceId, out var queue))
            Destroy(queue, queue.Count);
    }

    public int GetInvalidateObjectCount()
    {
        var count = 0;
        foreach (var queue in invalidObjects.Values)
            count += queue.Count;
        return count;
    }

    /// <summary>How many of a template are parked.</summary>
    public int GetInvalidateObjectCount(int instanceId) => invalidObjects.TryGetValue(instanceId, out var queue) ? queue.Count : 0;

    static void Destroy(Queue<T> queue, int count)
    {
        for (; count > 0 && queue.TryDequeue(out var obj); count--)
            EngineObject.Destroy(obj.Object);
    }
}
