/*
 * Moves the bar by one step per touch, down for min and up for max.
 */
using Engine;

namespace Yarv;

/// <summary>A scrollbar with a button at each end.</summary>
public sealed class YarvScrollbar : Scrollbar
{
    public void OnTouchMaxButton() => OnTouchButtonCommon(false);

    public void OnTouchMinButton() => OnTouchButtonCommon(true);

    public void OnTouchButtonCommon(bool isMin)
    {
        // Five steps have four gaps, so 0.25 each; a single step would divide by zero.
        var step = Steps switch
        {
            < 1 => 0.1f,
            1 => 1,
            _ => 1f / (Steps - 1),
        };
        Value += isMin ? -step : step;
    }
}
