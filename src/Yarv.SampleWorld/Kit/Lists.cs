using System;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Windows with content that scrolls.</summary>
public static class Lists
{
    const float BarWidth = 10;

    /// <summary>Room for the lines and shadows that reach beyond the cells at the window's edge.</summary>
    const float RimOfCells = 4;

    /// <summary>A view whose content is a column that grows with what is put into it.</summary>
    public static ScrollView Column(this Kit kit, Component parent, Place place, float spacing = 8)
    {
        var view = kit.ScrollView(parent, place);
        var column = view.Content!.Add<ColumnLayout>();
        (column.Spacing, column.FillsWidth) = (spacing, true);
        view.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        return view;
    }

    /// <summary>A list of any length whose rows are copies of one.</summary>
    public static RecyclingList Rows(this Kit kit, Component parent, Place place, Func<Component, Component> row, float spacing = 8)
    {
        var list = kit.ScrollView(parent, place).Content!.Add<RecyclingList>();
        list.Spacing = spacing;
        row(list);
        return list;
    }

    /// <summary>A list of cells that it makes from a template by itself, for <see cref="UIScrollList.UIListCreate"/>.</summary>
    public static UIScrollList LoadedList(this Kit kit, Component parent, Place place, Vector2 cell, int columns, float spacing = 8)
    {
        var view = kit.ScrollView(parent, place);
        var grid = view.Content!.Grid(cell, columns, spacing);
        grid.PaddingLeft = grid.PaddingTop = grid.PaddingBottom = RimOfCells;
        view.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        var list = view.Add<UIScrollList>();
        (list.Scroll, list.Contents) = (view, view.Content!);
        view.OnScrolled.Bind(list.ItemActiveSet);
        return list;
    }

    /// <summary>
    /// Copies of a built-in template below each other, for <see cref="UIList{T}.Init"/>. Their pivots stand on the place's upper left corner.
    /// </summary>
    public static TList Stack<TList, TModel>(this Kit kit, Component parent, Place place) where TList : UIList<TModel>, new()
    {
        var stack = kit.Make<TList>(parent, "stack", place);
        stack.Root = kit.Box(stack, "items", Place.At(0, 0));
        return stack;
    }

    /// <summary>Has whatever is put into a rectangle stand in columns.</summary>
    public static GridLayout Grid(this Component content, Vector2 cell, int columns, float spacing = 8)
    {
        var grid = content.Add<GridLayout>();
        (grid.Cell, grid.Spacing, grid.Constraint, grid.ConstraintCount) = (cell, new(spacing), GridConstraint.Columns, columns);
        return grid;
    }

    /// <summary>An empty view that scrolls up and down, with a bar at its right.</summary>
    public static ScrollView ScrollView(this Kit kit, Component parent, Place place)
    {
        var view = kit.Make<ScrollView>(parent, "view", place);
        view.Add<HitArea>();
        var window = kit.Box(view, "window", Place.Fill(right: BarWidth + 4));
        window.Add<ClipRect>();
        view.Viewport = window;
        view.Content = kit.Box(window, "content", Place.Strip(0, 0));
        view.VerticalBar = kit.Bar(view);
        return view;
    }

    static Scrollbar Bar(this Kit kit, Component view)
    {
        var bar = kit.Make<Scrollbar>(view, "bar", Place.Fill());
        var rect = bar.RectTransform;
        (rect.AnchorMin, rect.SizeDelta, rect.AnchoredPosition) = (new Vector2(1, 0), new Vector2(BarWidth, 0), new Vector2(-BarWidth / 2, 0));
        kit.Picture(bar, "ui/scroll_bar", Place.Fill()).HitTest = true;
        bar.Vertical = true;
        bar.Handle = kit.Picture(bar, "ui/scroll_handle", Place.Fill()).RectTransform;
        return bar;
    }
}
