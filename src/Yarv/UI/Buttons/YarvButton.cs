using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// The button of all screens. It draws nothing itself: what the player sees lies below it. In the whole game only one button is held at a
/// time, and none is clicked while its panel's input is locked.
/// </summary>
public class YarvButton : Graphic, IHover, IPress, IClick
{
    /// <summary>Between any two clicks, also of different buttons.</summary>
    const double MinClickTimeSpan = 0.1;

    static YarvButton? held;
    static double prevClickTime = double.NegativeInfinity;

    static YarvButton() => World.OnReload(static () => (held, prevClickTime) = (null, double.NegativeInfinity));

    /// <summary>Shrinks when pressed and swells when clicked. Without it, a click only runs <see cref="OnClick"/>.</summary>
    [Stored] public RectTransform? TargetTransform;

    [Stored] public Image? ButtonBg;
    [Stored] public Image? ButtonIcon;
    [Stored] public Label? ButtonText;

    /// <summary>For texts whose look changes with what they say.</summary>
    [Stored] public Label? ButtonStyledText;

    /// <summary>Lies over the button; only screens show and hide it.</summary>
    [Stored] public Image? Filter;

    /// <summary>Cue of the click's sound.</summary>
    [Stored] public string ResouceSoundName = "";

    [Stored] public float PressScale = 0.9f;
    [Stored] public float ClockScale = 1.2f;
    [Stored] public float PressTweenTime = 0.05f;

    /// <summary>To the full size of a click, and as long back.</summary>
    [Stored] public float ClickTweenTime = 0.1f;

    /// <summary>A key on which the player writes or counts: it takes each tap, however fast they come.</summary>
    [Stored] public bool IsKey;

    [Stored] public UiEvent OnClick = new();

    /// <summary>Runs when a clicked button stands still again.</summary>
    [Stored] public UiEvent OnClickTweenAfter = new();

    Vector3 originalSize = Vector3.One;
    PanelBase? parentPanel;
    ISoundSource? source;
    Tween? clickTween;
    bool isTween;
    [Stored] bool looksOff;

    public RectTransform MyRectTransform => RectTransform;

    bool IsReady => !isTween && (IsKey || Clock.Time - prevClickTime >= MinClickTimeSpan) && (held == null || ReferenceEquals(held, this));

    /// <summary>From a press that was accepted to its release.</summary>
    protected bool IsPress { get; private set; }

    /// <summary>The finger has left the button since it was pressed.</summary>
    protected bool IsExit { get; private set; }

    public void LoadSE(string soundName)
    {
        ResouceSoundName = soundName;
        LoadSE();
    }

    public void LoadSE()
    {
        source.SafeRelease();
        source = ResouceSoundName != "" && SoundManager.IsValid ? SoundManager.I.Load(SoundType.SE, ResouceSoundName) : null;
    }

    /// <summary>Finds the panel whose locked input stops clicks, for a button that has moved to another.</summary>
    public void SetupParentPanel() => parentPanel = Get<PanelBase>(Scope.Parents);

    /// <summary>A disabled button shows its <see cref="OffPaper"/> or, without one, gets darker. Fingers go through it.</summary>
    public void SetEnable(bool value)
    {
        Enabled = value;
        SetLook(value);
    }

    /// <summary>For a button that looks disabled and still takes fingers: a tap tells the player what he lacks.</summary>
    public void SetLook(bool value)
    {
        if (looksOff != value)
            return;
        looksOff = !value;
        if (Get<OffPaper>() is { } paper)
        {
            paper.Show(looksOff);
            return;
        }

        Graphic?[] parts = [ButtonBg, ButtonIcon, ButtonText, ButtonStyledText];
        foreach (var part in parts)
            if (part != null)
                part.Colour = Shaded(part.Colour, value ? 2 : 0.5f);
    }

    public void ChangeColoer(Color colour)
    {
        if (TargetTransform != null && TargetTransform.Get<Image>() is { } image)
            image.Colour = colour;
        if (ButtonText != null)
            ButtonText.Colour = colour;
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (IsKey)
            clickTween?.Complete();
        if (held != null || isTween)
            return;
        held = this;
        (IsPress, IsExit) = (true, false);
        Resize(PressScale, Ease.OutQuad);
        OnPointerDownInternal(e);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (isTween || !IsPress)
            return;
        Release();
        OnPointerUpInternal(e);
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        if (isTween || !IsPress)
            return;
        IsExit = true;
        Resize(1, Ease.InQuad);
        OnPointerExitInternal(e);
    }

    /// <summary>Clicks the button for the player. False if it takes none now.</summary>
    public bool TryClick()
    {
        if (!Working || !IsReady || parentPanel != null && parentPanel.InputLocker.IsLocked)
            return false;
        Pointer.Send(Object, PointerStep.Down);
        Pointer.Send(Object, PointerStep.Up);
        Pointer.Send(Object, PointerStep.Click);
        return true;
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (IsExit || !IsReady)
            return;
        prevClickTime = Clock.Time;
        if (parentPanel != null && parentPanel.InputLocker.IsLocked)
            return;
        source.SafePlay();
        OnClick.Invoke();
        if (TargetTransform == null)
            return;
        isTween = true;
        clickTween = new TweenSequence()
            .Append(ScaleTo(ClockScale, ClickTweenTime, Ease.OutQuad))
            .Append(ScaleTo(1, ClickTweenTime, Ease.InQuad))
            .On(TargetTransform)
            .OnComplete(EndClick);
    }

    protected virtual void OnPointerDownInternal(PointerEvent e)
    {
    }

    protected virtual void OnPointerUpInternal(PointerEvent e)
    {
    }

    protected virtual void OnPointerExitInternal(PointerEvent e)
    {
    }

    protected override void OnCreated()
    {
        if (TargetTransform != null)
            originalSize = TargetTransform.LocalScale;
        LoadSE();
        SetupParentPanel();
    }

    protected override void OnDisabled()
    {
        if (IsPress)
            Release();
    }

    protected override void OnDestroyed() => source.SafeRelease();

    protected override void Populate(List<CanvasVertex> into)
    {
    }

    static Color Shaded(Color colour, float by) => new(colour.R * by, colour.G * by, colour.B * by, colour.A);

    void Release()
    {
        IsPress = false;
        if (ReferenceEquals(held, this))
            held = null;
        Resize(1, Ease.InQuad);
    }

    void Resize(float scale, Ease ease)
    {
        if (TargetTransform != null)
            ScaleTo(scale, PressTweenTime, ease);
    }

    Tween<Vector3> ScaleTo(float scale, double seconds, Ease ease) => TargetTransform!.ScaleTo(originalSize * scale, seconds).Ease(ease);

    void EndClick()
    {
        (isTween, clickTween) = (false, null);
        OnClickTweenAfter.Invoke();
    }
}
