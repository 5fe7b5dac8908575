using System.Collections.Generic;
using Engine;

namespace Dravik;

/// <summary>For holders that there may not be, or that may be empty.</summary>
public static class AssetHolderExtension
{
    public static T? SafeGetAsset<T>(this AssetHolder<T>? holder) where T : EngineObject => holder?.Asset;

    public static void SafeRelease<T>(this AssetHolder<T>? holder) where T : EngineObject => holder?.Release();

    public static void SafeCancel<T>(this AssetHolder<T>? holder) where T : EngineObject => holder?.Cancel();

    public static AssetRef<T>? SafeCopyAssetRef<T>(this AssetHolder<T>? holder) where T : EngineObject => holder?.CopyAssetRef();

    /// <summary>Adds a reference of its own to the held asset, if there is one.</summary>
    public static void SafeAddCopyAssetRefTo<T>(this AssetHolder<T>? holder, ICollection<AssetRef> assetList) where T : EngineObject
    {
        if (holder?.CopyAssetRef() is { } copy)
            assetList.Add(copy);
    }
}
