using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player owns of one kind: a page of it, as the servers have sorted and filtered it.</summary>
/// <param name="setting">Null for what can't be sorted.</param>
public abstract class InventoryContent(string name, InventoryType type, PanelItemSort.SortType sortType, SortSettingBase? setting)
{
    public string Name { get; } = name;

    public InventoryType Type { get; } = type;

    public PanelItemSort.SortType SortType { get; } = sortType;

    /// <summary>Empty for what can't be sorted.</summary>
    public string SortLabel => setting?.GetLabel() ?? "";

    /// <summary>Counted from 1.</summary>
    public int NowPage { get; private set; } = 1;

    public int MaxPage { get; private set; } = 1;

    /// <summary>How many things the page shows.</summary>
    public abstract int Count { get; }

    /// <summary>The player owns nothing of the kind. Things that the tables don't know aren't shown, but they count.</summary>
    public abstract bool IsEmpty { get; }

    public ItemListApi Request(int page)
    {
        var request = new ItemListApi { Param = { InventoryType = (int)Type, Page = page, SortType = WebAPI.Model.SortType.GetOrder, OrderType = OrderType.Asc } };
        setting?.ApplyTo(request.Param);
        return request;
    }

    public virtual void SetData(ItemListApiResponse page) => (NowPage, MaxPage) = (page.Page, Math.Max(page.MaxPage, 1));

    /// <summary>Fills a square with the thing at an index.</summary>
    public abstract void Show(InventoryItemButton button, int index);
}
