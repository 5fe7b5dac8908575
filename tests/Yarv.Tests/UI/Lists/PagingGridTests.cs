/*
 * Checks a grid that scrolls by whole pages and reuses its cells. Fill hands over a number of
 * items and a callback that names each cell after its item, and Place and Seen find the cells
 * again by these names. Page changes are recorded through OnChangePage. Drags, presses and the
 * wheel then move the content, and after enough frames it must rest on a multiple of 576.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>Pages of 4 × 3 cells, 576 wide.</summary>
public sealed class PagingGridTests : TouchScreenTest
{
    readonly UIScrollPagingGrid grid;
    readonly SceneObject cell;
    readonly List<int> pages = [];

    public PagingGridTests()
    {
        grid = Make<HitArea>(Canvas, 0, 0, 576, 400).Add<UIScrollPagingGrid>();
        (grid.ScrollRect.Horizontal, grid.ScrollRect.Vertical) = (true, false);
        grid.ScrollRect.Content = Box(grid);
        grid.ItemSize = new Vector2(130, 130);
        (grid.PaddingLeft, grid.PaddingRight) = (28, 28);
        cell = Make<Image>(Canvas, 0, 0, 100, 100).Object;
        cell.Active = false;
        grid.OnChangePage += g => pages.Add(g.CurrentPageIndex);
    }

    [Theory]
    [InlineData(0, 0, -1, false)]
    [InlineData(10, 1, 0, false)]
    [InlineData(13, 2, 0, true)]
    public void There_are_as_many_pages_as_the_items_need(int items, int pageCount, int current, bool hasNext)
    {
        Fill(items);
        // A page takes 12 items, so 13 need a second one. Without items there is no page, and the
        // current index is -1.
        Assert.Equal((pageCount, current, hasNext), (grid.PageCount, grid.CurrentPageIndex, grid.HasNextPage));
        // Even the empty grid reports its index, otherwise the list would have no last entry.
        Assert.Equal(current, pages[^1]);
    }

    [Fact]
    public void Items_run_row_by_row_on_each_page()
    {
        Fill(13);
        // Places are the middles of cells, hence the 65. Item 4 starts the second row, below item
        // 0, and item 12 starts the second page.
        Assert.Equal([28 + 65, 28 + 65, 28 + 65 + 130, 576 + 28 + 65], new[] { 0, 4, 1, 12 }.Select(item => Place(item).X));
        Assert.Equal([130, 0, 130, 130], new[] { 0, 4, 1, 12 }.Select(item => Place(item).Y));
    }

    /// <summary>Ways are to the left, over so many frames.</summary>
    [Theory]
    [InlineData(1, 200, 60, 1)]
    [InlineData(1, 330, 60, 2)]
    [InlineData(1, -330, 60, 0)]
    [InlineData(1, 60, 4, 2)]
    [InlineData(1, -60, 4, 0)]
    [InlineData(0, -200, 10, 0)]
    [InlineData(3, 200, 10, 3)]
    public void A_far_or_fast_drag_turns_the_page(int from, float way, int frames, int to)
    {
        Fill(48);
        grid.SetPage(from, true);
        Drag(way, frames);
        Frames(40);
        // A slow drag of 200 is less than half a page and falls back, while 330 is more and turns.
        // A drag of 60 in 4 frames turns because it is fast. Pages 0 and 3 are the ends for 48
        // items, so drags beyond them change nothing.
        Assert.Equal((to, to * -576f), (grid.CurrentPageIndex, grid.ScrollRect.Content!.AnchoredPosition.X));
        Assert.True(grid.ScrollRect.Enabled);
    }

    [Fact]
    public void Every_item_in_view_has_a_cell_wherever_the_pages_stand()
    {
        Fill(200);
        grid.SetPage(5, true);
        Assert.Equal(Enumerable.Range(60, 12), Seen());
        grid.NextPage();
        for (var i = 0; i < 30; i++)
        {
            Frame();
            // A window of one page holds four columns of three cells. Only when middles lie
            // exactly on both edges are there three columns, hence 9.
            Assert.True(Seen().Count() >= 9);
        }

        Assert.Equal(Enumerable.Range(72, 12), Seen());
        // For 200 items there are at most 18 cells, six columns, as those that leave the window
        // are used again.
        Assert.True(grid.ScrollRect.Content!.ChildCount <= 18);
        Fill(3);
        Assert.Equal([0, 1, 2], Seen());
    }

    [Fact]
    public void The_wheel_turns_pages()
    {
        Fill(48);
        // The pointer has to be over the grid for the wheel to reach it.
        Input.Move(0, OnStage(300, 200));
        foreach (var (notches, page) in new[] { (-1, 1), (-1, 2), (1, 1) })
        {
            Input.Scroll(notches);
            Frames(40);
            Assert.Equal((page, page * -576f), (grid.CurrentPageIndex, grid.ScrollRect.Content!.AnchoredPosition.X));
        }
    }

    [Fact]
    public void A_press_stops_the_pages_and_its_release_brings_them_to_rest()
    {
        Fill(48);
        // The turn is animated here, so that the press after three frames catches it on its way.
        grid.SetPage(2, false);
        Frames(3);
        Press(300, 200);
        var stopped = grid.ScrollRect.Content!.AnchoredPosition.X;
        Frames(10);
        Assert.Equal(stopped, grid.ScrollRect.Content.AnchoredPosition.X);
        Assert.True(grid.ScrollRect.Enabled);
        Release(300, 200);
        Frames(40);
        Assert.Equal(0, grid.ScrollRect.Content.AnchoredPosition.X % 576);
    }

    void Fill(int count) => grid.SetupGrid(count, cell, (made, item) => made.Name = $"{item}");

    static void Drag(float way, int frames)
    {
        // The way is centred on the page, so that drags to either side stay inside it: 200 runs
        // from 388 to 188.
        var from = 288 + way / 2;
        Press(from, 200);
        for (var i = 1; i <= frames; i++)
            Move(from - way * i / frames, 200);
        Release(from - way, 200);
    }

    Vector2 Place(int item)
    {
        foreach (var child in grid.ScrollRect.Content!.Children)
            if (child.Object.Name == $"{item}")
                return new Vector2(child.LocalPosition.X, child.LocalPosition.Y);
        // An item without a cell yields zero for both coordinates.
        return default;
    }

    /// <summary>Items whose cells lie in the window.</summary>
    IEnumerable<int> Seen()
    {
        var content = grid.ScrollRect.Content!;
        List<int> seen = [];
        foreach (var child in content.Children)
            if (child.Object.Active && child.LocalPosition.X + content.AnchoredPosition.X is > 0 and < 576)
                seen.Add(int.Parse(child.Object.Name));
        return seen.Order();
    }
}
