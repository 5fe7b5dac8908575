/*
 * Answers the buttons and keeps the grid and its page bar in agreement. Arrows and bar only tell
 * the grid where to go; the grid's page event then sets the bar, whoever caused the change. The
 * first frame fills the grid with the numbers 1 to 80.
 */
using System.Linq;
using Yarv;

namespace Viewer;

/// <summary>Lets the widgets answer to the player.</summary>
sealed class WidgetPanel : PanelBase
{
    [Stored] public UIScrollPagingGrid Grid = null!;
    [Stored] public SceneObject Cell = null!;
    [Stored] public Sprite[] Icons = [];
    [Stored] public ScrollPageJampUI Pages = null!;
    [Stored] public Label Heard = null!;
    [Stored] public Label Number = null!;
    [Stored] public YarvButton Switched = null!;

    int number = 10;

    public void Hear(string what) => Heard.Text = what;

    public void Less() => Number.Text = $"{number = System.Math.Max(number - 1, 0)}";

    public void More() => Number.Text = $"{++number}";

    public void Back() => Grid.PrevPage();

    public void Next() => Grid.NextPage();

    /// <summary>
    /// The bar counts pages from one and the grid from zero: page 3 is index 2.
    /// </summary>
    public void GoTo(int page) => Grid.SetPage(page - 1, false);

    public void Switch() => Switched.SetEnable(!Switched.Enabled);

    protected override void OnFirstFrame()
    {
        // Set before the grid is filled, so that a change of page during the setup also reaches
        // the bar.
        Grid.OnChangePage += grid => Pages.SetMaxPage(grid.PageCount, grid.CurrentPageIndex + 1);
        Grid.SetupGrid(Enumerable.Range(1, 80).ToArray(), Cell.Get<YarvParamButton>()!, Fill);
    }

    void Fill(int item, YarvParamButton cell, int index)
    {
        cell.IntParam = item;
        cell.OnClickIntParam = chosen => Hear($"{chosen}番の品物");
        // With 11 icons, index 11 shows the first one again.
        cell.ButtonIcon!.Sprite = Icons[index % Icons.Length];
        cell.ButtonText!.Text = $"{item}";
    }
}
