using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.Network;

/// <summary>Rows by key, in the order of their file. Whoever asks for a missing row gets null.</summary>
public class MasterData<TKey, TMaster>(string name, Func<TMaster, TKey> keySelector) : MasterData(name)
    where TKey : notnull
    where TMaster : ProtoGenModelBase, new()
{
    OrderedDictionary<TKey, TMaster> rows = [];

    public int Count => rows.Count;

    public IReadOnlyList<TMaster> Values => rows.Values;

    public TMaster? this[TKey key]
    {
        get => Get(key);
        set => rows[key] = value ?? throw new ArgumentNullException(nameof(value));
    }

    public TMaster? Get(TKey key) => rows.GetValueOrDefault(key);

    public bool TryGetValue(TKey key, [NotNullWhen(true)] out TMaster? master) => rows.TryGetValue(key, out master);

    public bool ContainsKey(TKey key) => rows.ContainsKey(key);

    public OrderedDictionary<TKey, TMaster>.Enumerator GetEnumerator() => rows.GetEnumerator();

    /// <summary>Replaces the rows, but not the version. Without new rows the old ones stay.</summary>
    public void Set(IReadOnlyCollection<TMaster>? list)
    {
        if (list is { Count: > 0 })
            Replace(list, list.Count)();
    }

    /// <summary>Nil in place of the rows leaves the table as it is.</summary>
    internal sealed override Action Unpack(int version, TqMsgPackReader reader)
    {
        if (reader.CurrentFormat == Format.Nil)
            return () => { };
        if (!reader.IsArray)
            throw new FormatException($"The rows of {Name} are no array.");

        var replace = Replace(Read(reader), reader.ContainerLength);
        return () =>
        {
            replace();
            Version = version;
        };
    }

    /// <summary>Changes a row that has just been read, on a worker.</summary>
    protected virtual void OnRead(TMaster row)
    {
    }

    /// <summary>
    /// Derives from new rows what the lookups of a table need, on a worker and without a look at other tables. The action that comes back
    /// puts it in place together with the rows.
    /// </summary>
    protected virtual Action? OnEndLoad(IReadOnlyList<TMaster> rows) => null;

    Action Replace(IEnumerable<TMaster> list, int count)
    {
        var next = new OrderedDictionary<TKey, TMaster>(count);
        foreach (var row in list)
            next.Add(keySelector(row), row);
        var derived = OnEndLoad(next.Values);
        return () =>
        {
            rows = next;
            derived?.Invoke();
        };
    }

    IEnumerable<TMaster> Read(TqMsgPackReader reader)
    {
        for (var left = reader.ContainerLength; left > 0; left--)
        {
            if (!reader.NextModel())
                throw new FormatException($"{Name} has a row without content.");
            var row = new TMaster();
            row.Unpack(reader);
            OnRead(row);
            yield return row;
        }
    }
}
