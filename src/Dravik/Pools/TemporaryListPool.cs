using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>Lends empty lists to the main thread: <c>using var found = TemporaryListPool&lt;Character&gt;.Get;</c></summary>
public static class TemporaryListPool<T>
{
    static readonly Queue<List<T>> Pool = new();

    public static TemporaryListHolder Get => new(GetRaw());

    public static List<T> GetRaw() => Pool.TryDequeue(out var list) ? list : [];

    /// <summary>Gives a list back, once. It keeps its room.</summary>
    public static void Return(List<T>? list)
    {
        if (list is null)
            return;
        list.Clear();
        Pool.Enqueue(list);
    }

    /// <summary>Lets all lists go.</summary>
    public static void Cleanup()
    {
        Pool.Clear();
        Pool.TrimExcess();
    }

    public struct TemporaryListHolder(List<T> list) : IDisposable
    {
        /// <summary>Null once it was given back.</summary>
        public List<T> List { get; private set; } = list;

        public void Dispose()
        {
            Return(List);
            List = null!;
        }
    }
}
