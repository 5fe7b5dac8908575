using System;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Lists in pages, and ways to turn them.</summary>
public static class Paging
{
    /// <summary>Pages of cells side by side, as wide as the place. The cells are told by <see cref="UIScrollPagingGrid.SetupGrid"/>.</summary>
    public static UIScrollPagingGrid PagingGrid(this Kit kit, Component parent, Place place, Vector2 cell, int rows, int columns)
    {
        var view = kit.SideView<ScrollView>(parent, place);
        var grid = view.Add<UIScrollPagingGrid>();
        (grid.ItemSize, grid.RowSize, grid.CulmnFixSize) = (cell, rows, columns);
        grid.DefaultViewPortSize = view.RectTransform.Size;
        grid.PaddingLeft = grid.PaddingRight = (view.RectTransform.Size.X - columns * cell.X) / 2;
        return grid;
    }

    /// <summary>
    /// A card whose cells stay where they are while pages take turns; below them stand the page, the arrows and how many things there are.
    /// <see cref="UITabList.UIListCreate"/> fills it.
    /// </summary>
    public static UITabList TabList(this Kit kit, Component parent, Place place, Vector2 cell, int rows, int columns, float spacing = 8)
    {
        var card = kit.Card(parent, place);
        var list = card.Add<UITabList>();
        list.ViewCount = rows * columns;
        list.Contents = kit.Box(card, "items", Place.Fill(12, 12, 12, 90));
        list.Contents.Grid(cell, columns, spacing);
        list.BackButton = kit.RoundButton(card, "back", Place.BottomLeft(20, 20), list.Back, ButtonKind.Normal).Object;
        list.NextButton = kit.RoundButton(card, "next", Place.BottomRight(20, 20), list.Next, ButtonKind.Normal).Object;
        list.BackButton.Active = list.NextButton.Active = false;
        list.PageIndexText = kit.Text(card, "", Lettering.Heading, Place.Bottom(44));
        var total = kit.Box(card, "total", Place.Bottom(20).Sized(120, 20)).Add<RowLayout>();
        (total.SetsWidth, total.Alignment) = (true, TextAlignment.MiddleCentre);
        list.ItemMaxText = kit.Text(total, "0", Lettering.Note, Place.Middle());
        kit.Text(total, "件", Lettering.Note, Place.Middle());
        return list;
    }

    /// <summary>Round buttons at both sides of a grid, shown while there is a page on that side.</summary>
    public static void PageArrows(this Kit kit, UIScrollPagingGrid grid, Component parent, Place back, Place next, Action onBack, Action onNext)
    {
        var arrows = parent.Add<UIScrollPagingGridMoveButton>();
        arrows.Scroll = grid;
        arrows.PrevButton = kit.RoundButton(parent, "back", back, onBack, ButtonKind.Normal).Object;
        arrows.NextButton = kit.RoundButton(parent, "next", next, onNext, ButtonKind.Normal).Object;
    }

    /// <summary>A row of page numbers; the handler gets the page, counted from 1.</summary>
    public static ScrollPageJampUI PageBar(this Kit kit, Component parent, Place place, Action<int> onPage)
    {
        const float size = 64;
        var content = kit.SideView<ScrollView>(parent, place, 5 * size + 4 * 12 + 8, size + 6).Content!;
        content.SizeDelta = new(0, size);
        var list = content.Add<RecyclingList>();
        (list.Spacing, list.Padding) = (12, 4);
        kit.PageButton(list, size, onPage);
        return content.Add<ScrollPageJampUI>();
    }

    /// <summary>A row of whatever is put into its content, all of one size. Its kind says how it comes to rest.</summary>
    public static T PageRow<T>(this Kit kit, Component parent, Place place, Vector2 page, float spacing = 0) where T : ScrollView, new()
    {
        var view = kit.SideView<T>(parent, place);
        view.Content!.Grid(page, 1, spacing).Constraint = GridConstraint.Rows;
        var fitter = view.Content!.Add<SizeFitter>();
        (fitter.Width, fitter.Height) = (FitKind.Preferred, FitKind.Preferred);
        return view;
    }

    /// <summary>An empty view that scrolls to the left and right.</summary>
    static T SideView<T>(this Kit kit, Component parent, Place place, float width = 0, float height = 0) where T : ScrollView, new()
    {
        var view = kit.Make<T>(parent, "pages", place, width, height);
        (view.Horizontal, view.Vertical) = (true, false);
        view.Add<HitArea>();
        view.Add<ClipRect>();
        view.Content = kit.Box(view, "content", Place.Left(0));
        return view;
    }

    static void PageButton(this Kit kit, Component list, float size, Action<int> onPage)
    {
        var node = kit.Make<PageButtonNode>(list, "page", Place.Left(0), size, size);
        (node.NormalSprite, node.SelectedSprite) = (kit.Sprites["ui/button_small_paper"], kit.Sprites["ui/button_small_coral"]);
        var button = node.Button = kit.Button(node, "button", Place.Fill(1, 3, 1, 3), "ui/button_small_paper", node.OnClickAction);
        var face = button.TargetTransform!;
        node.Bg = button.ButtonBg!;
        node.NumText = kit.Text(face, "", (Lettering.Button with { Size = 26 }).On(Palette.Coral), Place.Fill(4, 0, 4, 7));
        node.OutLineColor = node.NumText.Get<Outline>()!;
        node.Filter = kit.Picture(face, "ui/button_small_off", Place.Fill());
        node.MovePageAction.Bind(onPage);
    }
}
