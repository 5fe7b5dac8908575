using System.Collections;
using Dravik;
using Engine;

namespace Yarv.Asset;

/// <summary>
/// Loads a bundle with all its assets, after everything that these refer to. When its file can't be had or read, the load waits until the
/// player wants it tried again.
/// </summary>
sealed class AssetBundleLoad(AssetBundleManager manager, AssetCache cache, AssetLoadPriority priority) : SharedLoad<BundleRef>
{
    /// <summary>Tries that are left before the player hears of trouble with the disk.</summary>
    int retryCount = 2;

    Bundle? bundle;
    BundleRef? loaded;

    public override IEnumerator Run()
    {
        var dependencies = manager.GetDependencies(cache.FileName).ConvertAll(name => manager.Request(name, priority));
        try
        {
            while (bundle is null && !IsAbandoned)
                yield return Open();
            foreach (var dependency in dependencies)
                yield return WhileWanted(dependency);
            if (IsAbandoned || !dependencies.TrueForAll(dependency => dependency.IsCompleted))
                yield break;

            var assets = bundle!.LoadAll();
            yield return assets;
            if (!IsAbandoned && assets.Result is { } all)
                loaded = manager.Keep(cache.FileName, bundle, all, dependencies.ConvertAll(dependency => dependency.Value!));
        }
        finally
        {
            if (loaded is null)
            {
                bundle?.Unload(true);
                foreach (var dependency in dependencies)
                {
                    dependency.Cancel();
                    dependency.Value?.Release();
                }
            }
        }
    }

    /// <summary>Keeps the bundle until everyone has a reference, as the first may give his back at once.</summary>
    public override void Deliver()
    {
        if (loaded is null)
        {
            CancelAll();
            return;
        }

        Succeed(loaded.Resource.CreateReference);
        loaded.Release();
    }

    /// <summary>One try. It leaves no bundle behind when there is to be another one.</summary>
    IEnumerator Open()
    {
        var file = manager.Downloads.Enqueue(cache, priority);
        yield return WhileWanted(file);
        file.Cancel();
        var error = file.Error;
        if (error is null)
        {
            yield return OpenFile();
            error = AssetError.AssetBundleLoadFailed;
        }

        if (bundle is not null || IsAbandoned || error == AssetError.RequestRetryDownload && retryCount-- > 0)
            yield break;
        var answer = new Task();
        manager.AskToRetry(error, cache, answer.Complete);
        yield return WhileWanted(answer);
    }

    IEnumerator OpenFile()
    {
        using var pass = manager.Openings.Enter(priority);
        yield return WhileWanted(pass);
        if (IsAbandoned)
            yield break;

        var intact = System.Threading.Tasks.Task.Run(cache.IsIntact);
        var opening = Bundle.Open(cache.FilePath);
        yield return opening;
        while (!intact.IsCompleted)
            yield return null;
        if (intact.Result)
            bundle = opening.Result;
        else
            opening.Result?.Unload(true);
    }
}
