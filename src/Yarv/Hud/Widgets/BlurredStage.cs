using System.Collections;
using Engine;

namespace Yarv;

/// <summary>The stage as it was a moment ago, blurred: the ground of great windows.</summary>
public sealed class BlurredStage : Component
{
    [Stored] public RawImage Picture;

    /// <summary>Takes the screens before the world along.</summary>
    [Stored] public bool WithScreens;

    RenderTexture? copy;

    /// <summary>To be waited for before the window opens, so that it isn't on the picture itself.</summary>
    /// <param name="isUrgent">The window opens while the picture is still being blurred. It should fade in, then.</param>
    public IEnumerator Capture(bool isUrgent = false)
    {
        Picture.Colour = Color.White.Faded(0);
        if (FindCamera() is not { } camera)
            yield break;
        camera.StartCaptureScreen(true);
        yield return Wait.EndOfFrame;
        var capture = CameraManager.I.ScreenCapture;
        Release();
        copy = RenderTexture.Create("BlurredStage", capture.Width / 2, capture.Height / 2);
        Draw.Blit(capture, copy);
        Picture.Texture = copy;
        var blur = CaptureBlur.Start(copy);
        if (!isUrgent)
            yield return blur;
    }

    protected override void OnDestroyed()
    {
        Release();
        base.OnDestroyed();
    }

    CameraBase? FindCamera() =>
        WithScreens && UIManager.I.UICamera.Get<UICamera>() is { } screens ? screens : CameraManager.I.MainCamera.Alive();

    void Release()
    {
        if (copy != null)
            Destroy(copy);
    }
}
