using System;
using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Textures, buffers and the like that lie outside the collector's reach. They are freed on the main thread once nothing refers to them,
/// so whoever draws with them needs no more than its reference.
/// </summary>
public abstract class NativeData : IDisposable
{
    static readonly ConcurrentQueue<NativeData> Abandoned = new();

    readonly long size;
    bool freed;

    /// <summary>The size in bytes tells the collector how much there is to gain.</summary>
    protected NativeData(long size)
    {
        this.size = Math.Max(1, size);
        GC.AddMemoryPressure(this.size);
    }

    ~NativeData() => Abandoned.Enqueue(this);

    /// <summary>Frees at once. Only for an owner who knows that nobody else holds the data.</summary>
    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (freed)
            return;
        freed = true;
        GC.RemoveMemoryPressure(size);
        Free();
    }

    internal static void FreeAbandoned()
    {
        while (Abandoned.TryDequeue(out var data))
            World.Guard(data.Dispose);
    }

    protected abstract void Free();
}
