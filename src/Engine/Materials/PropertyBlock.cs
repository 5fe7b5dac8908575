/*
 * Keeps a small unsorted list of entries, one for each id, in an array of which only the first
 * count places are in use. Put is the way in for single values and TryGet the way out; both search
 * from the start. Every kind of value shares one entry form: numbers and colours lie in a vector,
 * textures beside it. Stored blocks carry property names, which Read turns back into ids.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>Values of shader properties by <see cref="Shader.Id"/>. It holds on to its textures.</summary>
public sealed class PropertyBlock
{
    Entry[] entries = [];
    int count;

    public bool IsEmpty => count == 0;

    public void Set(int id, float value) => Put(id, new Vector4(value, 0, 0, 0), null);

    public void Set(int id, Vector4 value) => Put(id, value, null);

    public void Set(int id, Color value) => Put(id, value.Vector, null);

    /// <summary>
    /// The vector becomes zero, so asking for a number under this id gives 0.
    /// </summary>
    public void Set(int id, Texture value) => Put(id, default, value);

    public float Float(int id) => Vector(id).X;

    /// <summary>
    /// A missing id gives zero, just as a stored zero does; Has tells them apart.
    /// </summary>
    public Vector4 Vector(int id) => TryGet(id, out var value, out _) ? value : default;

    public Color Colour(int id) => Color.From(Vector(id));

    public Texture? Texture(int id) => TryGet(id, out _, out var texture) ? texture : null;

    public bool Has(int id) => TryGet(id, out _, out _);

    public void Clear()
    {
        // The array stays for reuse, but its entries are wiped so that it no longer holds on to
        // textures.
        Array.Clear(entries);
        count = 0;
    }

    public void CopyFrom(PropertyBlock other)
    {
        // Clearing a larger array drops textures that would otherwise linger behind the copied
        // entries.
        if (entries.Length < other.count)
            entries = new Entry[other.entries.Length];
        else
            Array.Clear(entries);
        other.entries.AsSpan(0, other.count).CopyTo(entries);
        count = other.count;
    }

    internal bool TryGet(int id, out Vector4 value, out Texture? texture)
    {
        foreach (ref var entry in entries.AsSpan(0, count))
        {
            if (entry.Id != id)
                continue;
            value = entry.Value;
            texture = entry.Texture;
            return true;
        }

        value = default;
        texture = null;
        return false;
    }

    /// <summary>By name, since numbers differ from run to run.</summary>
    internal void Write(StoreWriter to)
    {
        to.WriteCount(count);
        foreach (ref var entry in entries.AsSpan(0, count))
        {
            to.WriteText(Shader.PropertyName(entry.Id));
            to.Write(entry.Value);
            to.WriteReference(entry.Texture);
        }
    }

    internal void Read(StoreReader from)
    {
        // Arguments are evaluated from left to right, which matches the order in Write. Values
        // already here stay unless the same name is read.
        for (var left = from.ReadCount(); left > 0; left--)
            Put(Shader.Id(from.ReadText()), from.Read<Vector4>(), from.ReadReference<Texture>());
    }

    /// <summary>
    /// Replaces the whole entry of a known id, so setting a number drops a texture held there, and
    /// the reverse.
    /// </summary>
    void Put(int id, Vector4 value, Texture? texture)
    {
        var at = 0;
        while (at < count && entries[at].Id != id)
            at++;
        if (at == count)
        {
            // Room grows from 0 to 4, then 8, then 16.
            if (count == entries.Length)
                Array.Resize(ref entries, Math.Max(4, count * 2));
            count++;
        }

        entries[at] = new Entry { Id = id, Value = value, Texture = texture };
    }

    struct Entry
    {
        public int Id;
        public Vector4 Value;
        public Texture? Texture;
    }
}
