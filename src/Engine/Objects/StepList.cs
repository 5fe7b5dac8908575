using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// Components that take one kind of step, by update order and then age. Whoever is enabled during a run takes part from the next run on.
/// Those that leave are dropped all together before the next run, which makes switching cheap.
/// </summary>
sealed class StepList(Action<Component> step)
{
    public static readonly Comparison<Component> ByOrder = (a, b) =>
        a.Kind.Order != b.Kind.Order ? a.Kind.Order.CompareTo(b.Kind.Order) : a.Id.CompareTo(b.Id);

    static int made;

    readonly int bit = 1 << made++;
    readonly List<Component> members = [];
    readonly List<Component> joining = [];
    bool hasGaps;

    /// <summary>Runs of all lists so far.</summary>
    public static int Runs { get; private set; }

    public void Join(Component component)
    {
        if ((component.Lists & bit) != 0)
            return;
        component.Lists |= bit;
        joining.Add(component);
    }

    public void Leave(Component component) => hasGaps |= (component.Lists & bit) != 0;

    public void Run()
    {
        Settle();
        var run = ++Runs;
        foreach (var component in members)
            if (component.Live && component.EnabledIn < run)
                component.Guard(step);
    }

    void Settle()
    {
        if (joining.Count > 0)
        {
            joining.Sort(ByOrder);
            Merge();
            joining.Clear();
        }

        if (hasGaps)
            members.RemoveAll(Drops);
        hasGaps = false;
    }

    bool Drops(Component component)
    {
        if (component.Live)
            return false;
        component.Lists &= ~bit;
        return true;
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
