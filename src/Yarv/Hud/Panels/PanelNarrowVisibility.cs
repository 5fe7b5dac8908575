/*
 * Darkens the screen with four bars around a window that follows the played character. Each frame
 * OnFrame moves the window to the character, then Layout resizes the bars around it, using the
 * sizes measured in OnCreated. The same fade serves opening, closing and hiding during events; the
 * one for events is held in eventFade, so that closing can stop it.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Darkness all around the player's character, as long as something narrows its view.</summary>
public sealed class PanelNarrowVisibility : PanelBase
{
    const double FadeTime = 1;

    /// <summary>The window through which the field is seen.</summary>
    [Stored] public RectTransform Center;

    [Stored] public RectTransform Top;
    [Stored] public RectTransform Bottom;
    [Stored] public RectTransform Left;
    [Stored] public RectTransform Right;

    Vector2 panelSize;
    Vector2 centerSize;
    Tween? eventFade;

    /// <summary>Stories are seen without it.</summary>
    bool isFadedOut;

    public override bool CheckBackKeyReact() => false;

    public void SetActive(bool value)
    {
        if (value)
            Open();
        else
            Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (panelSize, centerSize) = (MyRectTransform.Size, Center.Size);
    }

    protected override void OnFrame()
    {
        // True only in the frame where event state and flag differ, so one tween starts per change
        // and not one per frame.
        if (IsOpened && LocalPlayer.IsInEvent != isFadedOut)
        {
            isFadedOut = !isFadedOut;
            eventFade?.Kill();
            eventFade = TweenFade(isFadedOut ? 0 : 1);
        }

        if (isFadedOut)
            return;
        if (LocalPlayer.MainChara() is { } character)
            Center.Position = character.CenterPositionUI;
        Layout();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 0;
        isFadedOut = false;
    }

    protected override Tween CreateOpenTween() => TweenFade(1);

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        // Otherwise a fade begun by an event could go on writing the same alpha as the closing
        // tween.
        eventFade?.Kill();
    }

    protected override Tween CreateCloseTween() => TweenFade(0);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
    }

    Tween<float> TweenFade(float endValue) => MyCanvasGroup.FadeTo(endValue, FadeTime).Ease(Ease.InOutQuad);

    /// <summary>The four dark sides always fill what the window leaves.</summary>
    void Layout()
    {
        // rest is the margin on each side when the window is in the middle. With a panel 1000
        // wide, a window 200 wide and place.X 100, rest.X is 400, so Left gets 500 and Right 300,
        // and with the window they fill 1000 again.
        var (place, rest) = (Center.AnchoredPosition, (panelSize - centerSize) / 2);
        Left.SizeDelta = new Vector2(rest.X + place.X, centerSize.Y);
        Right.SizeDelta = new Vector2(rest.X - place.X, centerSize.Y);
        Top.SizeDelta = new Vector2(panelSize.X, rest.Y - place.Y);
        Bottom.SizeDelta = new Vector2(panelSize.X, rest.Y + place.Y);
        Top.AnchoredPosition = new Vector2(-place.X, centerSize.Y);
        Bottom.AnchoredPosition = new Vector2(-place.X, -centerSize.Y);
    }
}
