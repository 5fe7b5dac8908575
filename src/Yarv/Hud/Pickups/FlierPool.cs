using Dravik;
using Engine;

namespace Yarv;

/// <summary>One kind of things that fly to the HUD, with its template.</summary>
/// <param name="template">In the bundle "item/drop".</param>
sealed class FlierPool<T>(string template) where T : CacheableObject
{
    const int Parked = 20;

    readonly AssetHolder<SceneObject> asset = new();
    readonly CachedObjectPool<T> pool = new(1, Parked);

    public AssetBundleLoading Load() => asset.Load(new("item/drop", template + ".prefab"));

    /// <summary>Null as long as the template isn't there.</summary>
    public T? Take(Transform parent) => CacheableObject.InstantiateOrDequeue<T>(pool, asset.Asset, parent);

    public void Release()
    {
        pool.CleanupInvalidObjects();
        asset.Release();
    }
}
