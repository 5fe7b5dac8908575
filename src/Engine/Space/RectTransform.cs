/*
 * Works out a rectangle's size and local x and y from its anchors, pivot, anchored position and
 * size delta, measured against the parent's rectangle. The setters only store a value and mark
 * this and nested rectangles stale; the next read of a size or position runs Resolve, which brings
 * the parent up to date first. The other way round, setting the local position ends in OnMoved,
 * which derives the anchored position from it.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle anchored in its parent's. Size, position and corners are right whenever they are read.
/// </summary>
public sealed class RectTransform : Transform
{
    Vector2 anchorMin = new(0.5f);
    Vector2 anchorMax = new(0.5f);
    Vector2 pivot = new(0.5f);
    Vector2 anchoredPosition;
    Vector2 sizeDelta = new(100);
    Vector2 size;
    bool stale = true;

    [Stored]
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Change(ref anchorMin, value);
    }

    [Stored]
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Change(ref anchorMax, value);
    }

    /// <summary>A new pivot keeps the anchored position, so the rectangle moves.</summary>
    [Stored]
    public Vector2 Pivot
    {
        get => pivot;
        set => Change(ref pivot, value);
    }

    /// <summary>From the anchors' reference point to the pivot; another view of the local position.</summary>
    [Stored]
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Change(ref anchoredPosition, value);
    }

    /// <summary>Size less the span of the anchors.</summary>
    [Stored]
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Change(ref sizeDelta, value);
    }

    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            // Taken once, before the two setters below alter OffsetMin. With pivot 0.5, size delta
            // 100 and position 0, raising it from -50 to -30 gives size delta 80 and position 10,
            // so OffsetMax stays at 50.
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    public Vector2 Size
    {
        get
        {
            Resolve();
            return size;
        }
        set => SizeDelta += value - Size;
    }

    /// <summary>Relative to the pivot, y up.</summary>
    public Rect Rect
    {
        get
        {
            Resolve();
            return new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>Lower left, upper left, upper right, lower right, in the world.</summary>
    public void WorldCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        corners[0] = Point(new Vector3(rect.X, rect.Y, 0));
        corners[1] = Point(new Vector3(rect.X, rect.Top, 0));
        corners[2] = Point(new Vector3(rect.Right, rect.Top, 0));
        corners[3] = Point(new Vector3(rect.Right, rect.Y, 0));
    }

    protected override void Resolve()
    {
        if (!stale)
            return;
        stale = false;
        var parent = ParentRect;
        // Anchors at 0 and 1 in a parent 800 wide, with a size delta of -20, give a width of 780.
        size = sizeDelta + (anchorMax - anchorMin) * parent.Size;
        var place = ReferencePoint(parent) + anchoredPosition;
        // The LocalPosition setter would call OnMoved and work the anchored position out anew. The
        // local z stays as it is.
        SetResolved(place.X, place.Y);
    }

    protected override void OnMoved() =>
        anchoredPosition = new Vector2(RawPosition.X, RawPosition.Y) - ReferencePoint(ParentRect);

    protected override void OnParentChanged() => MarkStale();

    /// <summary>
    /// Below a plain transform the anchors span nothing, so the size is the size delta alone.
    /// </summary>
    Rect ParentRect => Parent is RectTransform parent ? parent.Rect : default;

    /// <summary>
    /// Lies between the anchors at the pivot's share. A parent 800 wide with pivot 0.5 starts at
    /// -400; anchors 0.25 and 0.75 with pivot 0 then give -200.
    /// </summary>
    Vector2 ReferencePoint(Rect parent) => parent.Min + parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot);

    void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        MarkStale();
    }

    void MarkStale()
    {
        Invalidate();
        // Resolving a rectangle resolves its parent too, so below a stale one the nested
        // rectangles are stale already and the walk can end here.
        if (stale)
            return;
        stale = true;
        foreach (var child in Children.Span)
            if (child is RectTransform rect)
                rect.MarkStale();
    }
}
