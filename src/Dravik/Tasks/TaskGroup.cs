using System;
using System.Collections;
using System.Collections.Generic;
using Engine;

namespace Dravik;

/// <summary>
/// Tasks that share the frame's time with other groups, step by step. They may yield all that routines may, and <see cref="LightYield"/>.
/// </summary>
/// <param name="max">Most tasks that take part at once. Those asleep, which wait for a task or a time, don't count.</param>
/// <param name="forwardWhenEnqueue">Runs the first step of a task inside the call that queues it.</param>
public sealed class TaskGroup(int max = int.MaxValue, bool forwardWhenEnqueue = true)
{
    readonly Queue<Task> waitings = new();
    readonly Queue<Task> processings = new();
    readonly Queue<Task> availables = new();
    readonly HashSet<Task> sleepings = [];
    readonly List<Task> owned = [];
    readonly List<Task> waking = [];
    Task? running;
    int ends;

    /// <summary>Returns <see cref="Task.Completed"/> when the first step, run at once, was the last.</summary>
    public Task Enqueue(IEnumerator task, Action? callback = null)
    {
        var steps = new Steps(task);
        var before = ends;
        if (forwardWhenEnqueue && !Begin(steps))
        {
            callback?.Invoke();
            return Task.Completed;
        }

        var queued = new Task(this, steps, callback);
        if (ends == before)
            waitings.Enqueue(queued);
        else
            queued.Abort();         // its first step has ended the group
        return queued;
    }

    public bool IsBusy() => waitings.Count + processings.Count + availables.Count + sleepings.Count > 0;

    /// <summary>Takes part from the next frame on.</summary>
    public void Register() => TaskGroupManager.CreateObject().Register(this);

    /// <summary>Drops all tasks, the running one included.</summary>
    public void Unregister()
    {
        if (TaskGroupManager.IsValid)
            TaskGroupManager.I.Unregister(this);
        ends++;
        Clear();
        running?.Abort();
    }

    /// <summary>Drops all tasks as <see cref="Task.Abort"/> does, but the one that is running.</summary>
    public void Clear()
    {
        foreach (var queue in (ReadOnlySpan<Queue<Task>>)[waitings, processings, availables])
            while (queue.TryDequeue(out var task))
                task.Abort();
        foreach (var task in new List<Task>(sleepings))
            task.Abort();
    }

    internal void Watch(Task task) => owned.Add(task);

    internal void Forget(Task task) => sleepings.Remove(task);

    internal void Wake(Task task)
    {
        if (sleepings.Remove(task))
            processings.Enqueue(task);
    }

    /// <summary>Begin of a frame: whoever waited for it is ready.</summary>
    internal void PreDispatch()
    {
        DropOrphans();
        while (availables.TryDequeue(out var task))
            processings.Enqueue(task);
        foreach (var task in sleepings)
            if (task.Steps.Awaited is Wait && task.Steps.Due)
                waking.Add(task);
        foreach (var task in waking)
            Wake(task);
        waking.Clear();
    }

    /// <summary>Lets the first ready task take a step. True when more are ready.</summary>
    internal bool Dispatch()
    {
        while (waitings.Count > 0 && processings.Count + availables.Count < max)
            processings.Enqueue(waitings.Dequeue());
        while (processings.TryDequeue(out var task))
        {
            if (task.Aborted)
                continue;
            if (IsReady(task))
            {
                Step(task);
                break;
            }

            availables.Enqueue(task);
        }

        return processings.Count > 0;
    }

    /// <summary>A condition that fails ends its task.</summary>
    static bool IsReady(Task task)
    {
        try
        {
            return task.Steps.Awaited is LightYield || task.Steps.Due;
        }
        catch (Exception e)
        {
            task.Abort();
            TaskGroupManager.ReportException(e);
            return false;
        }
    }

    void Step(Task task)
    {
        running = task;
        try
        {
            if (task.Steps.Advance())
                Queue(task);
            else if (task.Steps.Finished)
                task.Finish();
        }
        catch (Exception e)
        {
            task.Abort();
            TaskGroupManager.ReportException(e);
        }

        running = null;
    }

    void Queue(Task task)
    {
        switch (task.Steps.Awaited)
        {
            case Task other:
                sleepings.Add(task);
                task.SleepUntil(other);
                break;
            case Wait:
                sleepings.Add(task);
                break;
            case LightYield:
                processings.Enqueue(task);
                break;
            default:
                availables.Enqueue(task);
                break;
        }
    }

    void DropOrphans()
    {
        for (var i = owned.Count - 1; i >= 0; i--)
        {
            var task = owned[i];
            if (task is { Waiting: true, Aborted: false } && task.Owner != null)
                continue;
            owned.RemoveAt(i);
            task.Abort();
        }
    }

    static bool Begin(Steps steps)
    {
        try
        {
            return steps.Begin();
        }
        catch (Exception e)
        {
            steps.Stop();
            TaskGroupManager.ReportException(e);
            return false;
        }
    }
}
