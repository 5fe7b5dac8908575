/*
 * Checks a scroll view of 200 by 400 over content 1400 high, and a recycling list in such a view.
 * Top is how far the content has moved up, 0 at its start and 1000 at its end, while the view
 * tells its place the other way round, as 1 - Top / 1000. Tests drag, set values or run frames and
 * then compare Top and Told. RowsOf replaces the plain content with a list, so content must be
 * read after that call.
 */
using System.Linq;
using System.Numerics;

public class ScrollTests : PointerTest
{
    readonly ScrollView view;
    RectTransform content;

    public ScrollTests()
    {
        view = Add<HitArea>("view", new Rect(0, 0, 200, 400)).Add<ScrollView>();
        view.Add<ClipRect>();
        view.Content = content = Add<HitArea>("content", new Rect(0, 0, 200, 1400), view.Transform).RectTransform;
        view.OnScrolled.Add(place => Told.Add($"{place.Y:0.00}"));
        Frame();
        // The first frame may tell a place of its own, which no test should see.
        Told.Clear();
    }

    float Top => content.AnchoredPosition.Y;

    [Fact]
    public void Content_follows_the_finger_glides_on_and_comes_to_rest()
    {
        Press(100, 300);
        Move(100, 280);
        Move(100, 200);
        Assert.Equal(100, Top, 0.01f);
        Expect("0.98, 0.90");
        Release(100, 200);
        Assert.True(Top > 100);
        Frames(600);
        Assert.Equal(Vector2.Zero, view.Velocity);
        Told.Clear();
        Frame();
        Expect("");
    }

    [Fact]
    public void A_press_stops_content_that_moves_also_on_a_button()
    {
        // The button lies over the content, so the press lands on it and not on the view.
        Add<HitArea>("button", new Rect(0, 0, 200, 1400), content).Add<PressProbe>();
        view.Velocity = new Vector2(0, 500);
        Frame();
        Press(100, 100);
        var top = Top;
        Frame();
        Assert.Equal(top, Top);
    }

    [Theory]
    [InlineData(ScrollLimit.Elastic)]
    [InlineData(ScrollLimit.Clamped)]
    [InlineData(ScrollLimit.Free)]
    public void Beyond_its_end_content_gives_way_stops_or_goes_on(ScrollLimit limit)
    {
        view.Limit = limit;
        // Otherwise free content could glide on after the release and not rest at 200.
        view.Inertia = false;
        Press(100, 100);
        Move(100, 300);
        var (pulled, free) = (-Top, limit == ScrollLimit.Free);
        // Pulled 200 past its upper end, elastic content gives way by only about 86 and later
        // returns to 0.
        Assert.Equal(limit == ScrollLimit.Clamped ? 0 : free ? 200 : 86, pulled, 1f);
        Release(100, 300);
        Frames(100);
        Assert.Equal(free ? -200 : 0, Top, 0.01f);
    }

