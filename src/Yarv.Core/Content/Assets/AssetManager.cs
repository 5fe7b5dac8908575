using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;
using Yarv;
using Yarv.Asset;
using Yarv.Networking;

namespace Dravik;

/// <summary>
/// The game's way to its content. <see cref="AssetPath"/> knows where every asset lies. Every asset comes as a
/// reference that the caller gives back; the bundle leaves the memory with the last one. What is there already arrives inside the call.
/// </summary>
/// <remarks>
/// Failed downloads and damaged files are settled with the player, while the load waits. An error only reaches the caller when a bundle
/// hasn't the asset.
/// </remarks>
public static class AssetManager
{
    const string Extension = ".bundle";

    static AssetBundleManager manager = null!;

    public static event DownloadProgress OnDownloadProgress
    {
        add => manager.Downloads.OnProgress += value;
        remove => manager.Downloads.OnProgress -= value;
    }

    /// <summary>No download is left.</summary>
    public static event Action OnDownloadCompleteAll
    {
        add => manager.Downloads.OnCompleteAll += value;
        remove => manager.Downloads.OnCompleteAll -= value;
    }

    /// <summary>Hears of the errors of <see cref="LoadAsyncAssetBundle"/> and <see cref="LoadAsyncAssetBundleCommon"/>.</summary>
    public static Action<ErrorBase>? ErrorCallback { get; set; }

    /// <summary>Set while there are dialogs. Without it a failed load returns to the title.</summary>
    public static RetryDialogAction? RetryDialog { get; set; }

    /// <summary>Begins anew, at every boot. Events have to be subscribed again.</summary>
    public static void InitializeAssetManager() => manager = new AssetBundleManager(Credentials.AssetHost);

    public static bool IsManifestLoaded() => manager.HasManifest;

    public static bool CurrentManifestHashEqualsTo(string? hash) => manager.CurrentManifestHashEqualsTo(hash);

    /// <summary>Learns what there is to download. Nothing but built-in assets can be had before.</summary>
    public static AssetBundleLoading LoadAsyncAssetBundleManifest(string manifestHash) => manager.LoadManifest(manifestHash);

    public static AssetBundleLoading LoadAsync<T>(
        AssetAddress asset, Action<AssetRef<T>> onComplete, Action<ErrorBase>? onError = null,
        AssetLoadPriority priority = AssetLoadPriority.Normal) where T : EngineObject =>
        Load(asset.Bundle, priority, bundle => bundle.GetAsset<T>(asset.Name), onComplete, onError);

    /// <summary>Loads several assets of a bundle. Those that it hasn't are null.</summary>
    public static AssetBundleLoading LoadAsync<T>(
        string assetBundleName, IReadOnlyCollection<string> assetNames, Action<AssetRef<T>?[]> onComplete,
        Action<ErrorBase>? onError = null, AssetLoadPriority priority = AssetLoadPriority.Normal) where T : EngineObject =>
        Load(assetBundleName, priority, bundle => assetNames.Select(bundle.GetAsset<T>).ToArray(), onComplete, onError);

    /// <summary>Tells errors to <see cref="ErrorCallback"/>.</summary>
    public static AssetBundleLoading LoadAsyncAssetBundle<T>(
        AssetAddress asset, Action<AssetRef<T>> onComplete, AssetLoadPriority priority = AssetLoadPriority.Normal)
        where T : EngineObject => LoadAsync(asset, onComplete, OnError, priority);

    /// <inheritdoc cref="LoadAsyncAssetBundle"/>
    public static AssetBundleLoading LoadAsyncAssetBundleWithoutUI<T>(
        AssetAddress asset, Action<AssetRef<T>> onComplete, AssetLoadPriority priority = AssetLoadPriority.Normal)
        where T : EngineObject => LoadAsyncAssetBundle(asset, onComplete, priority);

    /// <summary>For what the player waits to see.</summary>
    public static AssetBundleLoading LoadAsyncUI<T>(
        AssetAddress asset, Action<AssetRef<T>> onComplete, Action<ErrorBase>? onError = null)
        where T : EngineObject => LoadAsync(asset, onComplete, onError, AssetLoadPriority.High);

    /// <summary>Loads the template of a screen or a part of one.</summary>
    public static AssetBundleLoading LoadAsyncUITemplate<T>(
        string templateName, Action<AssetRef<T>> onComplete, Action<ErrorBase>? onError = null) where T : EngineObject =>
        LoadAsyncUI(AssetPath.UI.TemplateOf(templateName), onComplete, onError);

    /// <summary>Loads a bundle that stays until <see cref="UnloadAssetBundleCommon"/> or the return to the title.</summary>
    public static AssetBundleLoading LoadAsyncAssetBundleCommon(string assetBundleName)
    {
        var request = manager.LoadCommonBundle(assetBundleName + Extension);
        request.OnFailure(OnError);
        return request;
    }

    public static void UnloadAssetBundleCommon(string assetBundleName) => manager.UnloadCommonBundle(assetBundleName + Extension);

