using System;
using System.Collections.Generic;
using System.IO;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Reads what a <see cref="StoreWriter"/> wrote. Fields that are missing keep the defaults of their class.</summary>
public sealed class StoreReader
{
    /// <summary>Records within records; deeper content is taken for damaged.</summary>
    internal const int Deepest = 500;

    readonly ReadOnlyMemory<byte> data;
    readonly AssetLink[] links;
    readonly StoredTable[] types;
    readonly List<EngineObject?> parts = [];
    readonly Dictionary<int, object?> records = [];
    int position;
    int depth;

    internal StoreReader(ReadOnlyMemory<byte> data)
    {
        this.data = data;
        if (Read<byte>() != StoreWriter.Version)
            throw new InvalidDataException("The content was written by another version of the store.");
        links = new AssetLink[ReadLength()];
        foreach (ref var link in links.AsSpan())
            link = new AssetLink(ReadText(), TypeNames.Find(ReadText()));
        types = new StoredTable[ReadLength()];
        foreach (ref var type in types.AsSpan())
            type = new StoredTable(this);
    }

    internal IReadOnlyList<AssetLink> Links => links;

    /// <summary>Finds the assets that the content refers to.</summary>
    internal Func<AssetLink, EngineObject?> Resolve { get; set; } = static _ => null;

    public T Read<T>() where T : unmanaged => MemoryMarshal.Read<T>(Take(Unsafe.SizeOf<T>()));

    public void ReadSpan<T>(Span<T> into) where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes(into);
        Take(bytes.Length).CopyTo(bytes);
    }

    /// <summary>Reads a number from 0 up.</summary>
    public int ReadCount()
    {
        var count = 0L;
        for (var shift = 0; shift < 35; shift += 7)
        {
            var part = Read<byte>();
            count |= (long)(part & 127) << shift;
            if (part < 128)
                return count <= int.MaxValue ? (int)count : throw Damaged();
        }

        throw Damaged();
    }

    public string ReadText() => Encoding.UTF8.GetString(Take(ReadCount()));

    /// <summary>The bytes stay readable as long as the reader.</summary>
    public ReadOnlyMemory<byte> ReadBytes() => ReadBytes(ReadCount());

    /// <inheritdoc cref="ReadBytes()"/>
    internal ReadOnlyMemory<byte> ReadBytes(int size)
    {
        Take(size);
        return data.Slice(position - size, size);
    }

    /// <summary>Gives a part of the same template or another asset. Only for the main thread, once these exist.</summary>
    public T? ReadReference<T>() where T : EngineObject
    {
        var code = ReadCount();
        if (code == 0)
            return null;
        return (code & 1) != 0 ? parts[code / 2] as T : Resolve(links[code / 2 - 1]) as T;
    }

    /// <summary>A number of things that each take at least a byte.</summary>
    internal int ReadLength() => ReadCount() is var count && count <= data.Length ? count : throw Damaged();

    internal void AddPart(EngineObject? part) => parts.Add(part);

    /// <summary>Fills all parts, in their order.</summary>
    internal void ReadParts()
    {
        foreach (var part in parts)
            ReadFields(part);
    }

    internal Type? ReadType() => types[ReadCount()].Type?.Type;

    internal T? ReadRecord<T>() where T : class
    {
        var code = ReadCount();
        if (code == 0)
            return null;
        if ((code & 1) == 0)
            return records.GetValueOrDefault(code / 2) as T;

        var table = types[ReadCount()];
        var record = table.Type is { } type && type.Type.IsAssignableTo(typeof(T)) ? (T)type.Create() : null;
        records[code / 2] = record;
        ReadFields(table, record);
        return record;
    }

    /// <summary>Fills an object; null skips its content.</summary>
    internal void ReadFields(object? owner) => ReadFields(types[ReadCount()], owner);

    void ReadFields(StoredTable table, object? owner)
    {
        // Fields are written without a look at the class that has them.
        if (++depth > Deepest || owner is not null && table.Type is { } stored && !stored.Type.IsInstanceOfType(owner))
            throw Damaged();
        foreach (var (field, size) in table.Fields)
        {
            var end = (size == 0 ? Read<int>() : size) + position;
            if (end < position || end > data.Length)
                throw Damaged();
            if (owner is not null)
                field?.Read(owner, this);
            position = end;
        }

        depth--;
    }

    ReadOnlySpan<byte> Take(int size)
    {
        if (size > data.Length - position)
            throw Damaged();
        position += size;
        return data.Span.Slice(position - size, size);
    }

    internal static InvalidDataException Damaged() => new("The content is damaged.");
}
