/*
 * Holds the player back until the downloads for his tutorial status are there. Loading and warping
 * each have their own table from status to download step, and both then run WaitForDownloads,
 * which shows the progress and switches the loading settings for the time of the wait.
 */
using System.Collections;

namespace Yarv;

// A new player is sometimes faster than his downloads.
public sealed partial class BattleSceneManager
{
    /// <summary>Waits for what the lesson needs that the player has got to.</summary>
    public IEnumerator WaitTutorialAssetInLoading(int tutorialStatus) => WaitForDownloads(GetStepInLoading(tutorialStatus));

    /// <inheritdoc cref="WaitTutorialAssetInLoading"/>
    public IEnumerator WaitTutorialAssetInWarp(int tutorialStatus) => WaitForDownloads(GetStepInWarp(tutorialStatus));

    /// <summary>
    /// The first arm that fits wins, so the limits must rise: 7 fails at 5, fits 10 and gives
    /// SchoolEnd.
    /// </summary>
    internal static PreDownload.Step GetStepInLoading(int tutorialStatus) => tutorialStatus switch
    {
        <= 0 => PreDownload.Step.TerraEnd,
        <= 5 => PreDownload.Step.CharacterSelectEnd,
        <= 10 => PreDownload.Step.SchoolEnd,
        <= 44 => PreDownload.Step.FirstDayEnd,
        <= 98 => PreDownload.Step.SecondDayEnd,
        <= 254 => PreDownload.Step.AllTutorialEnd,
        _ => PreDownload.Step.TitleEnd,
    };

    /// <summary>
    /// The limits differ from those for loading: status 5 waits for SchoolEnd here, but for
    /// CharacterSelectEnd there.
    /// </summary>
    internal static PreDownload.Step GetStepInWarp(int tutorialStatus) => tutorialStatus switch
    {
        <= 4 => PreDownload.Step.CharacterSelectEnd,
        <= 9 => PreDownload.Step.SchoolEnd,
        <= 40 => PreDownload.Step.FirstDayEnd,
        <= 99 => PreDownload.Step.SecondDayEnd,
        <= 254 => PreDownload.Step.AllTutorialEnd,
        _ => PreDownload.Step.TitleEnd,
    };

    internal static IEnumerator WaitForDownloads(PreDownload.Step step)
    {
        // Must be read before Resume, because downloads that were paused beforehand are paused
        // again at the end.
        var wasActive = PreDownload.IsActive();
        PreDownload.Resume();
        LoadingConfig.Loading.Apply();
        var loading = UIManager.I.PanelLoading!;
        loading.ShowPreDownloadProgress(step);
        yield return PreDownload.I.WaitForStep(step);
        loading.HidePreDownloadProgress();
        ApplyInGameLoading();
        if (!wasActive)
            PreDownload.Pause();
    }

    /// <summary>Leaves most of each frame to the game.</summary>
    internal static void ApplyInGameLoading()
    {
        LoadingConfig.InGame.Apply();
        LoadingConfig.InGame.UpdateDispatchTimeForTargetFrameRate(GlobalDataManager.I.SettingManager.TargetFrameRate);
    }
}
