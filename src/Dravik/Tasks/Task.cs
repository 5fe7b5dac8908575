using System;
using System.Collections.Generic;
using Engine;

namespace Dravik;

/// <summary>
/// Steps that run in a <see cref="TaskGroup"/>, or a promise that somebody completes by hand. Whoever waits for an aborted task waits
/// forever.
/// </summary>
public sealed class Task : IWaitable
{
    readonly TaskGroup? group;
    readonly Steps? steps;
    readonly Action? callback;
    readonly Action? wake;
    List<Action>? callbacks;

    public Task()
    {
    }

    internal Task(TaskGroup group, Steps steps, Action? callback)
    {
        this.group = group;
        this.steps = steps;
        this.callback = callback;
        wake = () => group.Wake(this);
    }

    /// <summary>Shared by all that were done at once.</summary>
    public static Task Completed { get; } = new() { Waiting = false };

    public bool Waiting { get; private set; } = true;

    /// <summary>Completed or aborted: nothing more comes of it.</summary>
    public bool Ended => !Waiting || Aborted;

    /// <summary>To wait for a task that may be aborted.</summary>
    public IWaitable End => Wait.Until(() => Ended);

    internal Steps Steps => steps!;

    internal bool Aborted { get; private set; }

    internal EngineObject? Owner { get; private set; }

    /// <summary>Calls at completion, or at once when that has been.</summary>
    public void Observe(Action action)
    {
        if (Waiting)
            (callbacks ??= []).Add(action);
        else
            action();
    }

    /// <summary>Calls every observer, also after one that fails.</summary>
    public void Complete()
    {
        Waiting = false;
        for (var i = 0; i < callbacks?.Count; i++)
            try
            {
                callbacks[i]();
            }
            catch (Exception e)
            {
                TaskGroupManager.ReportException(e);
            }
    }

    /// <summary>
    /// Drops the task without completing it; finally blocks run inside the call. A task that aborts itself runs on to its next wait.
    /// </summary>
    public void Abort()
    {
        if (!Waiting || Aborted)
            return;
        Aborted = true;
        group?.Forget(this);
        steps?.Stop();
    }

    /// <summary>The task is aborted when that object is destroyed.</summary>
    public Task OwnedBy(EngineObject owner)
    {
        if (Waiting && group is not null)
        {
            Owner = owner;
            group.Watch(this);
        }

        return this;
    }

    /// <summary>The steps have run to their end.</summary>
    internal void Finish()
    {
        try
        {
            callback?.Invoke();
        }
        finally
        {
            Complete();
        }
    }

    internal void SleepUntil(Task other) => other.Observe(wake!);
}
