using Engine;

namespace Yarv;

/// <summary>Tells the player what has changed in the terms.</summary>
public sealed class PanelChangePolicy : PanelBase
{
    [Stored] public Label ChangeText;

    public void Setup(string changeText) => ChangeText.Text = changeText;

    public void OnClickClose() => Close();
}
