/*
 * Handles unmanaged values by copying their memory as it is, with whole spans moved in one block.
 * Spans carry no count of their own, so ArrayKind and ListKind write it first.
 */
using System;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Values that are their bytes.</summary>
sealed class RawKind<T> : ValueKind<T> where T : unmanaged
{
    /// <summary>
    /// An enum goes by its underlying type: one based on int has the shape "Int32", just as int
    /// itself.
    /// </summary>
    public override string Shape { get; } = typeof(T).IsEnum ? typeof(T).GetEnumUnderlyingType().Name : typeof(T).Name;

    public override int Size => Unsafe.SizeOf<T>();

    public override T Copy(T value, CopyMap map) => value;

    public override void Write(T value, StoreWriter to) => to.Write(value);

    public override T Read(StoreReader from) => from.Read<T>();

    public override void CopyAll(ReadOnlySpan<T> from, Span<T> to, CopyMap map) => from.CopyTo(to);

    public override void WriteAll(ReadOnlySpan<T> values, StoreWriter to) => to.WriteSpan(values);

    public override void ReadAll(Span<T> values, StoreReader from) => from.ReadSpan(values);
}
