using System.Collections;
using Engine;

namespace Yarv;

/// <summary>The stage as it was a moment ago, blurred: the ground of great windows.</summary>
public sealed class BlurredStage : Component
{
    [Stored] public RawImage Picture;

    RenderTexture? copy;

    /// <summary>To be waited for before the window opens, so that it isn't on the picture itself.</summary>
    public IEnumerator Capture()
    {
        Picture.Colour = Color.White.Faded(0);
        if (CameraManager.I.MainCamera == null)
            yield break;
        CameraManager.I.MainCamera.StartCaptureScreen(true);
        yield return Wait.EndOfFrame;
        var capture = CameraManager.I.ScreenCapture;
        copy = RenderTexture.Create("BlurredStage", capture.Width / 2, capture.Height / 2);
        Draw.Blit(capture, copy);
        Picture.Texture = copy;
        yield return CaptureBlur.Start(copy);
    }

    protected override void OnDestroyed()
    {
        if (copy != null)
            Destroy(copy!);
        base.OnDestroyed();
    }
}
