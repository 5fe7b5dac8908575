using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Math = System.Math;

namespace Yarv;

/// <summary>
/// Pages of items side by side, which the player turns by dragging. Each page is filled row by row. Only so many cells exist as are seen;
/// they are filled anew for the items that come into view. It stands on the object of a <see cref="ScrollView"/> that scrolls sideways.
/// </summary>
[Needs(typeof(ScrollView))]
public sealed class UIScrollPagingGrid : BehaviourBase, IDrag, IPressWithin, IScroll
{
    /// <summary>Speed, in canvas units a second, from which a drag turns the page however short it was.</summary>
    const float FlickSpeed = 310;

    [Stored] public Vector2 ItemSize = new(100);

    /// <summary>On a page.</summary>
    [Stored] public int RowSize = 3;

    /// <summary>On a page; 0 for as many as there is room for.</summary>
    [Stored] public int CulmnFixSize;

    [Stored] public float PaddingLeft;
    [Stored] public float PaddingRight;
    [Stored] public float PaddingTop;
    [Stored] public float PaddingBottom;

    /// <summary>The view that sizes and paddings were made for; what a wider one has more lies between the pages.</summary>
    [Stored] public Vector2 DefaultViewPortSize = Canvas.FullSize;

    /// <summary>Seconds to come to rest on a page.</summary>
    [Stored] public float SnapTime = 0.5f;

    readonly Queue<SceneObject> itemPool = [];
    (SceneObject? Cell, int Item)[] visibleItems = [];
    SceneObject? itemTemplate;
    Action<SceneObject, int>? itemSetupAction;
    Tween? snapping;
    int itemCount;
    int columnSize = 1;
    float pageWidth;
    float viewWidth;

    /// <summary>Runs when another page is reached, and after every set-up.</summary>
    public event Action<UIScrollPagingGrid>? OnChangePage;

    public ScrollView ScrollRect => field == null ? field = Get<ScrollView>()! : field;

    public int PageCount { get; private set; }

