/*
 * Gathers content in a growing buffer and numbers classes, links, parts and records as they come
 * up, so that the content can refer to them by small counts. ToArray comes last, since the tables
 * it puts in front are complete only then. Parts must be added before anything refers to them, in
 * the order in which the reader adds its own. An unset field, an asset without a link or too deep
 * nesting goes to the problem list and does not stop the writing.
 */
using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>
/// Writes the content of one asset. The classes and other assets that it names stand in tables before it.
/// The same content always gives the same bytes.
/// </summary>
public sealed class StoreWriter
{
    internal const byte Version = 1;

    /// <summary>
    /// Each value is the entry's position in its table. ToArray writes the keys in the order they
    /// were added, so entries must not be removed.
    /// </summary>
    readonly Dictionary<StoredType, int> types = [];
    readonly Dictionary<AssetLink, int> links = [];
    readonly Dictionary<EngineObject, int> parts = [];
    /// <summary>
    /// Compared by reference, so two records with equal content stay two.
    /// </summary>
    readonly Dictionary<object, int> records = new(ReferenceEqualityComparer.Instance);
    readonly List<string> problems;
    byte[] buffer = new byte[256];
    int length;
    int depth;

    internal StoreWriter(List<string> problems) => this.problems = problems;

    /// <summary>What is being written, for messages.</summary>
    internal string Place { get; set; } = "";

    internal IEnumerable<AssetLink> Links => links.Keys;

    /// <summary>Assets without a path that the content refers to.</summary>
    internal List<EngineObject> Unplaced { get; } = [];

    public void Write<T>(T value) where T : unmanaged => MemoryMarshal.Write(Reserve(Unsafe.SizeOf<T>()), value);

    public void WriteSpan<T>(ReadOnlySpan<T> values) where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes(values);
        bytes.CopyTo(Reserve(bytes.Length));
    }

    /// <summary>Writes a number from 0 up; small ones take one byte.</summary>
    public void WriteCount(int count)
    {
        // Seven bits a byte, lowest first, with 128 added while more follow: 300 becomes 172, 2.
        for (var rest = (uint)count; ; rest >>= 7)
        {
            if (rest < 128)
            {
                Write((byte)rest);
                return;
            }

            Write((byte)(rest | 128));
        }
    }

    public void WriteText(string text)
    {
        var size = Encoding.UTF8.GetByteCount(text);
        WriteCount(size);
        Encoding.UTF8.GetBytes(text, Reserve(size));
    }

    public void WriteBytes(ReadOnlySpan<byte> bytes)
    {
        WriteCount(bytes.Length);
        WriteSpan(bytes);
    }

    /// <summary>Refers to a part of the same template, or to an asset that has its path by now.</summary>
    public void WriteReference(EngineObject? target)
    {
        // 0 is null, odd numbers are parts and even ones links: part 0 gives 1, part 1 gives 3,
        // link 0 gives 2, link 1 gives 4.
        if (target == null)
            WriteCount(0);
        else if (parts.TryGetValue(target, out var part))
            WriteCount(part * 2 + 1);
        else if (Assets.LinkTo(target) is { } link)
            WriteCount(Index(links, link) * 2 + 2);
        else
        {
            // A component is listed by the object that owns it. No reference is written in this
            // case.
            Unplaced.Add((target as Component)?.Object ?? target);
            Complain($"refers to {target}, which is in no bundle");
        }
    }

    internal void AddPart(EngineObject part) => parts.Add(part, parts.Count);

    internal void WriteRecord(object? record)
    {
        if (record is null)
        {
            WriteCount(0);
            return;
        }

        // Must be asked before Index, which adds the record. The first record gives 3 and its
        // fields, and 2 whenever it comes again. As it is known before its fields are written, a
        // record that leads back to itself ends there.
        var isNew = !records.ContainsKey(record);
        WriteCount((Index(records, record) + 1) * 2 + (isNew ? 1 : 0));
        if (isNew)
            WriteFields(record);
    }

    internal void WriteType(Type type) => WriteCount(Index(types, StoredType.Of(type)));

    /// <summary>Writes the class and all its stored fields. Those of varying size begin with it, so that a reader can skip them.</summary>
    internal void WriteFields(object owner)
    {
        WriteType(owner.GetType());
        // StoreReader refuses content deeper than the same limit.
        if (++depth > StoreReader.Deepest)
            Complain("lies too deep within others");
        var outside = Place;
        foreach (var field in StoredType.Of(owner.GetType()).Fields)
        {
            // Nested records extend the path, so a problem names the whole way to the field.
            Place = $"{outside}.{field.Name}";
            if (!field.MayBeNone && field.GetValue(owner).IsNone())
                Complain("is not set");
            var start = length;
            // Four bytes are held free for the size, which is known only after the field is
            // written. With start 20 and length 34 afterwards, it is 10.
            if (field.Size == 0)
                Reserve(4);
            field.Write(owner, this);
            // The buffer is sliced anew from the offset, because writing the field may have
            // replaced the array.
            if (field.Size == 0)
                BinaryPrimitives.WriteInt32LittleEndian(buffer.AsSpan(start), length - start - 4);
        }

        Place = outside;
        depth--;
    }

    internal byte[] ToArray()
    {
        // The head gets a writer of its own, as it must stand before content that already exists.
        // Its order of version, links and classes is the one the StoreReader constructor expects.
        var head = new StoreWriter(problems);
        head.Write(Version);
        head.WriteCount(links.Count);
        foreach (var link in links.Keys)
        {
            head.WriteText(link.Path);
            head.WriteText(TypeNames.Of(link.Type!));
        }

        head.WriteCount(types.Count);
        foreach (var type in types.Keys)
            head.WriteTable(type);
        return [.. head.buffer.AsSpan(0, head.length), .. buffer.AsSpan(0, length)];
    }

    void WriteTable(StoredType type)
    {
        WriteText(TypeNames.Of(type.Type));
        WriteCount(type.Fields.Count);
        foreach (var field in type.Fields)
        {
            // Name, shape and size describe the field to the reader; size 0 announces the
            // four-byte length in the content.
            WriteText(field.Name);
            WriteText(field.Shape);
            WriteCount(field.Size);
        }
    }

    static int Index<T>(Dictionary<T, int> table, T entry) where T : notnull
    {
        if (!table.TryGetValue(entry, out var index))
            table.Add(entry, index = table.Count);
        return index;
    }

    void Complain(string message) => problems.Add($"{Place} {message}.");

    Span<byte> Reserve(int size)
    {
        // At least doubles, so many small writes cause few copies. A span from an earlier call may
        // then point to the old array, so fill it before reserving again.
        if (length + size > buffer.Length)
            Array.Resize(ref buffer, Math.Max(length + size, buffer.Length * 2));
        length += size;
        return buffer.AsSpan(length - size, size);
    }
}
