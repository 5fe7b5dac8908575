/*
 * Opens the sort dialog for weapons and reopens it for the next kind 0.2 seconds after each
 * closing.
 */
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>The dialogs that sort lists.</summary>
static class SortExhibits
{
    /// <summary>Each kind of list, one after the other.</summary>
    public static void Items(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage);
        var dialog = ui.CreatePanelToMain<PanelItemSort>(SortScreens.Dialog<PanelItemSort>(stage.Kit).Object)!;
        dialog.WeaponSortSetting.IsEnableFashionSetting = true;
        var kind = PanelItemSort.SortType.Weapon;
        // After AllRecipe it goes back to MatItem; the step by one needs the kinds between them to
        // have consecutive values.
        dialog.OnCompleteClose += () => ui.After(0.2, () => dialog.Open(kind = kind == PanelItemSort.SortType.AllRecipe ? PanelItemSort.SortType.MatItem : kind + 1));
        dialog.Open(kind);
        // Happens once, with whatever kind is showing then.
        ui.After(1.6, () => dialog.OnChangeSortType(dialog.ChangeFilterButton));
    }
}
