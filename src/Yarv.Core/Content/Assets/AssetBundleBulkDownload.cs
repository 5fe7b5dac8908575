using System;
using System.Collections.Generic;

namespace Dravik;

/// <summary>Collects the names of bundles. They are downloaded when it is disposed.</summary>
public sealed class AssetBundleBulkDownload : IDisposable
{
    readonly HashSet<string> assetBundleNames = [];

    internal AssetBundleBulkDownload()
    {
    }

    public void Add(string assetBundleName) => assetBundleNames.Add(assetBundleName);

    public void Dispose()
    {
        AssetManager.Download(assetBundleNames, AssetLoadPriority.Normal);
        assetBundleNames.Clear();
    }
}
