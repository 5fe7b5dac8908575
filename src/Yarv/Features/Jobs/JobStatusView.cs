using Engine;

namespace Yarv;

/// <summary>A value of the character now, and what another job makes of it.</summary>
public sealed class JobStatusView : Component
{
    static readonly Color HighColor = new(0, 1, 0);
    static readonly Color LowColor = new(1, 0, 0);

    [Stored] public Label BeforeText;
    [Stored] public Label AfterText;

    int before;

    public void SetBeforeValue(int value)
    {
        before = value;
        BeforeText.Text = value.ToString();
        AfterText.Text = "";
    }

    public void SetAfterValue(int value)
    {
        AfterText.Text = value.ToString();
        AfterText.Colour = value > before ? HighColor : value < before ? LowColor : Color.White;
    }
}
