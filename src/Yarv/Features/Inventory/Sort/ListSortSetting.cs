using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A <see cref="SortSettingBase"/> that sorts things of one type.</summary>
/// <param name="keys">What the list can be sorted by; the first is that of a new player.</param>
public abstract class ListSortSetting<T>(string saveKeyPrefix, SortKey<T>[] keys, params SortFilter[] filters)
    : SortSettingBase(saveKeyPrefix, filters), ISortSetting<T>
{
    readonly List<(long Key, T Item)> sorted = [];

    public override IReadOnlyList<string> Labels { get; } = [.. keys.Select(static key => key.Label)];

    protected SortKey<T>[] Keys { get; } = keys;

    SortKey<T>? Current => Keys.ElementAtOrDefault(GetCurrentSortTypeInt());

    public override string GetLabel() => Current?.Label ?? "";

    public override SortType GetWebApiSortType() => Current?.WebApiSortType ?? SortType.GetOrder;

    public void Sort(IReadOnlyList<T> src, List<T> dst) => Sort(src, dst, 0, src.Count);

    public void Sort(IReadOnlyList<T> src, List<T> dst, int index, int count)
    {
        dst.Clear();
        var kept = count;
        for (var i = 0; i < src.Count; i++)
            if (i < index || i >= index + count || IsEnabled(src[i]))
                dst.Add(src[i]);
            else
                kept--;
        if (Current is { } key)
            Order(dst, index, kept, key.Value);
    }

    /// <summary>No filter hides it.</summary>
    protected virtual bool IsEnabled(T item) => true;

    /// <summary>Decides between equal keys, in the same way for both orders.</summary>
    protected abstract int CompareTies(T x, T y);

    /// <summary>Each key is worked out once: some take long.</summary>
    void Order(List<T> list, int index, int count, Func<T, long> key)
    {
        for (var i = index; i < index + count; i++)
            sorted.Add((key(list[i]), list[i]));
        sorted.Sort(Compare);
        for (var i = 0; i < count; i++)
            list[index + i] = sorted[i].Item;
        sorted.Clear();
    }

    int Compare((long Key, T Item) x, (long Key, T Item) y)
    {
        var order = x.Key.CompareTo(y.Key);
        return order == 0 ? CompareTies(x.Item, y.Item) : IsDescOrder ? -order : order;
    }
}
