/*
 * Shares out the room of a row or column among its children. The subclass names the axis of the
 * line; along it, sizes are added up and squeezed or stretched together, while across it each
 * child is treated by itself. Both ways end in Place, and LayoutGroup.Apply moves the children
 * afterwards. Wishes is shared by all lines, which works because nested groups are only measured,
 * not arranged, while it is in use.
 */
using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Places children one after the other.</summary>
public abstract class LineLayout : LayoutGroup
{
    /// <summary>The least and the size that each child of a line wants.</summary>
    static readonly List<(RectTransform Child, float Least, float Wanted)> Wishes = [];

    [Stored] public float Spacing;

    /// <summary>Gives children the width that they prefer, or what there is of it; otherwise they keep theirs.</summary>
    [Stored] public bool SetsWidth;

    [Stored] public bool SetsHeight;

    /// <summary>Lets children share all of the width.</summary>
    [Stored] public bool FillsWidth;

    [Stored] public bool FillsHeight;

    /// <summary>
    /// Axis along which children follow each other: 0 for a row, 1 for a column.
    /// </summary>
    private protected abstract int Line { get; }

    internal override float Measure(int axis, bool smallest)
    {
        var (sum, largest, count) = (0f, 0f, 0);
        foreach (var child in Transform.Children)
        {
            if (!Takes(child, out var rect))
                continue;
            // Children whose size the group does not set cannot be squeezed, so their least is
            // their present size.
            var size = smallest && Sets(axis) ? Layout.Smallest(rect, axis) : Wanted(rect, axis);
            sum += size;
            largest = MathF.Max(largest, size);
            count++;
        }

        return Padding(axis) + (axis == Line ? sum + Spacing * Math.Max(count - 1, 0) : largest);
    }

    protected override void Arrange(int axis)
    {
        if (axis == Line)
            ArrangeAlong(axis);
        else
            ArrangeAcross(axis);
    }

    void ArrangeAcross(int axis)
    {
        var room = Room(axis);
        foreach (var child in Transform.Children)
        {
            if (!Takes(child, out var rect))
                continue;
            var size = Fills(axis) ? room : Wanted(rect, axis);
            // A child that is too large shrinks to the room, but not below its least: wanted 150,
            // least 120 and room 100 give 120, and it sticks out.
            if (Sets(axis) && size > room)
                size = MathF.Max(room, Layout.Smallest(rect, axis));
            Place(rect, PaddingBefore(axis) + (room - size) * Lean(axis), size);
        }
    }

    void ArrangeAlong(int axis)
    {
        Wishes.Clear();
        var (wanted, least) = (0f, 0f);
        foreach (var child in Transform.Children)
        {
            if (!Takes(child, out var rect))
                continue;
            var size = Wanted(rect, axis);
            // Capped by the wish, so that least never exceeds wanted and the share below stays
            // meaningful.
            var smallest = Sets(axis) ? MathF.Min(size, Layout.Smallest(rect, axis)) : size;
            Wishes.Add((rect, smallest, size));
            wanted += size;
            least += smallest;
        }

        var room = Room(axis) - Spacing * Math.Max(Wishes.Count - 1, 0);
        var extra = Fills(axis) ? MathF.Max(room - wanted, 0) / Math.Max(Wishes.Count, 1) : 0;
        // How far children get from least to wanted. Room 200, least 100 and wanted 300 give 0.5,
        // so each ends halfway between its two sizes. The test of wanted against least avoids a
        // division by zero.
        var share = room >= wanted || wanted <= least ? 1 : Math.Clamp((room - least) / (wanted - least), 0, 1);
        // Extra only exists when the wishes fit, and then fills the room completely, leaving Lean
        // nothing to shift.
        var taken = extra > 0 ? room : least + (wanted - least) * share;
        var at = PaddingBefore(axis) + (room - taken) * Lean(axis);
        foreach (var (child, smallest, whole) in Wishes)
        {
            var size = float.Lerp(smallest, whole, share) + extra;
            Place(child, at, size);
            at += size + Spacing;
        }
    }

    float Wanted(RectTransform child, int axis)
    {
        if (Sets(axis))
            return Layout.Preferred(child, axis);
        // The fitter is asked directly, because it lies deeper in the tree and is applied only
        // after this group; the child's size may still be the old one.
        if (child.Object.Get<SizeFitter>() is { Working: true } fitter && fitter.Wanted(axis) is { } size)
            return size;
        return axis == 0 ? child.Size.X : child.Size.Y;
    }

    bool Sets(int axis) => axis == 0 ? SetsWidth : SetsHeight;

    bool Fills(int axis) => axis == 0 ? FillsWidth : FillsHeight;
}
