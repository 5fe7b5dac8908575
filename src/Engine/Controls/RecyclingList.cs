using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// A long list made of few rows, which come back at the other end. It stands on the content of a <see cref="ScrollView"/>; its first child
/// is the template of all rows and is itself never shown. Rows follow each other downwards, or to the right in a view that only scrolls so.
/// </summary>
[Needs(typeof(RectTransform))]
public sealed class RecyclingList : Component
{
    readonly List<(SceneObject Row, int Index)> rows = [];
    ScrollView? view;
    Action<int, SceneObject, bool>? onRow;
    bool isStale;
    int first;

    /// <summary>Between two rows.</summary>
    [Stored] public float Spacing;

    /// <summary>Before the first row and after the last.</summary>
    [Stored] public float Padding;

    /// <summary>How many rows the list seems to have. Its length follows at once.</summary>
    public int Count
    {
        get;
        set
        {
            field = Math.Max(value, 0);
            var length = 2 * Padding + Math.Max(field * Pitch - Spacing, 0);
            var size = Rect.Size;
            Rect.Size = IsAcross ? size with { X = length } : size with { Y = length };
            Refresh();
        }
    }

    /// <summary>
    /// Fills a row: its index, the row, and whether there is something at that index. There is one handler; a new one is called before the
    /// next picture.
    /// </summary>
    public Action<int, SceneObject, bool>? OnRow
    {
        get => onRow;
        set
        {
            onRow = value;
            isStale = true;
        }
    }

    RectTransform Rect => (RectTransform)Transform;

    RectTransform Template => (RectTransform)Transform.Child(0);

    bool IsAcross => view is { Horizontal: true, Vertical: false };

    float Pitch => (IsAcross ? Template.Size.X : Template.Size.Y) + Spacing;

    /// <summary>Has all rows filled anew.</summary>
    public void Refresh()
    {
        isStale = true;
        Place();
    }

    /// <summary>Moves rows that went out of the window to where one is missing.</summary>
    internal void Place()
    {
        if (rows.Count == 0)
            return;
        MakeRows();
        var now = Math.Clamp((int)MathF.Floor((Hidden() - Padding) / Pitch), 0, Math.Max(Count - rows.Count, 0));
        if (now == first && !isStale)
            return;
        first = now;
        var all = isStale;
        isStale = false;
        for (var index = first; index < first + rows.Count; index++)
            if (all || rows[index % rows.Count].Index != index)
                Fill(index);
    }

    protected override void OnCreated()
    {
        view = Get<ScrollView>(Scope.Parents);
        if (Transform.ChildCount == 0)
            return;
        Template.Object.Active = false;
        if (view == null)
            return;
        view.Rows = this;
        MakeRows();
    }

    /// <summary>As many as the window shows, and two more.</summary>
    void MakeRows()
    {
        var window = IsAcross ? view!.Window.Width : view!.Window.Height;
        for (var needed = (int)MathF.Ceiling(window / MathF.Max(Pitch, 1)) + 2; rows.Count < needed; isStale = true)
            rows.Add((Instantiate(Template.Object, Transform), -1));
    }

    /// <summary>Length of the content before the window.</summary>
    float Hidden()
    {
        var (area, window) = (view!.Area, view.Window);
        return IsAcross ? window.X - area.X : area.Top - window.Top;
    }

    void Fill(int index)
    {
        var (row, _) = rows[index % rows.Count];
        rows[index % rows.Count] = (row, index);
        if (row == null)
            return;
        var rect = row.Rect!;
        var way = Padding + index * Pitch;
        if (IsAcross)
        {
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = 0 }, rect.AnchorMax with { X = 0 });
            rect.AnchoredPosition = rect.AnchoredPosition with { X = way + rect.Pivot.X * rect.Size.X };
        }
        else
        {
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { Y = 1 }, rect.AnchorMax with { Y = 1 });
            rect.AnchoredPosition = rect.AnchoredPosition with { Y = -way - (1 - rect.Pivot.Y) * rect.Size.Y };
        }

        row.Active = index < Count;
        try
        {
            onRow?.Invoke(index, row, index < Count);
        }
        catch (Exception e)
        {
            Log.Exception(e, row.ToString());
        }

        Layout.RebuildNow(rect);
    }
}
