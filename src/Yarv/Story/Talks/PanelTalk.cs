using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The stage on which talks are told. Below stands its front board, with what has been said so far; above it people, pictures and films come
/// and go. The script's commands play on it.
/// </summary>
[Template("PanelTalk")]
public sealed partial class PanelTalk : PanelBase, IClick
{
    const double FrameTime = 0.4;
    const double ButtonTime = 1;
    const double SkipFadeTime = 0.25;

    /// <summary>Seconds that a line stands before the talk goes on by itself.</summary>
    const double AutoIntervalTime = 1;

    /// <summary>Seconds after the first line in which somebody who goes on striking turns no page.</summary>
    const double LeastTimeInFight = 5;

    /// <summary>Blows follow each other faster.</summary>
    const double Rest = 0.5;

    /// <summary>A finger that moves farther looks back at earlier lines.</summary>
    const float OverrideDragThreshold = 25;

    const float HiddenButton = 100;
    const float HiddenFrame = -800;

    static readonly PrefBool AutoTalkMode = new("EnableAutoTalkMode", false);

    [Stored] public RectTransform BottomMenuRectTransform;
    [Stored] public YarvButton SkipButton;
    [Stored] public YarvButton AutoButton;
    [Stored] public SceneObject AutoButtonOff;
    [Stored] public SceneObject AutoButtonOn;

    TalkEventController controller = null!;
    Vector2 keepOutFrameDefaultPosition;
    double waited;
    double begunAt;
    double tappedAt;
    bool isAuto;
    bool isSkipped;
    bool isSkipWanted;

    /// <summary>What the stage does with the field behind it.</summary>
    public enum TalkFrameType
    {
        None = 0,

        /// <summary>It goes on.</summary>
        InGame = 1,

        /// <summary>It stands still, blurred.</summary>
        OutGame = 2,
    }

    public TalkEventController TalkEventController => controller;

    /// <summary>The stage is there at once instead of sliding in.</summary>
    public bool FastOpenFrame { private get; set; }

    /// <summary>Whatever plays on the stage holds it: the player can't tap, nor skip.</summary>
    public Locker ClickableLocker { get; } = new();

    /// <summary>Everything has loaded.</summary>
    public bool IsClickable { get; private set; }

    /// <summary>A command shows something that the player is to read in peace.</summary>
    public bool IgnoreAutoMode { private get; set; }

    /// <summary>What the front board hides of the screen just now, from 0 to 1.</summary>
    public float Covered => System.Math.Max(
        BottomMenuRectTransform.Size.Y + BottomMenuRectTransform.AnchoredPosition.Y - keepOutFrameDefaultPosition.Y, 0) / Object.MakeRect().Size.Y;

    /// <summary>Hears of each tap.</summary>
    public Action? OnClickTalkEventBaseFunc { private get; set; }

    /// <summary>False if the script has left the screen dark on purpose.</summary>
    public bool IsNeedFadeInAfterSkip { private get; set; } = true;

    /// <summary>Begins a script. The stage shows as soon as the script asks for it.</summary>
    public void Begin(string talkName) => Run(controller.TalkStart(talkName));

    public void OnCompleteSetup()
    {
        IsClickable = true;
        EnabledSkipButton(true);
    }

    /// <summary>Brings the stage in, whereupon the script begins.</summary>
    public void OpenOutGameFrame(TalkFrameType type)
    {
        if (type == TalkFrameType.None)
        {
            controller.OnClick();
            return;
        }

        if (type == TalkFrameType.OutGame)
            BlurScreen(true);
        ToggleTalkUI(true, FastOpenFrame, controller.OnClick);
    }

    /// <summary>Slides the front board and the present line in or out.</summary>
    public void ToggleTalkUI(bool isOpen, bool isImmediate, Action? endCallBack)
    {
        var (hidden, shown) = (keepOutFrameDefaultPosition with { Y = HiddenFrame }, keepOutFrameDefaultPosition);
        if (isOpen)
            BottomMenuRectTransform.AnchoredPosition = hidden;
        BottomMenuRectTransform.AnchorTo(isOpen ? shown : hidden, isImmediate ? 0 : FrameTime).OnComplete(endCallBack);
        TalkMessageRoot.FadeTo(isOpen ? 1 : 0, isImmediate ? 0 : FrameTime / 2);
    }