    [Fact]
    public void Setting_the_place_lays_out_the_content_first()
    {
        var column = content.Object.Add<ColumnLayout>();
        content.Object.Add<SizeFitter>().Height = FitKind.Preferred;
        for (var i = 0; i < 10; i++)
            Add<HitArea>("row", new Rect(0, 0, 200, 100), column.Transform);
        view.Normalized = new Vector2(0, 0);
        // Ten rows of 100 less the view's 400 leave 600; the old height of 1400 would give 1000.
        Assert.Equal(600, Top, 0.01f);
        view.Normalized = new Vector2(0, 1);
        Assert.Equal(0, Top, 0.01f);
        Frame();
        // Two places were set within one frame, but only the last is told.
        Expect("1.00");
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.5f, 150)]
    [InlineData(1, 300)]
    public void Content_that_fits_stands_as_its_pivot_says(float pivot, float from)
    {
        view.Horizontal = true;
        content.Pivot = new Vector2(pivot, 1);
        content.SizeDelta = new Vector2(100, 100);
        view.RectTransform.SizeDelta = new Vector2(400, 400);
        Frames(200);
        // The room left over is 400 - 100 = 300, and the pivot takes its share of it: 0.5 puts the
        // left edge at 150.
        Assert.Equal(from, content.LocalPosition.X - content.Size.X * pivot, 0.1f);
        Assert.Equal(0, Top, 0.1f);
    }

    [Fact]
    public void Switched_off_it_neither_moves_nor_takes_drags()
    {
        view.Velocity = new Vector2(0, 500);
        view.Enabled = false;
        Press(100, 300);
        Move(100, 100);
        // Goes straight to the view, whatever the pointer itself would have picked, and must have
        // no effect either.
        Pointer.Send(view.Object, PointerStep.BeginDrag, Pointer.Get(1));
        Release(100, 100);
        Assert.Equal(0, Top);
        view.Enabled = true;
        Frame();
        Assert.Equal(0, Top);
    }

    [Fact]
    public void The_bar_and_the_wheel_move_the_content_and_the_bar_follows_it()
    {
        var bar = Add<HitArea>("bar", new Rect(300, 0, 10, 400)).Add<Scrollbar>();
        bar.Vertical = true;
        view.Enabled = false;
        view.VerticalBar = bar;
        view.Enabled = true;
        Assert.Equal(1, bar.Value);
        // The bar's size is the visible share, 400 / 1400.
        Assert.Equal(0.286f, bar.Size, 0.001f);
        bar.Value = 0;
        Assert.Equal(1000, Top, 0.01f);
        Move(100, 100, finger: 0);
        Input.Scroll(1);
        Frame();
        // The wheel moves the content 60 back from 1000, and the bar follows to 1 - 940 / 1000 =
        // 0.06.
        Assert.Equal(940, Top, 0.01f);
        Assert.Equal(0.06f, bar.Value, 0.001f);
    }

    [Fact]
    public void A_long_list_reuses_few_rows_and_fills_only_those_that_come_into_view()
    {
        var list = RowsOf(height: 78, spacing: 2);
        // Skips the row that RowsOf made, which stays as the pattern. The view holds 400 / 80 = 5
        // rows, and 2 more are kept for those cut at its edges.
        var rows = content.Children.Skip(1).ToArray();
        Assert.Equal(7, rows.Length);
        list.Count = 5000;
        Assert.Equal(5000 * 80 - 2, content.Size.Y);
        list.OnRow = (index, row, used) => Told.Add($"{index}{(used ? "" : " unused")}");
        Frame();
        Expect("0, 1, 2, 3, 4, 5, 6, 1.00");

        content.AnchoredPosition = new Vector2(0, 161);
        Frame();
        // Rows 0 and 1 end at 158 and have left the view, so only those two are filled anew.
        Expect("7, 8, 1.00");
        view.Normalized = Vector2.Zero;
        Frame();
        Expect("4993, 4994, 4995, 4996, 4997, 4998, 4999, 0.00");
        Assert.All(rows, row => Assert.True(row.Object.Active));

        list.Count = 2;
        // Told at once, without a frame; rows that have no entry left are handed over as unused.
        Expect("0, 1, 2 unused, 3 unused, 4 unused, 5 unused, 6 unused");
        Assert.Equal(2, rows.Count(row => row.Object.Active));

        view.RectTransform.SizeDelta = new Vector2(200, 800);
        Frame();
        Assert.Equal(12, content.ChildCount - 1);
    }

    [Fact]
    public void A_list_in_a_view_that_only_scrolls_sideways_runs_to_the_right()
    {
        (view.Horizontal, view.Vertical) = (true, false);
        var list = RowsOf(height: 400, width: 50);
        list.Count = 20;
        Assert.Equal(1000, content.Size.X);
        // Here 200 / 50 = 4 rows are in view, again with 2 more.
        Assert.Equal([0, 50, 100, 150, 200, 250], content.Children.Skip(1).Select(row => ((RectTransform)row).AnchoredPosition.X));
    }

    RecyclingList RowsOf(float height, float width = 200, float spacing = 0)
    {
        var template = SceneObject.Template("rows");
        var list = template.Add<RecyclingList>();
        list.Spacing = spacing;
        var row = new SceneObject("row", template.Transform).Add<HitArea>().RectTransform;
        row.AnchorMin = row.AnchorMax = row.Pivot = new Vector2(0, 1);
        row.SizeDelta = new Vector2(width, height);
        var made = EngineObject.Instantiate(list, view.Transform);
        EngineObject.DestroyNow(content.Object);
        view.Content = content = (RectTransform)made.Transform;
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 1), new(0, 1), new(0, 1));
        content.AnchoredPosition = Vector2.Zero;
        return made;
    }
}