    /// <summary>Loads what is built into the program, by path without extension.</summary>
    /// <param name="onComplete">Gets null when there is none. A restart of the game before that tells nothing.</param>
    public static AssetBundleLoading LoadAsyncResource<T>(string resourceName, Action<AssetRef<T>?> onComplete) where T : EngineObject
    {
        var request = new Request<AssetRef<T>>();
        request.OnSuccess(onComplete);
        request.OnFailure(_ => onComplete(null));
        var load = Resources.LoadAsync<T>(resourceName);
        load.OnEnded += () =>
        {
            if (load.Outcome == Outcome.Cancelled)
                request.Cancel();
            else if (load.Result != null)
                request.Success(new AssetRef<T>(load.Result, BuiltIn.Instance));
            else
                request.Failure(AssetError.FileNotFound);
        };
        return request;
    }

    /// <summary>Loads what is built into the program inside the call.</summary>
    public static T? Load<T>(string path) where T : EngineObject => Resources.Load<T>(Path.ChangeExtension(path, null));

    /// <summary>Gives a reference back, if there is one.</summary>
    public static void Unload(AssetRef? asset) => asset?.Release();

    /// <inheritdoc cref="Unload"/>
    public static void SafeUnload(AssetRef? asset) => asset?.Release();

    /// <summary>Gets a bundle, and those that it refers to, onto this device.</summary>
    public static Request<AssetCache> Download(
        string assetBundleName, AssetLoadPriority priority, Action? onComplete = null, Action<ErrorBase>? onError = null) =>
        Listen(manager.Download(assetBundleName + Extension, priority), onComplete is null ? null : _ => onComplete(), onError);

    /// <summary>Gets one file onto this device: a bundle without those that it refers to, a sound bank, a movie.</summary>
    public static Request<AssetCache> DownloadSingle(
        string assetBundleName, AssetLoadPriority priority, Action<AssetCache>? onSuccess = null, Action<ErrorBase>? onError = null) =>
        Listen(manager.DownloadSingle(assetBundleName + Extension, priority), onSuccess, onError);

    /// <summary>Deletes a single file that has turned out to be damaged. The next download fetches it anew.</summary>
    public static void Discard(string assetBundleName) => manager.Discard(assetBundleName + Extension);

    /// <summary>Starts many downloads, spread over frames.</summary>
    /// <param name="onComplete">Runs when all have ended, well or not.</param>
    public static Task Download(IEnumerable<string> assetBundleNames, AssetLoadPriority priority, Action? onComplete = null) =>
        TaskGroupManager.CreateObject().SharedGroup.Enqueue(BulkDownloadAsync([.. assetBundleNames.Distinct()], priority, onComplete));

    /// <summary>Gets whatever is added until its end onto this device.</summary>
    public static AssetBundleBulkDownload BulkDownload() => new();

    /// <summary>At most 4.</summary>
    public static void SetDownloadLimit(int maxDownloadConnection) => manager.Downloads.SetMaxConnection(maxDownloadConnection);

    /// <summary>Whether the manifest lists the bundle. Asking the server for any other leads back to the title.</summary>
    public static bool Has(string assetBundleName) => manager.Has(assetBundleName + Extension);

    /// <summary>In bytes, cached bundles included.</summary>
    public static long CalcDownloadSize(IEnumerable<string> assetBundleNames) =>
        manager.CalcDownloadSize(assetBundleNames.Select(name => name + Extension));

    /// <summary>Ends all loads before a return to the title. New ones never begin until the next boot.</summary>
    public static IEnumerator CancelAll()
    {
        if (manager is not null)
            yield return manager.CancelAllRequest();
    }

    /// <summary>Unloads every bundle, whoever still holds it.</summary>
    public static void ClearMemoryCache() => manager?.ReleaseAll();

    /// <summary>Also deletes all that was downloaded, master data included.</summary>
    public static void ClearCache() => manager.DeleteStorageCache();

    static void OnError(ErrorBase error) => ErrorCallback?.Invoke(error);

    static AssetBundleLoading Load<T>(
        string assetBundleName, AssetLoadPriority priority, Func<AssetBundleResource, T?> take, Action<T> onComplete,
        Action<ErrorBase>? onError) where T : class
    {
        var request = Listen(new Request<T>(), onComplete, onError);
        var bundle = manager.Request(assetBundleName + Extension, priority);
        request.OnComplete(bundle.Cancel);
        bundle.OnSuccess(reference =>
        {
            if (take(reference.Resource) is { } taken)
                request.Success(taken);
            else
                request.Failure(AssetError.AssetBundleLoadFailed);
            reference.Release();
        });
        bundle.OnComplete(request.Cancel);
        return request;
    }

    static Request<T> Listen<T>(Request<T> request, Action<T>? onSuccess, Action<ErrorBase>? onFailure) where T : class
    {
        if (onSuccess is not null)
            request.OnSuccess(onSuccess);
        if (onFailure is not null)
            request.OnFailure(onFailure);
        return request;
    }

    static IEnumerator BulkDownloadAsync(string[] names, AssetLoadPriority priority, Action? onComplete)
    {
        var left = names.Length + 1;       // one more for the loop, so that an empty list ends, too
        foreach (var name in names)
        {
            Download(name, priority).OnComplete(End);
            yield return LightYield.Instance;
        }

        End();

        void End()
        {
            if (--left == 0)
                onComplete?.Invoke();
        }
    }

    /// <summary>Built-in assets never leave the memory.</summary>
    sealed class BuiltIn : IHasReferenceCounter
    {
        public static readonly BuiltIn Instance = new();

        public void Touch()
        {
        }

        public void Release()
        {
        }
    }
}
