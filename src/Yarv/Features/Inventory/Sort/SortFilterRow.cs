using System.Linq;
using Engine;

namespace Yarv;

/// <summary>What the player can hide of one kind, with its heading.</summary>
public sealed class SortFilterRow : Component
{
    [Stored] public SortFilterKind Kind;
    [Stored] public ItemSortToggleButton[] Buttons = [];

    SortFilter? filter;

    /// <summary>Locked values don't show, nor does a row without a choice.</summary>
    public void Show(SortFilter? shown)
    {
        filter = shown;
        foreach (var button in Buttons)
            button.Object.Active = filter is { } known && !known.IsLocked(button.Value);
        Object.Active = Buttons.Count(static button => button.Object.Active) > 1;
        Sync();
    }

    public void OnClick(ItemSortToggleButton button)
    {
        filter?.Toggle(button.Value);
        Sync();
    }

    void Sync()
    {
        foreach (var button in Buttons)
            button.SetEnabled(filter?.IsEnabled(button.Value) ?? true);
    }
}
