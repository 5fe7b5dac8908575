using System;
using System.Numerics;
using Dravik;

namespace Yarv;

// Balloons over what can be collected.
public sealed partial class StageManager
{
    readonly CachedObjectPool<CollectionObjectBalloon> collectionObjectBalloonPool = new(1, 3);
    readonly WaitedTemplate collectionObjectBalloon = new("CollectionObjectBalloon");

    /// <summary>A closed balloon for the object. Whoever asks gives it back by <see cref="CacheableObject.Cache"/>.</summary>
    public void InstantiateOrDequeueCollectionObjectBalloon(CollectionObjectBase collectionObject, Action<CollectionObjectBalloon> onComplete) =>
        collectionObjectBalloon.Get(template =>
        {
            if (collectionObject == null)
                return;
            var balloon = CacheableObject.InstantiateOrDequeue<CollectionObjectBalloon>(collectionObjectBalloonPool, template, Transform)!;
            balloon.Transform.LocalScale = Vector3.One;
            balloon.AttachOwner(collectionObject);
            balloon.Close(true);
            onComplete(balloon);
        });
}
