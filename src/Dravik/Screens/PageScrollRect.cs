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
        snapping = Content!.AnchorTo(Axis.X, page * pageWidth, 0.25).Ease(Ease.InOutSine);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var grid = Content!.Get<GridLayout>()!;
        pageWidth = grid.Cell.X + grid.Spacing.X;
    }

    /// <summary>Later pages have lower numbers, as the content stands farther to the left.</summary>
    int NearestPage() => (int)MathF.Round(Content!.AnchoredPosition.X / pageWidth);
}
