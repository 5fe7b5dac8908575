/*
 * Holds references to arrived assets and the loads still waiting; Cleanup releases the former,
 * cancels the latter and leaves the pool ready for reuse.
 */
using System;
using System.Collections.Generic;
using Engine;
using Yarv;

namespace Dravik;

/// <summary>Collects all that a talk or an event loads, to give it back in one go.</summary>
public sealed class AssetPool
{
    readonly List<AssetRef> assets = [];
    readonly List<AssetBundleLoading> assetLoading = [];

    public AssetBundleLoading LoadAsset<T>(AssetAddress asset, Action<T> onComplete) where T : EngineObject
    {
        var loading = AssetManager.LoadAsync<T>(asset, arrived =>
        {
            // Stored before the callback runs, so a Cleanup called from there releases this asset
            // too.
            assets.Add(arrived);
            onComplete(arrived.Asset);
        });
        // With the bundle already in memory, the load has ended by now and needs no tracking.
        if (loading.Waiting)
        {
            assetLoading.Add(loading);
            loading.OnComplete(() => assetLoading.Remove(loading));
        }

        return loading;
    }

    public void Cleanup()
    {
        foreach (var asset in assets)
            asset.Release();
        assets.Clear();
        // Cancel runs the callback that removes the load from this list, so the loop needs a copy.
        foreach (var loading in assetLoading.ToArray())
            loading.Cancel();
    }
}
