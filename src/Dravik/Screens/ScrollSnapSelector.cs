using System;
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>A view over pages, side by side, below each other or both, that glides to the nearest one.</summary>
public sealed class ScrollSnapSelector : ScrollView
{
    /// <summary>Where it stands, as a share of the whole way, that counts as arrived.</summary>
    const float Nearness = 0.009f;

    /// <summary>Shown while there is a page on that side.</summary>
    [Stored] public SceneObject? LeftButon;

    [Stored] public SceneObject? RightButon;
    [Stored] public int HorizontalPages = 3;
    [Stored] public int VerticalPages = 3;

    /// <summary>Share of the way left that is gone in a second, were the speed to stay.</summary>
    [Stored] public float Smooth = 10;

    Vector2? targetPosition;
    int hIndex;
    int vIndex;
    bool dragging;

    /// <summary>Gets the page's number across and up, from 0.</summary>
    public event Action<int, int>? OnChangeIndex;

    public void Setup(int horizontalCount, int verticalCount)
    {
        if (horizontalCount == 0 || verticalCount == 0)
            return;
        (HorizontalPages, VerticalPages) = (horizontalCount, verticalCount);
        targetPosition = GetSnapPosition();
        UpdateLeftRightButton();
    }

    public void NextPage() => Turn(1, 0);

    public void PrevPage() => Turn(-1, 0);

    /// <summary>Turns a page, and no second one on the way.</summary>
    public override void OnScroll(PointerEvent e)
    {
        if (!TakesInput || targetPosition != Normalized)
            return;
        var step = MathF.Sign(e.Wheel);
        Turn(Vertical ? 0 : -step, Vertical ? step : 0);
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        dragging = true;
        ShowButtons(false, false);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        dragging = false;
        UpdateIndex();
        UpdateLeftRightButton();
        targetPosition = GetSnapPosition();
    }

    protected override void OnFirstFrame()
    {
        if (targetPosition is null)
            ShowButtons(false, false);
    }

    protected override void OnFrame()
    {
        if (dragging || targetPosition is not { } target || Normalized is var place && place == target)
            return;
        place = Vector2.Lerp(place, target, MathF.Min(Smooth * (float)Clock.Delta, 1));
        Normalized = Vector2.Distance(place, target) < Nearness ? target : place;
    }

    void Turn(int across, int up)
    {
        hIndex = System.Math.Clamp(hIndex + across, 0, HorizontalPages - 1);
        vIndex = System.Math.Clamp(vIndex + up, 0, VerticalPages - 1);
        OnChangeIndex?.Invoke(hIndex, vIndex);
        UpdateLeftRightButton();
        targetPosition = GetSnapPosition();
    }

    Vector2 GetSnapPosition() => new(
        Horizontal ? hIndex * Step(HorizontalPages) : Normalized.X,
        Vertical ? vIndex * Step(VerticalPages) : Normalized.Y);

    void UpdateIndex()
    {
        var before = (hIndex, vIndex);
        if (Horizontal)
            hIndex = GetSmoothingIndex(hIndex, Normalized.X, HorizontalPages);
        if (Vertical)
            vIndex = GetSmoothingIndex(vIndex, Normalized.Y, VerticalPages);
        if (before != (hIndex, vIndex))
            OnChangeIndex?.Invoke(hIndex, vIndex);
    }

    void UpdateLeftRightButton() => ShowButtons(hIndex > 0, hIndex + 1 < HorizontalPages);

    void ShowButtons(bool left, bool right)
    {
        if (LeftButon != null && RightButon != null)
            (LeftButon.Active, RightButon.Active) = (left, right);
    }

    /// <summary>A tenth of a page is enough to get to the next one.</summary>
    static int GetSmoothingIndex(int current, float place, int pages)
    {
        if (pages < 2)
            return 0;
        var at = place / Step(pages);
        var (before, after) = ((int)MathF.Round(at - 0.4f), (int)MathF.Round(at + 0.4f));
        var index = before != current ? before : after != current ? after : (int)MathF.Round(at);
        return System.Math.Clamp(index, 0, pages - 1);
    }

    static float Step(int pages) => pages > 1 ? 1f / (pages - 1) : 0;
}
