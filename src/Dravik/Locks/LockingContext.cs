using System;

namespace Dravik;

/// <summary>One lock and its holder. It is given back once, however often that is asked.</summary>
public sealed class LockingContext : IDisposable
{
    Locker? locker;

    internal LockingContext(Locker locker, object holder)
    {
        this.locker = locker;
        Holder = holder;
    }

    public object Holder { get; }

    public void Unlock()
    {
        var held = locker;
        locker = null;
        held?.Release(this);
    }

    public void Dispose() => Unlock();
}
