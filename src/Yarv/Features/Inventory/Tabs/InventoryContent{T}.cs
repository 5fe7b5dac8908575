/*
 * Keeps one page of things, each paired with its master row, and draws them with functions handed
 * in, so that one class serves many kinds. SetData replaces the page that Count and Show work on.
 */
using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <param name="listOf">The page's things.</param>
/// <param name="masterOf">Null for a thing that isn't to be shown.</param>
public sealed class InventoryContent<TUser, TMaster>(
    string name, InventoryType type, PanelItemSort.SortType sortType, SortSettingBase? setting, Func<ItemListApiResponse, List<TUser>?> listOf,
    Func<TUser, TMaster?> masterOf, Action<InventoryItemButton, TUser, TMaster> show)
    : InventoryContent(name, type, sortType, setting) where TMaster : class
{
    readonly List<(TUser User, TMaster Master)> items = new(100);
    /// <summary>
    /// Counted before things without a master are dropped: of 3 received with 1 unknown, Count is
    /// 2; if all are unknown, Count is 0 but IsEmpty is still false.
    /// </summary>
    int received;

    public override int Count => items.Count;

    public override bool IsEmpty => received == 0;

    public override void SetData(ItemListApiResponse page)
    {
        base.SetData(page);
        items.Clear();
        // A response without such a list counts as an empty page.
        var things = listOf(page) ?? [];
        received = things.Count;
        foreach (var thing in things)
            if (masterOf(thing) is { } master)
                items.Add((thing, master));
    }

    public override void Show(InventoryItemButton button, int index) => show(button, items[index].User, items[index].Master);
}
