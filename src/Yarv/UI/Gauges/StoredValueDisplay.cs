using Dravik;
using Engine;

namespace Yarv;

/// <summary>A number that counts to its new value. It goes on while its object is hidden.</summary>
public sealed class StoredValueDisplay : BehaviourBase
{
    [Stored] public Image? Icon;
    [Stored] public Label? Text;

    int currentVal = -1;
    int displayVal = -1;
    int? limitValue;
    Tween? count;

    /// <summary>Where a count leads to. Setting it shows it at once.</summary>
    public int Value
    {
        get => currentVal;
        set
        {
            currentVal = value;
            StopCount();
        }
    }

    /// <summary>From this number on, the next ones are shown in red.</summary>
    public void SetLimitValue(int value)
    {
        if (Text != null)
            Text.Markup = true;
        limitValue = value;
    }

    /// <param name="duration">In seconds; 0 shows the value at once.</param>
    public void StartCount(int value, double duration)
    {
        StopCount();
        currentVal = value;
        if (duration > 0 && value != displayVal)
            count = Tween.To(this, static d => d.displayVal, static (d, v) => d.SetDisplayValue(v), value, duration);
        else
            SetDisplayValue(value);
    }

    /// <summary>Jumps to the end.</summary>
    void StopCount()
    {
        count?.Kill();
        count = null;
        SetDisplayValue(currentVal);
    }

    void SetDisplayValue(int value)
    {
        if (value == displayVal || Text == null)
            return;
        displayVal = value;
        var number = value.ToString("#,0");
        Text.Text = value >= limitValue ? $"<color=#ff0000>{number}</color>" : number;
    }
}
