/*
 * Turns pointer events into short lines such as "button down", gathered in one list in the order
 * of arrival. Each probe handles only its own kind of event, so a test decides by its choice of
 * probes which objects can be found as handlers. All of them write through Tell into the shared
 * list.
 */
using System.Collections.Generic;

/// <summary>Writes down each event with the name of its object. One class for each kind, as objects differ in what they handle.</summary>
abstract class PointerProbe : Component
{
    /// <summary>
    /// Static, so probes on different objects share one order. PointerTest puts its own list here
    /// for each test.
    /// </summary>
    public static List<string> Told = [];

    protected void Tell(string what) => Told.Add($"{Name} {what}");
}

sealed class HoverProbe : PointerProbe, IHover
{
    public void OnPointerEnter(PointerEvent e) => Tell("enter");

    public void OnPointerExit(PointerEvent e) => Tell("exit");
}

sealed class PressProbe : PointerProbe, IPress
{
    public void OnPointerDown(PointerEvent e) => Tell("down");

    public void OnPointerUp(PointerEvent e) => Tell("up");
}

sealed class ClickProbe : PointerProbe, IClick
{
    public void OnPointerClick(PointerEvent e) => Tell("click");
}

sealed class DragProbe : PointerProbe, IDrag, IPressWithin
{
    public void OnBeginDrag(PointerEvent e) => Tell("begin");

    public void OnDrag(PointerEvent e) => Tell("drag");

    /// <summary>
    /// Dragging must still be set when the end is told; if it were cleared before, the text would
    /// differ and the test would fail.
    /// </summary>
    public void OnEndDrag(PointerEvent e) => Tell(e.Dragging ? "end" : "end too late");

    public void OnPressWithin(PointerEvent e) => Tell("press within");

    public void OnReleaseWithin(PointerEvent e) => Tell("release within");
}

sealed class DropProbe : PointerProbe, IDrop
{
    /// <summary>
    /// Relies on DragTarget being set during a drop.
    /// </summary>
    public void OnDrop(PointerEvent e) => Tell($"gets {e.DragTarget!.Name}");
}

sealed class ScrollProbe : PointerProbe, IScroll
{
    public void OnScroll(PointerEvent e) => Tell($"scroll {e.Wheel}");
}
