/*
 * Finds how far a camera view may reach when it looks over the edge of its field. The constructor
 * starts from the field's own edges and notes which sides the view crosses; Widen is then called
 * with one neighbour after another until it returns true, and Limits gives the result. The first
 * neighbour that fits settles a side, so their order counts. The struct changes itself: call Widen
 * on the variable that is read afterwards, not on a copy.
 */
using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The limits of a view that looks beyond its field, widened neighbour by neighbour. On a side where the field shows nothing beyond its edge,
/// the limit stands one unit further in.
/// </summary>
struct BoundarySearch
{
    readonly Rect view;
    readonly float highestBottom;
    /// <summary>
    /// The field's own edges, kept because top and bottom may already have moved when WidenBottom
    /// or WidenTop measures from them.
    /// </summary>
    readonly float fieldBottom;
    readonly float fieldTop;
    /// <summary>
    /// 1 on a side without extension, otherwise 0.
    /// </summary>
    readonly float insetLeft;
    readonly float insetRight;
    /// <summary>
    /// What the view crossed at the start. These stay as they are, while the needs flags go out one
    /// by one as sides are settled.
    /// </summary>
    readonly bool isOpenLeft;
    readonly bool isOpenRight;
    readonly bool isOpenTop;
    readonly bool isOpenBottom;
    /// <summary>
    /// Starts as the view's top; WidenRight may lower it, which changes what later tests take for
    /// high enough.
    /// </summary>
    float viewTop;
    float left;
    float right;
    float top;
    float bottom;
    bool needsLeft;
    bool needsRight;
    bool needsTop;
    bool needsBottom;

    /// <param name="highestBottom">The lower limit never stands higher because of a neighbour.</param>
    public BoundarySearch(Field field, Rect view, float highestBottom)
    {
        (this.view, this.highestBottom, viewTop) = (view, highestBottom, view.Top);
        (insetLeft, insetRight) = (field.ExtensionLeft == 0 ? 1 : 0, field.ExtensionRight == 0 ? 1 : 0);
        (left, right, top, bottom) = (field.Left + insetLeft, field.Right - insetRight, field.Top, field.Bottom);
        (fieldTop, fieldBottom) = (top, bottom);
        isOpenLeft = needsLeft = view.X < left;
        isOpenRight = needsRight = right < view.Right;
        isOpenTop = needsTop = top < view.Top;
        isOpenBottom = needsBottom = view.Y < bottom;
    }

    /// <summary>The view goes beyond the field somewhere.</summary>
    public readonly bool IsOpen => isOpenLeft || isOpenRight || isOpenTop || isOpenBottom;

    public readonly Rect Limits => new(left, bottom, right - left, top - bottom);

    /// <summary>
    /// The insets come off even where a neighbour has moved the limit. Left 1 and right 19 with
    /// both insets give 0 and a width of 20.
    /// </summary>
    public readonly Rect LimitsWithoutInsets => new(left - insetLeft, bottom, right + insetRight - (left - insetLeft), top - bottom);

    public readonly bool IsOpenTo(Direction side) => side switch
    {
        Direction.Up => isOpenTop,
        Direction.Down => isOpenBottom,
        Direction.Left => isOpenLeft,
        _ => isOpenRight,
    };

    /// <summary>Takes in what a neighbour shows. True when nothing is left to widen.</summary>
    public bool Widen(CameraBoundaryFieldData neighbour, Direction side)
    {
        var shown = neighbour.World;
        // The neighbour's span, stretched on each side by the inset of the opposite one: 20 to 40
        // with only a right inset counts as 19 to 40.
        var (from, to) = (shown.X - insetRight, shown.Right + insetLeft);
        // The sides go in this order because left and right may also set top and bottom, which the
        // later steps may then replace.
        if (needsLeft && side != Direction.Right && from < view.X)
            WidenLeft(shown, from, side);
        if (needsRight && side != Direction.Left && view.Right < to)
            WidenRight(shown, to, side);
        if (needsBottom && side != Direction.Up && shown.Y < view.Y && view.X >= from)
            WidenBottom(neighbour, to, side);
        if (needsTop && viewTop < shown.Top && !WidenTop(neighbour, from, to, side))
            return false;
        return !(needsLeft || needsRight || needsTop || needsBottom);
    }

    void WidenLeft(Rect shown, float from, Direction side)
    {
        // Three cases: the neighbour begins at or above the view's bottom, covers the view's whole
        // height, or ends at or below its top. A return leaves needsLeft set, so that another
        // neighbour can still settle the side.
        if (shown.Y >= view.Y)
        {
            if (side == Direction.Up)
                return;
            left = from;
            bottom = shown.Y < highestBottom ? shown.Y : bottom;
        }
        else if (viewTop < shown.Top)
            left = from;
        else if (side == Direction.Down)
            return;
        else if (insetLeft > 0)
        {
            // Must come before left is changed. With left 1, view.X 0.4 and a neighbour's top at
            // 10, the top becomes 10.4; it sinks as the view goes further left, but not below 10.
            top = MathF.Max(shown.Top, shown.Top + insetLeft + view.X - left);
            left = view.X;
        }
        else
            (left, top) = (from, shown.Top);

        needsLeft = false;
    }

    void WidenRight(Rect shown, float to, Direction side)
    {
        // The same cases as in WidenLeft, mirrored; only here the last one also lowers viewTop, so
        // that this neighbour no longer counts for the top.
        if (shown.Y >= view.Y)
        {
            if (side == Direction.Up)
                return;
            right = to;
            bottom = shown.Y < highestBottom ? shown.Y : bottom;
        }
        else if (viewTop < shown.Top)
            right = to;
        else if (side == Direction.Down)
            return;
        else if (insetRight > 0)
        {
            top = MathF.Max(shown.Top, shown.Top + insetRight - view.Right + right);
            right = view.Right;
        }
        else
            (right, top, viewTop) = (to, shown.Top, shown.Top);

        needsRight = false;
    }

    void WidenBottom(CameraBoundaryFieldData neighbour, float to, Direction side)
    {
        // A neighbour that ends within the view draws the right limit in to its own end. If only
        // its base ends there, the lower limit gives way by the room that is left: with to 40 and
        // view.Right 38.5, by 1.5.
        if (to < view.Right)
        {
            if (side == Direction.Left)
                return;
            (right, bottom) = (to - insetRight, neighbour.World.Y);
        }
        else if (view.X < neighbour.Base.XMin)
            bottom = fieldBottom + view.X - neighbour.Base.XMin;
        else if (neighbour.Base.XMax < view.Right)
            bottom = fieldBottom - (to - view.Right);
        else
            bottom = neighbour.World.Y;

        needsBottom = false;
    }

    /// <summary>False when the neighbour has nothing to say about the view's top.</summary>
    bool WidenTop(CameraBoundaryFieldData neighbour, float from, float to, Direction side)
    {
        // Turned down are neighbours below, those on the right that begin within the view, and
        // those that reach its left edge but end before its right one. needsTop then stays set for
        // the next neighbour.
        if (side == Direction.Down || view.X < from && side == Direction.Right || view.X >= from && to < view.Right)
            return false;
        if (view.X < from)
            (left, top) = (from + insetLeft, neighbour.World.Top);
        else if (view.X < neighbour.Base.XMin)
            top = fieldTop + view.X - neighbour.Base.XMin;
        else if (neighbour.Base.XMax < view.Right)
            top = fieldTop + to - view.Right;
        else
            top = neighbour.World.Top;
        needsTop = false;
        return true;
    }
}
