using Engine;

namespace Yarv;

/// <summary>Lays the last picture, a little larger, over the new one: what moves leaves a trail.</summary>
public sealed class CaptureFeedbackBlur : CaptureEffectBehaviour
{
    protected override Rect Part => new(0.01f, 0.01f, 0.98f, 0.98f);

    protected override void OnFrame() => Show(CameraManager.I.ScreenCapture, Color.White.Faded(Alpha));
}
