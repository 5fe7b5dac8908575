using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The tabs over a shop's shelf. Only those are there that have goods.</summary>
public sealed class ShopTabGroup : Component
{
    /// <summary>In their order on the screen. Each has its category as its value.</summary>
    [Stored] public ItemSortToggleButton[] Tabs = [];

    /// <summary>The player has chosen another tab.</summary>
    public event Action<ShopItemCategory>? OnCategoryChanged;

    public ShopItemCategory CurrentCategory { get; private set; }

    /// <param name="categories">Of all goods. Some have no tab; they show when there is nothing else.</param>
    /// <param name="keepActive">Stays with the tab that is chosen, if it has goods left.</param>
    public void SetCategories(IReadOnlyCollection<ShopItemCategory> categories, bool keepActive)
    {
        foreach (var tab in Tabs)
            tab.Object.Active = categories.Contains((ShopItemCategory)tab.Value);
        if (!keepActive || !categories.Contains(CurrentCategory))
            CurrentCategory = Array.Find(Tabs, static tab => tab.Object.Active) is { } first ? (ShopItemCategory)first.Value : categories.FirstOrDefault();
        UpdateActiveTab();
    }

    public void OnClickTab(ItemSortToggleButton tab)
    {
        if (tab.Value == (int)CurrentCategory)
            return;
        CurrentCategory = (ShopItemCategory)tab.Value;
        UpdateActiveTab();
        OnCategoryChanged?.Invoke(CurrentCategory);
    }

    void UpdateActiveTab()
    {
        foreach (var tab in Tabs)
            tab.SetEnabled(tab.Value == (int)CurrentCategory);
    }
}
