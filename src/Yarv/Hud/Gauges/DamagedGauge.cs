using Engine;

namespace Yarv;

/// <summary>The layer behind a bar of hit points that shows for a second what was just lost.</summary>
sealed class DamagedGauge(Image layer)
{
    const double Seconds = 1;

    Tween? tween;

    public void Jump(float fill)
    {
        tween?.Kill();
        layer.FillAmount = fill;
    }

    /// <summary>Follows the bar. A loss that is still being shown ends first.</summary>
    public void Follow(float fill)
    {
        tween?.Complete();
        tween = layer.FillTo(fill, Seconds);
    }
}
