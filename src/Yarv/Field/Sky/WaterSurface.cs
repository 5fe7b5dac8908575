/*
 * Hands the field's mini map and measures to the water's material, once. The picture may arrive
 * late, so OnFrame tries again in each frame until it is there.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Water that mirrors the picture of its field.</summary>
[Needs(typeof(MeshRenderer))]
public sealed class WaterSurface : Component
{
    static readonly int FieldSizeId = Shader.Id("_FieldSize");

    protected override void OnFrame()
    {
        var field = Get<Field>(Scope.Parents);
        if (field == null || field!.CacheField.MiniMapAsset.Asset == null)
            return;
        var block = new PropertyBlock();
        block.Set(Shaders.MainTexture, field.CacheField.MiniMapAsset.Asset!);
        block.Set(FieldSizeId, new Vector4(field.BaseWidth, field.BaseHeight, field.BaseWidth / field.BaseHeight, 0));
        Get<MeshRenderer>()!.SetBlock(block);
        // Ends the polling. A later change of the field's picture or size isn't taken over unless
        // the component is enabled again.
        Enabled = false;
    }
}
