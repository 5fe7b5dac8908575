using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>
/// Shows that the game is busy: by a small sign over whatever is open, or by a screen of its own while a transition covers everything. The
/// screen may also show tips.
/// </summary>
public sealed class PanelLoading : PanelBase
{
    const double FadeTime = 0.1;
    const double SlideTime = 0.2;

    /// <summary>Where the sign waits above the screen's edge.</summary>
    const float RemovePosY = 32;

    /// <summary>The screen for between the scenes.</summary>
    [Stored] public RectTransform OutGameRoot;

    [Stored] public LoadingTipsUI TipsUI;
    [Stored] public Label OutGameStateText;

    /// <summary>How many files of the early download are there.</summary>
    [Stored] public Label OutGameProgressText;

    /// <summary>One more lights up at each step.</summary>
    [Stored] public Image[] StackGaugeImages = [];

    /// <summary>The small sign.</summary>
    [Stored] public RectTransform InGameRoot;

    [Stored] public Label InGameStateText;
    [Stored] public Image[] InGameGaugeImages = [];

    float entryPosY;
    bool isDownloading;
    bool isLabelFading;
    string outGameStateString = "";
    Tween? inGameTween;
    int stackCount;
    LoadState currentLoadState;
    PreDownloadProgress? predownloadProgress;

    /// <summary>What the game waits for.</summary>
    public enum LoadState
    {
        Load = 0,
        DownLoad = 1,
        Connect = 2,
    }

    public bool IsOpenTips => TipsUI.IsOpen;

    /// <summary>The screen covers everything, also while it comes or goes.</summary>
    bool IsCovering => !IsClosed;

    /// <summary>Shows the sign, or takes note of the step while the screen is there.</summary>
    public void OpenLoadingUI(LoadState state)
    {
        if (IsClosing)          // a screen that asks for something as soon as it is seen
            CompleteCurrentTween();
        ListenToDownloads(true);
        if (!IsCovering)
        {
            MyCanvasGroup.Alpha = 1;
            Object.Active = true;
            OutGameRoot.Object.Active = false;
            inGameTween?.Complete();
            InGameRoot.Object.Active = true;
            inGameTween = InGameRoot.AnchorTo(Axis.Y, entryPosY, SlideTime);
        }

        StateLabelChange(state);
    }

    /// <summary>Hides the sign. The screen stays until the transition closes it.</summary>
    public void CloseLoadingUI()
    {
        if (IsCovering)
        {
            StateLabelChange(LoadState.Load);
            return;
        }

        Object.Active = false;
        ListenToDownloads(false);
    }

    /// <summary>Shows the screen. <see cref="PanelBase.Close"/> takes it away.</summary>
    public void OpenOutGameLoadingUI()
    {
        Object.Active = OutGameRoot.Object.Active = true;
        inGameTween?.Complete();
        inGameTween = InGameRoot.AnchorTo(Axis.Y, RemovePosY, SlideTime).OnComplete(() => InGameRoot.Object.Active = false);
        Open();
        ListenToDownloads(true);
    }

    /// <summary>A step of loading has come.</summary>
    public void StateLabelChange(LoadState state)
    {
        currentLoadState = state;
        if (predownloadProgress is not null || isDownloading)
            return;
        if (IsCovering && state != LoadState.DownLoad)
            SetOutGameStateText(state == LoadState.Load ? "Loading" : "Connecting");
        ShowGauge((stackCount + 1) % System.Math.Max(StackGaugeImages.Length, 1));
    }

    public void OpenTips() => TipsUI.Open(MasterDataManager.I.MasterTipsDatas.Values);

    public void CloseTips() => TipsUI.Close();

    /// <summary>Follows the early download up to a step of the lessons, until <see cref="HidePreDownloadProgress"/>.</summary>
    public void ShowPreDownloadProgress(PreDownload.Step step)
    {
        predownloadProgress?.Unregister();
        OutGameStateText.Text = outGameStateString = "Downloading";
        predownloadProgress = new PreDownloadProgress(
            step,
            (current, total) => OutGameProgressText.Text = total < 1 ? "" : $"{current}/{total}",
            share => ShowGauge((int)(StackGaugeImages.Length * share)));
        predownloadProgress.Register();
    }

    public void HidePreDownloadProgress()
    {
        predownloadProgress?.Unregister();
        predownloadProgress = null;
        OutGameProgressText.Text = "";
        StateLabelChange(currentLoadState);
    }

    /// <summary>There is no way back from here.</summary>
    public override void OnPressBackKey()
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        entryPosY = InGameRoot.AnchoredPosition.Y;
        InGameRoot.AnchoredPosition = InGameRoot.AnchoredPosition with { Y = RemovePosY };
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 0;
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, FadeTime);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        StateLabelChange(LoadState.Load);
    }

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, FadeTime);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        TipsUI.StopSound();
        Object.Active = false;
        ListenToDownloads(false);
        ShowGauge(0);
    }

    protected override void OnDestroyed()
    {
        ListenToDownloads(false);
        predownloadProgress?.Unregister();
        base.OnDestroyed();
    }

    void ShowGauge(int count)
    {
        stackCount = count;
        for (var i = 0; i < StackGaugeImages.Length; i++)
            StackGaugeImages[i].Object.Active = i < count;
        for (var i = 0; i < InGameGaugeImages.Length; i++)
            InGameGaugeImages[i].Object.Active = i < count;
    }

    void ListenToDownloads(bool listens)
    {
        AssetManager.OnDownloadProgress -= SetDownloading;
        AssetManager.OnDownloadCompleteAll -= UnSetDownloading;
        if (listens)
        {
            AssetManager.OnDownloadProgress += SetDownloading;
            AssetManager.OnDownloadCompleteAll += UnSetDownloading;
        }
        else
            UnSetDownloading();
    }

    void SetDownloading(string url, int downloaded, int total)
    {
        if (isDownloading)
            return;
        isDownloading = true;
        if (IsCovering)
            SetOutGameStateText("Downloading");
        else
            InGameStateText.Text = "Now Loading";
    }

    void UnSetDownloading()
    {
        isDownloading = false;
        StateLabelChange(currentLoadState);
    }

    /// <summary>Texts fade into one another. One that is replaced at once is never seen.</summary>
    void SetOutGameStateText(string text)
    {
        outGameStateString = text;
        if (OutGameStateText.Text == "")
            OutGameStateText.Text = text;
        else if (!isLabelFading && OutGameStateText.Text != text)
            this.RunTaskWithDefault(FadeChangeOutGameText()).OwnedBy(this);
    }

    IEnumerator FadeChangeOutGameText()
    {
        isLabelFading = true;
        yield return Wait.Seconds(FadeTime);
        while (OutGameStateText.Text != outGameStateString)
        {
            yield return OutGameStateText.FadeTo(0, FadeTime);
            OutGameStateText.Text = outGameStateString;
            yield return OutGameStateText.FadeTo(1, FadeTime);
        }

        isLabelFading = false;
    }
}
