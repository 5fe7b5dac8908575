/*
 * Copies and stores lists in the same layout as ArrayKind, working on the list's inner array
 * through spans instead of adding elements one by one.
 */
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Stored as an array is, so that one may replace the other.</summary>
sealed class ListKind<T> : ValueKind<List<T>?>
{
    readonly ValueKind<T> element = ValueKind.Of<T>();

    public override string Shape => element.Shape + "[]";

    public override List<T>? Copy(List<T>? value, CopyMap map)
    {
        if (value is null)
            return null;
        var copy = Sized(value.Count);
        element.CopyAll(CollectionsMarshal.AsSpan(value), CollectionsMarshal.AsSpan(copy), map);
        return copy;
    }

    public override void Write(List<T>? value, StoreWriter to)
    {
        // As for arrays, 0 stands for null and 1 for an empty list. The span of a null list is
        // empty, so nothing follows the 0.
        to.WriteCount(value is null ? 0 : value.Count + 1);
        element.WriteAll(CollectionsMarshal.AsSpan(value), to);
    }

    public override List<T>? Read(StoreReader from)
    {
        var count = from.ReadLength() - 1;
        if (count < 0)
            return null;
        var values = Sized(count);
        element.ReadAll(CollectionsMarshal.AsSpan(values), from);
        return values;
    }

    static List<T> Sized(int count)
    {
        // Capacity alone would give an empty span to fill; setting the count makes all elements
        // reachable for CopyAll and ReadAll.
        List<T> list = new(count);
        CollectionsMarshal.SetCount(list, count);
        return list;
    }
}
