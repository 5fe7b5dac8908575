using Engine;

namespace Yarv;

/// <summary>Looks at the small stage: onto the display, or into a soft picture of half its size that screens lay behind themselves.</summary>
[Needs(typeof(Camera))]
public sealed class DevelopingCapsuleStageCamera : Component
{
    const int Depth = 16;

    static readonly int OneWidth = Shader.Id("_OneWidth");
    static readonly int OneHeight = Shader.Id("_OneHeight");

    /// <summary>Softens. Its step is one pixel of the stage.</summary>
    [Stored] public Material RenderMaterial;

    /// <summary>How many pixels its step takes.</summary>
    [Stored] public float FilterStrong = 1;

    RenderTexture renderTexture = null!;

    public Camera MyCamera { get; private set; } = null!;

    public RenderTexture RenderTexture => renderTexture;

    public void RenderToRenderTexture() => MyCamera.Target = renderTexture;

    public void RenderToDisplay() => MyCamera.Target = null;

    protected override void OnCreated()
    {
        MyCamera = Get<Camera>()!;
        GraphicsManager.I.CreateRenderTexture("CapsuleStage", Screen.Width / 2, Screen.Height / 2, Depth, out renderTexture);
        RenderMaterial.Set(OneWidth, FilterStrong / Screen.Width);
        RenderMaterial.Set(OneHeight, FilterStrong / Screen.Height);
        RenderToRenderTexture();
    }

    protected override void OnAfterRender()
    {
        if (MyCamera.Target == null)
            return;
        var small = Draw.Temporary(renderTexture.Width / 4, renderTexture.Height / 4);
        Draw.Blit(renderTexture, small, RenderMaterial);
        Draw.Blit(small, renderTexture);
        Draw.Blit(renderTexture, small, RenderMaterial);
        Draw.Blit(small, renderTexture, RenderMaterial);
    }

    protected override void OnDestroyed()
    {
        if (GraphicsManager.IsValid)
            GraphicsManager.I.ReleaseRenderTexture(renderTexture);
    }
}
