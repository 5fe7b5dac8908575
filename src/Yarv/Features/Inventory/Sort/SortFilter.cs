using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>
/// Values of one kind that a list shows or hides, such as elements. One of them always stays shown. A screen can lock a value, and then the
/// player can't change it.
/// </summary>
/// <param name="offset">Added to a value where it is stored, as all filters of a setting share one list.</param>
/// <param name="values">All that there are.</param>
public sealed class SortFilter(SortFilterKind kind, int offset, params int[] values)
{
    readonly List<int> disabled = new(values.Length);
    readonly List<int> locked = [];

    public SortFilterKind Kind { get; } = kind;

    /// <summary>In the order in which they were hidden.</summary>
    public List<int> Disabled => disabled;

    public bool IsEnabled(int value) => !disabled.Contains(value);

    public bool IsLocked(int value) => locked.Contains(value);

    /// <param name="force">Also for a locked value and the last one.</param>
    /// <returns>False if the value has to stay as it is.</returns>
    public bool SetEnabled(int value, bool isEnabled, bool force = false)
    {
        if (!force && (IsLocked(value) || !isEnabled && IsEnabled(value) && disabled.Count + 1 >= values.Length))
            return false;
        disabled.Remove(value);
        if (!isEnabled)
            disabled.Add(value);
        return true;
    }

    /// <summary>For a button: of two values the other one is shown again when the last one is hidden.</summary>
    public void Toggle(int value)
    {
        if (SetEnabled(value, !IsEnabled(value)) || values.Length != 2 || IsLocked(value))
            return;
        Reset();
        disabled.Add(value);
    }

    public void SetLock(int value, bool isLocked)
    {
        locked.Remove(value);
        if (isLocked)
            locked.Add(value);
    }

    /// <summary>Shows all that isn't locked.</summary>
    public void Reset() => disabled.RemoveAll(value => !IsLocked(value));

    public void CopyTo(SortFilter other)
    {
        Replace(other.disabled, disabled);
        Replace(other.locked, locked);
    }

    /// <summary>Locks belong to a screen and aren't stored.</summary>
    internal void Save(List<int> codes)
    {
        foreach (var value in disabled)
            if (!IsLocked(value))
                codes.Add(value + offset);
    }

    /// <summary>Takes a stored code, if it is one of this filter.</summary>
    internal void Load(int code)
    {
        if (Array.IndexOf(values, code - offset) >= 0)
            SetEnabled(code - offset, false);
    }

    static void Replace(List<int> old, List<int> by)
    {
        old.Clear();
        old.AddRange(by);
    }
}
