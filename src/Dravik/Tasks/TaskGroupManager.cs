using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Runtime.ExceptionServices;
using Engine;

namespace Dravik;

/// <summary>Lets all groups take turns, one step each, until the frame's time for tasks is spent.</summary>
[UpdateOrder(900)]
public sealed class TaskGroupManager : SingletonComponent<TaskGroupManager>, IHasTaskGroup
{
    readonly List<TaskGroup> queues = [];
    readonly Queue<TaskGroup> dispatches = new();
    readonly Queue<Exception> exceptions = new();

    /// <summary>Seconds of each frame. It is looked at between steps, never during one; with 0 nothing runs.</summary>
    public float DispatchTime { get; set; } = 0.016f;

    public TaskGroup SharedGroup { get; } = new();

    public TaskGroup GetTaskGroup() => SharedGroup;

    /// <summary>Raises the error from one of the next frames; without a manager it is logged at once.</summary>
    public static void ReportException(Exception exception)
    {
        if (IsValid)
            I.exceptions.Enqueue(exception);
        else
            Log.Exception(exception);
    }

    internal void Register(TaskGroup group) => queues.Add(group);

    internal void Unregister(TaskGroup group) => queues.Remove(group);

    protected override void OnCreated()
    {
        base.OnCreated();
        Register(SharedGroup);
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < queues.Count; i++)
            queues[i].PreDispatch();
        dispatches.Clear();
        foreach (var group in queues)
            dispatches.Enqueue(group);

        var end = Stopwatch.GetTimestamp() + (long)(DispatchTime * Stopwatch.Frequency);
        while (dispatches.Count > 0 && Stopwatch.GetTimestamp() < end)
            if (dispatches.Dequeue() is var group && group.Dispatch())
                dispatches.Enqueue(group);

        if (exceptions.TryDequeue(out var exception))
            ExceptionDispatchInfo.Throw(exception);
    }

    protected override void OnDestroyed()
    {
        Unregister(SharedGroup);
        SharedGroup.Clear();
        base.OnDestroyed();
    }
}
