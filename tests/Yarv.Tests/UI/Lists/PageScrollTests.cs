/*
 * Checks where a row of pages comes to rest after a drag, a flick or a turn of the wheel. The
 * constructor builds the view as a template and keeps the instantiated copy in the same field.
 * Page n lies at -200 × n, so the tests read the page from the position of the content.
 */
using System.Numerics;
using Dravik;

namespace Yarv.Tests;

/// <summary>Pages of 200.</summary>
public sealed class PageScrollTests : TouchScreenTest
{
    readonly PageScrollRect view;

    public PageScrollTests()
    {
        var template = SceneObject.Template("pages");
        template.MakeRect().SizeDelta = new Vector2(200, 100);
        template.Add<HitArea>();
        view = template.Add<PageScrollRect>();
        (view.Horizontal, view.Vertical, view.Content) = (true, false, Box(view, 0, 0, 1000, 100));
        // A cell of 180 and a gap of 20 make one page of 200, and the content of 1000 holds five.
        var grid = view.Content.Add<GridLayout>();
        (grid.Cell, grid.Spacing) = (new Vector2(180, 100), new Vector2(20, 0));
        view = EngineObject.Instantiate(view, Canvas.Transform);
    }

    /// <summary>Ways are to the left, in steps of the finger.</summary>
    [Theory]
    [InlineData(150, 10, 1)]
    [InlineData(60, 10, 1)]
    [InlineData(60, 2, 0)]
    [InlineData(-60, 10, 0)]
    [InlineData(350, 10, 2)]
    public void A_row_rests_on_the_nearest_page_or_on_the_next_after_a_flick(int way, int step, int page)
    {
        Drag(way, step);
        // A way of 60 is nearer to page 0, yet steps of 10 are fast enough to reach page 1, while
        // steps of 2 are not.
        Assert.Equal(-200f * page, view.Content!.AnchoredPosition.X, 0.5f);
    }

    [Fact]
    public void A_flick_counts_also_after_one_beyond_the_first_page()
    {
        Drag(-60, 10);
        Drag(60, 10);
        Assert.Equal(-200, view.Content!.AnchoredPosition.X, 0.5f);
    }

    [Theory]
    [InlineData(1, -1, 1)]
    [InlineData(1, 1, 0)]
    [InlineData(9, -1, 4)]
    public void The_wheel_turns_whole_pages(int times, int notches, int page)
    {
        Move(300, 512);
        for (var i = 0; i < times; i++)
        {
            Input.Scroll(notches);
            Frames(30);
        }

        // Nine notches end on page 4, the last.
        Assert.Equal(-200f * page, view.Content!.AnchoredPosition.X, 0.5f);
    }

    static void Drag(int way, int step)
    {
        const int start = 380;
        Press(start, 512);
        // Small steps set the speed of the finger: 60 in steps of 10 takes 6 moves, in steps of 2
        // it takes 30.
        for (var moved = step; moved <= System.Math.Abs(way); moved += step)
            Move(start - moved * System.Math.Sign(way), 512);
        Release(start - way, 512);
        Frames(90);
    }
}
