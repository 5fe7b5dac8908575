using System.Collections.Generic;
using System.Text.Json;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How the player wants a list: what it is sorted by, in which order, and what it hides. The device remembers it for each kind of list.</summary>
/// <param name="saveKeyPrefix">Tells the kind of list.</param>
/// <param name="filters">None of them may take the stored codes of another.</param>
public abstract class SortSettingBase(string saveKeyPrefix, params SortFilter[] filters)
{
    static readonly JsonSerializerOptions Strict = new() { RespectNullableAnnotations = true };

    readonly string saveKey = saveKeyPrefix + "sortsetting";

    public bool IsDescOrder { get; set; } = true;

    public OrderType OrderType => IsDescOrder ? OrderType.Desc : OrderType.Asc;

    /// <summary>As chosen. A list that can't offer it uses another: see <see cref="GetCurrentSortTypeInt"/>.</summary>
    public int CurrentSortTypeInt { get; set; }

    /// <summary>What the player can choose from, in order.</summary>
    public abstract IReadOnlyList<string> Labels { get; }

    public IReadOnlyList<SortFilter> Filters { get; } = filters;

    /// <summary>Number of the key that the list is sorted by.</summary>
    public int GetCurrentSortTypeInt() => IsOffered(CurrentSortTypeInt) ? CurrentSortTypeInt : 0;

    /// <summary>Some lists can't be sorted by all keys of their setting.</summary>
    public virtual bool IsOffered(int sortType) => true;

    public virtual bool IsOffered(SortFilterKind filter) => true;

    /// <summary>Empty for a key that this list doesn't know, such as one of an older version.</summary>
    public abstract string GetLabel();

    public abstract SortType GetWebApiSortType();

    /// <summary>Asks the servers to sort and filter like this.</summary>
    public virtual void ApplyTo(ItemListApiParam request) => (request.SortType, request.OrderType) = (GetWebApiSortType(), OrderType);

    /// <summary>As a new player has it, but for what is locked.</summary>
    public void Reset()
    {
        (IsDescOrder, CurrentSortTypeInt) = (true, 0);
        foreach (var filter in Filters)
            filter.Reset();
    }

    /// <param name="dst">Of the same type.</param>
    public virtual void CopyTo(SortSettingBase dst)
    {
        (dst.IsDescOrder, dst.CurrentSortTypeInt) = (IsDescOrder, CurrentSortTypeInt);
        for (var i = 0; i < Filters.Count; i++)
            Filters[i].CopyTo(dst.Filters[i]);
    }

    public void Save()
    {
        var codes = new List<int>();
        foreach (var filter in Filters)
            filter.Save(codes);
        Settings.Set(saveKey, JsonSerializer.Serialize(new StoredSort(IsDescOrder, CurrentSortTypeInt, codes)));
        Settings.Flush();
    }

    /// <summary>Without anything stored, or with what can't be read, the setting stays as it is.</summary>
    public void Load()
    {
        if (Read(Settings.Text(saveKey)) is not { } stored)
            return;
        (IsDescOrder, CurrentSortTypeInt) = (stored.IsDesc, stored.SortTypeInt);
        foreach (var filter in Filters)
        {
            filter.Reset();
            foreach (var code in stored.DisableFilters)
                filter.Load(code);
        }
    }

    static StoredSort? Read(string text)
    {
        try
        {
            return text == "" ? null : JsonSerializer.Deserialize<StoredSort>(text, Strict);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
