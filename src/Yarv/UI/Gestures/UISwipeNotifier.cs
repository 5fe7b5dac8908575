using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Tells of swipes to the left and right on its object, and leaves the drag to the scroll views around it all the same. Ways are canvas
/// units.
/// </summary>
public sealed class UISwipeNotifier : BehaviourBase, IDrag
{
    /// <summary>Way that makes a swipe.</summary>
    [Stored] public float Threashold = 60;

    /// <summary>Short ways count too if they end fast.</summary>
    [Stored] public bool FlickDetection;

    /// <summary>What the last speed is worth against the way.</summary>
    [Stored] public float FlickDetectMultiplyer = 0.01f;

    /// <summary>Whether ways to the side count.</summary>
    [Stored] public bool X = true;

    /// <summary>Whether ways up and down count.</summary>
    [Stored] public bool Y;

    readonly Vector2[] lastDeltas = new Vector2[3];
    readonly List<ScrollView> scrolls = new(2);
    YarvButton? button;
    Vector2 move;
    int lastDeltaIndex;
    bool isHorizontal;

    /// <summary>Hands over the way of the whole drag.</summary>
    public event Action<Vector2>? OnSwipe;

    public event Action? OnBeginDrag;

    public event Action? OnEndDrag;

    /// <summary>Looks for the scroll views anew, after the object has moved to others.</summary>
    public void UpdateParentScrolls()
    {
        scrolls.Clear();
        GetAll(Scope.Parents, scrolls);
    }

    void IDrag.OnBeginDrag(PointerEvent e)
    {
        (move, lastDeltaIndex) = (default, 0);
        Array.Clear(lastDeltas);
        var way = Vector2.Abs(e.Position - e.PressPosition);
        isHorizontal = way.X > way.Y;
        if (scrolls.Count == 0)
            UpdateParentScrolls();
        Forward(static (view, pointer) => view.OnBeginDrag(pointer), e);

        // A button that is dragged is not clicked.
        if (button == null)
            button = Get<YarvButton>();
        if (button != null)
            button.OnPointerExit(e);
        OnBeginDrag?.Invoke();
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        var step = e.Step / Canvas.StageScale;
        move += step;
        lastDeltas[lastDeltaIndex] = step;
        lastDeltaIndex = (lastDeltaIndex + 1) % lastDeltas.Length;
        e.Used = false;
        Forward(static (view, pointer) => view.OnDrag(pointer), e);
    }

    void IDrag.OnEndDrag(PointerEvent e)
    {
        var length = GetLength(move);
        if (FlickDetection)
            length = MathF.Max(length, GetLength(lastDeltas[0] + lastDeltas[1] + lastDeltas[2]) * FlickDetectMultiplyer / (float)Clock.RealDelta);
        Forward(static (view, pointer) => view.OnEndDrag(pointer), e);
        OnEndDrag?.Invoke();
        if (isHorizontal && length > Threashold * Threashold)
            OnSwipe?.Invoke(move);
    }

    /// <summary>Squared, over the axes that count.</summary>
    float GetLength(Vector2 way) => (X ? way.X * way.X : 0) + (Y ? way.Y * way.Y : 0);

    void Forward(Action<ScrollView, PointerEvent> step, PointerEvent e)
    {
        foreach (var view in scrolls)
            if (view != null && (isHorizontal || view.Vertical))
                step(view, e);
    }
}
