using System.Numerics;

namespace Engine;

/// <summary>A renderer whose flat shapes turn towards the camera that is about to draw them.</summary>
public abstract class FacingRenderer : Renderer
{
    private protected Vector3 ViewRight { get; private set; } = Vector3.UnitX;

    private protected Vector3 ViewUp { get; private set; } = Vector3.UnitY;

    private protected Vector3 ViewForward => Vector3.Cross(ViewRight, ViewUp);

    private protected static Texture TextureOf(Material material) =>
        material.Values.TryGet(Shaders.MainTexture, out _, out var texture) && texture is not null ? texture : Texture.White;

    protected override void OnBeforeRender(Camera camera) =>
        (ViewRight, ViewUp) = (camera.Transform.Right, camera.Transform.Up);
}
