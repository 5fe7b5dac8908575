using System;
using System.Threading;

namespace Sunderbow.Tqx;

/// <summary>A pending connect.</summary>
sealed class AsyncResult(AsyncCallback? callback, object? state) : IAsyncResult
{
    readonly ManualResetEvent _mre = new(false);
    volatile bool completed;

    public object? AsyncState => state;
    public WaitHandle AsyncWaitHandle => _mre;
    public bool CompletedSynchronously => false;
    public bool IsCompleted => completed;

    public void Complete()
    {
        completed = true;
        _mre.Set();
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
