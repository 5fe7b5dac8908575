using System;
using System.Collections;
using Dravik;

namespace Yarv.Asset;

/// <summary>Gets files into the cache of this device.</summary>
/// <param name="baseUrl">With a slash at the end.</param>
sealed class AssetCachingQueue(string baseUrl)
{
    const int MAX_CONNECTION = 4;

    readonly RunningLoads<AssetCache> downloads = new();

    public event DownloadProgress? OnProgress;

    public event Action OnCompleteAll
    {
        add => downloads.Emptied += value;
        remove => downloads.Emptied -= value;
    }

    public LoadGate Gate { get; } = new(MAX_CONNECTION);

    public void SetMaxConnection(int count) => Gate.Limit = System.Math.Min(count, MAX_CONNECTION);

    /// <summary>Has succeeded already when the file is there. A download that others wait for keeps their priority.</summary>
    public Request<AssetCache> Enqueue(AssetCache cache, AssetLoadPriority priority) => cache.IsCached()
        ? Request<AssetCache>.Succeeded(cache)
        : downloads.Join(cache.FileName, () => new AssetDownload(this, cache, priority));

    /// <summary>A return to the title doesn't wait for a slow server: running downloads break off.</summary>
    public bool IsClosing { get; private set; }

    public IEnumerator CancelAll()
    {
        IsClosing = true;
        OnProgress = null;
        return downloads.CancelAll();
    }

    public string UrlOf(AssetCache cache) => $"{baseUrl}{cache.FileName}?hash={cache.Hash}";

    public void Report(string url, FileTransfer transfer) => OnProgress?.Invoke(url, transfer.Received, transfer.Length);
}
