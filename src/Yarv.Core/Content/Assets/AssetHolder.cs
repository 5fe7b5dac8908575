using System;
using Engine;
using Yarv;

namespace Dravik;

/// <summary>
/// A place for one asset. The old one stays until the new one has arrived, so a picture never goes blank. A load that fails changes
/// nothing.
/// </summary>
public sealed class AssetHolder<T> where T : EngineObject
{
    AssetBundleLoading? loading;
    AssetRef<T>? assetRef;

    public bool HasAsset => assetRef is not null;

    /// <summary>Null when there is none.</summary>
    public T? Asset => assetRef?.Asset;

    public bool IsLoading => loading is { Waiting: true };

    public AssetBundleLoading Load(
        AssetAddress asset, Action<T>? onComplete = null, Action<ErrorBase>? onError = null,
        AssetLoadPriority priority = AssetLoadPriority.Normal)
    {
        Cancel();
        return Follow(AssetManager.LoadAsync<T>(asset, Take(onComplete), onError, priority));
    }

    /// <inheritdoc cref="AssetManager.LoadAsyncUI"/>
    public AssetBundleLoading LoadUI(
        AssetAddress asset, Action<T>? onComplete = null, Action<ErrorBase>? onError = null) =>
        Load(asset, onComplete, onError, AssetLoadPriority.High);

    /// <inheritdoc cref="AssetManager.LoadAsyncUITemplate"/>
    public AssetBundleLoading LoadUITemplate(string templateName, Action<T>? onComplete = null, Action<ErrorBase>? onError = null)
    {
        Cancel();
        return Follow(AssetManager.LoadAsyncUITemplate(templateName, Take(onComplete), onError));
    }

    /// <summary>Ends the load under way and keeps the asset.</summary>
    public void Cancel() => loading?.Cancel();

    /// <summary>Gives the asset back; a load under way goes on.</summary>
    public void ReleaseAsset()
    {
        assetRef?.Release();
        assetRef = null;
    }

    public void Release()
    {
        Cancel();
        ReleaseAsset();
    }

    /// <summary>A reference that outlives the holder; null when there is no asset.</summary>
    public AssetRef<T>? CopyAssetRef() => assetRef?.Copy();

    /// <summary>A load that ended inside the call may have been answered with the next one, which is the one to follow.</summary>
    AssetBundleLoading Follow(AssetBundleLoading started)
    {
        if (started.Waiting)
            loading = started;
        return started;
    }

    Action<AssetRef<T>> Take(Action<T>? onComplete) => arrived =>
    {
        ReleaseAsset();
        assetRef = arrived;
        onComplete?.Invoke(arrived.Asset);
    };
}
