using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Math = System.Math;

namespace Yarv;

/// <summary>A scrolling list with an item for each model. Items far outside the window are switched off.</summary>
public sealed class UIScrollList : BehaviourBase
{
    /// <summary>Holds the items and usually lays them out as a grid.</summary>
    [Stored] public RectTransform Contents;

    /// <summary>Without it, all items stay switched on.</summary>
    [Stored] public ScrollView? Scroll;

    readonly AssetHolder<SceneObject> template = new();
    readonly List<SceneObject> itemList = [];
    float rowHeight;
    int nowViewTopItem;
    bool isInit;

    /// <summary>Steps that fill the list anew. A fill under way ends where it is.</summary>
    /// <param name="callback">Gets the model, its item and its index among all models.</param>
    /// <param name="filter">Leaves models out; the others close up.</param>
    /// <param name="viewCount">Shows only a window of that many models; 0 for all.</param>
    /// <param name="pages">Number of the window, from 0.</param>
    public IEnumerator UIListCreate<TModel, TItem>(
        TModel[] models, string templateName, Action<TModel, TItem, int> callback, Predicate<TModel>? filter = null, int viewCount = 0,
        int pages = 0) where TItem : Component
    {
        isInit = false;
        if (Scroll != null)
            Scroll.Normalized = Scroll.Normalized with { Y = 1 };
        SwitchLayout(true);
        Clear();
        var request = template.LoadUITemplate(templateName);
        yield return request;
        if (!request.IsCompleted)
            yield break;

        var item = template.Asset!;
        rowHeight = item.Rect!.Size.Y;
        var shown = models.Select((model, index) => (model, index)).Where(m => filter?.Invoke(m.model) ?? true);
        if (viewCount > 0)
            shown = shown.Skip(viewCount * pages).Take(viewCount);
        foreach (var (model, index) in shown)
        {
            var made = Instantiate(item, Contents);
            itemList.Add(made);
            callback(model, made.Get<TItem>()!, index);
        }

        nowViewTopItem = 0;
        isInit = true;
    }

    /// <summary>For the scroll view to call when it has moved.</summary>
    public void ItemActiveSet(Vector2 position)
    {
        if (!isInit || Scroll == null)
            return;
        var top = (int)(Contents.AnchoredPosition.Y / (rowHeight + ItemSpace));
        if (top == nowViewTopItem)
            return;
        nowViewTopItem = top;
        ActiveChange();
    }

    public void Clear()
    {
        foreach (var child in Contents.Children)
            Destroy(child.Object);
        itemList.Clear();
    }

    public SceneObject[] GetItems() => [.. itemList];

    protected override void OnDestroyed() => template.Release();

    float ItemSpace => Contents.Get<GridLayout>() is { } grid ? grid.Spacing.Y : 0;

    void ActiveChange()
    {
        // Whatever is switched off now must leave its place free.
        SwitchLayout(false);
        var columns = Contents.Get<GridLayout>() is { } grid ? Math.Max(grid.ConstraintCount, 1) : 1;
        var rowsInView = (int)(Scroll!.RectTransform.Size.Y / rowHeight) + 1;
        for (var i = 0; i < itemList.Count; i++)
        {
            var row = i / columns - nowViewTopItem;
            if (itemList[i] != null)
                itemList[i].Active = row >= -1 && row <= rowsInView + 1;
        }
    }

    void SwitchLayout(bool on)
    {
        if (Contents.Get<SizeFitter>() is { } fitter)
            fitter.Enabled = on;
        if (Contents.Get<LayoutGroup>() is { } layout)
            layout.Enabled = on;
    }
}
