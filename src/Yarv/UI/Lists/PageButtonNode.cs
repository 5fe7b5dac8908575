using Dravik;
using Engine;

namespace Yarv;

/// <summary>The button of one page. That of the shown page can't be pressed.</summary>
public sealed class PageButtonNode : BehaviourBase
{
    [Stored] public Label NumText;
    [Stored] public Outline OutLineColor;
    [Stored] public Image Bg;

    /// <summary>Lies over buttons without a page.</summary>
    [Stored] public Image Filter;

    [Stored] public YarvButton Button;
    [Stored] public Sprite NormalSprite;
    [Stored] public Sprite SelectedSprite;

    /// <summary>Hands over the page, counted from 1.</summary>
    [Stored] public UiEvent<int> MovePageAction = new();

    public int PageNum { get; private set; }

    public void UpdateButton(int page, int max, int selected)
    {
        var (isSelected, exists) = (page == selected, page <= max);
        PageNum = page;
        NumText.Text = $"{page}";
        NumText.Colour = isSelected ? Color.White : Color.Black;
        OutLineColor.Colour = isSelected ? OutlineColor.Yellow : Color.White;
        Bg.Sprite = isSelected ? SelectedSprite : NormalSprite;
        Filter.Object.Active = !exists;
        Button.Enabled = exists && !isSelected;
    }

    public void OnClickAction() => MovePageAction.Invoke(PageNum);
}
