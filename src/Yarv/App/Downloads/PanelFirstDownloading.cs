using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Shortens a new player's wait: pictures and verses before everything, while the downloads go on and the school begins below. When both the
/// downloads and the story are ready, a tap leads on.
/// </summary>
public sealed class PanelFirstDownloading : PanelDisableInput
{
    const float PicChangeWaitSec = 5.6f;
    const float PicChangeTime = 0.43f;
    const float TextChangeTime = 0.22f;
    const float ProgressTime = 0.2f;
    const float FadeTime = 0.5f;

    /// <summary>The page whose verse has signs that few can read.</summary>
    const int RubyPage = 2;

    static readonly string[] Messages =
    [
        "これから始まる冒険は\nきっと夢と、希望と\n痛みと、混沌に満ちている",
        "けれど恐れることはない\nどんな道であろうと、あなたには\n共に歩む仲間たちがいる",
        "――そして\n燦然と輝く星々のような\n数多の出逢いがまっている",
        "だから、きっと戦える\n強い意志を、人を想う心を\nあなたが捨てない限り",
    ];

    /// <summary>One for each verse; the first is shown.</summary>
    [Stored] public AlphaGroup[] Pics = [];

    [Stored] public Image[] Dots = [];
    [Stored] public Sprite OnDot;
    [Stored] public Sprite OffDot;
    [Stored] public Label PicMessage;

    /// <summary>How some signs of a verse are read.</summary>
    [Stored] public Label[] PageThreeRuby = [];

    [Stored] public AlphaGroup DownloadingProgressGroup;
    [Stored] public Label StatusLabel;
    [Stored] public Label DownloadingCount;
    [Stored] public Label DownloadingPercent;
    [Stored] public Image DownloadProgressBar;
    [Stored] public AlphaGroup PagingGroup;
    [Stored] public Label TapToStartLabel;

    PreDownloadProgress? progress;
    int currentPicIndex;
    float picChangeWait = PicChangeWaitSec;
    bool isTilted;
    bool isDownloadCompleted;
    bool isStoryReady;
    bool isFinishing;

    /// <summary>The player has gone on, and the stage is black.</summary>
    public bool IsFinished { get; private set; }

    /// <summary>A tap leads on.</summary>
    bool IsReady => isDownloadCompleted && isStoryReady;

    /// <summary>Opens and follows the downloads up to that step.</summary>
    public void Show(PreDownload.Step step)
    {
        progress?.Unregister();
        progress = new PreDownloadProgress(step, Progress, static _ => { });
        progress.Register();
        Open();
    }

    /// <summary>Nothing stands against the story any more. It begins when <see cref="IsFinished"/> is true.</summary>
    public void OnPrepareOpening()
    {
        isStoryReady = true;
        ChangeToWaitTap();
    }

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        StatusLabel.Text = "Downloading...";
        PicMessage.Text = Messages[0];
        TapToStartLabel.Colour = TapToStartLabel.Colour with { A = 0 };
    }

    protected override void OnFrame()
    {
        picChangeWait -= (float)Clock.Delta;
        if (InputLocker.IsLocked || IsOpeningOrClosing)     // a second touch of the button below would turn the first page away
            return;
        if (picChangeWait < 0)
            NextPic();
        else if (Input.Touches is [var touch, ..])
        {
            picChangeWait = PicChangeWaitSec;
            if (touch is { Phase: TouchPhase.Ended, TapCount: > 0 })
                Click();
        }
    }

    protected override Tween CreateOpenTween()
    {
        MyCanvasGroup.Alpha = 0;
        return MyCanvasGroup.FadeTo(1, FadeTime);
    }

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, FadeTime);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        DestroyPanel();
    }

    protected override void OnDestroyed()
    {
        progress?.Unregister();
        base.OnDestroyed();
    }

    void Progress(int current, int total)
    {
        var share = total > 0 ? (float)current / total : 1;
        DownloadingCount.Text = $"{current}/{total}";
        DownloadingPercent.Text = $"{(int)(share * 100)}%";
        Tween.Kill(DownloadProgressBar);
        DownloadProgressBar.FillTo(share, ProgressTime).Ease(Ease.OutQuad).OnComplete(() =>
        {
            if (share >= 1)
                LabelChangeToLoading();
        });
    }

    void LabelChangeToLoading()
    {
        progress?.Unregister();
        progress = null;
        (DownloadingCount.Text, DownloadingPercent.Text, StatusLabel.Text) = ("", "", "Loading...");
        isDownloadCompleted = true;
        ChangeToWaitTap();
    }

    void ChangeToWaitTap()
    {
        if (!IsReady)
            return;
        DownloadingProgressGroup.FadeTo(0, FadeTime).OnComplete(() => TapToStartLabel.FadeTo(1, FadeTime));
        PagingGroup.FadeTo(0, FadeTime);
    }

    void Click()
    {
        if (!IsReady)
            NextPic();
        else if (!isFinishing && !ScreenTransitionManager.I.IsFading)
            Finish();
    }

    void Finish()
    {
        isFinishing = true;
        SoundManager.I.StopBGM(1, 0.5f, SoundManager.TITLE_BGM_PRIORITY);
        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, 1, () =>
        {
            IsFinished = true;
            Close();
        });
    }

    void NextPic()
    {
        picChangeWait = PicChangeWaitSec;
        var next = (currentPicIndex + 1) % Pics.Length;
        Run(ChangePic(Pics[currentPicIndex], Pics[next], next));
        currentPicIndex = next;
    }

    /// <summary>The next picture falls onto the pile a little askew.</summary>
    IEnumerator ChangePic(AlphaGroup old, AlphaGroup pic, int index)
    {
        using var input = IsReady ? null : InputLocker.Hold(this);      // a tap that leads on never comes too early
        for (var i = 0; i < Dots.Length; i++)
            Dots[i].Sprite = i == index ? OnDot : OffDot;

        isTilted = !isTilted;
        var place = pic.Transform;
        place.LocalPosition = new Vector3(Random.Float(-8, 8), Random.Float(-5, 5), 0);
        place.LocalAngles = new Vector3(0, 0, Random.Float(0, 2) * (isTilted ? 1 : -1));
        place.LocalScale = new Vector3(1.033f);
        place.SiblingIndex = int.MaxValue;
        (pic.Alpha, pic.Object.Active) = (0, true);
        pic.FadeTo(1, PicChangeTime);
        place.ScaleTo(1, PicChangeTime);
        old.FadeTo(0, PicChangeTime);
        old.Transform.ScaleTo(0.988f, PicChangeTime);

        yield return ChangeText(index);
    }

    IEnumerator ChangeText(int index)
    {
        FadeRuby(0);
        yield return PicMessage.FadeTo(0, TextChangeTime);
        PicMessage.Text = Messages[index % Messages.Length];
        if (index == RubyPage)
            FadeRuby(1);
        yield return PicMessage.FadeTo(1, TextChangeTime);
    }

    void FadeRuby(float alpha)
    {
        foreach (var ruby in PageThreeRuby)
            ruby.FadeTo(alpha, TextChangeTime);
    }
}
