using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dravik;
using Engine;
using Sunderbow;

namespace Yarv.Asset;

/// <summary>
/// All bundles of a run, from one boot to the next return to the title. Names end in ".bundle". What came with the program goes before what
/// the server has.
/// </summary>
sealed class AssetBundleManager
{
    const string ManifestName = "originalmanifest";
    const string ManifestBundle = ManifestName + ".bundle";
    const string UnknownHash = "00000000000000000000000000000000";
    const int MAX_LOAD = 8;

    readonly RunningLoads<BundleRef> loads = new();
    readonly Dictionary<string, AssetBundleResource> resources = [];
    readonly Dictionary<string, BundleRef> commonBundleRefs = [];
    readonly Dictionary<string, AssetBundleSelfData> shipped = IndexOf(Resources.Load<AssetBundleOriginalManifest>("InternalAssets"));

    /// <summary>What goes on when the player wants another try.</summary>
    readonly List<Action> retries = [];

    Dictionary<string, AssetBundleSelfData>? manifest;
    string? currentManifestHash;
    bool isClosing;

    public AssetBundleManager(string assetHost)
    {
        Downloads = new AssetCachingQueue(assetHost + "/assetbundles/Android/");
        DeleteFolder(AssetCache.TemporaryFolder);
    }

    public AssetCachingQueue Downloads { get; }

    /// <summary>For bundle files that are being read.</summary>
    public LoadGate Openings { get; } = new(MAX_LOAD);

    public bool HasManifest => manifest is not null;

    public bool CurrentManifestHashEqualsTo(string? hash) => currentManifestHash == hash;

    /// <summary>Always fetches it anew. It ends only with success: until then the player is asked.</summary>
    public Request<AssetBundleOriginalManifest> LoadManifest(string hash)
    {
        currentManifestHash = hash;
        var cache = new AssetCache(ManifestBundle, hash, false);
        cache.Delete();
        var request = new Request<AssetBundleOriginalManifest>();
        LoadManifest(cache, request);
        return request;
    }

    /// <summary>True also while nobody knows, before there is a manifest.</summary>
    public bool Has(string name) => manifest is null || Find(name) is not null;

    public List<string> GetDependencies(string name) => Find(name)?.Dependencies ?? [];

    /// <summary>In bytes, whether cached or not.</summary>
    public long CalcDownloadSize(IEnumerable<string> names) =>
        names.Sum(name => shipped.ContainsKey(name) ? 0 : manifest?.GetValueOrDefault(name)?.Size ?? 0);

    /// <summary>Has succeeded already when the bundle is in memory. Whoever gets the reference gives it back.</summary>
    public Request<BundleRef> Request(string name, AssetLoadPriority priority)
    {
        if (isClosing)
            return new Request<BundleRef>();
        return resources.TryGetValue(name, out var resource)
            ? Dravik.Request<BundleRef>.Succeeded(resource.CreateReference())
            : loads.Join(name, () => new AssetBundleLoad(this, CacheOf(name), priority));
    }

    /// <summary>Only gets the file onto this device.</summary>
    public Request<AssetCache> DownloadSingle(string name, AssetLoadPriority priority) =>
        isClosing ? new Request<AssetCache>() : Downloads.Enqueue(CacheOf(name), priority);

    /// <summary>Deletes a file that has turned out to be damaged. The next download fetches it anew.</summary>
    public void Discard(string name) => CacheOf(name).Delete();

    /// <summary>Also gets the files that it refers to, but doesn't wait for them.</summary>
    public Request<AssetCache> Download(string name, AssetLoadPriority priority)
    {
        foreach (var dependency in GetDependencies(name))
            Download(dependency, AssetLoadPriority.Normal);
        return DownloadSingle(name, priority);
    }

    /// <summary>Loads a bundle that stays in memory until <see cref="UnloadCommonBundle"/>.</summary>
    public Request<BundleRef> LoadCommonBundle(string name)
    {
        var request = Request(name, AssetLoadPriority.Highest);
        request.OnSuccess(reference =>
        {
            if (!commonBundleRefs.TryAdd(name, reference))
                reference.Release();
        });
        return request;
    }

