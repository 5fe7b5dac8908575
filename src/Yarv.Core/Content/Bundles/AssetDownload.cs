/*
 * Downloads one file for all requests that share it. RunningLoads steps Run to its end and then
 * calls Deliver; the error field carries the outcome from one to the other. Run waits for a pass
 * of the gate, lets a FileTransfer fill the temporary file and moves that into the cache only if
 * no error came back.
 */
using System;
using System.Collections;
using System.IO;
using Dravik;
using Engine;

namespace Yarv.Asset;

/// <summary>Fetches a file into the cache. Only a complete file that fits its hash gets there.</summary>
sealed class AssetDownload(AssetCachingQueue queue, AssetCache cache, AssetLoadPriority priority) : SharedLoad<AssetCache>
{
    AssetError? error;

    public override IEnumerator Run()
    {
        using var pass = queue.Gate.Enter(priority);
        yield return WhileWanted(pass);
        if (IsAbandoned || Create() is not { } file)
            yield break;

        var url = queue.UrlOf(cache);
        using var transfer = new FileTransfer(url, cache.Hash, file);
        while (transfer.Waiting)
        {
            // Disposing only cancels; the loop goes on until the transfer has closed its file and
            // ended.
            if (queue.IsClosing)
                transfer.Dispose();
            queue.Report(url, transfer);
            yield return null;
        }

        queue.Report(url, transfer);
        if (transfer.IsMissing)
            ErrorHandler.ApplicationError(ErrorId.ASSETBUNDLE_NOT_FOUND);
        error = transfer.Error;
        if (error is null)
            Store();
    }

    public override void Deliver()
    {
        if (error is null)
            Succeed(() => cache);
        else
            Fail(error);
    }

    Stream? Create()
    {
        try
        {
            // Older versions go before the new one arrives, so a download that fails leaves none
            // of those it could delete.
            cache.Delete();
            return Files.Create(cache.TemporaryName);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no place for the download of {cache.FileName}: {e.Message}");
            error = AssetError.RequestRetryDownload;
            return null;
        }
    }

    void Store()
    {
        try
        {
            cache.Store();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{cache.FileName} could not be kept: {e.Message}");
            error = AssetError.StorageFull;
        }
    }
}