    /// <summary>Leaves the screen to something else, and the field behind it.</summary>
    public IEnumerator GiveWay(IEnumerator other)
    {
        EnabledSkipButton(false);
        yield return new WaitForCallback(done => ToggleTalkUI(false, false, done));
        SetVisible(false);
        CameraManager.I.SetMainCameraEnable(true);
        yield return other;
        CameraManager.I.SetMainCameraEnable(!isBlurred);
        SetVisible(true);
        yield return new WaitForCallback(done => ToggleTalkUI(true, false, done));
        EnabledSkipButton(true);
    }

    public void EnabledSkipButton(bool isEnable)
    {
        var seconds = controller.IsSkip ? 0 : ButtonTime;
        Slide(SkipButton, isEnable ? 0 : HiddenButton, seconds);
        Slide(AutoButton, isEnable ? 0 : -HiddenButton, seconds);
    }

    /// <summary>Also on what has been said: only a drag moves that.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        if (!e.HasMoved)
            OnClick();
    }

    public void OnClick()
    {
        if (!IsStillStriking())
            GoOn();
    }

    public void OnAutoButtonClick()
    {
        (waited, AutoTalkMode.Value) = (0, !isAuto);
        ShowAuto();
    }

    /// <summary>The player has had enough: behind a black screen the talk comes to its end, or to what has to be answered.</summary>
    public void Reset()
    {
        if (!IsClickable || !IsOpened)
            return;
        isSkipWanted = ClickableLocker.IsLocked || PopingCharas > 0;       // as soon as the stage is free, then
        if (isSkipWanted)
            return;
        IsClickable = false;
        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, SkipFadeTime, () =>
        {
            if (this == null || IsClosed)
                FadeIn();
            else
                controller.StartSkip(OnStopSkip);
        }, isLoad: true);
    }

    /// <summary>The key is for those below.</summary>
    public override bool CheckBackKeyReact() => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        controller = new TalkEventController(this);
        Pointer.DragThreshold = OverrideDragThreshold;
        keepOutFrameDefaultPosition = BottomMenuRectTransform.AnchoredPosition;
        BottomMenuRectTransform.AnchoredPosition = keepOutFrameDefaultPosition with { Y = HiddenFrame };
        Slide(SkipButton, HiddenButton, 0);
        Slide(AutoButton, -HiddenButton, 0);
        ShowAuto();
        SetUpLines();
        SetUpPictures();
    }

    protected override void OnFrame()
    {
        if (isSkipWanted)
            Reset();
        if (!isAuto || IgnoreAutoMode || currentBalloon.Alive() is not { } balloon || !balloon.IsWaitIntputInPage)
            return;
        waited += Clock.Delta;
        if (waited > AutoIntervalTime)
            GoOn();
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        CleanStage();
    }

    protected override void OnDestroyed()
    {
        Pointer.DragThreshold = Pointer.DefaultDragThreshold;
        CleanStage();
        controller.Release();
        EndBlur();
        ReleaseLines();
        if (IsNeedFadeInAfterSkip && (isSkipped || controller.IsSkip && EventManager.IsStageReady()))     // a new stage uncovers itself
            FadeIn();
        base.OnDestroyed();
    }

    void GoOn()
    {
        if (!IsClickable || ClickableLocker.IsLocked)
            return;
        waited = 0;
        OnClickTalkEventBaseFunc?.Invoke();
        if (currentBalloon != null)
            currentBalloon.OnTap();
    }

    /// <summary>Whoever was in the midst of a fight hasn't seen yet that somebody speaks. He has when he stops for a moment.</summary>
    bool IsStillStriking()
    {
        if (talkBalloons.Count == 0 || LocalPlayer.User() is not { IsStrikingOn: true } user)
            return false;
        user.IsStrikingOn = Clock.Time - tappedAt < Rest && Clock.Time - begunAt < LeastTimeInFight;
        tappedAt = Clock.Time;
        return user.IsStrikingOn;
    }

    static void Slide(YarvButton button, float x, double seconds) =>
        button.Object.MakeRect().AnchorTo(Axis.X, x, seconds).Ease(Ease.OutQuad);

    static void FadeIn()
    {
        if (ScreenTransitionManager.IsValid)
            ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, SkipFadeTime, isLoad: true);
    }

    void OnStopSkip(bool isExit)
    {
        (isSkipped, IsClickable) = (isExit, true);
        if (!isExit)
            FadeIn();
    }

    void ShowAuto()
    {
        isAuto = AutoTalkMode.Value;
        (AutoButtonOn.Active, AutoButtonOff.Active) = (isAuto, !isAuto);
    }
}
