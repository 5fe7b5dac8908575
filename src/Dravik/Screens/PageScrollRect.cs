using System;
using Engine;

namespace Dravik;

/// <summary>A view over a row of pages that comes to rest on a whole one. The content's grid tells how wide a page is.</summary>
public sealed class PageScrollRect : ScrollView
{
    /// <summary>Last step of the finger, in pixels, that turns the page however short the drag was.</summary>
    const float FlickStep = 5;

    float pageWidth;
    float lastStep;
    int pressedPage;
    Tween? snapping;

    public override void OnPressWithin(PointerEvent e)
    {
        base.OnPressWithin(e);
        snapping?.Kill();
        pressedPage = NearestPage();
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        lastStep = e.Step.X;
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        StopMoving();
        var page = NearestPage();
        if (page == pressedPage && MathF.Abs(lastStep) >= FlickStep)
            page += MathF.Sign(lastStep);
        SnapTo(page);
    }

    /// <summary>Turns a page, and no second one on the way.</summary>
    public override void OnScroll(PointerEvent e)
    {
        if (!TakesInput || snapping is { Waiting: true })
            return;
        StopMoving();
        var last = 1 - (int)MathF.Round(Content!.Rect.Width / pageWidth);
        SnapTo(System.Math.Clamp(NearestPage() + MathF.Sign(e.Wheel), last, 0));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var grid = Content!.Get<GridLayout>()!;
        pageWidth = grid.Cell.X + grid.Spacing.X;
    }

    void SnapTo(int page) => snapping = Content!.AnchorTo(Axis.X, page * pageWidth, 0.25).Ease(Ease.InOutSine);

    /// <summary>Later pages have lower numbers, as the content stands farther to the left.</summary>
    int NearestPage() => (int)MathF.Round(Content!.AnchoredPosition.X / pageWidth);
}
