/*
 * Holds the state of one pointer between frames and turns its positions into steps for
 * PointerHandlers. Press picks the targets for click, press and drag, Move starts and feeds the
 * drag, and Release or Cancel closes all of it through End. Each new position goes through Hover
 * first, which refreshes the hit that the later choices read.
 */
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Follows one finger, or the mouse, and tells the objects on its way.</summary>
sealed class PointerTrack(int id)
{
    List<SceneObject> entered = [];
    List<SceneObject> former = [];
    SceneObject? clickTarget;
    /// <summary>
    /// True when the drag target is another object than the press target, as with a button on a
    /// list.
    /// </summary>
    bool isWithin;

    public PointerEvent Event { get; } = new(id);

    public bool IsPressed { get; private set; }

    public void Press(Vector2 position)
    {
        IsPressed = true;
        Event.PressPosition = position;
        // Must come before the targets are looked up, as it sets the hit that they are searched
        // from.
        Hover(position);
        clickTarget = PointerHandlers.Nearest(Event.Hit, PointerStep.Click);
        Event.PressTarget = PointerHandlers.Nearest(Event.Hit, PointerStep.Down) ?? clickTarget;
        Send(Event.PressTarget, PointerStep.Down);
        Event.DragTarget = PointerHandlers.Nearest(Event.Hit, PointerStep.Drag);
        isWithin = !ReferenceEquals(Event.DragTarget, Event.PressTarget);
        if (isWithin)
            Send(Event.DragTarget, PointerStep.PressWithin);
    }

    /// <summary>Also for a finger that rests, since things move under it.</summary>
    public void Hover(Vector2 position)
    {
        Event.Step = position - Event.Position;
        Event.Position = position;
        Enter(Pointer.HitAt(position));
    }

    public void Move(Vector2 position)
    {
        Hover(position);
        // A resting finger sends no drag, though Hover has already told of objects that moved
        // under it.
        if (Event.Step == default || Event.DragTarget == null)
            return;
        if (!Event.Dragging && Event.HasMoved)
            BeginDrag();
        if (Event.Dragging)
            Send(Event.DragTarget, PointerStep.Drag);
    }

    public void Release(Vector2 position)
    {
        Move(position);
        Send(Event.PressTarget, PointerStep.Up);
        // A click needs the same nearest click handler at both ends; the way between doesn't
        // matter.
        if (clickTarget != null && ReferenceEquals(clickTarget, PointerHandlers.Nearest(Event.Hit, PointerStep.Click)))
            Send(clickTarget, PointerStep.Click);
        if (Event.Dragging)
            Send(PointerHandlers.Nearest(Event.Hit, PointerStep.Drop), PointerStep.Drop);
        End();
    }

    /// <summary>Ends without a click, as when the window loses its focus.</summary>
    public void Cancel()
    {
        Send(Event.PressTarget, PointerStep.Up);
        End();
    }

    public void Withdraw()
    {
        Send(Event.PressTarget, PointerStep.Exit);
        LetGo();
    }

    public void Leave() => Enter(null);

    void BeginDrag()
    {
        Event.Dragging = true;
        Send(Event.DragTarget, PointerStep.BeginDrag);
        // The pressed object gets its Up and loses its click as soon as another one drags.
        if (isWithin)
            LetGo();
    }

    void LetGo()
    {
        Send(Event.PressTarget, PointerStep.Up);
        Event.PressTarget = clickTarget = null;
    }

    void End()
    {
        if (Event.Dragging)
            Send(Event.DragTarget, PointerStep.EndDrag);
        if (isWithin)
            Send(Event.DragTarget, PointerStep.ReleaseWithin);
        // Cleared only after the last sends, so handlers of the end can still read the drag
        // target.
        IsPressed = Event.Dragging = isWithin = false;
        Event.PressTarget = Event.DragTarget = clickTarget = null;
    }

    void Enter(SceneObject? hit)
    {
        if (ReferenceEquals(hit, Event.Hit))
            return;
        Event.Hit = hit;
        (former, entered) = (entered, former);
        entered.Clear();
        for (var at = hit?.Transform; at is not null; at = at.Parent)
            entered.Add(at.Object);
        foreach (var left in former)
            if (!entered.Contains(left))
                Send(left, PointerStep.Exit);
        // Parents common to both chains hear nothing: going from one child to its sibling, only
        // the two children are told.
        foreach (var reached in entered)
            if (!former.Contains(reached))
                Send(reached, PointerStep.Enter);
        former.Clear();
    }

    void Send(SceneObject? target, PointerStep step)
    {
        // Reset for each target, so the word passes only among handlers of one object.
        Event.Used = false;
        Pointer.Send(target, step, Event);
    }
}
