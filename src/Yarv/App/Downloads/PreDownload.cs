using System;
using System.Collections;
using System.Linq;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Fetches what the first hours of play need, in the order in which they need it, while the player does other things.</summary>
public sealed class PreDownload : Singleton<PreDownload>
{
    const int DownloadLimit = 4;
    const float LongestPause = 60;

    PreDownloadAssetGroup[] groups = [];
    bool isStarted;
    bool isActive;
    int begunGroups;
    int downloadingCount;
    int completeCount;
    Action<int>? onUpdateProgress;

    /// <summary>How far the first lessons have come. Each has a group of bundles.</summary>
    public enum Step
    {
        TitleEnd,
        IntroductionEnd,
        TerraEnd,
        CharacterSelectEnd,
        SchoolEnd,
        FirstDayEnd,
        SecondDayEnd,
        AllTutorialEnd,
    }

    /// <summary>Told how many downloads have ended: at once, and then at each end.</summary>
    public event Action<int> OnUpdateProgress
    {
        add
        {
            value(completeCount);
            onUpdateProgress += value;
        }
        remove => onUpdateProgress -= value;
    }

    public static bool IsActive() => IsValid && I.isActive;

    /// <summary>Lets downloads that have begun run on, and begins no others.</summary>
    public static void Pause()
    {
        if (IsValid)
            I.isActive = false;
    }

    public static void Resume()
    {
        if (IsValid)
            I.isActive = true;
    }

    public void Start()
    {
        if (isStarted)
            return;
        isStarted = isActive = true;
        TaskGroupManager.CreateObject().RunTask(DownloadAll());
    }

    /// <summary>Waits until all downloads of that step, and of those before it, have at least begun.</summary>
    public IEnumerator WaitForStep(Step step)
    {
        while (isStarted && begunGroups <= (int)step)
            yield return null;
    }

    public int GetCurrentCount() => completeCount;

    /// <summary>Of all steps up to this one.</summary>
    public int GetTotalCount(Step step) => groups.Take((int)step + 1).Sum(group => group.AssetNames.Length);

    /// <summary>In bytes, both steps included.</summary>
    public long CalcDownloadSize(Step start, Step end) =>
        AssetManager.CalcDownloadSize(groups.Take((int)end + 1).Skip((int)start).SelectMany(group => group.AssetNames));

    protected override void Initialize()
    {
        if (AssetManager.Load<PreDownloadAssets>("PreDownloadAssets") is { } assets)
            groups = assets.Groups;
    }

    IEnumerator DownloadAll()
    {
        foreach (var group in groups)
        {
            foreach (var name in group.AssetNames)
            {
                while (!isActive || downloadingCount >= DownloadLimit)
                    yield return null;
                downloadingCount++;
                TaskGroupManager.I.RunTask(Download(name));
            }

            begunGroups++;
        }

        begunGroups = int.MaxValue;
    }

    /// <summary>Passes over what the servers lack. Only one that doesn't answer is asked again, less and less often.</summary>
    IEnumerator Download(string name)
    {
        for (var pause = 1f; AssetManager.Has(name); pause = System.Math.Min(pause * 2, LongestPause))
        {
            var download = AssetManager.DownloadSingle(name, AssetLoadPriority.Low);
            yield return download;
            if (download.Error != AssetError.TimeOut)
                break;
            yield return Wait.RealSeconds(pause);
        }

        downloadingCount--;
        completeCount++;
        onUpdateProgress?.Invoke(completeCount);
    }
}
