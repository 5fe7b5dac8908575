using System;
using Dravik;

namespace Yarv;

/// <summary>Follows the downloads up to a step of the lessons.</summary>
/// <param name="onUpdate">Gets how many have ended since the begin, and how many there were to be.</param>
/// <param name="onUpdatePercent">Gets the share of the present file, from 0 to 1.</param>
public sealed class PreDownloadProgress(PreDownload.Step targetStep, Action<int, int> onUpdate, Action<float> onUpdatePercent)
{
    int startCount;
    int totalCount;
    float percent;

    public void Register()
    {
        Unregister();
        startCount = PreDownload.I.GetCurrentCount();
        totalCount = System.Math.Max(PreDownload.I.GetTotalCount(targetStep) - startCount, 0);
        PreDownload.I.OnUpdateProgress += OnCount;
        AssetManager.OnDownloadProgress += OnFile;
    }

    public void Unregister()
    {
        if (PreDownload.IsValid)
            PreDownload.I.OnUpdateProgress -= OnCount;
        AssetManager.OnDownloadProgress -= OnFile;
    }

    void OnCount(int count)
    {
        onUpdate(System.Math.Min(count - startCount, totalCount), totalCount);
        onUpdatePercent(1);
    }

    /// <summary>Several files may come at once; the share of the farthest counts.</summary>
    void OnFile(string url, int downloaded, int total)
    {
        if (total <= 0)
            return;
        percent = System.Math.Max(percent, (float)downloaded / total);
        onUpdatePercent(percent);
        if (downloaded == total)
            percent = 0;
    }
}
