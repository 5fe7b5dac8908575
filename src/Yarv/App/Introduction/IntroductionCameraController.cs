using Engine;

namespace Yarv;

/// <summary>
/// Lays the picture of this object's camera over the stage, in a colour that an animation changes. A picture that lets nothing through
/// spares the main camera its work. The camera's depth is greater than that of the main one.
/// </summary>
[Needs(typeof(Camera))]
public sealed class IntroductionCameraController : Component
{
    /// <summary>Draws the picture. Its colour is <see cref="Color"/>.</summary>
    [Stored] public Material RenderMaterial;

    [Stored] public Color Color = Color.White;

    Camera mainCamera = null!;
    RenderTexture picture = null!;
    int backupCullingMask;

    protected override void OnCreated()
    {
        mainCamera = Camera.Main!;
        backupCullingMask = mainCamera.Mask;
        picture = RenderTexture.Create("Introduction", Screen.Width, Screen.Height, 24);
        Get<Camera>()!.Target = picture;
    }

    protected override void OnFrame()
    {
        mainCamera.Mask = Color.A < 1 ? backupCullingMask : 0;
        RenderMaterial.Colour = Color;
    }

    protected override void OnAfterRender() => Draw.Blit(picture, Screen.Stage, RenderMaterial);

    protected override void OnDestroyed()
    {
        if (mainCamera != null)
            mainCamera.Mask = backupCullingMask;
        Destroy(picture);
    }
}
