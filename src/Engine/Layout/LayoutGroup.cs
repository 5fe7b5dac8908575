using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Places its active children. Their anchors go to the upper left.</summary>
public abstract class LayoutGroup : LayoutController
{
    static readonly List<(RectTransform Child, float From, float Size)> Places = [];

    readonly int[] applied = new int[2];

    [Stored] public float PaddingLeft;
    [Stored] public float PaddingRight;
    [Stored] public float PaddingTop;
    [Stored] public float PaddingBottom;

    /// <summary>Where the children stand, all together, in room that they leave.</summary>
    [Stored] public TextAlignment Alignment;

    /// <summary>The size at which all children have what they need, or would like.</summary>
    internal abstract float Measure(int axis, bool smallest);

    internal sealed override void Apply(int axis, bool force)
    {
        Places.Clear();
        Arrange(axis);
        var result = new HashCode();
        foreach (var place in Places)
            result.Add(place);
        var hash = result.ToHashCode();
        if (hash == applied[axis] && !force)
            return;
        applied[axis] = hash;
        foreach (var (child, from, size) in Places)
            Put(child, axis, from, size);
    }

    /// <summary>Calls <see cref="Place"/> for each child.</summary>
    protected abstract void Arrange(int axis);

    /// <summary>Distance from the left or the top.</summary>
    protected static void Place(RectTransform child, float from, float size) => Places.Add((child, from, size));

    protected float PaddingBefore(int axis) => axis == 0 ? PaddingLeft : PaddingTop;

    protected float Padding(int axis) => axis == 0 ? PaddingLeft + PaddingRight : PaddingTop + PaddingBottom;

    protected float Room(int axis) => (axis == 0 ? RectTransform.Size.X : RectTransform.Size.Y) - Padding(axis);

    /// <summary>0 for the left or top, 0.5 for the middle, 1 for the right or bottom.</summary>
    protected float Lean(int axis) => (axis == 0 ? (int)Alignment % 3 : (int)Alignment / 3) / 2f;

    protected static bool Takes(Transform child, out RectTransform rect)
    {
        rect = (child as RectTransform)!;
        return rect is not null && child.Object.Active && child.Object.Get<LayoutElement>() is not { Working: true, Ignored: true };
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Array.Clear(applied);
    }

    static void Put(RectTransform child, int axis, float from, float size)
    {
        var (anchor, delta, position) = (child.AnchorMin, child.SizeDelta, child.AnchoredPosition);
        if (axis == 0)
            (anchor.X, delta.X, position.X) = (0, size, from + size * child.Pivot.X);
        else
            (anchor.Y, delta.Y, position.Y) = (1, size, -from - size * (1 - child.Pivot.Y));
        var other = child.AnchorMax;
        child.AnchorMax = axis == 0 ? new Vector2(0, other.Y) : new Vector2(other.X, 1);
        child.AnchorMin = anchor;
        child.SizeDelta = delta;
        child.AnchoredPosition = position;
    }
}
