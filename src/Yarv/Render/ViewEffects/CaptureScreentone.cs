using Engine;

namespace Yarv;

/// <summary>Draws the view as on printed paper.</summary>
public sealed class CaptureScreentone : CaptureEffectBehaviour
{
    protected override float Depth => 5;

    /// <param name="amount">0 ends it.</param>
    public void SetAmount(float amount)
    {
        Object.Active = amount > 0;
        if (amount > 0)
            Show(CameraManager.I.ScreenCapture, Color.White.Faded(amount));
    }
}
