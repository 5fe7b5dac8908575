using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;

namespace Yarv.Asset;

/// <summary>Sees to it that nothing is loaded twice at the same time.</summary>
sealed class RunningLoads<T> where T : class
{
    readonly Dictionary<string, SharedLoad<T>> running = [];

    /// <summary>The last load has ended, well or not.</summary>
    public event Action? Emptied;

    /// <summary>Takes part in the load of that name, or begins it.</summary>
    public Request<T> Join(string name, Func<SharedLoad<T>> create)
    {
        if (running.TryGetValue(name, out var load))
            return load.Join();
        load = create();
        running.Add(name, load);
        var request = load.Join();
        TaskGroupManager.CreateObject().SharedGroup.Enqueue(Run(name, load));
        return request;
    }

    /// <summary>Takes until the last load has noticed.</summary>
    public IEnumerator CancelAll()
    {
        Emptied = null;
        foreach (var load in running.Values.ToArray())
            load.CancelAll();
        while (running.Count > 0)
            yield return null;
    }

    /// <summary>Whoever waits for a load that breaks off goes on, too.</summary>
    IEnumerator Run(string name, SharedLoad<T> load)
    {
        var ended = false;
        try
        {
            yield return load.Run();
            ended = true;
        }
        finally
        {
            running.Remove(name);
            if (!ended)
                load.CancelAll();
        }

        load.Deliver();
        if (running.Count == 0)
            Emptied?.Invoke();
    }
}
