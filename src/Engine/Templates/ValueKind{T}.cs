using System;

namespace Engine;

/// <summary>Copies, writes and reads the values of one type.</summary>
abstract class ValueKind<T>
{
    /// <summary>Two fields whose shapes are equal can read each other's bytes.</summary>
    public abstract string Shape { get; }

    /// <summary>Bytes of each value, or 0 where they differ.</summary>
    public virtual int Size => 0;

    public abstract T Copy(T value, CopyMap map);

    public abstract void Write(T value, StoreWriter to);

    public abstract T Read(StoreReader from);

    /// <summary>Copies many values, in place where that is possible.</summary>
    public virtual void CopyAll(ReadOnlySpan<T> from, Span<T> to, CopyMap map)
    {
        for (var i = 0; i < from.Length; i++)
            to[i] = Copy(from[i], map);
    }

    public virtual void WriteAll(ReadOnlySpan<T> values, StoreWriter to)
    {
        foreach (var value in values)
            Write(value, to);
    }

    public virtual void ReadAll(Span<T> values, StoreReader from)
    {
        foreach (ref var value in values)
            value = Read(from);
    }
}
