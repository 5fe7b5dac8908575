using Engine;

namespace Yarv;

/// <summary>A button that is on or off. Its owner decides which.</summary>
public sealed class ItemSortToggleButton : Component
{
    [Stored] public SceneObject OnLook;
    [Stored] public SceneObject OffLook;

    /// <summary>One on each look, where code names the button.</summary>
    [Stored] public Label[] Texts = [];

    /// <summary>What it stands for, among its neighbours.</summary>
    [Stored] public int Value;

    public void SetEnabled(bool isOn) => (OnLook.Active, OffLook.Active) = (isOn, !isOn);

    public void SetText(string text)
    {
        foreach (var label in Texts)
            label.Text = text;
    }
}
