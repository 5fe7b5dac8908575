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
        var view = kit.Make<ScrollView>(parent, "pages", place);
        (view.Horizontal, view.Vertical) = (true, false);
        view.Add<HitArea>();
        view.Add<ClipRect>();
        view.Content = kit.Box(view, "content", Place.Left(0));

        var grid = view.Add<UIScrollPagingGrid>();
        (grid.ItemSize, grid.RowSize, grid.CulmnFixSize) = (cell, rows, columns);
        grid.DefaultViewPortSize = view.RectTransform.Size;
        grid.PaddingLeft = grid.PaddingRight = (view.RectTransform.Size.X - columns * cell.X) / 2;
        return grid;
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
        var view = kit.Make<ScrollView>(parent, "page bar", place, 5 * size + 4 * 12 + 8, size + 6);
        (view.Horizontal, view.Vertical) = (true, false);
        view.Add<HitArea>();
        view.Add<ClipRect>();
        view.Content = kit.Box(view, "numbers", Place.Left(0).Sized(0, size));

        var list = view.Content.Add<RecyclingList>();
        (list.Spacing, list.Padding) = (12, 4);
        kit.PageButton(list, size, onPage);
        return view.Content.Add<ScrollPageJampUI>();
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
