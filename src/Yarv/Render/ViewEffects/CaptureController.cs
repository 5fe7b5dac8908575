using Engine;

namespace Yarv;

/// <summary>Keeps what a camera has drawn last, in a picture of its own.</summary>
[Needs(typeof(Camera))]
public sealed class CaptureController : Component
{
    /// <summary>Null before the first picture. It changes with the size of the stage.</summary>
    public RenderTexture? RenderTexture { get; private set; }

    protected override void OnAfterRender()
    {
        if (RenderTexture == null || (RenderTexture.Width, RenderTexture.Height) != (Screen.Width, Screen.Height))
        {
            Destroy(RenderTexture);
            RenderTexture = RenderTexture.Create("SleepFollow", Screen.Width, Screen.Height);
        }

        Draw.CopyStage(RenderTexture!);
    }

    protected override void OnDestroyed() => Destroy(RenderTexture);
}
