/*
 * Carries pointer events to the components that take them. PointerTrack and Pointer use Nearest to
 * climb from the object that was hit to one that handles a step, and Pointer.Send then uses Call
 * to tell that object's handlers. Both ask the same mapping from step to interface, so the casts
 * in the private Call hold only while that mapping and its switch agree. No state is kept between
 * calls.
 */
using System;

namespace Engine;

/// <summary>Finds and calls the components that handle a kind of pointer event.</summary>
static class PointerHandlers
{
    /// <summary>The nearest object, from the given one upwards, with an enabled handler.</summary>
    public static SceneObject? Nearest(SceneObject? from, PointerStep step)
    {
        if (from == null)
            return null;
        // Starts with the given object itself. With a label inside a button, a click on the label
        // climbs one level and returns the button.
        for (var at = from.Transform; at is not null; at = at.Parent)
            if (Handles(at.Object, step))
                return at.Object;
        return null;
    }

    /// <summary>Tells all enabled handlers of one object.</summary>
    public static void Call(SceneObject target, PointerStep step, PointerEvent e)
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            // Asked right before each call, since an earlier handler of the same event may have
            // changed what works.
            if (!component.Working || !Handles(component, step))
                continue;
            try
            {
                Call(component, step, e);
            }
            catch (Exception exception)
            {
                // A handler that throws is logged here, so the remaining ones still get the event
                // and the caller's own steps go on.
                Log.Exception(exception, component.ToString());
            }
        }
    }

    static bool Handles(SceneObject target, PointerStep step)
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
            if (Handles(components[i], step) && components[i].Working)
                return true;
        return false;
    }

    /// <summary>
    /// PressWithin and ReleaseWithin share the last arm. A new step without its own arm would count
    /// as IPressWithin here, yet reach no method in the switch below.
    /// </summary>
    static bool Handles(Component component, PointerStep step) => step switch
    {
        PointerStep.Enter or PointerStep.Exit => component is IHover,
        PointerStep.Down or PointerStep.Up => component is IPress,
        PointerStep.Click => component is IClick,
        PointerStep.BeginDrag or PointerStep.Drag or PointerStep.EndDrag => component is IDrag,
        PointerStep.Drop => component is IDrop,
        PointerStep.Scroll => component is IScroll,
        _ => component is IPressWithin,
    };

    static void Call(Component component, PointerStep step, PointerEvent e)
    {
        switch (step)
        {
            case PointerStep.Enter:
                ((IHover)component).OnPointerEnter(e);
                break;
            case PointerStep.Exit:
                ((IHover)component).OnPointerExit(e);
                break;
            case PointerStep.Down:
                ((IPress)component).OnPointerDown(e);
                break;
            case PointerStep.Up:
                ((IPress)component).OnPointerUp(e);
                break;
            case PointerStep.Click:
                ((IClick)component).OnPointerClick(e);
                break;
            case PointerStep.BeginDrag:
                ((IDrag)component).OnBeginDrag(e);
                break;
            case PointerStep.Drag:
                ((IDrag)component).OnDrag(e);
                break;
            case PointerStep.EndDrag:
                ((IDrag)component).OnEndDrag(e);
                break;
            case PointerStep.Drop:
                ((IDrop)component).OnDrop(e);
                break;
            case PointerStep.Scroll:
                ((IScroll)component).OnScroll(e);
                break;
            case PointerStep.PressWithin:
                ((IPressWithin)component).OnPressWithin(e);
                break;
            case PointerStep.ReleaseWithin:
                ((IPressWithin)component).OnReleaseWithin(e);
                break;
        }
    }
}
