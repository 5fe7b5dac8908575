using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv.Asset;

/// <summary>
/// Work for all who want the same thing. Each has a request of his own; once the last of these is cancelled, the work is given up.
/// </summary>
abstract class SharedLoad<T> where T : class
{
    readonly List<Request<T>> requests = [];

    /// <summary>Nobody wants the result any more.</summary>
    protected bool IsAbandoned => requests.Count == 0;

    public Request<T> Join()
    {
        var request = new Request<T>();
        requests.Add(request);
        request.OnComplete(() => requests.Remove(request));
        return request;
    }

    public void CancelAll()
    {
        foreach (var request in requests.ToArray())
            request.Cancel();
    }

    public abstract IEnumerator Run();

    /// <summary>Tells the outcome to all requests, when the work no longer counts as running.</summary>
    public abstract void Deliver();

    /// <summary>Gives each request a result of its own.</summary>
    protected void Succeed(Func<T> result)
    {
        foreach (var request in requests.ToArray())
            if (request.Waiting)
                request.Success(result());
    }

    protected void Fail(ErrorBase error)
    {
        foreach (var request in requests.ToArray())
            request.Failure(error);
    }

    /// <summary>Waits for a part of the work, unless the work has become needless.</summary>
    protected IWaitable WhileWanted(IWaitable part) => Wait.While(() => part.Waiting && !IsAbandoned);
}
