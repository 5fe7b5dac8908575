using System;
using Engine;

namespace Dravik;

/// <summary>Something that is being loaded. It ends exactly once: it has succeeded, has failed, or was cancelled.</summary>
public abstract class AssetBundleLoading : IWaitable
{
    Action? onComplete;

    private protected AssetBundleLoading()
    {
    }

    public bool Waiting { get; private set; } = true;

    /// <summary>Ended with success.</summary>
    public bool IsCompleted => !Waiting && Error is null;

    /// <summary>Null before the end and after success.</summary>
    public ErrorBase? Error { get; private set; }

    /// <summary>Calls at the end, whichever it is, or at once when that has been.</summary>
    public void OnComplete(Action callback)
    {
        if (Waiting)
            onComplete += callback;
        else
            callback();
    }

    /// <summary>Nobody hears of success or failure any more. After the end it does nothing.</summary>
    public void Cancel() => End(AssetError.Cancel, null);

    private protected void End(ErrorBase? error, Action? listeners)
    {
        if (!Waiting)
            return;
        Waiting = false;
        Error = error;
        Call(listeners);
        Call(onComplete);
        onComplete = null;
    }

    /// <summary>An error of one listener doesn't keep the others from hearing.</summary>
    static void Call(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener();
            }
            catch (Exception e)
            {
                Log.Exception(e);
            }
    }
}
