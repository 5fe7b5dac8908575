/*
 * Turns a running number of the accepted children into cells, and hands each cell to Place, from
 * which LayoutGroup.Apply moves the children. Measure answers Layout's questions about size with
 * the same helpers. The height depends on the column count, which without a constraint follows
 * from the current width, so widths have to be settled first.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>Places children in cells of one size, row by row from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    [Stored] public Vector2 Cell = new(100);
    [Stored] public Vector2 Spacing;
    [Stored] public GridConstraint Constraint;
    [Stored] public int ConstraintCount = 1;

    internal override float Measure(int axis, bool smallest)
    {
        var count = CountChildren();
        // An unconstrained width cannot follow from the room it is to decide, so it aims at a
        // square: 10 children prefer 4 columns, and need 1 at least.
        var columns = axis == 1 ? Columns(count) : Constraint switch
        {
            GridConstraint.None => smallest ? 1 : (int)MathF.Ceiling(MathF.Sqrt(count)),
            _ => Columns(count),
        };
        return Padding(axis) + Extent(axis, axis == 0 ? columns : Rows(count, columns));
    }

    protected override void Arrange(int axis)
    {
        var count = CountChildren();
        var columns = Columns(count);
        // Columns left empty do not count, so that Lean moves what is really there: 3 children in
        // 5 fixed columns take up 3.
        var used = Extent(axis, axis == 0 ? Math.Min(columns, count) : Rows(count, columns));
        var start = PaddingBefore(axis) + (Room(axis) - used) * Lean(axis);
        var number = 0;
        foreach (var child in Transform.Children)
        {
            if (!Takes(child, out var rect))
                continue;
            var at = axis == 0 ? number % columns : number / columns;
            Place(rect, start + at * (Size(axis) + Gap(axis)), Size(axis));
            number++;
        }
    }

    int CountChildren()
    {
        var count = 0;
        foreach (var child in Transform.Children)
            if (Takes(child, out _))
                count++;
        return count;
    }

    /// <summary>
    /// At least 1, since callers divide by it. Fixed rows are turned into columns: 10 children in 3
    /// rows need 4. The 0.001 keeps a column that fits exactly from being lost to rounding.
    /// </summary>
    int Columns(int count) => Constraint switch
    {
        GridConstraint.Columns => Math.Max(ConstraintCount, 1),
        GridConstraint.Rows => Math.Max(Rows(count, Math.Max(ConstraintCount, 1)), 1),
        _ when Cell.X + Spacing.X <= 0 => Math.Max(count, 1),
        _ => (int)Math.Clamp(MathF.Floor((Room(0) + Spacing.X + 0.001f) / (Cell.X + Spacing.X)), 1, Math.Max(count, 1)),
    };

    /// <summary>
    /// Rounds up: 7 children in 3 columns give 9 / 3 = 3 rows.
    /// </summary>
    static int Rows(int count, int columns) => (count + columns - 1) / columns;

    float Extent(int axis, int cells) => cells <= 0 ? 0 : cells * (Size(axis) + Gap(axis)) - Gap(axis);

    float Size(int axis) => axis == 0 ? Cell.X : Cell.Y;

    float Gap(int axis) => axis == 0 ? Spacing.X : Spacing.Y;
}
