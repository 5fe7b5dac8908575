using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// Components that take one kind of step, by update order and then age. Whoever joins during a run takes part from the next run on.
/// </summary>
sealed class StepList(Action<Component> step)
{
    public static readonly Comparison<Component> ByOrder = (a, b) =>
        a.Kind.Order != b.Kind.Order ? a.Kind.Order.CompareTo(b.Kind.Order) : a.Id.CompareTo(b.Id);

    readonly List<Component> members = [];
    readonly List<Component> joining = [];
    readonly HashSet<Component> leaving = [];

    public void Join(Component component) => joining.Add(component);

    public void Leave(Component component)
    {
        if (!joining.Remove(component))
            leaving.Add(component);
    }

    public void Run()
    {
        Settle();
        foreach (var component in members)
        {
            if (component.Destroyed || !component.Live || leaving.Count > 0 && leaving.Contains(component))
                continue;
            try
            {
                step(component);
            }
            catch (Exception e)
            {
                Log.Exception(e, component.ToString());
            }
        }
    }

    public void Clear()
    {
        members.Clear();
        joining.Clear();
        leaving.Clear();
    }

    void Settle()
    {
        if (leaving.Count > 0)
        {
            members.RemoveAll(leaving.Contains);
            leaving.Clear();
        }

        if (joining.Count == 0)
            return;
        joining.Sort(ByOrder);
        Merge();
        joining.Clear();
    }

    /// <summary>Merges the two sorted lists from the back, in place.</summary>
    void Merge()
    {
        var old = members.Count - 1;
        var added = joining.Count - 1;
        members.AddRange(joining);
        for (var to = members.Count - 1; added >= 0; to--)
            members[to] = old >= 0 && ByOrder(members[old], joining[added]) > 0 ? members[old--] : joining[added--];
    }
}
