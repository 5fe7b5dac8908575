using System;
using Engine;

namespace Yarv;

/// <summary>How often a recipe is to be made.</summary>
public sealed class PanelCraftNumSetting : Component
{
    /// <summary>A finger can't choose among more.</summary>
    const int MostAtOnce = 99;

    [Stored] public Label AmountText;
    [Stored] public Slider Slider;
    [Stored] public SceneObject ContentRoot;

    /// <summary>Stands there when nothing can be made.</summary>
    [Stored] public SceneObject NonCraftedText;

    [Stored] public YarvButton PlusButton;
    [Stored] public YarvButton MinusButton;

    public int Amount => System.Math.Max((int)Slider.Value, 1);

    /// <summary>Runs whenever the player has changed the number.</summary>
    public Action? OnChange { get; set; }

    public void Setup(int limit)
    {
        Object.Active = true;
        (ContentRoot.Active, NonCraftedText.Active) = (limit > 0, limit < 1);
        var most = System.Math.Clamp(limit, 1, MostAtOnce);
        (Slider.Minimum, Slider.Maximum, Slider.Value) = (most > 1 ? 1 : 0, most, 1);
        Slider.Interactable = most > 1;
        ChangeNumAction(1);
    }

    public void IncreaseNumAction() => Slider.Value++;

    public void DecreaseNumAction() => Slider.Value--;

    public void ChangeNumAction(float value)
    {
        AmountText.Text = $"{Amount}";
        PlusButton.SetEnable(Slider.Interactable && Amount < Slider.Maximum);
        MinusButton.SetEnable(Slider.Interactable && Amount > 1);
        OnChange?.Invoke();
    }
}
