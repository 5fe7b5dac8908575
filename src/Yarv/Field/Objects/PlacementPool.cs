using System;
using Dravik;

namespace Yarv;

/// <summary>Parks placed objects and tells of each.</summary>
sealed class PlacementPool(Action<PlacementBehaviour> onParked) : CachedObjectPool<PlacementBehaviour>(50, 100)
{
    public override void Enqueue(CacheableObject obj)
    {
        base.Enqueue(obj);
        onParked((PlacementBehaviour)obj);
    }
}
