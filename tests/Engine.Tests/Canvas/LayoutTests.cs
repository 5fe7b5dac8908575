/*
 * Checks where row, column and grid layouts put their children and how fitted boxes follow their
 * content. Tests put a layout on a hit area and add children by hand or through Fill. They then
 * compare the string from Places, which rebuilds the layout first, or run frames and read
 * positions and sizes.
 */
using System;
using System.Linq;
using System.Numerics;

public class LayoutTests : CanvasTest
{
    static readonly Rect Box = new(0, 0, 200, 100);

    /// <summary>
    /// With padding 5 and spacing 10 the children take 20 + 10 + 30 = 60, so at the lower right
    /// they start at 195 - 60 = 135. Filling shares out the other 190 - 60 = 130, 65 to each child,
    /// which gives widths of 85 and 95.
    /// </summary>
    [Theory]
    [InlineData(TextAlignment.UpperLeft, false, "5,5 20x10 | 35,5 30x20")]
    [InlineData(TextAlignment.LowerRight, false, "135,85 20x10 | 165,75 30x20")]
    [InlineData(TextAlignment.MiddleCentre, true, "5,5 85x90 | 100,5 95x90")]
    public void A_row_places_its_children_from_the_left(TextAlignment alignment, bool fills, string places)
    {
        var row = Add<HitArea>("row", Box).Add<RowLayout>();
        row.PaddingLeft = row.PaddingRight = row.PaddingTop = row.PaddingBottom = 5;
        (row.Spacing, row.Alignment, row.FillsWidth, row.FillsHeight) = (10, alignment, fills, fills);
        Fill(row, (20, 10), (30, 20));
        Assert.Equal(places, Places(row));
    }

    [Fact]
    public void A_column_gives_what_is_asked_and_shrinks_it_where_room_is_short()
    {
        var column = Add<HitArea>("column", Box).Add<ColumnLayout>();
        column.SetsHeight = true;
        foreach (var (smallest, preferred) in new[] { (10, 30), (20, 40) })
        {
            var element = Add<HitArea>("child", new Rect(0, 0, 50, 7), column.Transform).Add<LayoutElement>();
            (element.SmallestHeight, element.PreferredHeight) = (smallest, preferred);
        }

        Assert.Equal("0,0 50x30 | 0,30 50x40", Places(column));
        column.RectTransform.SizeDelta = new Vector2(200, 50);
        // 50 lies halfway between the smallest heights together, 30, and the preferred ones, 70,
        // so each child gets half of its own span: 10 + 10 and 20 + 10.
        Assert.Equal("0,0 50x20 | 0,20 50x30", Places(column));
    }

    /// <summary>
    /// Three cells of 60 with gaps of 10 fill the width of 200 exactly. A single row runs past the
    /// box to 340 rather than wrap, and the children's own sizes do not count.
    /// </summary>
    [Theory]
    [InlineData(GridConstraint.None, 0, "0,0 60x20 | 70,0 60x20 | 140,0 60x20 | 0,25 60x20 | 70,25 60x20")]
    [InlineData(GridConstraint.Columns, 2, "0,0 60x20 | 70,0 60x20 | 0,25 60x20 | 70,25 60x20 | 0,50 60x20")]
    [InlineData(GridConstraint.Rows, 1, "0,0 60x20 | 70,0 60x20 | 140,0 60x20 | 210,0 60x20 | 280,0 60x20")]
    public void A_grid_fills_row_after_row(GridConstraint constraint, int count, string places)
    {
        var grid = Add<HitArea>("grid", Box).Add<GridLayout>();
        (grid.Cell, grid.Spacing, grid.Constraint, grid.ConstraintCount) = (new Vector2(60, 20), new Vector2(10, 5), constraint, count);
        Fill(grid, (1, 1), (2, 2), (3, 3), (4, 4), (5, 5));
        Assert.Equal(places, Places(grid));
    }

    [Fact]
    public void Fitted_boxes_grow_with_the_texts_deep_inside_them_in_one_frame()
    {
        var outer = Add<HitArea>("outer", Box).Add<ColumnLayout>();
        outer.FillsWidth = outer.SetsHeight = true;
        outer.Add<SizeFitter>().Height = FitKind.Preferred;
        var inner = Add<HitArea>("inner", Box, outer.Transform).Add<ColumnLayout>();
        inner.FillsWidth = inner.SetsHeight = true;
        inner.PaddingTop = 8;
        var label = Add<Label>("text", Box, inner.Transform);
        (label.Size, label.Text) = (20, "a\nb\nc");
        Frame();
        // Three lines of 20 and the inner padding of 8.
        Assert.Equal(68, outer.RectTransform.Size.Y, 0.01f);

        label.Text = "a";
        Layout.RebuildNow(outer.RectTransform);
        Assert.Equal(28, outer.RectTransform.Size.Y, 0.01f);
    }

    [Fact]
    public void A_child_that_was_moved_stays_there_until_the_layout_changes_or_is_asked_for()
    {
        var row = Add<HitArea>("row", Box).Add<RowLayout>();
        Fill(row, (20, 10), (30, 20));
        Frame();
        var child = (RectTransform)row.Transform.Child(0);
        child.AnchoredPosition = new Vector2(-50, 0);
        Frame();
        Assert.Equal(-50, child.AnchoredPosition.X);
        row.Spacing = 1;
        Frame();
        Assert.Equal(0, child.AnchoredPosition.X);

        // A layout that is switched off must leave its children alone, even when a rebuild is
        // asked for outright.
        row.Enabled = false;
        child.AnchoredPosition = new Vector2(-50, 0);
        row.Spacing = 2;
        Layout.RebuildNow(row.RectTransform);
        Assert.Equal(-50, child.AnchoredPosition.X);
    }

    void Fill(LayoutGroup group, params (int Width, int Height)[] sizes)
    {
        foreach (var (width, height) in sizes)
            Add<HitArea>("child", new Rect(9, 9, width, height), group.Transform);
        // This child and the ignored one must take no room. Both are as large as the box, so they
        // would move or squeeze the others in a row that is filled or aligned right.
        Add<HitArea>("hidden", Box, group.Transform).Object.Active = false;
        Add<HitArea>("ignored", Box, group.Transform).Add<LayoutElement>().Ignored = true;
    }

    /// <summary>Each child's left and top edge and its size.</summary>
    static string Places(LayoutGroup group)
    {
        Layout.RebuildNow(group.RectTransform);
        var box = group.RectTransform.Rect;
        return string.Join(" | ", group.Transform.Children.Where(c => c.Name == "child").Cast<RectTransform>().Select(child =>
        {
            var place = child.Rect;
            var at = child.LocalPosition;
            // Positions are those of pivots, so each rect's own offset is added to reach its edge,
            // and y, which runs up, is turned over.
            return FormattableString.Invariant(
                $"{at.X + place.X - box.X:0.##},{box.Top - at.Y - place.Top:0.##} {place.Width:0.##}x{place.Height:0.##}");
        }));
    }
}
