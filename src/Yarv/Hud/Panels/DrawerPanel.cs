/*
 * Slides PanelRoot between ClosedY and 0, in turn with the HUD's lower menu: that is told to close
 * when the drawer starts to open, and to open again when the drawer starts to close, not when it
 * has gone.
 */
using Engine;

namespace Yarv;

/// <summary>A panel that slides in from below, in the place of the HUD's lower menu.</summary>
public abstract class DrawerPanel : PanelBase
{
    const double SlideTime = 0.25;

    [Stored] public RectTransform PanelRoot;

    /// <summary>Where it lies out of sight, in canvas units.</summary>
    protected abstract float ClosedY { get; }

    public void OnClickCloseButton()
    {
        if (IsOpened)
            Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The opening tween starts from wherever the root lies, so it has to wait at ClosedY; X
        // stays as stored.
        PanelRoot.AnchoredPosition = PanelRoot.AnchoredPosition with { Y = ClosedY };
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        if (LocalPlayer.Hud() is { } hud)
            hud.CloseBottom();
    }

    protected override Tween CreateOpenTween() => PanelRoot.AnchorTo(Axis.Y, 0, SlideTime).Ease(Ease.OutQuad);

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        if (LocalPlayer.Hud() is { } hud)
            hud.OpenBottom();
    }

    protected override Tween CreateCloseTween() => PanelRoot.AnchorTo(Axis.Y, ClosedY, SlideTime).Ease(Ease.OutQuad);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // Only after the slide, which could not be seen on an inactive object.
        Object.Active = false;
    }
}
