/*
 * Blits the pictures of body and clothes into one render texture, which the owner's property block
 * hands to the shader. Setup must come first, as it stores the owner and size that RepaintOutline
 * needs to create the texture. Later repaints reuse it until Cleanup releases it; attaching and
 * detaching only flip the flag.
 */
using Engine;

namespace Yarv;

/// <summary>Draws the outline of a person from the pictures of body and clothes. The body's shader shows it.</summary>
public sealed class HumanBaseOutlineController : IOutlineController
{
    const int MaskPass = 0;
    const int BodyPass = 1;
    const int EquipmentPass = 2;

    HumanBase owner = null!;
    int size;
    RenderTexture? outline;

    public bool IsValidOutline { get; private set; }

    public void Setup(HumanBase owner, float outlineSize, int renderTextureSize)
    {
        this.owner = owner;
        size = renderTextureSize;
        var isBodyMask = owner.GetTexturesForOutline(out var body, out var equip);
        // A global value, so it is shared by all shaders that read it, not kept per person.
        Shader.Globals.Set(GraphicsManager.I.PropertyID.OutlineSize, outlineSize);
        RepaintOutline(body, equip, isBodyMask, outlineSize);
        IsValidOutline = true;
    }

    public void AttachOutlineMaterial() => IsValidOutline = true;

    public void DetachOutlineMaterial() => IsValidOutline = false;

    /// <summary>Without pictures of the same size, or a material that draws it, there is no outline.</summary>
    public void RepaintOutline(Texture? body, Texture? equip, bool isBodyMask, float outlineSize)
    {
        if (body == null || equip == null || body.Width != equip.Width || body.Height != equip.Height
            || CharacterManager.I.OutlineBlitMaterial.Alive() is not { } material)
            return;

        // The same texture stays bound to the property block, so it is emptied and not replaced.
        if (outline != null)
            GraphicsManager.I.ClearRenderTexture(outline);
        else
        {
            GraphicsManager.I.CreateRenderTexture("Outline", size, size, out var created);
            outline = created;
            owner.MaterialPropertyBlock.Set(GraphicsManager.I.PropertyID.OutlineTex, created);
        }

        // The body's pass depends on whether its picture is a mask; the clothes then go into the
        // same target.
        Draw.Blit(body, outline, material, isBodyMask ? MaskPass : BodyPass);
        Draw.Blit(equip, outline, material, EquipmentPass);
    }

    public void Cleanup()
    {
        DetachOutlineMaterial();
        GraphicsManager.I.ReleaseRenderTexture(outline);
        outline = null;
    }
}
