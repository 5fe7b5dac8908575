/*
 * Lets a caller poll, wait for or be called back about an operation that ends when Complete is
 * called.
 */
using System;
using System.Threading;

namespace Sunderbow.Tqx;

/// <summary>A pending connect.</summary>
sealed class AsyncResult(AsyncCallback? callback, object? state) : IAsyncResult
{
    readonly ManualResetEvent mre = new(false);
    volatile bool completed;

    public object? AsyncState => state;
    public WaitHandle AsyncWaitHandle => mre;
    public bool CompletedSynchronously => false;
    public bool IsCompleted => completed;

    public void Complete()
    {
        // Flag and event are set before the callback, so that it finds the operation completed and
        // does not block on the handle.
        completed = true;
        mre.Set();
        try
        {
            callback?.Invoke(this);
        }
        catch (Exception exception)
        {
            Logger.Exception(exception);
        }
    }
}
