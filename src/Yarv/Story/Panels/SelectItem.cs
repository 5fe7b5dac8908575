using Engine;

namespace Yarv;

/// <summary>The button of one answer.</summary>
public sealed class SelectItem : Component
{
    [Stored] public Label EventTitle;
    [Stored] public YarvButton Button;

    /// <summary>The choice closes with the answer.</summary>
    public void SetEvent(SelectEvent answer, PanelSelectEvent owner)
    {
        EventTitle.Text = answer.Title;
        Button.OnClick.Add(() =>
        {
            answer.Func();
            owner.Close();
        });
    }
}