    public void UnloadCommonBundle(string name)
    {
        if (commonBundleRefs.Remove(name, out var reference))
            reference.Release();
    }

    /// <summary>Ends all loads. Later ones never begin.</summary>
    public IEnumerator CancelAllRequest()
    {
        isClosing = true;
        yield return loads.CancelAll();
        yield return Downloads.CancelAll();
    }

    /// <summary>Unloads everything, whoever still holds it.</summary>
    public void ReleaseAll()
    {
        foreach (var resource in resources.Values.ToArray())
            resource.Unload();
        commonBundleRefs.Clear();
        manifest = null;
        DeleteFolder(AssetCache.TemporaryFolder);
    }

    public void DeleteStorageCache()
    {
        DeleteFolder(AssetCache.Folder);
        ReleaseAll();
    }

    /// <summary>Takes over a bundle that has been loaded.</summary>
    public BundleRef Keep(string name, Bundle bundle, IReadOnlyList<EngineObject?> assets, List<BundleRef> dependencies)
    {
        var resource = new AssetBundleResource(bundle, assets, dependencies, () => resources.Remove(name));
        resources.Add(name, resource);
        return resource.CreateReference();
    }

    /// <summary>
    /// If there is to be no other try, the game returns to the title. Either way the file is fetched anew. One question is asked for all
    /// that fails until its answer.
    /// </summary>
    public void AskToRetry(ErrorBase error, AssetCache cache, Action onRetry)
    {
        Log.Warning($"{error.Message}: {cache.FileName}");
        cache.Delete();
        if (ErrorHandler.IsOpenExceptionDialog)
            return;       // the player has read of the missing file, and the way to the title ends this load
        if (AssetManager.RetryDialog is not { } ask)
        {
            NetworkManager.RebootTitle?.Invoke();
            return;
        }

        var what = error == AssetError.AssetBundleLoadFailed ? "読み込み" : "ダウンロード";
        var reason = error == AssetError.StorageFull ? "\n端末の空き容量を確認してください。" : "";
        retries.Add(onRetry);
        if (retries.Count == 1)
            ask($"{what}に失敗しました{reason}\nリトライしますか?", RetryAll, () => NetworkManager.RebootTitle?.Invoke());
    }

    void RetryAll()
    {
        Action[] all = [.. retries];
        retries.Clear();
        foreach (var retry in all)
            retry();
    }

    void LoadManifest(AssetCache cache, Request<AssetBundleOriginalManifest> request)
    {
        var load = loads.Join(ManifestBundle, () => new AssetBundleLoad(this, cache, AssetLoadPriority.Highest));
        load.OnSuccess(bundle =>
        {
            if (bundle.Resource.GetAsset<AssetBundleOriginalManifest>(ManifestName + ".asset") is { } list)
            {
                manifest = IndexOf(list.Asset);
                request.Success(list.Asset);
                list.Release();
            }
            else
                AskToRetry(AssetError.AssetBundleLoadFailed, cache, () => LoadManifest(cache, request));

            bundle.Release();
        });
        load.OnComplete(() =>
        {
            if (!load.IsCompleted)
                request.Cancel();
        });
    }

    AssetBundleSelfData? Find(string name) => shipped.GetValueOrDefault(name) ?? manifest?.GetValueOrDefault(name);

    AssetCache CacheOf(string name) => Find(name) is { } file
        ? new AssetCache(name, file.Hash, shipped.ContainsKey(name), file.Size)
        : new AssetCache(name, UnknownHash, false);

    static Dictionary<string, AssetBundleSelfData> IndexOf(AssetBundleOriginalManifest? list)
    {
        var index = new Dictionary<string, AssetBundleSelfData>();
        if (list != null)
            foreach (var file in list.Datas)
                index[file.Name] = file;
        return index;
    }

    /// <summary>Whatever can't be deleted stays.</summary>
    static void DeleteFolder(string name)
    {
        try
        {
            Files.Delete(name.TrimEnd('/'));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{name} could not be deleted: {e.Message}");
        }
    }
}
