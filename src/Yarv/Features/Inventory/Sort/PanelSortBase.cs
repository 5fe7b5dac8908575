using System;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>
/// Asks how a list is to be sorted, and on a second page what it is to hide. Nothing changes before the player agrees. The list then sorts
/// itself.
/// </summary>
public abstract class PanelSortBase : MaskedWindow
{
    /// <summary>The tabs.</summary>
    [Stored] public ItemSortToggleButton ChangeSortButton;

    [Stored] public ItemSortToggleButton ChangeFilterButton;
    [Stored] public SceneObject SortPage;
    [Stored] public SceneObject FilterPage;
    [Stored] public ItemSortToggleButton AscOrderButton;
    [Stored] public ItemSortToggleButton DescOrderButton;

    /// <summary>As many as the longest choice needs.</summary>
    [Stored] public ItemSortToggleButton[] SortButtons = [];

    [Stored] public SortFilterRow[] FilterRows = [];

    SortSettingBase? current;

    /// <summary>What the player sees and changes.</summary>
    SortSettingBase? temp;

    /// <summary>Runs when the player has agreed.</summary>
    public Action? OnChangeSortSetting { get; set; }

    public void OnClickOk()
    {
        if (!IsOpened || current is null)
            return;
        Close();
        temp!.CopyTo(current);
        current.Save();
        OnChangeSortSetting?.Invoke();
    }

    public void OnClickCancel() => Close();

    public void OnClickReset()
    {
        temp!.Reset();
        Sync();
    }

    public void OnClickOrder(ItemSortToggleButton order)
    {
        temp!.IsDescOrder = order == DescOrderButton;
        Sync();
    }

    public void OnClickSort(ItemSortToggleButton key)
    {
        temp!.CurrentSortTypeInt = key.Value;
        Sync();
    }

    public void OnChangeSortType(ItemSortToggleButton tab)
    {
        var isCategory = tab == ChangeFilterButton;
        (SortPage.Active, FilterPage.Active) = (!isCategory, isCategory);
        ChangeSortButton.SetEnabled(!isCategory);
        ChangeFilterButton.SetEnabled(isCategory);
    }

    /// <summary>Opens the dialog for a list.</summary>
    protected void Edit<T>(T setting) where T : SortSettingBase, new()
    {
        (current, temp) = (setting, new T());
        current.CopyTo(temp);
        Open();
    }

    /// <summary>The setting of a list as the device remembers it.</summary>
    protected static T Load<T>() where T : SortSettingBase, new()
    {
        var setting = new T();
        setting.Load();
        return setting;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Active = false;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        OnChangeSortType(ChangeSortButton);
        Sync();
        ChangeFilterButton.Object.Active = FilterRows.Any(static row => row.Object.Active);
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
    }

    void Sync()
    {
        if (temp is not { } shown)
            return;
        AscOrderButton.SetEnabled(!shown.IsDescOrder);
        DescOrderButton.SetEnabled(shown.IsDescOrder);
        foreach (var button in SortButtons)
        {
            button.Object.Active = button.Value < shown.Labels.Count && shown.IsOffered(button.Value);
            if (button.Object.Active)
                button.SetText(shown.Labels[button.Value]);
            button.SetEnabled(button.Value == shown.GetCurrentSortTypeInt());
        }

        foreach (var row in FilterRows)
            row.Show(shown.IsOffered(row.Kind) ? shown.Filters.FirstOrDefault(filter => filter.Kind == row.Kind) : null);
    }
}