    /// <summary>From 0; −1 while there are no pages.</summary>
    public int CurrentPageIndex
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            OnChangePage?.Invoke(this);
        }
    } = -1;

    /// <summary>As in "2/5"; empty while there are no pages.</summary>
    public string PageText => PageCount > 0 ? $"{CurrentPageIndex + 1}/{PageCount}" : "";

    public bool HasNextPage => CurrentPageIndex < PageCount - 1;

    public bool HasPrevPage => CurrentPageIndex > 0;

    int PageItemCount => RowSize * columnSize;

    RectTransform Content => ScrollRect.Content!;

    /// <summary>Length of the strip that lies before the window.</summary>
    float Passed
    {
        get => -Content.AnchoredPosition.X;
        set => Content.AnchoredPosition = Content.AnchoredPosition with { X = -value };
    }

    float GridMargin => (viewWidth - pageWidth) / 2;

    /// <summary>From a page's left edge to its first cell.</summary>
    float Inset => GridMargin + PaddingLeft + (viewWidth - DefaultViewPortSize.X) / 2;

    /// <summary>Shows one cell for each item.</summary>
    /// <param name="callback">Fills a cell; it also gets the item's index.</param>
    public void SetupGrid<TItem, TCell>(IReadOnlyList<TItem> items, TCell template, Action<TItem, TCell, int> callback)
        where TCell : Component =>
        SetupGrid(items.Count, template.Object, (cell, index) => callback(items[index], cell.Get<TCell>()!, index));

    public void SetupGrid(int count, SceneObject template, Action<SceneObject, int> callback)
    {
        if (itemTemplate == template)
            ReturnAllItems();
        else
            Cleanup();
        (itemCount, itemTemplate, itemSetupAction) = (count, template, callback);
        Arrange();
        ResetPosition();
        ShowItems();
        OnChangePage?.Invoke(this);
    }

    /// <summary>Has all cells filled again after their items have changed.</summary>
    public void RefreshVisibleItems()
    {
        foreach (var (cell, item) in visibleItems)
            if (cell != null)
                itemSetupAction!(cell!, item);
    }

    public void PrevPage(Action? onComplete = null) => SetPage(Math.Max(CurrentPageIndex - 1, 0), false, onComplete);

    public void NextPage(Action? onComplete = null) => SetPage(Math.Max(Math.Min(CurrentPageIndex + 1, PageCount - 1), 0), false, onComplete);

    /// <param name="onComplete">Isn't called if the player takes hold of the pages on the way.</param>
    public void SetPage(int pageIndex, bool immediately, Action? onComplete = null)
    {
        StopSnap();
        if (!immediately)
        {
            Snap(pageIndex, onComplete);
            return;
        }

        Passed = pageIndex * pageWidth;
        CurrentPageIndex = pageIndex;
        ShowItems();
        ScrollRect.StopMoving();
        onComplete?.Invoke();
    }

    /// <summary>Leaves the pages where they are.</summary>
    public void StopSnap()
    {
        snapping?.Kill();
        snapping = null;
    }

    /// <summary>Shows nothing, on one page.</summary>
    public void Clear()
    {
        ReturnAllItems();
        itemCount = 0;
        PageCount = 1;
        Content.Size = Content.Size with { X = 0 };
        ResetPosition();
        OnChangePage?.Invoke(this);
    }

    /// <summary>Destroys all cells.</summary>
    public void Cleanup()
    {
        ReturnAllItems();
        while (itemPool.TryDequeue(out var cell))
            Destroy(cell);
    }

    public void OnPressWithin(PointerEvent e)
    {
        StopSnap();
        ScrollRect.StopMoving();
        ScrollRect.Enabled = true;
    }

    /// <summary>Pages that were stopped by a tap come to rest.</summary>
    public void OnReleaseWithin(PointerEvent e)
    {
        if (e.Dragging)
            return;
        if (Passed > 0 && Passed < Content.Size.X - viewWidth)
            StartSnap();
        else
            CurrentPageIndex = NearestPage();
    }

    public void OnBeginDrag(PointerEvent e)
    {
    }

    public void OnDrag(PointerEvent e) => ShowItems();

    public void OnEndDrag(PointerEvent e)
    {
        StopSnap();
        StartSnap();
    }

    public void OnScroll(PointerEvent e)
    {
        if (e.Wheel < 0)
            NextPage();
        else
            PrevPage();
    }

    protected override void OnDestroyed() => StopSnap();

    void Arrange()
    {
        viewWidth = (ScrollRect.Viewport != null ? ScrollRect.Viewport : ScrollRect.RectTransform).Size.X;
        columnSize = CulmnFixSize > 0 ? CulmnFixSize : (int)(viewWidth / ItemSize.X);
        if (CulmnFixSize <= 0 && PageWidth() > viewWidth)
            columnSize--;
        columnSize = Math.Max(columnSize, 1);
        pageWidth = PageWidth();
        PageCount = (itemCount + PageItemCount - 1) / PageItemCount;

        Content.Pivot = Content.AnchorMin = Content.AnchorMax = new Vector2(0, 0.5f);
        Content.SizeDelta = new Vector2(2 * GridMargin + PageCount * pageWidth, ItemSize.Y * RowSize + PaddingTop + PaddingBottom);
        visibleItems = new (SceneObject?, int)[PageItemCount + 2 * RowSize];
    }

    float PageWidth() => viewWidth - DefaultViewPortSize.X + ItemSize.X * columnSize + PaddingLeft + PaddingRight;

    void ResetPosition()
    {
        StopSnap();
        ScrollRect.StopMoving();
        ScrollRect.Enabled = true;
        Content.AnchoredPosition = default;
        CurrentPageIndex = NearestPage();
    }

    int NearestPage() => LimitToPages((int)MathF.Floor((GridMargin + Passed) / pageWidth + 0.5f));

    int LimitToPages(int page) => Math.Min(Math.Max(page, 0), PageCount - 1);

    /// <summary>Fills the columns from the first that is seen on. Cells that were left behind come back at the other end.</summary>
    void ShowItems()
    {
        if (itemCount == 0)
            return;
        var page = (int)MathF.Floor((Passed - Inset) / pageWidth);
        var column = (int)MathF.Floor((Passed - Inset - page * pageWidth) / ItemSize.X);
        var first = Math.Max(page * columnSize + Math.Min(column, columnSize), 0);
        for (var place = first * RowSize; place < first * RowSize + visibleItems.Length; place++)
            Show(place);
    }

    /// <param name="place">Counts downwards and then to the right, through all pages.</param>
    void Show(int place)
    {
        var (column, row) = Math.DivRem(place, RowSize);
        var (page, columnOnPage) = Math.DivRem(column, columnSize);
        var item = page * PageItemCount + row * columnSize + columnOnPage;
        ref var slot = ref visibleItems[place % visibleItems.Length];
        if (item >= itemCount || slot.Cell != null && slot.Item == item)
            return;
        if (slot.Cell == null)
            slot.Cell = TakeCell();
        slot.Item = item;
        var x = Inset + page * pageWidth + ItemSize.X * (columnOnPage + 0.5f);
        slot.Cell!.Transform.LocalPosition = new Vector3(x, ItemSize.Y * ((RowSize - 1) / 2f - row), 0);
        itemSetupAction!(slot.Cell!, item);
    }

    SceneObject TakeCell()
    {
        var cell = itemPool.TryDequeue(out var spare) && spare != null ? spare : Instantiate(itemTemplate!, Content);
        cell.Active = true;
        return cell;
    }

    /// <summary>Also takes whatever else the content shows, such as samples that a template holds.</summary>
    void ReturnAllItems()
    {
        foreach (var (cell, _) in visibleItems)
            Return(cell);
        Array.Clear(visibleItems);
        foreach (var child in Content.Children)
            if (child.Object.Active)
                Return(child.Object);
    }

    void Return(SceneObject? cell)
    {
        if (cell == null)
            return;
        cell.Active = false;
        itemPool.Enqueue(cell);
    }

    void StartSnap()
    {
        var speed = ScrollRect.Velocity.X;
        CurrentPageIndex = NearestPage();
        var beyond = Passed - CurrentPageIndex * pageWidth;
        if (MathF.Abs(beyond) > DefaultViewPortSize.X / 2)
            CurrentPageIndex = LimitToPages(CurrentPageIndex + MathF.Sign(beyond));
        var target = speed > FlickSpeed ? (int)MathF.Floor(Passed / pageWidth)
            : speed < -FlickSpeed ? (int)MathF.Floor((Passed + 2 * GridMargin) / pageWidth) + 1
            : CurrentPageIndex;
        Snap(LimitToPages(target), null);
    }

    void Snap(int page, Action? onComplete)
    {
        ScrollRect.Enabled = false;
        snapping = Content.AnchorTo(Axis.X, -Math.Max(page, 0) * pageWidth, SnapTime).Ease(Ease.OutQuad).OnUpdate(ShowItems).OnComplete(() =>
        {
            snapping = null;
            ScrollRect.Enabled = true;
            CurrentPageIndex = page;
            onComplete?.Invoke();
        });
    }
}
