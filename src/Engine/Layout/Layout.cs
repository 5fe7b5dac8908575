/*
 * Keeps the enabled controllers in one list, parents before children, and applies them on each
 * Run, while RebuildNow does the same for a single branch. During this, groups and fitters call
 * back into Smallest and Preferred, which look through an object's components and go down into
 * nested groups by way of Measure. The order of the list and of the axes matters, because sizes
 * further down are derived from those already set above.
 */
using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Runs all layout groups and fitters, and answers what size an object would like.</summary>
public static class Layout
{
    static readonly List<LayoutController> All = [];
    static readonly List<LayoutController> Asked = [];
    /// <summary>
    /// Tree version for which All is in order. Add resets it, so that the next Run sorts the
    /// newcomer in.
    /// </summary>
    static int sortedAt = -1;

    /// <summary>Lays out the rectangle and everything below at once, so that sizes and places can be read.</summary>
    public static void RebuildNow(RectTransform rect)
    {
        Asked.Clear();
        rect.Object.GetAll(Scope.Children, Asked, activeOnly: true);
        Asked.RemoveAll(static c => !c.Live);
        Sort(Asked);
        // With force, groups write their children's places even where their result has not
        // changed, which brings back children that something else has moved.
        Apply(Asked, true);
        Asked.Clear();
    }

    internal static void Add(LayoutController controller)
    {
        All.Add(controller);
        sortedAt = -1;
    }

    /// <summary>
    /// Taking one out leaves the others in order, so no new sort is due.
    /// </summary>
    internal static void Remove(LayoutController controller) => All.Remove(controller);

    internal static void Run()
    {
        if (sortedAt != World.TreeVersion)
            Sort(All);
        sortedAt = World.TreeVersion;
        Apply(All, false);
    }

    /// <summary>The least that an object needs, in its own units.</summary>
    internal static float Smallest(RectTransform rect, int axis)
    {
        var needed = 0f;
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Working)
                continue;
            // An element's own value ends the search, wherever it stands among the components; a
            // negative one leaves the answer to a group. Labels and images add nothing here.
            if (component is LayoutElement element && element.Smallest(axis) >= 0)
                return element.Smallest(axis);
            if (component is LayoutGroup group)
                needed = group.Measure(axis, smallest: true);
        }

        return needed;
    }

    internal static float Preferred(RectTransform rect, int axis)
    {
        var (wanted, smallest) = (0f, 0f);
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Working)
                continue;
            switch (component)
            {
                case LayoutElement element:
                    // The element's wish beats group and graphics, but not its own least size:
                    // preferred 50 with smallest 80 gives 80.
                    if (element.Preferred(axis) >= 0)
                        return MathF.Max(element.Preferred(axis), element.Smallest(axis));
                    // May be −1 for unset, which the last maximum drops, as wanted is never below
                    // 0.
                    smallest = element.Smallest(axis);
                    break;
                case LayoutGroup group:
                    wanted = MathF.Max(wanted, group.Measure(axis, smallest: false));
                    break;
                case Label label:
                    wanted = MathF.Max(wanted, axis == 0 ? label.PreferredWidth : label.PreferredHeight);
                    break;
                case Image { Sprite: not null } image:
                    wanted = MathF.Max(wanted, axis == 0 ? image.NativeSize.X : image.NativeSize.Y);
                    break;
            }
        }

        return MathF.Max(wanted, smallest);
    }

    static void Apply(List<LayoutController> controllers, bool force)
    {
        // All widths come before the first height, since a height can hang on a width, as the rows
        // of a grid do.
        for (var axis = 0; axis < 2; axis++)
            for (var i = 0; i < controllers.Count; i++)
                if (controllers[i].Live && !controllers[i].Destroyed)
                    controllers[i].Apply(axis, force);
    }

    static void Sort(List<LayoutController> controllers)
    {
        foreach (var controller in controllers)
        {
            controller.Depth = 0;
            for (var at = controller.Transform.Parent; at is not null; at = at.Parent)
                controller.Depth++;
        }

        // On equal depth fitters go first, so that a group on the same object arranges its
        // children in the fitted size. The Id settles ties, because List.Sort does not keep equal
        // items in order.
        controllers.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth)
            : a is SizeFitter != b is SizeFitter ? (a is SizeFitter ? -1 : 1)
            : a.Id.CompareTo(b.Id));
    }
}
