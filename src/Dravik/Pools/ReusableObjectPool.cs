using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>Lends objects, which the generator makes when none is left.</summary>
public sealed class ReusableObjectPool<T>(Func<T> generator) where T : class
{
    readonly Func<T> generator = generator;
    readonly int maxCapacity;
    Queue<T> pool = new();

    /// <param name="allowOverCapacity">Keeps all that comes back, not only as many as the capacity.</param>
    public ReusableObjectPool(Func<T> generator, int capacity, bool allowOverCapacity) : this(generator)
    {
        pool.EnsureCapacity(capacity);
        maxCapacity = allowOverCapacity ? 0 : capacity;
    }

    public TemporaryHolder Get => new(this, GetRaw());

    public T GetRaw() => pool.TryDequeue(out var obj) ? obj : generator();

    /// <summary>Gives an object back, once.</summary>
    public void Return(T? obj)
    {
        if (obj is not null && (maxCapacity == 0 || pool.Count < maxCapacity))
            pool.Enqueue(obj);
    }

    /// <summary>Makes objects until that many are in store.</summary>
    public void Reserve(int size)
    {
        while (pool.Count < size && (maxCapacity == 0 || pool.Count < maxCapacity))
            pool.Enqueue(generator());
    }

    /// <summary>Lets all objects go.</summary>
    public void Cleanup(int capacity = 0) => pool = new Queue<T>(Math.Max(capacity, 0));

    /// <summary>For use from several threads, as long as all of them go through this one view.</summary>
    public Sync CreateSync() => new(this);

    public struct TemporaryHolder(ReusableObjectPool<T> pool, T obj) : IDisposable
    {
        /// <summary>Null once it was given back.</summary>
        public T Obj { get; private set; } = obj;

        public void Dispose()
        {
            pool.Return(Obj);
            Obj = null!;
        }
    }

    public readonly struct Sync(ReusableObjectPool<T> pool)
    {
        readonly System.Threading.Lock lockObj = new();

        public T GetRaw()
        {
            lock (lockObj)
                if (pool.pool.TryDequeue(out var obj))
                    return obj;
            return pool.generator();
        }

        public void Return(T? obj)
        {
            lock (lockObj)
                pool.Return(obj);
        }
    }
}
