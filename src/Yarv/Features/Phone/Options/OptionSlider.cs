using System;
using Engine;

namespace Yarv;

/// <summary>A ruler for a number, which can be limited to a few.</summary>
public sealed class OptionSlider : Component
{
    [Stored] public Slider Slider;

    /// <summary>Tells the value.</summary>
    [Stored] public Label? ValueText;

    /// <summary>What to call the values, from the least on; without them they are told as numbers.</summary>
    [Stored] public string[] Names = [];

    int[] limitedValues = [];

    public float Value
    {
        get => limitedValues.Length == 0 ? Slider.Value : limitedValues[Position];
        set
        {
            Slider.Value = limitedValues.Length == 0 ? value : System.Math.Max(Array.IndexOf(limitedValues, (int)value), 0);
            ShowValue();
        }
    }

    int Position => System.Math.Min((int)Slider.Value, limitedValues.Length - 1);

    /// <summary>Only these can be chosen.</summary>
    public void SetupLimitedValues(int[] values)
    {
        limitedValues = values;
        (Slider.Minimum, Slider.Maximum, Slider.WholeNumbers) = (0, values.Length - 1, true);
    }

    /// <summary>The handler of the slider.</summary>
    public void OnSlide(float value) => ShowValue();

    void ShowValue()
    {
        if (ValueText != null)
            ValueText.Text = Slider.Value < Names.Length ? Names[(int)Slider.Value] : Value.ToString();
    }
}
