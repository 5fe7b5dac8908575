using System;
using System.Collections.Concurrent;
using System.Threading;
using Dravik;

namespace Yarv;

/// <summary>
/// Two workers for what would hold up the frames. Work begins in the order of its arrival and tells by itself when it is done.
/// </summary>
public sealed class ThreadProcessor : SingletonComponent<ThreadProcessor>
{
    public const int THREAD_NUM = 2;

    readonly BlockingCollection<Action> tasks = [];
    readonly CancellationTokenSource exit = new();
    readonly Thread[] threads = new Thread[THREAD_NUM];

    /// <summary>Any thread may add work.</summary>
    public void Add(Action act) => tasks.Add(act);

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < threads.Length; i++)
        {
            threads[i] = new Thread(Run) { IsBackground = true, Name = $"Worker {i + 1}" };
            threads[i].Start();
        }
    }

    /// <summary>Waits for what is being done and drops the rest.</summary>
    protected override void OnDestroyed()
    {
        exit.Cancel();
        foreach (var thread in threads)
            thread.Join();
        base.OnDestroyed();
    }

    void Run()
    {
        while (!exit.IsCancellationRequested)
            try
            {
                tasks.Take(exit.Token)();
            }
            catch (OperationCanceledException) when (exit.IsCancellationRequested)
            {
            }
            catch (Exception e)
            {
                Engine.Log.Exception(e);
            }
    }
}
