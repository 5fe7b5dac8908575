using System;
using System.Collections.Generic;
using Engine;

namespace Dravik;

/// <summary>Locked as long as anything speaks for it: a handle, a counted lock or a named one. Most block a screen's input.</summary>
public sealed class Locker(Action? onStateChanged = null)
{
    readonly List<LockId> lockIds = [];
    readonly List<LockingContext> holds = [];

    /// <summary>Runs whenever <see cref="IsLocked"/> has changed.</summary>
    public event Action? OnStateChanged = onStateChanged;

    public string Label { get; private set; } = "DEFAULT";

    /// <summary>Counted locks, without handles and named ones.</summary>
    public int Count { get; private set; }

    public bool IsLocked => Count > 0 || lockIds.Count > 0 || holds.Count > 0;

    /// <summary>Handles that were not given back yet, for a look at who blocks.</summary>
    public IReadOnlyList<LockingContext> Holds => holds;

    public Locker SetLabel(string label)
    {
        Label = label;
        return this;
    }

    /// <summary>Locks until the handle is disposed of. With <c>using</c> it comes back on every way out, also of routines.</summary>
    public LockingContext Hold(object holder)
    {
        var before = IsLocked;
        var hold = new LockingContext(this, holder);
        holds.Add(hold);
        TellFrom(before);
        return hold;
    }

    public Locker Lock(LockId id = LockId.None)
    {
        var before = IsLocked;
        if (id == LockId.None)
            Count++;
        else if (!lockIds.Contains(id))
            lockIds.Add(id);
        TellFrom(before);
        return this;
    }

    public void Unlock(LockId id = LockId.None)
    {
        var before = IsLocked;
        if (id == LockId.None)
            Count = System.Math.Max(Count - 1, 0);
        else
            lockIds.Remove(id);
        TellFrom(before);
    }

    /// <summary>Adds a counted lock where nothing has locked yet.</summary>
    public void TryLock()
    {
        if (!IsLocked)
            Lock();
    }

    public void TryUnlock()
    {
        if (IsLocked)
            Unlock();
    }

    internal void Release(LockingContext hold)
    {
        var before = IsLocked;
        holds.Remove(hold);
        TellFrom(before);
    }

    void TellFrom(bool before)
    {
        if (before == IsLocked)
            return;
        try
        {
            OnStateChanged?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error($"Lock '{Label}': {e}");      // the lock has changed all the same
        }
    }
}
