/*
 * Shows a value against its maximum as a bar and two optional labels, and skips the work when
 * neither number has changed.
 */
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A bar, and the numbers that it stands for.</summary>
public sealed class Gauge : BehaviourBase
{
    [Stored] public Image? BG;
    [Stored] public Image Bar;
    [Stored] public Label? CurrentText;
    [Stored] public Label? MaxText;

    /// <summary>
    /// A current value is clamped to 0 or more, so -1 never matches and the first SetValue draws
    /// even 0.
    /// </summary>
    int prevCurrent = -1;
    int prevMax = -1;

    /// <summary>Of the last value above 0.</summary>
    public float Rate { get; private set; }

    public float FillAmount => Bar.FillAmount;

    public void SetValue(int current, int max)
    {
        current = System.Math.Max(current, 0);
        if (current == prevCurrent && max == prevMax)
            return;
        (prevCurrent, prevMax) = (current, max);
        // At 0 the bar is hidden and its fill left alone: 30 of 40, then 0, keeps 0.75. This also
        // avoids dividing 0 by 0.
        Bar.Enabled = current > 0;
        if (current > 0)
            Bar.FillAmount = Rate = (float)current / max;
        Show(CurrentText, current);
        Show(MaxText, max);
    }

    public void SetBarColor(Color color) => Bar.Colour = color;

    static void Show(Label? label, int number)
    {
        if (label != null)
            label.Text = number.ToString();
    }
}
