using Engine;

namespace Dravik;

/// <summary>A reference that keeps an asset, and all that came with it, in memory.</summary>
public class AssetRef<T>(T asset, IHasReferenceCounter? referenceManager) : AssetRef(referenceManager) where T : EngineObject
{
    /// <summary>Not to be used once the reference was given back.</summary>
    public T Asset { get; private set; } = asset;

    /// <summary>A reference of its own to the same asset; null once this one was given back.</summary>
    public AssetRef<T>? Copy()
    {
        if (ReferenceManager is not { } manager)
            return null;
        manager.Touch();
        return new AssetRef<T>(Asset, manager);
    }

    public override void Release()
    {
        Asset = null!;
        base.Release();
    }
}
