using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Stands over the game while an event plays. It takes the taps that lead the event on and has the buttons to skip it. For lessons it
/// darkens all but one part of the screen.
/// </summary>
[Template("PanelEventMask")]
public sealed partial class PanelEventMask : PanelBase
{
    const double SlideTime = 0.5;

    /// <summary>Takes the taps of the whole screen. It lies below all else here.</summary>
    [Stored] public TapArea Mask;

    [Stored] public YarvButton SkipButton;
    [Stored] public YarvButton AutoButton;

    /// <summary>Of a button that is away. The auto button leaves to the other side.</summary>
    [Stored] public Vector2 HideButtonPos = new(150, 150);

    [Stored] public Vector2 AppearButtonPos = new(0, -6);

    bool takesCoveredTaps;

    public Action? OnClickAction { get; set; }

    public Action? OnSkipAction { get; set; }

    /// <summary>Gets whether the event now goes on by itself.</summary>
    public Action<bool>? OnAutoAction { get; set; }

    public bool IsAuto { get; private set; }

    /// <summary>There is something to skip, and the player may.</summary>
    public bool CanPushSkipButton { get; private set; }

    /// <summary>Off, taps reach what lies below.</summary>
    public void EnabledMask(bool enabled) => Mask.Object.Active = enabled;

    /// <summary>Whether taps on the dark count, too.</summary>
    public void SetClickEventOnMask(bool enable) => takesCoveredTaps = enable;

    public void EnabledSkipButton(bool enabled)
    {
        CanPushSkipButton = enabled;
        Slide(SkipButton, enabled, HideButtonPos);
    }

    public void EnabledAutoButton(bool enabled) => Slide(AutoButton, enabled, HideButtonPos with { X = -HideButtonPos.X });

    public void OnClickMask() => OnClickAction?.Invoke();

    public void OnClickMaskCovered()
    {
        if (takesCoveredTaps)
            OnClickAction?.Invoke();
    }

    public void OnClickSkipButton()
    {
        if (CanPushSkipButton)
            OnSkipAction?.Invoke();
    }

    public void OnClickAutoButton()
    {
        IsAuto = !IsAuto;
        OnAutoAction?.Invoke(IsAuto);
    }

    /// <summary>The key is never for what lies below.</summary>
    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (CanPushSkipButton)
            UIManager.I.OpenDialog("スキップしますか？", DialogType.YesCancel, () =>
            {
                if (this != null)
                    OnClickSkipButton();
            });
    }

    protected override void OnStartOpen() => this.RiseAboveScreens();

    protected override void OnCreated()
    {
        base.OnCreated();
        (SkipButton.MyRectTransform.AnchoredPosition, AutoButton.MyRectTransform.AnchoredPosition) =
            (HideButtonPos, HideButtonPos with { X = -HideButtonPos.X });
        ShowFocus(false);
    }

    protected override void OnFrame() => UpdateFocusMask();

    void Slide(YarvButton button, bool isShown, Vector2 away) =>
        button.MyRectTransform.AnchorTo(isShown ? AppearButtonPos : away, SlideTime);
}
