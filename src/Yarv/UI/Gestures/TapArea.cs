using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A surface that only tells of taps, not of strokes: whoever runs on while somebody speaks hears him out. Other than a button it never keeps
/// the next one from being clicked.
/// </summary>
public sealed class TapArea : Component, IClick
{
    /// <summary>In pixels of the stage. A hasty tap slides a little.</summary>
    const float Slip = 40;

    [Stored] public UiEvent OnTap = new();

    public void OnPointerClick(PointerEvent e)
    {
        if (Vector2.Distance(e.Position, e.PressPosition) <= Slip * Canvas.StageScale)
            OnTap.Invoke();
    }
}
